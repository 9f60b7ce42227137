import type { Order } from '@/model/order/Order';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';

/** Whether the app offers refunds of the order's day tickets. */
export const useIsRefundedOnline = (order: Order) => {
  const flags = useFeatureFlags();
  const isPaper = order.isCollectAtStation() || order.isPostalTicket() || order.isPrintTicket();
  const isTravelToday = order
    .getProducts()
    .some(({ outwardJourney }) => outwardJourney?.validFrom?.isToday());
  const isETicketBlocked =
    !flags.enableETicketRefunds ||
    (flags.enableETicketRefundBlockingForTravelToday && isTravelToday);
  return (
    flags.enableAppRefunds &&
    flags.enableItsoDayTicketRefunds &&
    !(order.isETicket() && isETicketBlocked) &&
    !(isPaper && !flags.enablePaperRefunds) &&
    !order.hasAmazonPayment()
  );
};
