import { Pressable } from 'react-native';
import { InformationButton } from '@/components/buttons/InformationButton';
import { NATIVE_GOOGLE_PAY_SPACING } from '@/config/appearance';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { PaymentCards, PayPal } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { CardPaymentForm } from './card/CardPaymentForm';
import { SavedCardsPayment } from './card/SavedCardsPayment';
import { SectionHeader } from './SectionHeader';
import type { PlanPaymentState } from './usePlanPayment';
import { ApplePayButton } from './wallets/ApplePayButton';
import { GooglePayButton } from './wallets/GooglePayButton';
import { useIsSupportedNativePayments } from './wallets/useIsSupportedNativePayments';

const WALLET_HEIGHT = 40;

interface PaymentOptionsProps {
  payment: PlanPaymentState;
}

/** The wallets, each as soon as it can be used. */
const WalletButtons = ({ payment: { walletTokens, pay, mode } }: PaymentOptionsProps) => {
  const formatMessage = useFormatMessage();
  const { colorSchema } = useTheme();
  const { enablePayPal, enableApplePay, enableGooglePay } = useFeatureFlags();
  const isApplePayOn = useFirebaseRemoteConfig(FirebaseRemoteConfig.APPLE_PAY);
  const isGooglePayOn = useFirebaseRemoteConfig(FirebaseRemoteConfig.GOOGLE_PAY);
  const { isApplePaySupported, isGooglePaySupported } = useIsSupportedNativePayments({
    googlePayToken: walletTokens.googlePay,
  });
  const payUnlessBusy = (means: Parameters<typeof pay>[0]) => () => mode ?? pay(means);
  return (
    <>
      {enablePayPal && walletTokens.payPal !== '' && (
        <Pressable
          role="button"
          aria-label={formatMessage('planScreen.payment.nativePayment.payPalButton.sr')}
          onPress={payUnlessBusy('payWithPayPal')}
        >
          <PayPalFrame>
            <PayPal resizeMode="contain" style={{ width: '100%', height: WALLET_HEIGHT - 16 }} />
          </PayPalFrame>
        </Pressable>
      )}
      {enableApplePay && isApplePayOn && isApplePaySupported && walletTokens.applePay !== '' && (
        <ApplePayButton
          colorSchema={colorSchema}
          style={{ height: WALLET_HEIGHT }}
          onUpdate={payUnlessBusy('payWithApplePay')}
        />
      )}
      {enableGooglePay &&
        isGooglePayOn &&
        isGooglePaySupported &&
        walletTokens.googlePay !== '' && (
          <GooglePayButton
            colorSchema={colorSchema}
            style={{ height: WALLET_HEIGHT + NATIVE_GOOGLE_PAY_SPACING }}
            accessibilityLabel={formatMessage('planScreen.payment.payByGooglePay')}
            onPress={payUnlessBusy('payWithGooglePay')}
          />
        )}
    </>
  );
};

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
      <WalletButtons payment={payment} />
      {enableCardPayments && <CardPart payment={payment} />}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

/** The logo is made for white. */
const PayPalFrame = styled.View(({ theme }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  height: WALLET_HEIGHT,
  borderWidth: 1,
  borderColor: theme.googlePay.outlineColor,
  borderRadius: 5,
  backgroundColor: '#ffffff',
}));
