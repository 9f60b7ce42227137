import { DRC_STATE } from '@/config/digitalRailcards';
import { PaymentMethods, PaymentValidation } from '@/config/payments';
import type { CardSurroundings } from '@/features/payment/card/cardPayment';
import { getChosenCard } from '@/features/payment/card/chosenCard';
import { findCharge } from '@/features/payment/card/findCharge';
import { sendCard } from '@/features/payment/card/sendCard';
import type { PaymentErrorDetails } from '@/features/payment/machine/paymentMachineEvents';
import { getPaymentDeviceData } from '@/features/payment/wallets/getPaymentDeviceData';
import type { WalletTokens } from '@/features/payment/wallets/useWalletTokens';
import { wallets } from '@/features/payment/wallets/walletPayments';
import { askForCharge, validateFailedCard } from '@/features/paymentAttempt/cardCharge';
import {
  doubtRefusal,
  endPaymentAttempt,
  markCharged,
  markPaymentSent,
} from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempt, isChargedApart } from '@/features/paymentAttempt/storedAttempts';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { getPriceUtil } from '@/model/price';
import { isRefused } from '@/services/gateway/gatewayError';
import { store } from '@/store/handle';
import { getDRC } from '../digitalRailcardsSlice';
import { readHeldRailcard } from './createDrc';
import type { DrcPaymentCheck, DrcServiceInput } from './drcPaymentMachineSetup';
import { isOrderOfLastRailcard, isRenewedAlready, tellRenewedAlready } from './purchaseOutcome';
import { beginRailcardPayment, getRailcardToPay, railcardPurchase } from './railcardPurchase';
import { postDRCPaymentFulfil, postNativeRailcardCheckout } from './requests';
import { settleEarlier } from './settleEarlier';

export const railcardWallets = {
  payPal: PaymentMethods.RAIL_CARDS_PAYPAL,
  applePay: PaymentMethods.RAIL_CARDS_APPLE_PAY,
  googlePay: PaymentMethods.RAIL_CARDS_GOOGLE_PAY,
} as const;

const getSentCard = () => {
  const { purchase, merchantRef } = getRailcardToPay();
  return { ...purchase, merchantRef };
};

/** If none could be made, the one held may be that of an earlier order. */
export const validateDrc = async () => {
  const { railcard } = await readHeldRailcard(getRailcardToPay().customerId);
  const isMade = railcard?.state === DRC_STATE.PENDING || railcard?.state === DRC_STATE.ACTIVE;
  if (!isMade || !isOrderOfLastRailcard()) {
    throw new Error('No DRC created yet');
  }
  return { railcard };
};

/** Settles an earlier payment, and stores the attempt to pay now. */
export const validatePayment = async (
  { context }: DrcServiceInput,
  signal: AbortSignal,
): Promise<DrcPaymentCheck> => {
  const { purchase, customerId, merchantRef } = getRailcardToPay();
  const isCard = isChargedApart(context);
  const settlement = await (isCard ? settleEarlier(purchase, signal) : settlePayment(purchase));
  // The back end, which charges wallets itself, refuses one for a railcard that is paid. The card provider
  // charges whatever it is sent.
  const isGuarded = !isCard && getPaymentAttempt(purchase)?.isRefused;
  if (settlement === 'paid' && !isGuarded) {
    return { isOver: true };
  }
  if (settlement === 'unsettled' && !isGuarded) {
    throw new UnknownPaymentOutcome();
  }
  const [{ railcards, railcard }, { status }] = await Promise.all([
    readHeldRailcard(customerId),
    railcardPurchase.validate(getSentCard()),
  ]);
  if (signal.aborted || !railcard) {
    throw new UnknownPaymentOutcome();
  }
  const isCharged = status === PaymentValidation.PAYMENT_EXISTS;
  const isDue = !isCharged && railcard.state === DRC_STATE.PENDING;
  if (isDue && isRenewedAlready(railcards, getDRC(store.getState()).orderDRCDetails)) {
    if (isGuarded) {
      // The refused wallet may have paid for it after all.
      throw new UnknownPaymentOutcome();
    }
    tellRenewedAlready(customerId);
    return { isOver: true };
  }
  await beginRailcardPayment(isCharged ? 'card' : context.means);
  if (isCharged) {
    markCharged(merchantRef);
  }
  return { status, isOver: railcard.state !== DRC_STATE.PENDING };
};

