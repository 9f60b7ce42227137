import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { SectionHeader } from '@/components/text/SectionHeader';
import { useOrder } from '@/features/order/useOrder';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { Tick } from '@/theme/icons/alerts';
import { Locked } from '@/theme/icons/menu';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Hidable } from './Hidable';
import { LegalPayment } from './LegalPayment';
import { PaymentOptions } from './PaymentOptions';
import { OrderTotal } from './summary/OrderTotal';
import { SummaryBox, SummaryText } from './summary/summaryElements';
import type { PlanPaymentState } from './usePlanPayment';
import { VoucherForm } from './vouchers/VoucherForm';
import { getVoucherShare } from './vouchers/voucherShare';

const CVV_LENGTH = 3;

const walletActions = {
  payPal: 'payWithPayPal',
  applePay: 'payWithApplePay',
  googlePay: 'payWithGooglePay',
} as const;

interface PaymentBlockProps {
  payment: PlanPaymentState;
  isCheckingVersion: boolean;
}

/** What the order costs, and every way to pay for it. */
export const PaymentBlock = ({ payment, isCheckingVersion }: PaymentBlockProps) => {
  const formatMessage = useFormatMessage();
  const { delivery, totalPrice } = useOrder();
  const { enableCardPayments } = useFeatureFlags();
  const { semantic } = useTheme();
  const { state, send, isPreparing } = payment;
  const { vouchers, savedCardsEnabled, selectedSavedCardId, cvv } = state.context;
  const share = getVoucherShare(state.context, totalPrice);
  const isPaidByVouchers = share === totalPrice;
  const isCardReady =
    !savedCardsEnabled || (selectedSavedCardId !== '' && cvv.length >= CVV_LENGTH);
  const isLoading = state.hasTag('loadingPaymentOptions');
  const rest = `£${getPriceUtil(totalPrice - share)}`;

  return (
    <Column pointerEvents={isPreparing ? 'none' : 'auto'}>
      <Row>
        <SectionHeader role="heading">{formatMessage('planScreen.payment.section')}</SectionHeader>
        <Free>
          <Tick width={18} height={18} color={semantic.icon.positive} />
          <SummaryText>{formatMessage('planScreen.payment.bookingFree')}</SummaryText>
        </Free>
      </Row>
      <SummaryBox>
        <OrderTotal fulfilmentMethod={delivery?.fulfilmentMethod} price={delivery?.price} />
        <LegalPayment />
        {vouchers.length > 0 && <VoucherForm state={state} send={send} totalPrice={totalPrice} />}
        {share > 0 && !isPaidByVouchers && (
          <Row>
            <SummaryText $isStrong>{formatMessage('planScreen.payment.amountPayable')}</SummaryText>
            <Amount>{rest}</Amount>
          </Row>
        )}
      </SummaryBox>
      <Hidable $isHidden={isPaidByVouchers || isCheckingVersion || isLoading}>
        <PaymentOptions
          payment={payment}
          onWalletPress={(wallet) => payment.mode ?? payment.pay(walletActions[wallet])}
        />
      </Hidable>
      {(isPaidByVouchers || (enableCardPayments && !isCheckingVersion)) && (
        <PrimaryButton
          icon={isPaidByVouchers ? undefined : Locked}
          iconSize={20}
          loading={isPreparing}
          disabled={isPreparing || payment.mode !== undefined || !(isPaidByVouchers || isCardReady)}
          onPress={() => payment.pay(isPaidByVouchers ? 'payWithVouchers' : 'payWithBankCard')}
        >
          {isPaidByVouchers
            ? formatMessage('planScreen.payment.payWithVouchers', {
                amount: `£${getPriceUtil(share)}`,
              })
            : formatMessage('planScreen.payment.payWithCard', { amount: rest })}
        </PrimaryButton>
      )}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const Free = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Amount = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg5,
  fontWeight: 700,
}));
