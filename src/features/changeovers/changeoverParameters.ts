import type { QorbsClassType } from '@/config/qorbs';
import type { Routes } from '@/config/routes';
import type { QorbRecord } from '@/model/order/QorbRecord';

interface CurrentTicket {
  /** The season ticket to be exchanged. */
  readonly currentTicket?: QorbRecord;
}

/** Exchanging a season ticket, in the Tickets or the Menu tab. The rest lies in the store. */
export type ChangeoversParameters = {
  [Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY]: CurrentTicket | undefined;
  [Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY]: CurrentTicket | undefined;
  [Routes.CHANGEOVERS_PAYMENT]: CurrentTicket & {
    readonly customId: string;
    readonly classType: QorbsClassType;
    readonly isRefund: boolean;
  };
  /** The names of the stations that were searched for. */
  [Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED]: {
    readonly origin?: string;
    readonly destination?: string;
  };
  [Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE]: undefined;
  [Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED]:
    | {
        readonly isRefund?: boolean;
        /** Whether the ticket may have been changed all the same. */
        readonly isUnknown?: boolean;
      }
    | undefined;
  [Routes.CHANGEOVERS_SUCCESS]: undefined;
};