/** Hands the card to the provider, whose verdict comes later. */
export const payByCard = async (
  { context }: DrcServiceInput,
  signal: AbortSignal,
  { getCardForm, onCardMissing, ...provider }: CardSurroundings,
) => {
  const { purchase, amount } = getRailcardToPay();
  const card = getChosenCard(context, getCardForm());
  if (!card) {
    endPaymentAttempt(signal, purchase);
    onCardMissing();
    return;
  }
  await sendCard(card, { purchase, amount, signal }, provider);
};

export const findCardPayment = async (_input: DrcServiceInput, signal: AbortSignal) =>
  findCharge(async () => askForCharge(getSentCard()), signal);

export const validateFailedPayment = async (
  _input: DrcServiceInput,
  signal: AbortSignal,
): Promise<PaymentErrorDetails> => validateFailedCard(getSentCard(), signal);

export const fulfilCardPayment = ({ event }: DrcServiceInput) => {
  const { merchantRef, railcardId } = getRailcardToPay();
  const reported = event.type === 'cardSuccess' ? event.data.merchantRef : undefined;
  return postDRCPaymentFulfil({ merchantRef: reported || merchantRef, railcardId });
};

/** Ends the purchase as soon as the railcard is there. */
export const checkRailcardStatus = async (_input: DrcServiceInput, signal: AbortSignal) => {
  const attempt = getPaymentAttempt(getRailcardToPay().purchase);
  const railcard = attempt && (await railcardPurchase.readPaid(attempt, ''));
  if (signal.aborted || (attempt && !railcard)) {
    throw new Error('Railcard not active yet');
  }
  if (attempt && railcard) {
    railcardPurchase.finish(attempt, railcard);
  }
};

const READS_AFTER_REFUSAL = 4;

/** Whether the refusal was wrong. Usually that shows soon; `settleEarlier` waits until it is certain. */
const isPaidAfterAll = async (reads: number): Promise<boolean> => {
  const attempt = getPaymentAttempt(getRailcardToPay().purchase);
  if (!attempt || (await railcardPurchase.readPaid(attempt, ''))) {
    return true;
  }
  if (reads === 1) {
    return false;
  }
  await new Promise((resolve) => setTimeout(resolve, paymentTimes.orderRead));
  return isPaidAfterAll(reads - 1);
};

interface Sheet {
  readonly tokens: WalletTokens;
  readonly summaryItemWithLabel: string;
}

/** Resolves once the customer may have been charged: the railcard itself says whether that is so. */
export const payByWallet = async (
  wallet: keyof typeof wallets,
  signal: AbortSignal,
  { tokens, summaryItemWithLabel }: Sheet,
) => {
  const { purchase, railcardId, amount, merchantRef } = getRailcardToPay();
  let isSent = false;
  try {
    const deviceData = await getPaymentDeviceData({ token: tokens.payPal });
    const { nonce, ...payer } = await wallets[wallet].pay({
      clientToken: tokens[wallet],
      orderTotal: getPriceUtil(amount),
      summaryItemWithLabel,
      intent: 'authorize',
    });
    markPaymentSent(signal, purchase);
    isSent = true;
    await postNativeRailcardCheckout({
      ...(wallet !== 'payPal' && payer),
      paymentMethod: railcardWallets[wallet],
      railcardId,
      amount,
      deviceData,
      nonce,
    });
    markCharged(merchantRef);
  } catch (failure) {
    const isInDoubt = isSent && isRefused(failure);
    const isUnknown = failure instanceof UnknownPaymentOutcome;
    // Even the back end's own word that it could not charge the wallet may be said of a repetition.
    const isPaid = () => isPaidAfterAll(isInDoubt ? READS_AFTER_REFUSAL : 1).catch(() => isInDoubt);
    if (isUnknown || (isSent && (await isPaid()))) {
      return;
    }
    if (isInDoubt || getPaymentAttempt(purchase)?.isRefused) {
      doubtRefusal(signal, purchase);
    } else {
      endPaymentAttempt(signal, purchase);
    }
    throw failure;
  }
};
