import { checkOrder } from '@/features/order/checkOrder';
import { forgetOrder, getOrderDetails } from '@/features/order/openOrder';
import { inTurn, type OrderCheck, receiveOrder } from '@/features/order/receiveOrder';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import type { Order } from '@/model/order/Order';
import { getSignIn } from '@/services/session/authTokens';
import type { CheckoutFailure } from './checkoutFailure';
import { createAlerts } from './createAlerts';
import type { ChosenDelivery } from './deliveryBody';
import type { AlertChoice } from './deliveryParameters';
import { finishReplacement } from './replaceTrip';
import { requestSeats } from './requestSeats';
import { putOrder } from './requests';

export interface Checkout {
  /** Codes of `SeatingPrefs` for the seats to request; missing if the customer wants none. */
  readonly reservationPreferences?: readonly string[];
  /** Missing if no alerts are to be created. */
  readonly notifications?: AlertChoice;
  /**
   * Says how to deliver the order, which is given as the back end holds it now. Nothing stops the
   * checkout: the customer then knows why.
   */
  readonly choose: (
    order: Order,
  ) => Promise<Omit<ChosenDelivery, 'trips' | 'customerId'> | undefined>;
  /** Whether the customer has left the screen: nothing more is then begun. */
  readonly hasLeft: () => boolean;
}

/** The order with its delivery, or why there is none. Neither if `choose` stopped the checkout. */
export interface CheckoutResult {
  readonly order?: Order;
  readonly failure?: CheckoutFailure;
}

const readResult = (found: OrderCheck): CheckoutResult => {
  switch (found.state) {
    case 'open':
      return { order: found.order };
    case 'over':
      forgetOrder();
      return { failure: { reason: 'orderOver' } };
    case 'unread':
      return { failure: { reason: found.failure?.response ? 'refused' : 'unanswered' } };
    default:
      return { failure: { reason: 'left' } };
  }
};

const put = async (chosen: Parameters<typeof putOrder>[0]): Promise<CheckoutResult> => {
  const { orderId } = chosen;
  const answer = await inTurn(() => receiveOrder(() => putOrder(chosen), { orderId }));
  if (answer.state !== 'unread') {
    return readResult(answer);
  }
  // The back end may have set the delivery all the same.
  const found = await checkOrder();
  return readResult(found.state === 'open' && answer.failure ? answer : found);
};

/** Everything between the choice of a delivery and the payment. Never rejects. */
export const checkOut = async ({
  reservationPreferences,
  notifications,
  choose,
  hasLeft,
}: Checkout): Promise<CheckoutResult> => {
  const signIn = getSignIn();
  const { orderId, deviceToken, customerId, email } = getOrderDetails();
  const hasGone = () => hasLeft() || getSignIn() !== signIn;
  const settlement = await settlePayment();
  if (settlement !== 'free') {
    return { failure: { reason: settlement === 'paid' ? 'left' : 'unsettled' } };
  }
  if (!orderId || !deviceToken) {
    return { failure: { reason: 'orderOver' } };
  }
  const seatFailure =
    (await finishReplacement()) ??
    (reservationPreferences && (await requestSeats(reservationPreferences, hasGone)));
  if (seatFailure) {
    if (seatFailure.reason === 'orderOver') {
      forgetOrder();
    }
    return { failure: seatFailure };
  }
  const read = readResult(await checkOrder());
  if (!read.order) {
    return read;
  }
  const chosen = await choose(read.order);
  if (!chosen) {
    return {};
  }
  if (hasGone()) {
    return { failure: { reason: 'left' } };
  }
  const result = await put({
    ...chosen,
    trips: read.order.trips,
    orderId,
    deviceToken,
    customerId,
  });
  if (result.order && notifications) {
    await createAlerts(result.order, notifications, { customerId, email });
  }
  return hasGone() ? { failure: { reason: 'left' } } : result;
};
