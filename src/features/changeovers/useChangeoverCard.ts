import { useEffect, useRef } from 'react';
import { ChangeoverCommonError } from '@/config/changeovers';
import { PaymentValidation } from '@/config/payments';
import { getPay360CardType } from '@/features/payment/card/cardTypes';
import { usePay360 } from '@/features/payment/card/usePay360';
import {
  createMerchantRef,
  getChangeoverTransactionMerchantRef,
} from '@/features/payment/merchantReferences';
import { saveStoredCard } from '@/features/payment/paymentInfoOperations';
import { getPaymentInfoVouchers, saveDraftCard } from '@/features/payment/paymentInfoSlice';
import { shouldLogPay360Error } from '@/model/order/pay360Errors';
import type { Pay360Event } from '@/platform/payments/pay360';
import { useSession } from '@/services/session/useSession';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  fulfilPay360Payment,
  postValidatePay360PaymentAndFulfill,
  preValidatePay360PaymentAndCallbackOrFulfil,
} from './cardOperations';
import { setPayLoadingAndError } from './changeoversSlice';
import { useChargeWatch } from './useChargeWatch';
import { type ChosenCard, useSendCard } from './useSendCard';
import { deleteAndPostChangeoverVouchers, deletePreAuthChangeoverVouchers } from './voucherHolds';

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
  const vouchers = useSelector(getPaymentInfoVouchers);
  const transactionRef = getChangeoverTransactionMerchantRef({ changeoverId: `${changeoverId}` });
  const amount = (amountToPay - vouchersAmount) / 100;
  const hasVouchers = vouchersAmount > 0 && changeoverId !== '';
  const watch = useChargeWatch(transactionRef, vouchersAmount);

  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);

  const endUnpaid = async () => {
    if (hasVouchers) {
      await deletePreAuthChangeoverVouchers({ changeoverId }).catch(() => {});
    }
    dispatch(saveDraftCard());
    const error = isClosed.current ? undefined : ChangeoverCommonError.UNEXPECTED;
    dispatch(setPayLoadingAndError({ loading: false, error }));
  };

  /** The provider's word that a card was not charged may be wrong. */
  const takeFailure = async ({ error, merchantRef, isCardTokenPayment }: Pay360Event) => {
    if (shouldLogPay360Error(error)) {
      captureMessage(`Pay360 Mobile SDK Error Changeover: "${error}".`, {
        level: 'error',
        extra: { amount, vouchersAmount: vouchersAmount / 100, isCardTokenPayment },
      });
    }
    const { payload: validation } = await dispatch(
      postValidatePay360PaymentAndFulfill({ transactionRef, merchantRef, vouchersAmount }),
    );
    if (validation === PaymentValidation.NO_PAYMENT) {
      await endUnpaid();
    } else {
      dispatch(saveDraftCard());
      dispatch(setPayLoadingAndError({ loading: false }));
    }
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
    dispatch(fulfilPay360Payment({ merchantRef, vouchersAmount }));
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
  const sendCard = useSendCard(usePay360({ onPaymentSuccess: takeVerdict }));

  const start = async (card: ChosenCard) => {
    dispatch(setPayLoadingAndError({ loading: true, error: undefined }));
    try {
      if (amount <= 0) {
        throw new Error('Nothing is left to be paid by card.');
      }
      if (hasVouchers) {
        await deleteAndPostChangeoverVouchers({ changeoverId, vouchers, vouchersAmount });
      }
      if (isClosed.current) {
        throw new Error('Nobody would hear what comes of the payment.');
      }
      watch.start();
      await sendCard(card, { amount, transactionRef });
    } catch {
      watch.stop();
      await endUnpaid();
    }
  };

  const isStarted = useRef(false);
  return async (card: ChosenCard) => {
    if (isStarted.current) {
      return;
    }
    isStarted.current = true;
    await dispatch(
      preValidatePay360PaymentAndCallbackOrFulfil({
        transactionRef,
        merchantRef: transactionRef,
        vouchersAmount,
        pay360Callback: () => start(card),
      }),
    );
    isStarted.current = false;
  };
};
