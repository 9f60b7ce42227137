import { Config } from '@/config/Config';
import { CardSchemes, PAYMENT_CARD_TYPE } from '@/config/payments';
import { httpClient } from '../httpClient';
import { showSystemAlert } from '../systemAlert';

/** What the provider does with a payment. */
export type CardOutcome = 'approve' | 'refuse' | 'chargeSilently' | 'chargeAndFail';

/** Cards that do not simply pay, by their last four digits; the README lists their numbers. */
const testCards: Readonly<Record<string, { outcome?: CardOutcome; asksBank?: boolean }>> = {
  '0002': { outcome: 'refuse' },
  '0101': { asksBank: true },
  '0200': { outcome: 'chargeSilently' },
  '0309': { outcome: 'chargeAndFail' },
};

const TIMEOUT_MS = 10_000;
const PROCESSING_MS = 300;

export interface CardCharge {
  readonly clientToken: string;
  readonly transactionRef: string;
  /** In pounds. */
  readonly amount: number;
  readonly lastFour: string;
  /** As the order's payment will show it. */
  readonly cardType?: string;
  /** Of a saved card. */
  readonly cardToken?: string;
  /** A guest's, where the tickets are confirmed to. */
  readonly email?: string;
}

export interface CardReceipt {
  readonly transactionId: string;
  readonly transactionDateTime: string;
}

const schemes = [
  {
    digits: /^4/,
    cardScheme: CardSchemes.VISA,
    cardType: 'DEBIT',
    recordedType: PAYMENT_CARD_TYPE.VISA_DEBIT,
  },
  {
    digits: /^(5[1-5]|2[2-7])/,
    cardScheme: CardSchemes.MASTERCARD,
    cardType: 'CREDIT',
    recordedType: PAYMENT_CARD_TYPE.MC_CREDIT,
  },
  // The provider writes the comma.
  {
    digits: /^3[47]/,
    cardScheme: 'AMEX,',
    cardType: 'CREDIT',
    recordedType: PAYMENT_CARD_TYPE.AMEX,
  },
];
const otherScheme = {
  cardScheme: 'MAESTRO',
  cardType: 'DEBIT',
  recordedType: PAYMENT_CARD_TYPE.MAESTRO,
};

export const readScheme = (cardPan: string) =>
  schemes.find(({ digits }) => digits.test(cardPan)) ?? otherScheme;

const askBank = (amount: number) =>
  new Promise<boolean>((resolve) => {
    const refuse = () => resolve(false);
    showSystemAlert(
      'Your bank',
      `Did you ask to pay £${amount.toFixed(2)}?`,
      [
        { text: 'Cancel', onPress: refuse, isCancel: true },
        { text: 'Confirm', onPress: () => resolve(true) },
      ],
      refuse,
    );
  });

/**
 * Takes the money like the provider: the local back end hears which reference was charged. Never
 * settles when the answer is to get lost.
 */
export const chargeCard = async (charge: CardCharge): Promise<CardReceipt> => {
  if (Config.environmentType !== 'DEV') {
    throw new Error('This build has no card payments.');
  }
  const { clientToken, amount, lastFour } = charge;
  if (!clientToken) {
    throw new Error('The client token is missing.');
  }
  const { outcome = 'approve', asksBank = false } = testCards[lastFour] ?? {};
  if (asksBank && !(await askBank(amount))) {
    throw new Error('User cancelled 3DS process');
  }
  await new Promise((resolve) => setTimeout(resolve, PROCESSING_MS));
  const { data } = await httpClient.post<CardReceipt & { outcome: CardOutcome }>(
    `${Config.apiUrl}/outside/card-provider/payments`,
    { ...charge, outcome },
    { timeout: TIMEOUT_MS },
  );
  switch (data.outcome) {
    case 'refuse':
      throw new Error('The payment could not be completed. Declined by upstream processor');
    case 'chargeAndFail':
      throw new Error('The connection to the bank was lost.');
    case 'chargeSilently':
      return new Promise(() => {});
    default:
      return data;
  }
};
