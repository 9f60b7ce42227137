import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { NativeEvents } from '@/config/nfc';
import { CUSTOMER_PHONE_BLANK, PaymentType, PaymentValidation } from '@/config/payments';
import { getOrderDetails } from '@/features/order/openOrder';
import {
  endPaymentAttempt,
  getPaymentAttempt,
  markCardCharged,
  markPaymentSent,
  noteCardVerdict,
} from '@/features/order/paymentAttempt';
import { subscribeToPay360 } from '@/platform/payments/pay360';
import { VandroError } from '@/services/gateway/VandroError';
import { getAddressFromForm } from './card/billingAddress';
import type { CardFormValues } from './card/cardFormValues';
import type { usePay360 } from './card/usePay360';
import { pay360GetCustomerToken, pay360GetGuestToken } from './card/usePay360Tokens';
import { expectHeldVouchers } from './heldVouchers';
import { createMerchantRef } from './merchantReferences';
import type { PaymentContext } from './paymentMachineEvents';
import type { ServiceInput } from './paymentMachineSetup';
import { postPaymentFulfil, postPaymentValidate } from './paymentRequests';
import { paymentTimes } from './paymentTimes';
import { getCardReference, isProduction } from './paymentValidation';
import { preVouchers } from './preAuthVouchers';
import { reportPaymentInfo } from './reportPaymentInfo';

export interface CardSurroundings {
  readonly pay360: ReturnType<typeof usePay360>;
  /** Empty, as is `customerToken`, if it could not be had when the screen opened. */
  readonly guestToken: string;
  readonly customerToken: string;
  readonly getCardForm: () => CardFormValues | undefined;
  /** Called when the selected card is not there any more. */
  readonly onCardMissing: () => void;
}

/** Holds the eVouchers, and returns what is left for the card, in pounds. */
const holdVouchers = async ({ payment, vouchers }: PaymentContext) => {
  const { orderId, deviceToken } = getOrderDetails();
  const { totalPrice, voucherAmount } = payment;
  if (voucherAmount >= totalPrice) {
    throw new Error('Nothing is left to be paid by card.');
  }
  expectHeldVouchers();
  const choice = { amount: voucherAmount, enabled: voucherAmount > 0, items: vouchers };
  const { amount } = await preVouchers(totalPrice, deviceToken, choice, orderId);
  return amount / 100;
};

const getCommon = () => {
  const attempt = getPaymentAttempt();
  if (!attempt) {
    throw new VandroError(APIErrorMessage.NO_ORDER_ID);
  }
  return {
    installationId: Config.pay360InstallationId,
    isProduction,
    transactionRef: attempt.merchantRef,
  };
};

/** Hears the provider's verdict even if the payment screen has closed by then. */
const listenForVerdict = (transactionRef: string) => {
  const stop = subscribeToPay360(({ name, merchantRef, success }) => {
    if (name === NativeEvents.ON_PAYMENT_SUCCESS && merchantRef === transactionRef) {
      stop();
      noteCardVerdict(merchantRef, success);
    }
  });
};

/** The outcome is unknown from the moment in which the provider is given the card. */
const send = <Payment extends { readonly transactionRef: string }>(
  signal: AbortSignal,
  pay: (payment: Payment) => void,
  payment: Payment,
) => {
  markPaymentSent(signal);
  listenForVerdict(payment.transactionRef);
  pay(payment);
};

const payWithSavedCard = async (
  signal: AbortSignal,
  context: PaymentContext,
  { pay360, ...tokens }: CardSurroundings,
) => {
  const card = context.savedCards.find(({ id }) => `${id}` === context.selectedSavedCardId);
  if (!card) {
    endPaymentAttempt(signal);
    tokens.onCardMissing();
    return;
  }
  const { customerId, email } = getOrderDetails();
  const amount = await holdVouchers(context);
  const merchantRef = card.customerReference || createMerchantRef(customerId ?? '');
  const clientToken =
    (!card.customerReference && tokens.customerToken) ||
    (await pay360GetCustomerToken(merchantRef));
  reportPaymentInfo(PaymentType.STORED_CARD);
  const payment = {
    ...getCommon(),
    address: card.address,
    amount,
    cardToken: card.cardToken ?? '',
    clientToken,
    cvv: context.cvv,
    email: email ?? '',
    expiry: card.expiryDate ?? '',
    holderName: card.holderName ?? '',
    lastFour: card.pan ?? '',
    merchantRef,
    phone: CUSTOMER_PHONE_BLANK,
  };
  send(signal, pay360.payCardToken, payment);
};

const payWithNewCard = async (
  signal: AbortSignal,
  context: PaymentContext,
  { pay360, guestToken, customerToken, getCardForm }: CardSurroundings,
) => {
  const form = getCardForm();
  if (!form) {
    throw new Error('The card form has been closed.');
  }
  const { customerId, email } = getOrderDetails();
  const amount = await holdVouchers(context);
  const isToBeSaved = Boolean(customerId && form.saveCard && form.nickname);
  const merchantRef = isToBeSaved ? createMerchantRef(customerId ?? '') : '';
  const clientToken = isToBeSaved
    ? customerToken || (await pay360GetCustomerToken(merchantRef))
    : guestToken || (await pay360GetGuestToken());
  reportPaymentInfo(PaymentType.CARD);
  const payment = {
    ...getCommon(),
    address: getAddressFromForm(form),
    amount,
    cardHoldername: form.cardholderName,
    cardPan: form.cardNumber,
    clientToken,
    cvv: form.cvv,
    email: (customerId ? email : form.email) ?? '',
    expiry: form.expiry,
    merchantRef,
    phone: customerId ? CUSTOMER_PHONE_BLANK : form.phone,
  };
  send(signal, pay360.payGuest, payment);
};

/** Hands the card to the provider, whose verdict comes later. */
export const payByCard = (
  { context }: ServiceInput,
  signal: AbortSignal,
  surroundings: CardSurroundings,
) =>
  context.savedCardsEnabled
    ? payWithSavedCard(signal, context, surroundings)
    : payWithNewCard(signal, context, surroundings);

export const fulfilCardPayment = ({ context, event }: ServiceInput) =>
  postPaymentFulfil(
    getCardReference(context, event.type === 'cardSuccess' ? event.data.merchantRef : undefined),
  );

/**
 * Looks for the charge while the provider says nothing: its verdict may have been lost. The customer
 * may also take some minutes to answer the bank.
 */
export const findCardPayment = async ({ context }: ServiceInput, signal: AbortSignal) => {
  const reference = getCardReference(context);
  const end = Date.now() + paymentTimes.cardVerdict;
  while (Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, paymentTimes.chargeLook));
    const found = signal.aborted ? undefined : await postPaymentValidate(reference).catch(() => {});
    if (signal.aborted) {
      return;
    }
    if (found?.status === PaymentValidation.PAYMENT_EXISTS) {
      markCardCharged(reference.merchantRef);
      return;
    }
  }
  throw new Error('The provider has not answered.');
};
