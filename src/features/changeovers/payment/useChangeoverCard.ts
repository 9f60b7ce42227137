import { useEffect, useRef } from 'react';
import { ChangeoverCommonError } from '@/config/changeovers';
import { PaymentValidation } from '@/config/payments';
import { getPay360CardType } from '@/features/payment/card/cardTypes';
import { type ChosenCard, isCardToBeSaved, sendCard } from '@/features/payment/card/sendCard';
import { usePay360 } from '@/features/payment/card/usePay360';
import { usePay360Tokens } from '@/features/payment/card/usePay360Tokens';
import { saveStoredCard } from '@/features/payment/saved/paymentInfoOperations';
import { getPaymentInfoVouchers, saveDraftCard } from '@/features/payment/saved/paymentInfoSlice';
import {
  createMerchantRef,
  getChangeoverTransactionMerchantRef,
} from '@/features/paymentAttempt/merchantReferences';
import { leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { shouldLogPay360Error } from '@/model/order/pay360Errors';
import type { Pay360Event } from '@/platform/payments/pay360';
import { useSession } from '@/services/session/useSession';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { setPayLoadingAndError } from '../changeoversSlice';
import { getChangeoversDraftOrderId, getChangeoversIsBusy } from '../selectors';
import {
  fulfilPay360Payment,
  postValidatePay360PaymentAndFulfill,
  preValidatePay360PaymentAndCallbackOrFulfil,
} from './cardOperations';
import { beginChangeoverPayment, getChangeoverPurchase, settleSeason } from './changeoverPurchase';
import { giveUpPayment } from './changeTicket';
import { useChargeWatch } from './useChargeWatch';
import { deleteAndPostChangeoverVouchers } from './voucherHolds';

interface ChangeoverPrice {
  readonly changeoverId?: string | number;
  /** In pence, like the part of it that eVouchers pay. */
  readonly amountToPay: number;
  readonly vouchersAmount: number;
}

/** Pays a changeover by card, once. What comes of it stands in the changeover's state. */
export const useChangeoverCard = ({
  changeoverId = '',
  amountToPay,
  vouchersAmount,
}: ChangeoverPrice) => {
  const dispatch = useDispatch();
  const { customerId } = useSession();
  const cardTokens = usePay360Tokens(customerId);
  const vouchers = useSelector(getPaymentInfoVouchers);
  const transactionRef = getChangeoverTransactionMerchantRef({ changeoverId: `${changeoverId}` });
  const amount = amountToPay - vouchersAmount;
  const hasVouchers = vouchersAmount > 0 && changeoverId !== '';
  const watch = useChargeWatch(transactionRef);

  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);

  const endUnpaid = async () => {
    await giveUpPayment(changeoverId);
    dispatch(saveDraftCard());
    const error = isClosed.current ? undefined : ChangeoverCommonError.UNEXPECTED;
    dispatch(setPayLoadingAndError({ loading: false, error }));
  };

  /** The provider's word that a card was not charged may be wrong. */
  const takeFailure = async ({ error, merchantRef, isCardTokenPayment }: Pay360Event) => {
    if (shouldLogPay360Error(error)) {
      captureMessage(`Pay360 Mobile SDK Error Changeover: "${error}".`, {
        level: 'error',
        extra: { amount: amount / 100, vouchersAmount: vouchersAmount / 100, isCardTokenPayment },
      });
    }
    const { payload: validation } = await dispatch(
      postValidatePay360PaymentAndFulfill({ transactionRef, merchantRef }),
    );
    if (validation === PaymentValidation.NO_PAYMENT) {
      await endUnpaid();
      return;
    }
    if (validation !== PaymentValidation.PAYMENT_EXISTS) {
      leavePaymentAttempt(getChangeoverPurchase(changeoverId));
    }
    dispatch(saveDraftCard());
    dispatch(setPayLoadingAndError({ loading: false }));
  };

  const takeVerdict = (event: Pay360Event) => {
    if (!watch.stop()) {
      return;
    }
    const { success, merchantRef, saveCard, cardScheme, cardType, cardToken, lastFour } = event;
    if (!success || !merchantRef) {
      takeFailure(event);
      return;
    }
    dispatch(fulfilPay360Payment({ merchantRef }));
    if (saveCard && customerId) {
      dispatch(
        saveStoredCard({
          customerReference: createMerchantRef(customerId),
          cardType: getPay360CardType(cardScheme, cardType),
          cardToken,
          lastFour,
        }),
      );
    }
  };
  const pay360 = usePay360({ onPaymentSuccess: takeVerdict });

  const start = async (card: ChosenCard) => {
    dispatch(setPayLoadingAndError({ loading: true, error: undefined }));
    try {
      if (amount <= 0) {
        throw new Error('Nothing is left to be paid by card.');
      }
      await beginChangeoverPayment({
        changeoverId,
        means: 'card',
        totalPrice: amountToPay,
        voucherAmount: vouchersAmount,
      });
      if (hasVouchers) {
        await deleteAndPostChangeoverVouchers({ changeoverId, vouchers, vouchersAmount });
      }
      if (isClosed.current) {
        throw new Error('Nobody would hear what comes of the payment.');
      }
      dispatch(saveDraftCard('form' in card && isCardToBeSaved(card.form) ? card.form : undefined));
      watch.start();
      const purchase = getChangeoverPurchase(changeoverId);
      await sendCard(card, { purchase, amount }, { pay360, ...cardTokens });
    } catch {
      watch.stop();
      await endUnpaid();
    }
  };

  /** An earlier payment, by whatever means, comes first. */
  const payOnceSettled = async (card: ChosenCard) => {
    dispatch(setPayLoadingAndError({ loading: true, error: undefined }));
    const settlement = await settleSeason(getChangeoversDraftOrderId(store.getState()));
    const payment =
      settlement === 'free' &&
      dispatch(
        preValidatePay360PaymentAndCallbackOrFulfil({
          transactionRef,
          merchantRef: transactionRef,
          pay360Callback: () => start(card),
        }),
      );
    const error = settlement === 'unsettled' ? ChangeoverCommonError.TIMEOUT : undefined;
    dispatch(setPayLoadingAndError({ loading: false, error }));
    await payment;
  };

  const isStarted = useRef(false);
  return async (card: ChosenCard) => {
    if (isStarted.current || getChangeoversIsBusy(store.getState())) {
      return;
    }
    isStarted.current = true;
    await payOnceSettled(card);
    isStarted.current = false;
  };
};
