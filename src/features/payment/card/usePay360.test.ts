import { renderHook, waitFor } from '@testing-library/react';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press } from '@/app/testing/user';
import { NativeEvents } from '@/config/nfc';
import { Address } from '@/model/order/Address';
import { httpClient } from '@/platform/httpClient';
import * as provider from '@/platform/payments/pay360';
import { getPay360CardType } from './cardTypes';
import { usePay360 } from './usePay360';
import { pay360GetCustomerToken, postPay360AuthoriseClient } from './usePay360Tokens';

const backend = startBackend();

const render = () => {
  const onPaymentSuccess = jest.fn();
  const { result } = renderHook(() => usePay360({ onPaymentSuccess }));
  return { onPaymentSuccess, pay360: result.current };
};

const cardOf = async (cardPan: string) => ({
  address: new Address({ line1: '1 Mill Lane', town: 'Ashford', postCode: 'TN23 1PP' }),
  amount: 12.34,
  cardHoldername: 'Tom Tickner',
  cardPan,
  clientToken: (await postPay360AuthoriseClient(null)).guestToken,
  cvv: '789',
  email: 'tom@passenger.example',
  expiry: '12/30',
  installationId: '1',
  isProduction: false,
  merchantRef: '',
  phone: '00000000000',
  transactionRef: 'reference',
});

test.each([
  ['4000 0000 0000 0606', { success: true, lastFour: '0606', cardScheme: 'VISA' }, 1],
  ['4000000000000002', { success: false, error: expect.stringContaining('Declined by') }, 0],
  ['4000000000000309', { success: false, error: expect.any(String) }, 1],
])('the card %s', async (cardPan, verdict, charges) => {
  const { onPaymentSuccess, pay360 } = render();
  const sent = jest.spyOn(httpClient, 'post');
  pay360.payGuest(await cardOf(cardPan));
  await waitFor(() => expect(onPaymentSuccess).toHaveBeenCalledTimes(1));
  expect(onPaymentSuccess).toHaveBeenCalledWith(
    expect.objectContaining({ ...verdict, merchantRef: 'reference', amount: 12.34 }),
  );
  expect(backend.world.payments.charges).toHaveLength(charges);
  // Neither the number nor the code leaves the module.
  expect(JSON.stringify([sent.mock.calls, onPaymentSuccess.mock.calls])).not.toMatch(
    /40000000|4000 0000|"789"/,
  );
});

test('a card can be charged without an answer', async () => {
  const { onPaymentSuccess, pay360 } = render();
  pay360.payGuest(await cardOf('4000000000000200'));
  await waitFor(() => expect(backend.world.payments.charges).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(onPaymentSuccess).not.toHaveBeenCalled();
});

test.each([
  ['Confirm', { success: true }],
  ['Cancel', { success: false, error: 'User cancelled 3DS process' }],
])('the bank asks, and the customer answers "%s"', async (answer, verdict) => {
  const { onPaymentSuccess, pay360 } = render();
  pay360.payGuest(await cardOf('4000000000000101'));
  await findAlert('Your bank');
  await press(answer);
  await waitFor(() =>
    expect(onPaymentSuccess).toHaveBeenCalledWith(expect.objectContaining(verdict)),
  );
});

test('a saved card pays, and only the screen that sent it hears of it', async () => {
  const customer = await signIn('tickets@passenger.example');
  const [card] = backend.world.savedCards.of(customer.id);
  const { onPaymentSuccess, pay360 } = render();
  const other = render();
  pay360.payCardToken({
    ...(await cardOf('')),
    clientToken: await pay360GetCustomerToken('kelvora-1234-100002'),
    cardToken: card?.cardToken ?? '',
    holderName: 'Tom Tickner',
    lastFour: '400000000606',
  });
  await waitFor(() =>
    expect(onPaymentSuccess).toHaveBeenCalledWith(
      expect.objectContaining({ success: true, isCardTokenPayment: true, lastFour: '0606' }),
    ),
  );
  expect(other.onPaymentSuccess).not.toHaveBeenCalled();
});

test('a failure without a reference is heard, a success is not taken for ours', async () => {
  const subscribe = jest.spyOn(provider, 'subscribeToPay360');
  const { onPaymentSuccess, pay360 } = render();
  const [tell] = subscribe.mock.calls[0] ?? [];
  pay360.payGuest(await cardOf('4000000000000200'));
  tell?.({ name: NativeEvents.ON_PAYMENT_SUCCESS, success: true });
  expect(onPaymentSuccess).not.toHaveBeenCalled();
  tell?.({ name: NativeEvents.ON_PAYMENT_SUCCESS, success: false });
  expect(onPaymentSuccess).toHaveBeenCalledTimes(1);
});

test.each([
  ['VISA', 'DEBIT', 'VISA_DEBIT'],
  ['MASTERCARD', 'CREDIT', 'MC_CREDIT'],
  ['AMEX,', 'CREDIT', 'AMEX'],
  ['MAESTRO', 'DEBIT', 'MAESTRO'],
])('a %s %s card is saved as %s', (scheme, type, saved) => {
  expect(getPay360CardType(scheme, type)).toBe(saved);
});
