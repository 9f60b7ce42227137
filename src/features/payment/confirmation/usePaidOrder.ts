import { useState } from 'react';
import useSWR from 'swr';
import { getOrder } from '@/features/order/requests';
import type { Order } from '@/model/order/Order';

/** In milliseconds; tests may change them. */
export const readingTimes = { regular: 3000, afterBooking: 2000 };

const READS = 5;

const readOrder = async (orderId: string, deviceToken: string) => {
  const order = await getOrder(orderId, deviceToken);
  if (!order.id) {
    throw new Error('The answer holds no order.');
  }
  return order;
};

/** Reads a paid order again a few times, as the back end completes it only after the payment. */
export const usePaidOrder = (paidOrder: Order) => {
  const { id, deviceToken } = paidOrder;
  const [reads, setReads] = useState(0);
  const [isAssistanceBooked, setIsAssistanceBooked] = useState(false);
  const regularInterval = reads < READS ? readingTimes.regular : 0;
  const { data } = useSWR(
    id && deviceToken ? (['get-order', id, deviceToken] as const) : null,
    ([, orderId, token]) => readOrder(orderId, token),
    {
      refreshInterval: isAssistanceBooked ? readingTimes.afterBooking : regularInterval,
      // Otherwise a read that is due shortly after the last one would be left out.
      dedupingInterval: 0,
      onSuccess: () => {
        if (isAssistanceBooked) {
          setIsAssistanceBooked(false);
        } else {
          setReads((count) => count + 1);
        }
      },
    },
  );
  return {
    order: data ?? paidOrder,
    /** How often the order has been read. */
    reads,
    /** The order will soon show the help that was booked. */
    readAfterBooking: () => setIsAssistanceBooked(true),
  };
};
