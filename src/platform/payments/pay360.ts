import { NativeEvents } from '@/config/nfc';
import { type CardCharge, chargeCard, readScheme } from './cardProvider';

/** The address lines that the provider asks for, empty if unknown. */
type AddressLines = [
  line1: string,
  line2: string,
  line3: string,
  town: string,
  postCode: string,
  country: string,
];

/** The card payment provider's module. Its verdict comes as a `Pay360Event`. */
export interface Pay360Module {
  readonly payGuest: (
    ...details: [
      clientToken: string,
      installationId: string,
      isProduction: boolean,
      cardPan: string,
      /** In pounds. */
      amount: number,
      merchantRef: string,
      cardHolderName: string,
      cvv: string,
      /** MMYY */
      expiry: string,
      email: string,
      phone: string,
      ...address: AddressLines,
      transactionRef: string,
    ]
  ) => void;
  readonly payCardToken: (
    ...details: [
      clientToken: string,
      installationId: string,
      isProduction: boolean,
      cardToken: string,
      lastFour: string,
      cvv: string,
      holderName: string,
      /** MMYY */
      expiry: string,
      merchantRef: string,
      /** In pounds. */
      amount: number,
      email: string,
      phone: string,
      ...address: AddressLines,
      transactionRef: string,
    ]
  ) => void;
}

/** Tells success and failure alike. The smartcard module sends its events under the same name. */
export interface Pay360Event {
  readonly name: string;
  readonly success: boolean;
  /** The `transactionRef` of the payment. */
  readonly merchantRef?: string;
  readonly amount?: number;
  readonly cardScheme?: string;
  readonly cardType?: string;
  readonly cardToken?: string;
  readonly lastFour?: string;
  readonly saveCard?: boolean;
  readonly isCardTokenPayment?: boolean;
  readonly transactionId?: string;
  readonly transactionDateTime?: string;
  readonly error?: string;
}

/** Returns a function that unsubscribes. Events of other names come, too. */
export type SubscribeToPay360 = (listener: (event: Pay360Event) => void) => () => void;

const listeners = new Set<(event: Pay360Event) => void>();

export const subscribeToPay360: SubscribeToPay360 = (listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Charges the card and tells the verdict. */
const pay = async (
  charge: CardCharge,
  details: Pick<
    Pay360Event,
    'cardScheme' | 'cardType' | 'cardToken' | 'saveCard' | 'isCardTokenPayment'
  >,
) => {
  const { transactionRef: merchantRef, amount, lastFour } = charge;
  const known = {
    name: NativeEvents.ON_PAYMENT_SUCCESS,
    merchantRef,
    amount,
    lastFour,
    ...details,
  };
  const verdict = await chargeCard(charge).then(
    (receipt) => ({ ...known, ...receipt, success: true }),
    (failure: Error) => ({ ...known, saveCard: false, success: false, error: failure.message }),
  );
  for (const listener of listeners) {
    listener(verdict);
  }
};

/** The local version, whose cards are listed in the README. */
export const pay360Module: Pay360Module = {
  payGuest: (
    clientToken,
    _installationId,
    _isProduction,
    cardPan,
    amount,
    merchantRef,
    _cardHolderName,
    _cvv,
    _expiry,
    email,
    ...rest
  ) => {
    const transactionRef = rest.at(-1) ?? '';
    const digits = cardPan.replace(/\D/g, '');
    const lastFour = digits.slice(-4);
    const { cardScheme, cardType, recordedType } = readScheme(digits);
    pay(
      { clientToken, transactionRef, amount, lastFour, cardType: recordedType, email },
      {
        cardScheme,
        cardType,
        cardToken: `card-${crypto.randomUUID()}`,
        // Only a card that is to be saved comes with the customer's reference.
        saveCard: merchantRef !== '',
        isCardTokenPayment: false,
      },
    );
  },
  payCardToken: (
    clientToken,
    _installationId,
    _isProduction,
    cardToken,
    lastFour,
    _cvv,
    _holderName,
    _expiry,
    _merchantRef,
    amount,
    ...rest
  ) => {
    pay(
      { clientToken, transactionRef: rest.at(-1) ?? '', amount, lastFour, cardToken },
      { cardToken, saveCard: false, isCardTokenPayment: true },
    );
  },
};
