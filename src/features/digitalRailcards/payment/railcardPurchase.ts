import { Config } from '@/config/Config';
import { DRC_STATE } from '@/config/digitalRailcards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { getRailcardTransactionMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import {
  beginPaymentAttempt,
  type PaymentAttempt,
  type PaymentMeans,
} from '@/features/paymentAttempt/paymentAttempt';
import type { PurchaseRules } from '@/features/paymentAttempt/purchaseRules';
import { completePayment } from '@/features/paymentAttempt/settlePayment';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { getCustomerId } from '@/services/session/sessionSlice';
import { sendPurchase } from '@/services/telemetry/useAnalytics';
import {
  mixpanelRegisterSuperPropertiesOnce,
  mixpanelSendIncrementProperty,
} from '@/services/telemetry/useMixpanel';
import { store } from '@/store/handle';
import { getDRC } from '../digitalRailcardsSlice';
import type { CustomerDRC } from '../railcardRecords';
import { getCustomerDRC } from '../requests';
import { postDRCPaymentFulfil, postDRCPaymentValidate } from './requests';

const { DRC_RENEWALS, PURCHASES_DRC, FIRST_PURCHASE_DATE } = MIXPANEL_PROPERTY;

/** The railcard that was made for the order, and is to be paid. */
export const getRailcardToPay = () => {
  const state = store.getState();
  const { railcardId, railcardAmount, orderDRCDetails } = getDRC(state);
  const customerId = getCustomerId(state);
  if (railcardId === undefined || !customerId) {
    throw new Error('There is no railcard to pay for.');
  }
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

/** Call it before anything is charged. */
export const beginRailcardPayment = (means: PaymentMeans) => {
  const { purchase, customerId, merchantRef, amount, isRenewing } = getRailcardToPay();
  return beginPaymentAttempt({
    ...purchase,
    customerId,
    means,
    merchantRef,
    totalPrice: amount,
    voucherAmount: 0,
    extras: { isRenewing },
  });
};

const hasFailed = ({ state }: CustomerDRC) =>
  state === DRC_STATE.FAILED || state === DRC_STATE.BLOCKED;

const tellFailure = () => {
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  showSystemAlert(
    formatMessage('drc.payment.notIssued.title'),
    formatMessage('drc.payment.notIssued.text'),
    [
      {
        text: formatMessage('drc.orderConfirmation.goRailcards'),
        onPress: openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_MAIN }),
      },
    ],
  );
};

const report = ({ id, totalPrice, extras }: PaymentAttempt, railcard: CustomerDRC) => {
  const purchase = ecommerceAnalytics.drcPurchase(id, railcard, totalPrice);
  if (purchase) {
    sendPurchase(purchase);
  }
  const { isRenewing } = extras as { readonly isRenewing: boolean };
  mixpanelSendIncrementProperty(isRenewing ? DRC_RENEWALS : PURCHASES_DRC, 1);
  mixpanelRegisterSuperPropertiesOnce(FIRST_PURCHASE_DATE, new Date().toISOString());
};

/** How the payment for a railcard is settled. Its state in the customer's list says whether it is bought. */
export const railcardPurchase: PurchaseRules<CustomerDRC> = {
  isForCustomer: true,
  readPaid: async ({ id, customerId }) => {
    const railcards = await getCustomerDRC(customerId ?? '');
    return railcards.find(
      (railcard) => `${railcard.id}` === id && railcard.state !== DRC_STATE.PENDING,
    );
  },
  validate: ({ id, merchantRef }) => postDRCPaymentValidate({ merchantRef, railcardId: id }),
  fulfil: ({ id, merchantRef }) => postDRCPaymentFulfil({ merchantRef, railcardId: id }),
  /** None can pay for a railcard. */
  releaseVouchers: async () => {},
  finish: (attempt, railcard) => {
    completePayment(attempt);
    if (hasFailed(railcard)) {
      tellFailure();
      return;
    }
    report(attempt, railcard);
    navigate(Routes.DRC_FORM, { screen: Routes.DRC_ORDER_CONFIRMATION, initial: true });
  },
};
