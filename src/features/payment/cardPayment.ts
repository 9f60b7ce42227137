import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { CUSTOMER_PHONE_BLANK, PaymentType, PaymentValidation } from '@/config/payments';
import { getOrderDetails } from '@/features/order/openOrder';
import {
  endPaymentAttempt,
  getPaymentAttempt,
  markCardCharged,
  markPaymentSent,
} from '@/features/order/paymentAttempt';
import { VandroError } from '@/services/gateway/VandroError';
import { getAddressFromForm } from './card/billingAddress';
import type { CardFormValues } from './card/cardFormValues';
import type { usePay360 } from './card/usePay360';
import { pay360GetCustomerToken } from './card/usePay360Tokens';
import { expectHeldVouchers } from './heldVouchers';
import { createMerchantRef, getTransactionMerchantRef } from './merchantReferences';
import type { PaymentContext } from './paymentMachineEvents';
import type { ServiceInput } from './paymentMachineSetup';
import { postPaymentFulfil, postPaymentValidate } from './paymentRequests';
import { paymentTimes } from './paymentTimes';
import { isProduction } from './paymentValidation';
import { preVouchers } from './preAuthVouchers';
import { reportPaymentInfo } from './reportPaymentInfo';

export interface CardSurroundings {
  readonly pay360: ReturnType<typeof usePay360>;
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

/** The outcome is unknown from the moment in which the provider is given the card. */
const send = (signal: AbortSignal, pay: () => void) => {
  markPaymentSent(signal);
  pay();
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
  const clientToken = card.customerReference
    ? await pay360GetCustomerToken(card.customerReference)
    : tokens.customerToken;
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
    merchantRef: card.customerReference || createMerchantRef(customerId ?? ''),
    phone: CUSTOMER_PHONE_BLANK,
  };
  send(signal, () => pay360.payCardToken(payment));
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
  reportPaymentInfo(PaymentType.CARD);
  const isToBeSaved = Boolean(customerId && form.saveCard && form.nickname);
  const payment = {
    ...getCommon(),
    address: getAddressFromForm(form),
    amount,
    cardHoldername: form.cardholderName,
    cardPan: form.cardNumber,
    clientToken: isToBeSaved ? customerToken : guestToken,
    cvv: form.cvv,
    email: (customerId ? email : form.email) ?? '',
    expiry: form.expiry,
    merchantRef: isToBeSaved ? createMerchantRef(customerId ?? '') : '',
    phone: customerId ? CUSTOMER_PHONE_BLANK : form.phone,
  };
  send(signal, () => pay360.payGuest(payment));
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

/** The card is asked for and fulfilled under the reference with which it was sent. */
const getReference = ({ context: { order }, event }: ServiceInput) => {
  const reported = event.type === 'cardSuccess' ? event.data.merchantRef : undefined;
  const merchantRef =
    getPaymentAttempt()?.merchantRef ??
    reported ??
    getTransactionMerchantRef({
      fulfilmentType: order.fulfilmentMethod,
      isProduction: order.isProduction,
      orderId: order.id,
    });
  return { merchantRef, orderId: order.id, deviceToken: order.deviceToken };
};

export const fulfilCardPayment = (input: ServiceInput) => postPaymentFulfil(getReference(input));

/**
 * Looks for the charge while the provider says nothing: its verdict may have been lost. The customer
 * may also take some minutes to answer the bank.
 */
export const findCardPayment = async (input: ServiceInput, signal: AbortSignal) => {
  const reference = getReference(input);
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
