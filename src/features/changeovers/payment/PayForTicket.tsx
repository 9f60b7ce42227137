import { LegalPayment } from '@/features/payment/LegalPayment';
import {
  fetchVouchersSteps,
  getPaymentInfoVouchers,
  getPaymentInfoVouchersLoading,
} from '@/features/payment/saved/paymentInfoSlice';
import { PayByVouchersForm } from '@/features/payment/vouchers/PayByVouchersForm';
import { useVoucherRefresh } from '@/features/payment/vouchers/useVoucherRefresh';
import { useVouchers } from '@/features/payment/vouchers/useVouchers';
import { usePaymentMerchant } from '@/features/payment/wallets/usePaymentMerchant';
import { useWalletTokens } from '@/features/payment/wallets/useWalletTokens';
import { WalletButtons } from '@/features/payment/wallets/WalletButtons';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { getChangeoversIsBusy } from '../selectors';
import { payWithVouchers } from './oneStepOperations';
import { PayByCardForm } from './PayByCardForm';
import { payWithApplePay, payWithGooglePay, payWithPayPal } from './walletOperations';

const walletPayments = {
  payPal: payWithPayPal,
  applePay: payWithApplePay,
  googlePay: payWithGooglePay,
} as const;

interface PayForTicketProps {
  changeoverId: number;
  /** What the changeover costs, in pence. */
  amount: number;
}

/** Every way to pay for the new ticket; one that costs nothing is only confirmed. */
export const PayForTicket = ({ changeoverId, amount }: PayForTicketProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const tokens = useWalletTokens();
  const summaryLabel =
    usePaymentMerchant() ?? formatMessage('planScreen.payment.nativePayment.summary');
  const vouchers = useVouchers(amount);
  const areVouchersLoading = useSelector(getPaymentInfoVouchersLoading);
  useVoucherRefresh({
    kind: 'changeover',
    vouchers: useSelector(getPaymentInfoVouchers),
    isLoading: areVouchersLoading,
    onChange: (current) => dispatch(fetchVouchersSteps.fulfilled(current)),
  });
  const isNothingToPay = amount === 0;
  const vouchersAmount = vouchers.isPayWithVouchersEnabled ? vouchers.vouchersAmount : 0;

  const unlessBusy = (pay: () => unknown) => {
    if (!getChangeoversIsBusy(store.getState())) {
      pay();
    }
  };
  const payByWallet = (wallet: keyof typeof walletPayments) =>
    unlessBusy(() => {
      const token = tokens[wallet];
      const payment = { changeoverId, token, amount, vouchersAmount, summaryLabel };
      dispatch(walletPayments[wallet](payment));
    });

  return (
    <>
      <LegalPayment textAlign="left" />
      {!isNothingToPay && (
        <PayByVouchersForm
          {...vouchers}
          amountToPay={getFormattedPrice(vouchers.payDifferenceWithFeeAndVouchers)}
          onPayWithVouchersChange={vouchers.handlePayWithVouchersChange}
          onVouchersAmountChange={vouchers.handleVouchersAmountChange}
        />
      )}
      {!isNothingToPay && !vouchers.isVouchersOnly && !areVouchersLoading && (
        <WalletButtons tokens={tokens} onPress={payByWallet} />
      )}
      <PayByCardForm
        isNothingToPay={isNothingToPay}
        isVouchersOnly={vouchers.isVouchersOnly}
        changeoverId={changeoverId}
        amountToPay={amount}
        vouchersAmount={vouchersAmount}
        onPayWithVouchers={() =>
          unlessBusy(() => dispatch(payWithVouchers({ changeoverId, amount: vouchersAmount })))
        }
      />
    </>
  );
};
