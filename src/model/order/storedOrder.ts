import { type BackEndRecord, isRecord } from '../build';
import { Order } from './Order';
import type { PaymentEntry } from './Payments';

const lastFourDigits = (cardNumber: string | undefined) =>
  cardNumber === undefined ? undefined : String(cardNumber).replace(/\D/g, '').slice(-4);

const withoutCardNumber = (payment: PaymentEntry): PaymentEntry => ({
  ...payment,
  pan: lastFourDigits(payment.pan),
  cardPan: lastFourDigits(payment.cardPan),
});

/**
 * The copy of a paid order that may be stored on the phone; it keeps only the last four digits of
 * card numbers.
 */
export const getOrderToStore = (order: Order): BackEndRecord => ({
  ...order,
  payments:
    order.payments &&
    Object.fromEntries(
      Object.entries(order.payments).map(([method, payments]: [string, unknown]) => [
        method,
        Array.isArray(payments) ? payments.map(withoutCardNumber) : undefined,
      ]),
    ),
});

/**
 * Rebuilds an order from its stored copy. The constructor subtracts a day from the collection
 * window, so the day is added first.
 */
export const restoreOrder = (stored: BackEndRecord) => {
  const { delivery } = stored;
  if (!isRecord(delivery) || typeof delivery.collectionWindowDays !== 'number') {
    return new Order(stored);
  }
  const collectionWindowDays = delivery.collectionWindowDays + 1;
  return new Order({ ...stored, delivery: { ...delivery, collectionWindowDays } });
};
