import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press } from '@/app/testing/user';
import { PaymentMethods } from '@/config/payments';
import { GooglePayManager } from '@/platform/payments/wallets';
import { ApplePayButton } from './ApplePayButton';
import { GooglePayButton } from './GooglePayButton';
import { useIsSupportedNativePayments } from './useIsSupportedNativePayments';
import { useNativePaymentToken } from './useNativePaymentToken';

const backend = startBackend();
const pressed = jest.fn();

const Wallets = () => {
  const googlePayToken = useNativePaymentToken({ paymentMethodType: PaymentMethods.GOOGLE_PAY });
  const disabledToken = useNativePaymentToken({
    paymentMethodType: PaymentMethods.APPLE_PAY,
    disabled: true,
  });
  const { isApplePaySupported, isGooglePaySupported } = useIsSupportedNativePayments({
    googlePayToken,
  });
  return (
    <>
      {disabledToken}
      {isApplePaySupported && <ApplePayButton onUpdate={pressed} />}
      {isGooglePaySupported && (
        <GooglePayButton accessibilityLabel="Buy with Google Pay" onPress={pressed} />
      )}
    </>
  );
};

test('a browser can try both wallets', async () => {
  await showElement(<Wallets />);
  await press('Buy with Google Pay');
  await press('Apple Pay');
  expect(pressed).toHaveBeenCalledTimes(2);
  expect(backend.received(/token$/)).toHaveLength(1);
});

test('without its token Google Pay stays hidden', async () => {
  backend.faults.add({ path: '/payments/google-pay/token', status: 500 });
  await showElement(<Wallets />);
  await screen.findByRole('button', { name: 'Apple Pay' });
  expect(screen.queryByRole('button', { name: /Google/ })).toBeNull();
});

test.each([
  ['Pay', { nonce: expect.any(String) }],
  ['Cancel', { code: 'USER_CANCELLATION' }],
])('the payment sheet, left with "%s"', async (answer, result) => {
  const payment = GooglePayManager.pay({
    clientToken: 'token',
    orderTotal: '15.00',
    currencyCode: 'GBP',
    countryCode: 'GB',
    summaryItemWithLabel: 'Norvella',
    merchantId: '1',
    googleMerchantName: 'Norvella',
  }).catch((failure) => failure);
  await findAlert('Google Pay');
  await press(answer);
  expect(await payment).toMatchObject(result);
});
