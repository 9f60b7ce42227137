import { InformationButton } from '@/components/buttons/InformationButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { PaymentCards } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { CardPaymentForm } from './card/CardPaymentForm';
import { SavedCardsPayment } from './card/SavedCardsPayment';
import { SectionHeader } from './SectionHeader';
import type { PlanPaymentState } from './usePlanPayment';
import { WalletButtons } from './wallets/WalletButtons';

const walletActions = {
  payPal: 'payWithPayPal',
  applePay: 'payWithApplePay',
  googlePay: 'payWithGooglePay',
} as const;

interface PaymentOptionsProps {
  payment: PlanPaymentState;
}

const CardPart = ({ payment: { state, send, cardForm } }: PaymentOptionsProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { savedCards, savedCardsEnabled } = state.context;
  return (
    <>
      <SectionHeader role="heading">{formatMessage('planScreen.payment.payByCard')}</SectionHeader>
      <PaymentCards resizeMode="contain" style={{ width: 255, height: 40 }} />
      {savedCardsEnabled ? (
        <SavedCardsPayment savedCards={savedCards} send={send} state={state} />
      ) : (
        <>
          {savedCards.length > 0 && (
            <InformationButton
              title={formatMessage('planScreen.payment.savedCard.existing')}
              onPress={() => send({ type: 'toggleSavedCards' })}
            />
          )}
          <CardPaymentForm ref={cardForm} customerId={customerId} />
        </>
      )}
    </>
  );
};

/** Every means of payment but eVouchers. */
export const PaymentOptions = ({ payment }: PaymentOptionsProps) => {
  const { enableCardPayments } = useFeatureFlags();
  return (
    <Column>
      <WalletButtons
        tokens={payment.walletTokens}
        onPress={(wallet) => payment.mode ?? payment.pay(walletActions[wallet])}
      />
      {enableCardPayments && <CardPart payment={payment} />}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));
