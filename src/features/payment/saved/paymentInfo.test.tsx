import { act, renderHook, waitFor } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { dispatch, store } from '@/store/handle';
import { useVouchers } from '../vouchers/useVouchers';
import { fetchSavedCards, fetchVouchers, saveStoredCard } from './paymentInfoOperations';
import { getPaymentInfoSelectedSavedCard, saveDraftCard } from './paymentInfoSlice';

const backend = startBackend();
const getInfo = () => store.getState().paymentInfo;

const form = {
  nickname: 'New',
  cardholderName: 'Tom Tickner',
  expiry: '07/49',
  addressLine1: '1 Mill Lane',
  postCode: 'TN23 1PP',
  town: 'Ashford',
};

test('valid cards come first, long expired ones not at all; a paid one is added', async () => {
  const { id } = await signIn('tickets@passenger.example');
  const [card] = backend.world.savedCards.of(id);
  if (!card) throw new Error('The customer has no card.');
  const expired = new Date();
  expired.setDate(1);
  expired.setMonth(expired.getMonth() - 3);
  const expiryDate = `${String(expired.getMonth() + 1).padStart(2, '0')}/${expired.getFullYear()}`;
  backend.world.savedCards.add(id, { ...card, nickname: 'Long expired', expiryDate });

  dispatch(saveDraftCard(form));
  const details = { cardToken: 'token', cardType: 'VISA_DEBIT', lastFour: '0606' };
  await dispatch(saveStoredCard(details));
  expect(getInfo()).toMatchObject({ draftCard: null, error: { saveCard: null } });

  await dispatch(fetchSavedCards());
  expect(getInfo().savedCards.map(({ nickname }) => nickname)).toEqual([
    'Everyday card',
    'Work',
    'New',
    'Old card',
  ]);
  expect(getInfo().savedCards[2]).toMatchObject({ expiryDate: '07/2049', pan: '0606' });
  expect(getPaymentInfoSelectedSavedCard(store.getState())?.nickname).toBe('Everyday card');
});

test('for a guest nothing is requested', async () => {
  await dispatch(fetchSavedCards());
  await dispatch(fetchVouchers());
  await dispatch(saveStoredCard({}));
  const errorType = 'UnexpectedError';
  expect(getInfo().error).toEqual({
    savedCards: errorType,
    vouchers: errorType,
    saveCard: errorType,
  });
  expect(backend.received()).toEqual([]);
});

test.each([
  ['a part', 30_000, 21_750, false, 8250],
  ['all', 300, 300, true, 0],
])('eVouchers pay %s of the price', async (_part, price, vouchersAmount, isVouchersOnly, rest) => {
  await signIn('tickets@passenger.example');
  const { result } = renderHook(() => useVouchers(price), { wrapper: AppProviders });
  await waitFor(() => expect(result.current.isPayWithVouchersEnabled).toBe(true));
  expect(result.current).toMatchObject({
    vouchersAmount,
    isVouchersOnly,
    isVoucherSplitPayment: !isVouchersOnly,
    payDifferenceWithFeeAndVouchers: rest,
    totalSumVouchersAmount: 217.5,
  });

  act(() => result.current.handleVouchersAmountChange('2.456'));
  expect(result.current.vouchersAmount).toBe(246);
  act(() => result.current.handlePayWithVouchersChange(false));
  expect(result.current.payDifferenceWithFeeAndVouchers).toBe(price);
});
