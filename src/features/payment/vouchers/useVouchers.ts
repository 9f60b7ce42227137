import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from '@/store/hooks';
import { fetchVouchers } from '../saved/paymentInfoOperations';
import {
  getPaymentInfoMaxVouchersAmount,
  getPaymentInfoVouchers,
  getPaymentInfoVouchersLoading,
} from '../saved/paymentInfoSlice';
import { Voucher } from './Voucher';

/** How much of a changeover's price, `amount` in pence, the customer pays with eVouchers. */
export const useVouchers = (amount: number) => {
  const dispatch = useDispatch();
  const vouchers = useSelector(getPaymentInfoVouchers);
  const isLoading = useSelector(getPaymentInfoVouchersLoading);
  const maxVouchersAmount = useSelector((state) => getPaymentInfoMaxVouchersAmount(state, amount));

  const [isPayWithVouchersEnabled, handlePayWithVouchersChange] = useState(false);
  const [vouchersAmount, setVouchersAmount] = useState(maxVouchersAmount);

  const [lastMaximum, setLastMaximum] = useState(maxVouchersAmount);
  if (lastMaximum !== maxVouchersAmount) {
    setLastMaximum(maxVouchersAmount);
    setVouchersAmount(maxVouchersAmount);
  }

  const [wasLoading, setWasLoading] = useState(isLoading);
  if (wasLoading !== isLoading) {
    setWasLoading(isLoading);
    if (!isLoading && vouchers.length > 0) {
      handlePayWithVouchersChange(true);
    }
  }

  useEffect(() => {
    dispatch(fetchVouchers());
  }, [dispatch]);

  const isVouchersOnly = isPayWithVouchersEnabled && vouchersAmount === amount;
  return {
    isPayWithVouchersEnabled,
    /** In pence, like the other amounts unless they say otherwise. */
    vouchersAmount,
    maxVouchersAmount,
    /** In pounds. */
    totalSumVouchersAmount: Voucher.getTotalVouchersAmount(vouchers),
    canUseVouchers: vouchers.length > 0,
    isVouchersOnly,
    isVoucherSplitPayment: isPayWithVouchersEnabled && !isVouchersOnly,
    payDifferenceWithFeeAndVouchers: amount - (isPayWithVouchersEnabled ? vouchersAmount : 0),
    /** Takes what the customer typed, in pounds. */
    handleVouchersAmountChange: (text: string) =>
      setVouchersAmount(Math.round(Number.parseFloat(text) * 100) || 0),
    handlePayWithVouchersChange,
  };
};
