import { Pressable } from 'react-native';
import { NATIVE_GOOGLE_PAY_SPACING } from '@/config/appearance';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { PayPal } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ApplePayButton } from './ApplePayButton';
import { GooglePayButton } from './GooglePayButton';
import { useIsSupportedNativePayments } from './useIsSupportedNativePayments';
import type { WalletTokens } from './useWalletTokens';

const WALLET_HEIGHT = 40;

interface WalletButtonsProps {
  tokens: WalletTokens;
  onPress: (wallet: keyof WalletTokens) => void;
}

/** The wallets, each as soon as it can be used. */
export const WalletButtons = ({ tokens, onPress }: WalletButtonsProps) => {
  const formatMessage = useFormatMessage();
  const { colorSchema } = useTheme();
  const { enablePayPal, enableApplePay, enableGooglePay } = useFeatureFlags();
  const isApplePayOn = useFirebaseRemoteConfig(FirebaseRemoteConfig.APPLE_PAY);
  const isGooglePayOn = useFirebaseRemoteConfig(FirebaseRemoteConfig.GOOGLE_PAY);
  const { isApplePaySupported, isGooglePaySupported } = useIsSupportedNativePayments({
    googlePayToken: tokens.googlePay,
  });
  return (
    <>
      {enablePayPal && tokens.payPal !== '' && (
        <Pressable
          role="button"
          aria-label={formatMessage('planScreen.payment.nativePayment.payPalButton.sr')}
          onPress={() => onPress('payPal')}
        >
          <PayPalFrame>
            <PayPal resizeMode="contain" style={{ width: '100%', height: WALLET_HEIGHT - 16 }} />
          </PayPalFrame>
        </Pressable>
      )}
      {enableApplePay && isApplePayOn && isApplePaySupported && tokens.applePay !== '' && (
        <ApplePayButton
          colorSchema={colorSchema}
          style={{ height: WALLET_HEIGHT }}
          onUpdate={() => onPress('applePay')}
        />
      )}
      {enableGooglePay && isGooglePayOn && isGooglePaySupported && tokens.googlePay !== '' && (
        <GooglePayButton
          colorSchema={colorSchema}
          style={{ height: WALLET_HEIGHT + NATIVE_GOOGLE_PAY_SPACING }}
          accessibilityLabel={formatMessage('planScreen.payment.payByGooglePay')}
          onPress={() => onPress('googlePay')}
        />
      )}
    </>
  );
};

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
