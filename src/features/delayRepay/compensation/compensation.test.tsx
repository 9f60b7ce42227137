import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { createBlankDraft } from '../drafts/claimDraft';
import {
  getDelayRepayDetailsReimbursement,
  setDelayRepayDetails,
} from '../drafts/delayRepayDetailsSlice';
import { Charity } from './Charity';
import { Compensation } from './Compensation';

const backend = startBackend();

const { DELAY_REPAY_COMPENSATION, DELAY_REPAY_CHARITY, DELAY_REPAY_CLAIM_DETAILS } = Routes;
const getRepayment = () => getDelayRepayDetailsReimbursement(store.getState());
const getOptions = () =>
  screen.getAllByRole('radio').map((option) => option.getAttribute('aria-label'));
const isChosen = (name: string | RegExp) => screen.findByRole('radio', { name, checked: true });

const email = 'ada@passenger.example';
const nameGuest = () =>
  dispatch(setDelayRepayDetails({ customer: { ...createBlankDraft().customer, email } }));

test('a bank account counts once the bank knows it', async () => {
  await openScreen(DELAY_REPAY_COMPENSATION, Compensation);
  expect(getOptions()).toEqual(['Bank transfer', 'PayPal', 'Charity']);
  await press('Next');
  expect((await findAlert('Invalid information')).textContent).toContain(
    'Sort code, Account number',
  );
  await press('OK');
  await fillIn(/sort code/, '12 34 56');
  await fillIn(/account number/, '1234567');
  screen.getByText('Please check your details');
  await press('Next');
  await press('OK');
  screen.getByText('Account number must be 8 numbers');

  await fillIn(/sort code/, '000000');
  await fillIn(/account number/, '12345678');
  await press('Next');
  expect((await findAlert('Invalid information')).textContent).toContain('appears to be invalid');
  await press('OK');
  await fillIn(/sort code/, '123456');
  backend.faults.add({ path: /bacs-lookup$/, drop: true });
  await press('Next');
  expect((await findAlert('Error')).textContent).toContain('error with the network');
  await press('OK');
  expect(getRepayment()).toEqual({});

  backend.faults.clear();
  await press('Next');
  await waitForScreen(DELAY_REPAY_CLAIM_DETAILS);
  expect(getRepayment()).toEqual({
    method: 'bacs',
    sortCode: '123456',
    accountNumber: '12345678',
  });
});

test('an expired sign-in says nothing about the bank account', async () => {
  await signIn('claims@passenger.example');
  await openScreen(DELAY_REPAY_COMPENSATION, Compensation);
  await fillIn(/sort code/, '123456');
  await fillIn(/account number/, '12345678');
  backend.world.tokens.expireSignIns();
  await press('Next');
  await findAlert('Please log in again');
  expect(screen.getByDisplayValue('12345678')).toBeTruthy();
});

const bank = { method: 'bacs', sortCode: '112233', accountNumber: '12345678' };
test.each([
  [bank, 'Bank transfer'],
  [{ method: 'paypal', paypalEmail: email }, 'PayPal'],
  [{ method: 'rail-charity' }, 'Bank transfer'],
  [{ method: 'cashable voucher' }, 'Bank transfer'],
])('after a claim paid by %j it begins with %s', async (previousClaimReimbursement, option) => {
  dispatch(setFeatureFlags({ features: { enableDelayRepayCharityDonations: false } }));
  nameGuest();
  await openScreen(DELAY_REPAY_COMPENSATION, Compensation, { previousClaimReimbursement });
  await isChosen(option);
  expect(getOptions()).not.toContain('Charity');
  for (const text of Object.values(previousClaimReimbursement).slice(1)) {
    screen.getByDisplayValue(text);
  }
});

test('a change begins with what was chosen, and keeps the voucher in sight', async () => {
  await signIn('claims@passenger.example');
  await openScreen(DELAY_REPAY_COMPENSATION, Compensation);
  await press('PayPal', 'radio');
  await fillIn(/PayPal email/, email);
  await press('Next');
  await waitForScreen(DELAY_REPAY_CLAIM_DETAILS);
  expect(getRepayment()).toEqual({
    method: 'paypal',
    quavEmail: 'claims@passenger.example',
    paypalEmail: email,
  });

  await openScreen(DELAY_REPAY_COMPENSATION, Compensation, { isEdit: true });
  await isChosen('PayPal');
  await press('Show more');
  await press('Cashable voucher', 'radio');
  await press('Hide more');
  await isChosen('Cashable voucher');
  await press('Update');
  await waitForScreen(DELAY_REPAY_CLAIM_DETAILS);
  expect(getRepayment()).toEqual({
    method: 'cashable voucher',
    quavEmail: 'claims@passenger.example',
  });
});

test('a donation needs a charity', async () => {
  nameGuest();
  backend.faults.add({ path: /charity$/, status: 503 });
  await openScreen(DELAY_REPAY_COMPENSATION, Compensation, undefined, {
    screens: { [DELAY_REPAY_CHARITY]: Charity },
  });
  await press('Charity', 'radio');
  await press('Next');
  await screen.findByText('There was an error with the network');
  backend.faults.clear();
  await press('Try again');
  await isChosen(/Cancer Research UK/);
  await press(/Samaritans/, 'radio');
  // A list that is read again keeps the choice.
  act(() => {
    window.dispatchEvent(new Event('focus'));
  });
  await waitFor(() => expect(backend.received(/charity$/).length).toBeGreaterThan(1));
  await isChosen(/Samaritans/);
  await press('https://www.samaritans.org', 'link');
  await press('No, go back', 'link');
  await press('Next');
  await waitForScreen(DELAY_REPAY_CLAIM_DETAILS);
  expect(getRepayment()).toEqual({
    method: 'rail-charity',
    quavEmail: email,
    charity: 'samaritans',
  });
});
