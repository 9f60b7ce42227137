import { DRC_EXPIRATION_LENGTH, DRC_STATE } from '@/config/digitalRailcards';
import { PaymentValidation } from '@/config/payments';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import {
  getPaymentAge,
  leavePaymentAttempt,
  markCharged,
} from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempts } from '@/features/paymentAttempt/storedAttempts';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import { UnreadableFile } from '@/platform/UnreadableFile';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { devMessages } from '@/services/settings/useDevMessages';
import { createQueue } from '@/services/tasks/createQueue';
import { sendBeginCheckout } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import { getDRC, setRailcardId } from '../digitalRailcardsSlice';
import { createDRCPayload } from '../orderPayload';
import type { OrderDRCDetails } from '../railcardOrder';
import { getCustomerDRC } from '../requests';
import {
  isMadeToday,
  isOrderOfLastRailcard,
  isRenewedAlready,
  tellRenewedAlready,
} from './purchaseOutcome';
import { beginRailcardPayment, getRailcardToPay } from './railcardPurchase';
import { postCustomerDRC, postDRCPaymentValidate, postRenewDRC } from './requests';
import { settleEarlier } from './settleEarlier';

const anyRailcard = { kind: 'railcard' } as const;

/**
 * The railcard that was made last, as the back end has it. It is asked even if there is none: that renews an
 * access token that has expired, which the upload of the photos cannot do.
 */
export const readHeldRailcard = async (customerId: number) => {
  const railcards = await getCustomerDRC(customerId);
  const { railcardId } = getDRC(store.getState());
  return { railcards, railcard: railcards.find(({ id }) => isSameId(id, railcardId)) };
};

const isAnyoneWaiting = () =>
  getPaymentAttempts(anyRailcard).some(
    (attempt) => (getPaymentAge(attempt) ?? 0) < paymentTimes.givenUp,
  );

/** A charge that nobody has heard of is settled behind the screens, before anything else is bought. */
const expectUnpaid = async () => {
  const { merchantRef, railcardId, purchase } = getRailcardToPay();
  const { status } = await postDRCPaymentValidate({ merchantRef, railcardId });
  if (status === PaymentValidation.PAYMENT_EXISTS) {
    await beginRailcardPayment('card');
    markCharged(merchantRef);
    leavePaymentAttempt(purchase);
    throw new UnknownPaymentOutcome();
  }
  if (status !== PaymentValidation.NO_PAYMENT) {
    throw new Error('Nobody knows whether the last railcard was paid.');
  }
};

const getPrice = ({ selectedRailcard, selectedYearsLength }: OrderDRCDetails) =>
  selectedYearsLength === DRC_EXPIRATION_LENGTH.YEAR_3
    ? selectedRailcard.threeYearPriceDiscounted || selectedRailcard.threeYearPrice
    : selectedRailcard.oneYearPriceDiscounted || selectedRailcard.oneYearPrice;

const post = async (customerId: number, order: OrderDRCDetails) => {
  const { discountId = null } = order.selectedRailcard;
  const payload = createDRCPayload({ ...order, customerId, discountId });
  if (order.isRenewing) {
    const { id, totalPrice, originalPrice } = await postRenewDRC(payload);
    return { railcardId: id, railcardAmount: totalPrice || originalPrice || 0 };
  }
  return { railcardId: await postCustomerDRC(payload), railcardAmount: getPrice(order) || 0 };
};

const create = async (customerId: number, signal: AbortSignal) => {
  const isSignedIn = () => getCustomerId(store.getState()) === customerId;
  let settlement = await settlePayment(anyRailcard);
  const { orderDRCDetails: order } = getDRC(store.getState());
  const { railcards, railcard: held } = await readHeldRailcard(customerId).catch((failure) => {
    // A customer without any railcard may have no list either.
    if (isRefusedForGood(failure) && isSignedIn() && !isOrderOfLastRailcard()) {
      return { railcards: [], railcard: undefined };
    }
    throw settlement === 'unsettled'
      ? new UnknownPaymentOutcome(failure)
      : new Error('Nobody knows whether there is a railcard for the order.', { cause: failure });
  });
  const isPending = held?.state === DRC_STATE.PENDING;
  const isForOrder = held !== undefined && isOrderOfLastRailcard();
  if (isForOrder && (isPending ? isMadeToday() : settlement === 'paid')) {
    return { isBought: !isPending };
  }
  if (settlement === 'unsettled') {
    settlement = await settleEarlier(anyRailcard, signal);
    if (isForOrder && settlement === 'paid') {
      return { isBought: true };
    }
  }
  if (settlement === 'unsettled' && isAnyoneWaiting()) {
    throw new UnknownPaymentOutcome();
  }
  if (isPending && settlement !== 'unsettled') {
    await expectUnpaid();
  }
  if (signal.aborted) {
    throw new Error('The customer has left the payment, and may be ordering something else.');
  }
  if (isRenewedAlready(railcards, order)) {
    tellRenewedAlready(customerId);
    return { isBought: true };
  }
  dispatch(setRailcardId({ railcardAmount: 0 }));
  // The day before, if midnight passes meanwhile.
  const railcardDay = ServiceTime.now().formatDate();
  const created = await post(customerId, order);
  if (!isSignedIn()) {
    throw new Error('The customer has gone.');
  }
  dispatch(setRailcardId({ ...created, railcardOrder: order, railcardDay }));
  const checkout = ecommerceAnalytics.drcBeginCheckout({
    railcard: order.selectedRailcard,
    expiration: order.selectedYearsLength,
  });
  if (checkout) {
    sendBeginCheckout(checkout);
  }
  return { isBought: false };
};

const inTurn = createQueue();

/**
 * Has the back end make the railcard of the order, which is then paid; the one made last stays as long as it
 * is for this very order, and of today. An earlier payment comes first: if it has gone through, nothing is made.
 */
export const createDrc = (customerId: number, signal: AbortSignal) =>
  inTurn(() => create(customerId, signal)).catch((failure) => {
    devMessages.sendDevMessage('createDrc error');
    throw failure;
  });

/** Whether another try would end in the same way. */
export const isFinalFailure = (failure: unknown) =>
  failure instanceof UnknownPaymentOutcome ||
  failure instanceof UnreadableFile ||
  isRefusedForGood(failure);
