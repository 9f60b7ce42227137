import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { RootState } from '@/store/state';
import { emptyWalletPage, type WalletItemRecord, type WalletPage } from './WalletPage';

export interface TicketsState {
  readonly tickets: WalletPage;
  readonly expiredTickets: WalletPage;
  /** The tickets of the order that was just paid. */
  readonly orderTickets: WalletPage;
  readonly qorbs: readonly QorbRecord[];
  /**
   * When a backup coupon was last shown, keyed by ticket id. Cleared when new coupons are stored.
   * Once saved and restored, a time is a `Date`.
   */
  readonly backupCouponsForTicketIdSurfacedDates: Readonly<Record<string, string | Date>>;
}

const initialState: TicketsState = {
  tickets: emptyWalletPage,
  expiredTickets: emptyWalletPage,
  orderTickets: emptyWalletPage,
  qorbs: [],
  backupCouponsForTicketIdSurfacedDates: {},
};

/** Replaces changed tickets in place and appends new ones. */
const mergeQorbs = (held: readonly QorbRecord[], changed: readonly QorbRecord[]) => {
  const isHeld = ({ ticketId }: QorbRecord) =>
    held.some((qorb) => isSameId(qorb.ticketId, ticketId));
  return [
    ...held.map(
      (qorb) => changed.find(({ ticketId }) => isSameId(ticketId, qorb.ticketId)) ?? qorb,
    ),
    ...changed.filter((qorb) => !isHeld(qorb)),
  ];
};

const setPage =
  (list: 'tickets' | 'expiredTickets' | 'orderTickets') =>
  (state: TicketsState, { payload }: PayloadAction<WalletPage>) => ({ ...state, [list]: payload });

export const ticketsSlice = createSlice({
  // The digital railcards' slice has the same name, so their actions need different names.
  name: 'digitalRailcards',
  initialState,
  reducers: {
    resetTicketsState: () => initialState,
    setTicketsAction: setPage('tickets'),
    setExpiredTicketsAction: setPage('expiredTickets'),
    setOrderTicketsAction: setPage('orderTickets'),
    resetOrderTicketsAction: (state) => ({ ...state, orderTickets: emptyWalletPage }),
    setQorbsAction: (state, { payload }: PayloadAction<Pick<TicketsState, 'qorbs'>>) => ({
      ...state,
      qorbs: payload.qorbs,
    }),
    updateTicketsAndQorbsAfterChangeover: (
      state: TicketsState,
      {
        payload: { walletTicketItem, qorbs },
      }: PayloadAction<{ walletTicketItem?: WalletItemRecord; qorbs: readonly QorbRecord[] }>,
    ) => {
      const replace = (item: WalletItemRecord) =>
        isSameId(item.id, walletTicketItem?.id) && walletTicketItem ? walletTicketItem : item;
      const { tickets } = state;
      return {
        ...state,
        qorbs: mergeQorbs(state.qorbs, qorbs),
        tickets: {
          ...tickets,
          result: tickets.result.map(replace),
          further: tickets.further?.map(replace),
        },
      };
    },
    setBackupCouponsForTicketIdSurfacedDateAction: (
      state,
      { payload }: PayloadAction<{ ticketId: string; surfacedDate: string }>,
    ) => {
      state.backupCouponsForTicketIdSurfacedDates = {
        ...state.backupCouponsForTicketIdSurfacedDates,
        [payload.ticketId]: payload.surfacedDate,
      };
    },
  },
});

export const {
  resetTicketsState,
  setTicketsAction,
  setExpiredTicketsAction,
  setOrderTicketsAction,
  resetOrderTicketsAction,
  setQorbsAction,
  updateTicketsAndQorbsAfterChangeover,
  setBackupCouponsForTicketIdSurfacedDateAction,
} = ticketsSlice.actions;

export const setTickets = (page: WalletPage) => setTicketsAction(page);
export const setExpiredTickets = (page: WalletPage) => setExpiredTicketsAction(page);
export const setOrderTickets = (page: WalletPage) => setOrderTicketsAction(page);
export const resetOrderTickets = () => resetOrderTicketsAction();
export const setQorbs = (qorbs: readonly QorbRecord[]) => setQorbsAction({ qorbs });
export const setBackupCouponsForTicketIdSurfacedDate = (ticketId: string, surfacedDate: string) =>
  setBackupCouponsForTicketIdSurfacedDateAction({ ticketId, surfacedDate });

export const getTickets = (state: RootState) => state.tickets;
