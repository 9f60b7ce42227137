import { Config } from '@/config/Config';
import { NativeEvents } from '@/config/nfc';
import { CUSTOMER_PHONE_BLANK } from '@/config/payments';
import { createMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { markPaymentSent, noteCardVerdict } from '@/features/paymentAttempt/paymentAttempt';
import { getPaymentAttempt, type Purchase } from '@/features/paymentAttempt/storedAttempts';
import { isCardDeclined } from '@/model/order/pay360Errors';
import { subscribeToPay360 } from '@/platform/payments/pay360';
import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import type { StoredPaymentCard } from '../saved/StoredPaymentCard';
import { getAddressFromForm } from './billingAddress';
import type { CardFormValues } from './cardFormValues';
import type { usePay360 } from './usePay360';
import { pay360GetCustomerToken, pay360GetGuestToken } from './usePay360Tokens';

/** What the customer pays with: a saved card with its code, or else the form of a new one. */
export type ChosenCard =
  | { readonly savedCard: StoredPaymentCard; readonly cvv: string }
  | { readonly form: CardFormValues };

export interface CardProvider {
  readonly pay360: ReturnType<typeof usePay360>;
  /** Empty, as is `customerToken`, if it could not be had when the screen opened. */
  readonly guestToken: string;
  readonly customerToken: string;
}

export interface CardCharge {
  /** Its attempt has begun, and holds the reference under which the card is charged. */
  readonly purchase: Purchase;
  /** In pence. */
  readonly amount: number;
  /** Stops the payment as long as the card has not been sent. */
  readonly signal?: AbortSignal;
}

/** Whether a new card is saved once it has paid. Only customers can keep cards. */
export const isCardToBeSaved = ({ saveCard, nickname }: CardFormValues) =>
  Boolean(getSession(store.getState()).customerId && saveCard && nickname);

/** A failure may come without a reference: it is that of the card sent last. */
let lastReference = '';

/** Hears the provider's verdict even if the payment screen has closed by then. */
const listenForVerdict = (transactionRef: string) => {
  lastReference = transactionRef;
  const stop = subscribeToPay360(({ name, success, error, merchantRef }) => {
    const reference = merchantRef || (success ? undefined : lastReference);
    if (name === NativeEvents.ON_PAYMENT_SUCCESS && reference === transactionRef) {
      stop();
      const failure = isCardDeclined(error) ? 'declined' : 'inDoubt';
      noteCardVerdict(transactionRef, success ? 'charged' : failure);
    }
  });
};

/** Returns what hands the card over, once the provider's token for it has come. */
const prepare = async (
  card: ChosenCard,
  charge: { readonly amount: number; readonly transactionRef: string },
  { pay360, guestToken, customerToken }: CardProvider,
) => {
  const { customerId, email } = getSession(store.getState());
  const ownReference = customerId ? createMerchantRef(customerId) : '';
  const common = {
    ...charge,
    installationId: Config.pay360InstallationId,
    isProduction: Config.environmentType === 'PROD',
  };
  if ('savedCard' in card) {
    const { savedCard, cvv } = card;
    const merchantRef = savedCard.customerReference || ownReference;
    const heldToken = savedCard.customerReference ? '' : customerToken;
    const payment = {
      ...common,
      address: savedCard.address,
      cardToken: savedCard.cardToken ?? '',
      clientToken: heldToken || (await pay360GetCustomerToken(merchantRef)),
      cvv,
      email: email ?? '',
      expiry: savedCard.expiryDate ?? '',
      holderName: savedCard.holderName ?? '',
      lastFour: savedCard.pan ?? '',
      merchantRef,
      phone: CUSTOMER_PHONE_BLANK,
    };
    return () => pay360.payCardToken(payment);
  }
  const { form } = card;
  const isToBeSaved = isCardToBeSaved(form);
  const payment = {
    ...common,
    address: getAddressFromForm(form),
    cardHoldername: form.cardholderName,
    cardPan: form.cardNumber,
    clientToken: isToBeSaved
      ? customerToken || (await pay360GetCustomerToken(ownReference))
      : guestToken || (await pay360GetGuestToken()),
    cvv: form.cvv,
    email: (customerId ? email : form.email) ?? '',
    expiry: form.expiry,
    merchantRef: isToBeSaved ? ownReference : '',
    phone: customerId ? CUSTOMER_PHONE_BLANK : form.phone,
  };
  return () => pay360.payGuest(payment);
};

/**
 * Hands the card to the provider, whose verdict comes later, as an event of `usePay360`. Rejects as long as
 * nothing was sent; from then on the outcome is unknown.
 */
export const sendCard = async (
  card: ChosenCard,
  { purchase, amount, signal }: CardCharge,
  provider: CardProvider,
) => {
  const transactionRef = getPaymentAttempt(purchase)?.merchantRef;
  if (!transactionRef) {
    throw new Error('The payment has not begun.');
  }
  const send = await prepare(card, { amount: amount / 100, transactionRef }, provider);
  markPaymentSent(signal, purchase);
  listenForVerdict(transactionRef);
  try {
    send();
  } catch (failure) {
    // The provider has not taken the card.
    noteCardVerdict(transactionRef, 'declined');
    throw failure;
  }
};
