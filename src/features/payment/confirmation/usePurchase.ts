import { useEffect, useEffectEvent, useState } from 'react';
import { useConfig } from '@/config/Config';
import { bookWishOf } from '@/features/assistedTravel/checkout/bookWishes';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { useOrder } from '@/features/order/useOrder';
import { useWalletTickets } from '@/features/tickets/useWalletTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { getAnalyticsPurchaseTicketsWithTriggers } from '@/services/telemetry/analyticsSlice';
import { store } from '@/store/handle';
import { reportOnce } from './purchaseReports';
import { usePaidOrder } from './usePaidOrder';

/** After so many reads the customer is told to look for the collection reference elsewhere. */
const READS_UNTIL_REFERENCE = 3;

/** The order that was just paid, with its tickets; reports it and has the help for it booked. */
export const usePurchase = (extras: Partial<OrderExtras> = {}) => {
  const formatMessage = useFormatMessage();
  const { appTenant } = useConfig();
  const { paidOrder } = useOrder();
  const { customerId } = useSession();
  const wallet = useWalletTickets(customerId, false, true, 1, paidOrder.id);
  const { order, reads, readAfterBooking } = usePaidOrder(paidOrder);
  const [isBookingAssistance, setIsBookingAssistance] = useState(
    extras.isPassengerAssistAdded ?? false,
  );

  // The tickets reach the wallet, and get their collection reference, as late as the order does.
  const readTicketsAgain = useEffectEvent(wallet.fetchTickets);
  useEffect(() => {
    if (reads > 0) {
      readTicketsAgain();
    }
  }, [reads]);

  const report = useEffectEvent(() => {
    const triggers = getAnalyticsPurchaseTicketsWithTriggers(store.getState());
    reportOnce({ order, extras, triggers, appTenant, formatMessage });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the delivery may be named only later
  useEffect(() => report(), [order.id, order.delivery?.displayName]);

  const bookAssistance = useEffectEvent(async () => {
    const outcome = await bookWishOf(order.id);
    setIsBookingAssistance(false);
    if (outcome === 'booked') {
      readAfterBooking();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each order
  useEffect(() => {
    bookAssistance();
  }, [order.id]);

  return {
    order,
    tickets: wallet.tickets,
    isWalletAwaited: customerId !== null && !wallet.readAt && !wallet.isError,
    isBookingAssistance,
    hasWaitedForReference: reads >= READS_UNTIL_REFERENCE,
  };
};
