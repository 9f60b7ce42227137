import { Config } from '@/config/Config';
import { DRClaimStatus, DRClaimType } from '@/config/delayRepay';
import { Timeouts } from '@/config/timeouts';
import type { StationRecord } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { DelayRepayDetailsItem } from './claimDraft';

/** A ticket for which the customer may claim. Once saved and restored, its times are `Date`s. */
export interface DRCustomerTicket {
  readonly ticketType: string;
  readonly fiveDigitNumber: string;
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
  readonly flexiActivationDates?: readonly (string | Date)[];
}

/** A claim that was already sent. */
export type DelayRepayClaim = Partial<DelayRepayDetailsItem>;

export const getCustomerTickets = async (customerId: string | number) => {
  const { data } = await apiGateway.get(
    `/delay-repay/fast-track/customer/${encodeURIComponent(customerId)}/tickets`,
    { baseURL: Config.delayRepayAPI, timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT },
  );
  return data.results as readonly DRCustomerTicket[] | undefined;
};

export const getLatestPreviousClaim = async (
  customerId: string | number,
  claimTypes: readonly DRClaimType[] = Object.values(DRClaimType),
) => {
  const query = new URLSearchParams([
    ['customerId', String(customerId)],
    ['oneClickDelayRepay', 'true'],
    ...['new', ...Object.values(DRClaimStatus)].map((status) => ['status', status]),
    ...claimTypes.map((claimType) => ['claimType', claimType]),
    ['limit', '1'],
    ['offset', '0'],
    ['sortBy', 'date'],
    ['order', 'desc'],
  ]);
  const { data } = await apiGateway.get(`/delay-repay/claims/customer?${query}`, {
    baseURL: Config.delayRepayAPI,
  });
  return (data.result?.[0] ?? null) as DelayRepayClaim | null;
};
