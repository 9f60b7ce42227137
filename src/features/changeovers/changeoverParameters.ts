import type { QorbsClassType } from '@/config/qorbs';
import type { Routes } from '@/config/routes';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { DraftChangeover } from './changeoverRecords';

/** The names of the stations. */
export interface Journey {
  readonly origin?: string;
  readonly destination?: string;
}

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
    /** The draft that is paid for. The store may hold another one by now, drafted in the other tab. */
    readonly changeoverId: DraftChangeover['id'];
  };
  /** What was searched for. */
  [Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED]: Journey;
  [Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE]: undefined;
  [Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED]:
    | {
        readonly isRefund?: boolean;
        /** Whether the ticket may have been changed all the same. */
        readonly isUnknown?: boolean;
        /** Whether an earlier payment, be it for another season ticket, has to end first. */
        readonly isEarlier?: boolean;
      }
    | undefined;
  [Routes.CHANGEOVERS_SUCCESS]: { readonly formerJourney?: Journey } | undefined;
};
