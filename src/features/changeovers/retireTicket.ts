import { QorbStatus } from '@/config/qorbs';
import type { CouponRecord } from '@/features/tickets/CouponRecord';
import { backupCoupons, primaryCoupons } from '@/features/tickets/storedCoupons';
import { getTickets, updateTicketsAndQorbsAfterChangeover } from '@/features/tickets/ticketsSlice';
import type { WalletItemRecord } from '@/features/tickets/WalletPage';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { dispatch, store } from '@/store/handle';

const retire = (qorb: QorbRecord): QorbRecord => ({
  ...qorb,
  status: QorbStatus.CHANGED_OVER,
  canBeChangedOver: false,
});

type QorbItem = WalletItemRecord & { readonly qorbData?: QorbRecord };

/** Keeps an exchanged ticket from being shown, even if the new one cannot be read yet. */
export const retireTicket = async (ticketId: QorbRecord['id']) => {
  const { qorbs, tickets } = getTickets(store.getState());
  const isOld = (qorb?: QorbRecord) => isSameId(qorb?.id, ticketId);
  const items: readonly QorbItem[] = [...tickets.result, ...(tickets.further ?? [])];
  const item = items.find(({ qorbData }) => isOld(qorbData));
  dispatch(
    updateTicketsAndQorbsAfterChangeover({
      qorbs: qorbs.filter(isOld).map(retire),
      walletTicketItem:
        item?.qorbData && ({ ...item, qorbData: retire(item.qorbData) } as QorbItem),
    }),
  );
  const dropCoupons = (held: readonly CouponRecord[]) =>
    held.filter((coupon) => !isSameId(coupon.ticketId, ticketId));
  await Promise.allSettled([primaryCoupons.change(dropCoupons), backupCoupons.change(dropCoupons)]);
};
