import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { PaymentValidation } from '@/config/payments';
import type { CheckoutFailure } from '@/features/delivery/checkoutFailure';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { finishReplacement } from '@/features/delivery/replaceTrip';
import { forgetOrder, getOrderDetails, takeOverOrder } from '@/features/order/openOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { validateFailedCard } from '@/features/paymentAttempt/cardCharge';
import { getTransactionMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import {
  beginPaymentAttempt,
  endPaymentAttempt,
  markCharged,
} from '@/features/paymentAttempt/paymentAttempt';
import type { SentCard } from '@/features/paymentAttempt/purchaseRules';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempt, isChargedApart } from '@/features/paymentAttempt/storedAttempts';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { VandroError } from '@/services/gateway/VandroError';
import { store } from '@/store/handle';
import { releaseHeldVouchers } from '../vouchers/heldVouchers';
import { readForCustomer } from './orderOfCustomer';
import type { PaymentErrorDetails } from './paymentMachineEvents';
import type { PaymentCheck, ServiceInput } from './paymentMachineSetup';
import { postPaymentValidate } from './paymentRequests';

const { NO_PAYMENT, PAYMENT_EXISTS } = PaymentValidation;

export const isProduction = Config.environmentType === 'PROD';

/** Reads the open order until it is paid; the payment machine asks again. */
export const checkOrderFulfilment = async () => {
  const { orderId, deviceToken } = getOrderDetails();
  const order = await getOrder(orderId, deviceToken);
  if (!order.isPaid()) {
    throw new Error('checkOrderFulfilment: not complete');
  }
  return order;
};

const begin = async ({ payment }: ServiceInput['context'], extras: OrderExtras) => {
  const { orderId, deviceToken, customerId } = getOrderDetails();
  if (!orderId || !deviceToken) {
    throw new VandroError(APIErrorMessage.NO_ORDER_ID);
  }
  const { delivery } = getOrderState(store.getState());
  const merchantRef = getTransactionMerchantRef({
    fulfilmentType: delivery?.fulfilmentMethod,
    isProduction,
    orderId,
  });
  await beginPaymentAttempt(
    { ...payment, kind: 'order', id: orderId, customerId: customerId ?? null, merchantRef, extras },
    deviceToken,
  );
  return { orderId, deviceToken, merchantRef };
};

/** No card has been sent yet: a check that fails leaves this payment undone, not its outcome unknown. */
const validateCard = async (reference: Awaited<ReturnType<typeof begin>>, signal: AbortSignal) => {
  const { status } = await postPaymentValidate(reference);
  if (status === PAYMENT_EXISTS) {
    markCharged(reference.merchantRef);
  } else if (status !== NO_PAYMENT) {
    endPaymentAttempt(signal);
  }
  return { status };
};

interface Before {
  readonly extras: OrderExtras;
  /** Called when the order costs something else than the button showed. */
  readonly onPriceChanged: () => void;
  /** Called when a trip that was being replaced cannot be put back. */
  readonly onTripLost: (failure: CheckoutFailure) => void;
  /** Called when the order has expired; the basket is empty by then. */
  readonly onExpired: () => void;
}

/**
 * Settles an earlier payment, and makes sure that the order is still open and costs what the button
 * showed. From here on the order is locked.
 */
export const validatePayment = async (
  { context }: ServiceInput,
  signal: AbortSignal,
  { extras, onPriceChanged, onTripLost, onExpired }: Before,
): Promise<PaymentCheck> => {
  const settlement = await settlePayment();
  if (settlement === 'unsettled') {
    throw new UnknownPaymentOutcome();
  }
  if (settlement === 'paid' || !getOrderDetails().orderId) {
    // The confirmation is about to open.
    return { isCalledOff: true };
  }
  const replacement = await finishReplacement();
  if (replacement?.reason === 'tripUncertain') {
    throw new Error('The order may lack a trip that was being replaced.');
  }
  if (replacement?.reason === 'tripLost') {
    onTripLost(replacement);
    return { isCalledOff: true };
  }
  await releaseHeldVouchers();
  if (signal.aborted) {
    // The screen has closed: nobody would ever unlock the order.
    return { isCalledOff: true };
  }
  const reference = await begin(context, extras);
  const shown = getOrderState(store.getState()).trips.map(({ id }) => id);
  try {
    const found = await readForCustomer(reference);
    if (signal.aborted) {
      return { isCalledOff: true };
    }
    if (found.state === 'paid') {
      return { paidOrder: found.order };
    }
    if (found.state === 'none') {
      endPaymentAttempt(signal);
      return { isCalledOff: true };
    }
    if (found.state === 'over') {
      endPaymentAttempt(signal);
      forgetOrder();
      onExpired();
      return { isCalledOff: true };
    }
    if (found.state === 'unread') {
      throw found.failure ?? new Error('Nobody knows what the order holds.');
    }
    const { order } = found;
    const isPriceChanged = order.totalPrice !== context.payment.totalPrice;
    if (isPriceChanged || order.trips.some(({ id }) => !shown.includes(id))) {
      endPaymentAttempt(signal);
      takeOverOrder(order);
      if (isPriceChanged) {
        onPriceChanged();
      }
      return { isCalledOff: true };
    }
    return isChargedApart(context.payment)
      ? await validateCard(reference, signal)
      : { status: NO_PAYMENT };
  } catch (failure) {
    endPaymentAttempt(signal);
    throw failure;
  }
};

/** The card is asked for and fulfilled under the reference with which it was sent. */
export const getSentCard = (
  { order }: ServiceInput['context'],
  reported?: string,
): Required<SentCard> => ({
  kind: 'order',
  id: order.id,
  merchantRef:
    getPaymentAttempt()?.merchantRef ??
    reported ??
    getTransactionMerchantRef({
      fulfilmentType: order.fulfilmentMethod,
      isProduction: order.isProduction,
      orderId: order.id,
    }),
  deviceToken: order.deviceToken,
});

export const validateFailedPayment = async (
  { context }: ServiceInput,
  signal: AbortSignal,
): Promise<PaymentErrorDetails> => validateFailedCard(getSentCard(context), signal);
