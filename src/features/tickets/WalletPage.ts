import { TICKETS_WALLET_LIMIT } from '@/config/orders';
import { fields, isRecord, toId } from '@/model/build';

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
  /** What the phone also holds of pages that were not asked for, so that it can be shown without a network. */
  readonly further?: readonly WalletItemRecord[];
  /** When the phone got it; once saved and restored, a `Date`. */
  readonly readAt?: string | Date;
}

/** Appends the items that the list lacks. */
export const addItems = (
  list: readonly WalletItemRecord[],
  items: readonly WalletItemRecord[] = [],
) => {
  const ids = new Set(list.map(({ id }) => toId(id)));
  return [...list, ...items.filter(({ id }) => !ids.has(toId(id)))];
};

export const emptyWalletPage: WalletPage = {
  pagination: {
    limit: TICKETS_WALLET_LIMIT,
    moreResultsAvailable: false,
    page: 1,
    totalCount: 0,
  },
  result: [],
};

/** A page as it was answered, also if it lacks what an empty wallet has no use for. */
export const readWalletPage = (given: unknown): WalletPage => {
  const page = isRecord(given) ? given : {};
  const pagination = isRecord(page.pagination) ? page.pagination : {};
  const known = Object.entries(pagination).filter(([, value]) => value !== null);
  return {
    ...page,
    pagination: { ...emptyWalletPage.pagination, ...Object.fromEntries(known) },
    result: fields.records(page.result),
  };
};
