/*
 * Holds the rules by which a charge for a digital railcard is begun, checked and settled. The
 * railcard to pay comes from the digital railcards slice and is stored as a payment attempt before
 * charging; from then on the rules work with the id and merchant reference of that attempt. The
 * railcard's own state in the customer's list decides the end. A failed or blocked one is noted as
 * a lost payment, while any other that is no longer pending is reported to analytics and
 * confirmed.
 */
import { DRC_STATE } from '@/config/digitalRailcards';
import { PaymentValidation } from '@/config/payments';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { noteLostPayment } from '@/features/paymentAttempt/lostPayments';
import { getRailcardTransactionMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { beginPaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import type { PurchaseRules } from '@/features/paymentAttempt/purchaseRules';
import { completePayment } from '@/features/paymentAttempt/settlePayment';
import {
  getPaymentAttempt,
  type PaymentAttempt,
  type PaymentMeans,
} from '@/features/paymentAttempt/storedAttempts';
import { isSameId } from '@/model/build';
import { getCustomerId } from '@/services/session/sessionSlice';
import { devMessages } from '@/services/settings/useDevMessages';
import { sendPurchase } from '@/services/telemetry/useAnalytics';
import {
  mixpanelRegisterSuperPropertiesOnce,
  mixpanelSendIncrementProperty,
} from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { getDRC, setRailcardId } from '../digitalRailcardsSlice';
import type { CustomerDRC } from '../railcardRecords';
import { getCustomerDRC } from '../requests';
import { confirmPurchase, hasFailed, leaveFailedPurchase } from './purchaseOutcome';
import { postDRCPaymentFulfil, postDRCPaymentValidate } from './requests';

const { DRC_RENEWALS, PURCHASES_DRC, FIRST_PURCHASE_DATE } = MIXPANEL_PROPERTY;

/** The railcard that was made for the order, and is to be paid. */
export const getRailcardToPay = () => {
  // All reads use one snapshot, so the railcard, its amount and the customer belong together.
  const state = store.getState();
  const { railcardId, railcardAmount, orderDRCDetails } = getDRC(state);
  const customerId = getCustomerId(state);
  if (railcardId === undefined || !customerId) {
    throw new Error('There is no railcard to pay for.');
  }
  // Whatever type the slice holds, a purchase is known by text: 7102 becomes '7102', the form that
  // `readPaid` compares with.
  const id = `${railcardId}`;
  return {
    customerId,
    railcardId,
    amount: railcardAmount,
    isRenewing: orderDRCDetails.isRenewing,
    merchantRef: getRailcardTransactionMerchantRef({ railcardId: id }),
    purchase: { kind: 'railcard', id } as const,
  };
};

/** Call it before anything is charged. A refusal that is still in doubt stays so. */
export const beginRailcardPayment = (means: PaymentMeans) => {
  const { purchase, customerId, merchantRef, amount, isRenewing } = getRailcardToPay();
  // Both are undefined on a first attempt. A later one takes them over, as otherwise beginning
  // again would wipe the refusal that `settleEarlier` waits for.
  const { sentAt, isRefused } = getPaymentAttempt(purchase) ?? {};
  return beginPaymentAttempt({
    ...purchase,
    sentAt,
    isRefused,
    customerId,
    means,
    merchantRef,
    totalPrice: amount,
    voucherAmount: 0,
    extras: { isRenewing },
  });
};

const report = ({ id, totalPrice, extras }: PaymentAttempt, railcard: CustomerDRC) => {
  const purchase = ecommerceAnalytics.drcPurchase(id, railcard, totalPrice);
  // Without an event from `ecommerceAnalytics` nothing is sent here, but the Mixpanel properties
  // below are still updated.
  if (purchase) {
    sendPurchase(purchase);
  }
  // The cast relies on `beginRailcardPayment`, which stores this flag in the extras.
  const { isRenewing } = extras as { readonly isRenewing: boolean };
  mixpanelSendIncrementProperty(isRenewing ? DRC_RENEWALS : PURCHASES_DRC, 1);
  mixpanelRegisterSuperPropertiesOnce(FIRST_PURCHASE_DATE, new Date().toISOString());
};

/**
 * Serves the developer message alone. A status without an entry reads 'ERROR' there, while
 * `validate` returns the answer unchanged.
 */
const results: Readonly<Record<number, string | undefined>> = {
  [PaymentValidation.NO_PAYMENT]: 'NO_PAYMENT',
  [PaymentValidation.PAYMENT_EXISTS]: 'PAYMENT_EXISTS',
};

/** How the payment for a railcard is settled. Its state in the customer's list says whether it is bought. */
export const railcardPurchase: PurchaseRules<CustomerDRC> = {
  isForCustomer: true,
  // Gives undefined while the railcard is pending or not in the list. Failed and blocked ones are
  // returned as well, because they were paid; `finish` tells them apart.
  readPaid: async ({ id, customerId }) => {
    const railcards = await getCustomerDRC(customerId ?? '');
    return railcards.find(
      (railcard) => `${railcard.id}` === id && railcard.state !== DRC_STATE.PENDING,
    );
  },
  validate: async ({ id, merchantRef }) => {
    const answer = await postDRCPaymentValidate({ merchantRef, railcardId: id });
    const result = results[answer.status] ?? 'ERROR';
    devMessages.sendDevMessage(`Validating DRC payment:\n\nrailcardId: ${id}\nresult: ${result}`);
    return answer;
  },
  fulfil: ({ id, merchantRef }) => postDRCPaymentFulfil({ merchantRef, railcardId: id }),
  /** None can pay for a railcard. */
  releaseVouchers: async () => {},
  /** The next railcard is made anew, also for the same order. */
  forget: ({ id }) => {
    // Drops only the railcard of this attempt. If the slice already holds 7103 while 7102 is being
    // forgotten, 7103 can still be paid.
    if (isSameId(getDRC(store.getState()).railcardId, id)) {
      dispatch(setRailcardId({ railcardAmount: 0 }));
    }
  },
  finish: (attempt, railcard) => {
    // Comes before everything else, so that for another customer nothing is completed, reported or
    // shown.
    if (getCustomerId(store.getState()) !== attempt.customerId) {
      // The answer came after a sign-out: the customer is told when they are back.
      return;
    }
    // Has to be read before `completePayment` ends the attempt. What is stored may be newer than
    // the attempt passed in, which serves only if nothing is found.
    const latest = getPaymentAttempt(attempt) ?? attempt;
    completePayment(attempt);
    // A failed railcard ends here, so it neither counts as a purchase nor reaches the
    // confirmation.
    if (hasFailed(railcard)) {
      leaveFailedPurchase(railcard);
      noteLostPayment(latest);
      return;
    }
    report(attempt, railcard);
    confirmPurchase(railcard);
  },
};
