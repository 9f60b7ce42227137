import { PaymentType } from '@/config/payments';
import { getOrderDetails } from '@/features/order/openOrder';
import { askForCharge } from '@/features/paymentAttempt/cardCharge';
import { endPaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { openOrder } from '@/features/paymentAttempt/storedAttempts';
import type { PaymentContext } from '../machine/paymentMachineEvents';
import type { ServiceInput } from '../machine/paymentMachineSetup';
import { postPaymentFulfil } from '../machine/paymentRequests';
import { getSentCard } from '../machine/paymentValidation';
import { reportPaymentInfo } from '../machine/reportPaymentInfo';
import { expectHeldVouchers } from '../vouchers/heldVouchers';
import { preVouchers } from '../vouchers/preAuthVouchers';
import type { CardFormValues } from './cardFormValues';
import { getChosenCard } from './chosenCard';
import { findCharge } from './findCharge';
import { type CardProvider, sendCard } from './sendCard';

export interface CardSurroundings extends CardProvider {
  readonly getCardForm: () => CardFormValues | undefined;
  /** Called when the selected card is not there any more. */
  readonly onCardMissing: () => void;
}

/** Holds the eVouchers, and returns what is left for the card, in pence. */
const holdVouchers = async ({ payment, vouchers }: PaymentContext) => {
  const { orderId, deviceToken } = getOrderDetails();
  const { totalPrice, voucherAmount } = payment;
  if (voucherAmount >= totalPrice) {
    throw new Error('Nothing is left to be paid by card.');
  }
  expectHeldVouchers();
  const choice = { amount: voucherAmount, enabled: voucherAmount > 0, items: vouchers };
  const { amount } = await preVouchers(totalPrice, deviceToken, choice, orderId);
  return amount;
};

/** Hands the card to the provider, whose verdict comes later. */
export const payByCard = async (
  { context }: ServiceInput,
  signal: AbortSignal,
  { getCardForm, onCardMissing, ...provider }: CardSurroundings,
) => {
  const card = getChosenCard(context, getCardForm());
  if (!card) {
    endPaymentAttempt(signal);
    onCardMissing();
    return;
  }
  const amount = await holdVouchers(context);
  reportPaymentInfo('savedCard' in card ? PaymentType.STORED_CARD : PaymentType.CARD);
  await sendCard(card, { purchase: openOrder, amount, signal }, provider);
};

export const fulfilCardPayment = ({ context, event }: ServiceInput) => {
  const reported = event.type === 'cardSuccess' ? event.data.merchantRef : undefined;
  const { id, ...card } = getSentCard(context, reported);
  return postPaymentFulfil({ ...card, orderId: id });
};

export const findCardPayment = ({ context }: ServiceInput, signal: AbortSignal) => {
  const card = getSentCard(context);
  return findCharge(() => askForCharge(card), signal);
};
