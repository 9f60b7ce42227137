import { format, intervalToDuration } from 'date-fns';
import { Config } from '@/config/Config';
import { DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK, SeasonTicketsCode } from '@/config/seasonTickets';
import { apiGateway } from '@/services/gateway/apiGateway';
import { SeasonTickets } from './SeasonTickets';

export interface SeasonSearch {
  /** The first day and the day after the last one, each as the timestamp of its local midnight. */
  readonly start: number;
  readonly end?: number | null;
  /** NLC codes. */
  readonly origin?: string;
  readonly destination?: string;
  /** True for an adult, false for a child. */
  readonly adult: boolean;
  /** The durations to search for. */
  readonly durations: readonly { readonly code: SeasonTicketsCode; readonly checked: boolean }[];
  readonly promoCode?: string | null;
  readonly customerId?: number | null;
  /** True to search only for the duration from `start` to `end`. */
  readonly isCustom: boolean;
  readonly railcardCode?: string;
  readonly daysPerWeek?: number;
}

const getLength = ({ start, end }: Pick<SeasonSearch, 'start' | 'end'>) => {
  const { years = 0, months = 0, days = 0 } = end ? intervalToDuration({ start, end }) : {};
  return { years, months, days };
};

/** An ISO 8601 duration such as "P2M3D". */
const writeLength = (search: SeasonSearch) => {
  if (!search.end) {
    return '';
  }
  const { years, months, days } = getLength(search);
  return `P${years ? `${years}Y` : ''}${months}M${days}D`;
};

/** How often the customer travels; the back end works out the price per day from it. */
const getTravelBehaviour = (search: SeasonSearch) => {
  const { isCustom, end, daysPerWeek = DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK } = search;
  if (!isCustom || !end) {
    return { daysPerWeek, forMonths: 12, forDays: 0, forWeeks: 0 };
  }
  const { years, months, days } = getLength(search);
  return {
    daysPerWeek,
    forMonths: years * 12 + months || 1,
    forDays: ((days || 1) / 7) * daysPerWeek,
    forWeeks: 0,
  };
};

export const getSeasonRequest = (search: SeasonSearch) => ({
  origin: search.origin,
  destination: search.destination,
  startDate: format(search.start, 'yyyy-MM-dd'),
  duration: search.durations
    .filter(({ checked }) => checked)
    .map(({ code }) => (code === SeasonTicketsCode.CUSTOM ? writeLength(search) : code)),
  adult: search.adult,
  railcards: search.adult && search.railcardCode ? [search.railcardCode] : null,
  channel: Config.channelName,
  promoCode: search.promoCode ?? null,
  customerId: search.customerId ?? null,
  travelBehaviour: getTravelBehaviour(search),
});

/** Rejects with a `GatewayError`. */
export const getSeasonTickets = async (search: SeasonSearch) => {
  const { data } = await apiGateway.post('/jp/season-tickets', getSeasonRequest(search), {
    timeout: Config.seasonTicketsLoadTimeout,
  });
  const found = new SeasonTickets({ fares: data.result });
  return {
    allFares: found.getFares(),
    hasFlexiFares: found.hasFlexiFares(),
    cheapestFirstClass: found.getCheapestFirstClass(),
    filterParameters: { routes: found.getRoutes(), durations: found.getDurations() },
  };
};

export type SeasonSearchResult = Awaited<ReturnType<typeof getSeasonTickets>>;
