import { useEffect, useState } from 'react';
import type { NativeError } from '@/platform/payments/NativeError';
import { hasApplePay, hasGooglePay } from '@/platform/payments/walletModules';
import { ApplePayManager, GooglePayManager } from '@/platform/payments/wallets';
import { captureException } from '@/services/telemetry/crashReporting';

/** Whether the phone can pay with its wallet. Google Pay can only tell once its token has come. */
export const useIsSupportedNativePayments = ({
  googlePayToken,
}: {
  readonly googlePayToken: string;
}) => {
  const [isApplePaySupported, setIsApplePaySupported] = useState(false);
  const [isGooglePaySupported, setIsGooglePaySupported] = useState(false);

  useEffect(() => {
    if (!hasApplePay) {
      return;
    }
    ApplePayManager.checkAvailability().then(
      ({ isAvailable }) => setIsApplePaySupported(isAvailable),
      (error) => {
        setIsApplePaySupported(false);
        captureException('IOS check availability issue', { level: 'error', extra: { error } });
      },
    );
  }, []);

  useEffect(() => {
    if (!hasGooglePay || !googlePayToken) {
      return;
    }
    GooglePayManager.isGooglePayAvailable(googlePayToken).then(
      (isAvailable) => setIsGooglePaySupported(Boolean(isAvailable)),
      ({ code, message }: NativeError) => {
        setIsGooglePaySupported(false);
        captureException(code, { level: 'error', extra: { message } });
      },
    );
  }, [googlePayToken]);

  return { isApplePaySupported, isGooglePaySupported };
};
