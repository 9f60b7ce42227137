import { Config } from '@/config/Config';
import { DRClaimSortBy, DRClaimStatus, DRClaimType, type JourneyDRDay } from '@/config/delayRepay';
import { Timeouts } from '@/config/timeouts';
import { fields, toId } from '@/model/build';
import type { StationRecord } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { DelayRepayClaim, DRJourneyLeg } from './drafts/claimDraft';

type CustomerId = string | number;

/** A ticket for which the customer may claim. */
export interface DRCustomerTicket {
  readonly ticketType: string;
  /** Missing for Qorbs, which have a `utn`. */
  readonly fiveDigitNumber?: string;
  readonly utn?: string;
  /** In pence. */
  readonly cost: number;
  readonly photocardNumber?: string;
  readonly smartcardNumber?: string;
  /** Two digits for months, then two for days. */
  readonly validityPeriod: string;
  /** "yyyy-MM-dd", like the end date. */
  readonly startDate: string;
  readonly expiryDate: string;
  readonly origin?: StationRecord;
  readonly destination?: StationRecord;
  readonly transaction?: string;
  readonly transactionNumber?: string;
  readonly flexiActivationDates?: readonly string[];
}

const toTickets = (tickets: unknown) =>
  fields.records<DRCustomerTicket>(tickets).map((ticket) => ({
    ...ticket,
    flexiActivationDates: fields.strings(ticket.flexiActivationDates),
  }));

export const getCustomerTickets = async (customerId: CustomerId) => {
  const { data } = await apiGateway.get(
    `/delay-repay/fast-track/customer/${toPathSegment(customerId)}/tickets`,
    { baseURL: Config.delayRepayAPI, timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT },
  );
  return toTickets(data.results);
};

export interface DRClaimsPage {
  readonly result: readonly DelayRepayClaim[];
  readonly pagination: { readonly page: number; readonly moreResultsAvailable: boolean };
}

/** An automatic claim goes back as it is here, once the customer has changed it. */
const toClaim = ({ id, journey, customer, ...claim }: DelayRepayClaim): DelayRepayClaim => ({
  ...claim,
  id: toId(id),
  ...(journey && {
    journey: { ...journey, changeStation: fields.strings(journey.changeStation) },
  }),
  ...(customer && { customer: { ...customer, quavId: Number(customer.quavId ?? 0) } }),
});

type Parameters = readonly (readonly [name: string, value: string | number])[];

const bothTypes = Object.values(DRClaimType);

const list = (name: string, values: readonly string[]): Parameters =>
  values.map((value) => [name, value]);

const getClaims = async (customerId: CustomerId, parameters: Parameters) => {
  const query = new URLSearchParams(
    [['customerId', customerId], ['oneClickDelayRepay', 'true'], ...parameters].map(
      ([name, value]) => [`${name}`, `${value}`],
    ),
  );
  const { data } = await apiGateway.get(`/delay-repay/claims/customer?${query}`, {
    baseURL: Config.delayRepayAPI,
  });
  return {
    result: fields.records<DelayRepayClaim>(data.result).map(toClaim),
    pagination: data.pagination,
  };
};

const sorting: Readonly<Record<DRClaimSortBy, Parameters>> = {
  [DRClaimSortBy.NEWEST]: [
    ['sortBy', 'date'],
    ['order', 'desc'],
  ],
  [DRClaimSortBy.OLDEST]: [
    ['sortBy', 'date'],
    ['order', 'asc'],
  ],
  [DRClaimSortBy.HIGHEST]: [
    ['sortBy', 'refundAmount'],
    ['order', 'desc'],
  ],
  [DRClaimSortBy.LOWEST]: [
    ['sortBy', 'refundAmount'],
    ['order', 'asc'],
  ],
};

/** What the back end selects when the customer has chosen nothing; it expects "new" twice. */
const everyStatus = [
  'new',
  DRClaimStatus.PENDING,
  DRClaimStatus.APPROVED,
  DRClaimStatus.AWAITING,
  DRClaimStatus.REJECTEd,
  'auto-rejected',
  'auto-expired',
];

const withAutomatic = (statuses: readonly DRClaimStatus[]) =>
  statuses.includes(DRClaimStatus.REJECTEd) ? [...statuses, 'auto-rejected'] : statuses;

/** One page of the claims that were already sent or made; an empty list of types asks for all. */
export const getPreviousClaims = async (
  customerId: CustomerId,
  claimTypes: readonly DRClaimType[] = bothTypes,
  statuses?: readonly DRClaimStatus[],
  sortBy: DRClaimSortBy = DRClaimSortBy.NEWEST,
  page?: number,
): Promise<DRClaimsPage> => {
  const { result, pagination } = await getClaims(customerId, [
    ...list('status', ['new', ...(statuses ? withAutomatic(statuses) : everyStatus)]),
    ...list('claimType', claimTypes),
    ...(page === undefined ? [] : ([['page', page]] as const)),
    ...sorting[sortBy],
  ]);
  return {
    result,
    pagination: {
      page: pagination?.page ?? page ?? 1,
      moreResultsAvailable: result.length > 0 && pagination?.moreResultsAvailable !== false,
    },
  };
};

export const getLatestPreviousClaim = async (
  customerId: CustomerId,
  claimTypes: readonly DRClaimType[] = bothTypes,
) => {
  const { result } = await getClaims(customerId, [
    ...list('status', ['new', ...Object.values(DRClaimStatus)]),
    ...list('claimType', claimTypes),
    ['limit', 1],
    ['offset', 0],
    ...sorting[DRClaimSortBy.NEWEST],
  ]);
  return result[0] ?? null;
};

/** A journey that the customer has claimed for before. */
export interface DRPreviousClaimJourney {
  readonly travel: {
    readonly id: string | number;
    readonly day: JourneyDRDay;
    readonly legs: readonly DRJourneyLeg[];
  };
}

export const getCustomerPreviousClaimsJourneys = async (customerId: CustomerId) => {
  const { data } = await apiGateway.get(
    `/delay-repay/fast-track/customer/${toPathSegment(customerId)}/journeys`,
    { baseURL: Config.delayRepayAPI },
  );
  return fields
    .records<DRPreviousClaimJourney>(data)
    .filter(({ travel }) => fields.records(travel?.legs).length > 0);
};

/** The paper seasons that were bought with a photocard, for whoever knows its holder's postcode. */
export const getCustomerPaperSeasonTickets = async (photocardNumber: string, postcode: string) => {
  const { data } = await apiGateway.get(
    `/delay-repay/fast-track/photocard/${toPathSegment(photocardNumber)}/tickets?postcode=${encodeURIComponent(postcode)}`,
    { baseURL: Config.delayRepayAPI, timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT },
  );
  return toTickets(data);
};

/** Brings the season tickets that were bought with a photocard into the account. */
export const postPhotocard = async (customerId: CustomerId, number: string, postCode: string) => {
  await apiGateway.post(
    `/delay-repay/fast-track/customer/${toPathSegment(customerId)}/photocard`,
    { number, postCode },
    { baseURL: Config.delayRepayAPI },
  );
};
