import { TICKETS_WALLET_LIMIT } from '@/config/orders';

/** A wallet item as the back end sends it; `new TicketWallet(record)` reads it. */
export interface WalletItemRecord {
  readonly id: string;
}

/** One page of the ticket wallet, or all pages loaded so far. */
export interface WalletPage {
  readonly pagination: {
    readonly limit: number;
    readonly moreResultsAvailable: boolean;
    /** Counted from 1. */
    readonly page: number;
    /** The number of items on all pages. */
    readonly totalCount: number;
  };
  readonly result: readonly WalletItemRecord[];
  /** When the phone got it; once saved and restored, a `Date`. */
  readonly readAt?: string | Date;
}

export const emptyWalletPage: WalletPage = {
  pagination: {
    limit: TICKETS_WALLET_LIMIT,
    moreResultsAvailable: false,
    page: 1,
    totalCount: 0,
  },
  result: [],
};
