import { format } from 'date-fns';
import { MIXPANEL_FLOW_STEP } from '@/config/productAnalyticsNames';
import { RAILCARD_CODES } from '@/config/railcards';
import type { FormatMessage } from '@/i18n/formatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import { isNowOrInThePast, toServiceTime } from '../tabs/londonDates';
import { postFareOnly, postSeasonFareOnly } from './fareOnly';
import type { FareRecord } from './fareRecord';
import type { JourneyEnds } from './fillPlanner';

export const findFares = (ticket: FareRecord, date: LondonClockDate) => {
  const day = format(date, 'yyyy-MM-dd');
  const query = {
    origin: ticket.origin,
    destination: ticket.destination,
    outward: day,
    return: day,
    searchPreferences: {
      routeCode: ticket.route,
      ticketTypes: [ticket.ticketType],
      duration: ticket.duration?.[0],
    },
    smartCard: false,
    railcards: ticket.railcards,
  };
  return ticket.isSeason
    ? postSeasonFareOnly({ ...query, adult: ticket.adults !== 0 })
    : postFareOnly({ ...query, adults: ticket.adults, children: ticket.children });
};

const isRailcardCode = (code: string): code is RAILCARD_CODES =>
  Object.hasOwn(RAILCARD_CODES, code);

/** The search's properties for product analytics. */
export const describeSearch = (
  ticket: FareRecord,
  { from, to }: JourneyEnds,
  date: LondonClockDate,
  formatMessage: FormatMessage,
) => {
  const railcards = ticket.railcards
    .filter(isRailcardCode)
    .map((code) => formatMessage(`railcard.${code}`))
    .join(', ');
  const time = toServiceTime(date);
  return {
    flow_step: MIXPANEL_FLOW_STEP.JOURNEY_PLAN,
    railcards: railcards || null,
    railcard_applied: Boolean(railcards),
    adult: ticket.adults,
    child: ticket.children,
    via_or_avoid: Boolean(ticket.via || ticket.avoid),
    origin: from.name,
    destination: to.name,
    outbound_datetime:
      ticket.isFlexi || ticket.isSeason ? time.format('HH:mm:ss') : time.formatISOForAPI(),
    live_search: isNowOrInThePast(date),
  };
};
