import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { sendEachPostTwice } from '@/app/testing/sendEachPostTwice';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { addAddress, setupReimbursement } from './setupOCDR';

const backend = startBackend();
const reimbursement = /^\/delay-repay\/auto\/customer\/\d+\/reimbursement$/;
const subscribe = '/delay-repay/auto/subscribe';

const typeBank = async () => {
  await press(/^Electronic Bank Transfer/, 'radio');
  await fillIn(/sort code/i, '401276');
  await fillIn(/account number/i, '12345678');
};

const typeAddress = async () => {
  await press('Enter address manually', 'link');
  await fillIn(/Address line 1/, '2 High Street');
  await fillIn(/Town/, 'Lewes');
  await fillIn(/^Enter Postcode/, 'BN7 1AA');
};

/** Answers everything up to the address. */
const signUp = async (email = 'new@passenger.example') => {
  const customer = await signIn(email);
  await openApp(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });
  await press('Press to sign up for one click delay repay');
  await press(/^Email option/, 'radio');
  await press(/^Next/);
  await typeBank();
  await press(/^Next/);
  await press('My address is not listed');
  await typeAddress();
  return customer;
};
const isOptedIn = () => store.getState().session.autoDrOptedIn;

test('a sign-up stores all answers and ends on the home page, above the menu', async () => {
  const { id } = await signUp();
  // As some back ends answer while there is no address.
  backend.faults.add({ method: 'GET', path: /addresses$/, status: 404, times: 1 });
  await press(/^Next/);
  await screen.findByText('You are opted in to One Click Delay Repay');
  expect(backend.world.customers.byId(id)).toMatchObject({
    autoDrOptedIn: true,
    preferences: { autoDelayRepayEmail: true, autoDelayRepayApp: false },
    addresses: [{ line1: '2 High Street', postCode: 'BN7 1AA', country: 'GBR', default: true }],
  });
  expect(backend.world.repayments.get(id)).toEqual({
    method: 'bacs',
    sortCode: '401276',
    accountNumber: '12345678',
    paypalEmail: '',
    amazonCustomerId: null,
    charity: null,
  });
  await press('Navigate back');
  await waitForScreen(Routes.MENU_MAIN);
});

test('a sign-up that fails in part is undone and told, and the next try repeats only what is missing', async () => {
  const { id } = await signUp();
  backend.faults.add({ method: 'PUT', path: reimbursement, status: 400 });
  await press(/^Next/);
  const alert = await findAlert('Error');
  expect(alert.textContent).toMatch('there was an error when submitting steps');
  expect(backend.world.customers.byId(id)?.autoDrOptedIn).toBe(false);
  expect(isOptedIn()).toBe(false);

  backend.faults.clear();
  await press('OK');
  await press(/^Next/);
  await screen.findByText('You are opted in to One Click Delay Repay');
  expect(backend.world.customers.byId(id)?.addresses).toHaveLength(1);
});

test('a sign-up that fails after the customer has left the form is told all the same', async () => {
  await signUp();
  backend.faults.add({ method: 'PUT', path: reimbursement, status: 400, delayMs: 1000 });
  await press(/^Next/);
  await press(/close/i);
  await press('Yes, leave');
  const alert = await findAlert('Error');
  expect(alert.textContent).toMatch('there was an error when submitting steps');
  await press('OK');
  await waitForScreen(Routes.OCDR_SIGN_UP);
});

test('a sign-up goes on when its customer signs in again, and is closed for another one', async () => {
  const email = 'new@passenger.example';
  await signIn(email);
  await openApp(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });
  await press('Press to sign up for one click delay repay');
  await press(/^Next/);
  await typeBank();
  await act(async () => dispatch(resetSessionState({ isRefreshTokenExpired: true })));
  await press(/^Next/);
  await press('My address is not listed');
  const { id } = await signIn(email);
  await typeAddress();
  await press(/^Next/);
  await screen.findByText('You are opted in to One Click Delay Repay');
  expect(backend.world.repayments.get(id)?.accountNumber).toBe('12345678');

  await press(/^Repayment settings/);
  await press(/^PayPal/, 'radio');
  await fillIn(/enter your PayPal/, email);
  await signIn('claims@passenger.example');
  await waitForScreen(Routes.MENU_MAIN);
  expect(screen.queryByDisplayValue(email)).toBeNull();
});

test('whoever has to sign in again at the last step finds the form as it was', async () => {
  const { email } = await signUp();
  for (const isSignedUp of [false, true]) {
    backend.world.tokens.expireSignIns();
    await press(isSignedUp ? 'Confirm' : /^Next/);
    await findAlert('Please log in again');
    expect(screen.getAllByRole('alertdialog')).toHaveLength(1);
    await press('Log in');
    await waitForScreen(Routes.LOGIN);
    await goBack();
    await signIn(email);
    await press(isSignedUp ? 'Confirm' : /^Next/);
    await screen.findByText('You are opted in to One Click Delay Repay');
    if (!isSignedUp) {
      await press(/^Repayment settings/);
      await press(/^PayPal/, 'radio');
      await fillIn(/enter your PayPal/, email);
    }
  }
  await screen.findByRole('button', { name: /new@passenger\.example, tap/ });
});

test('claims are paid to the account that was typed last, even if an earlier change is slow', async () => {
  const { id } = await signIn('claims@passenger.example');
  backend.faults.add({ method: 'PUT', path: reimbursement, delayMs: 100, times: 1 });
  const change = (accountNumber: string) =>
    setupReimbursement({ method: 'bacs', sortCode: '401276', accountNumber }, id);
  await Promise.all([change('11111111'), change('22222222')]);
  expect(backend.world.repayments.get(id)?.accountNumber).toBe('22222222');
});

test('an address that a browser has sent twice is there once, as the default one', async () => {
  const customer = await signIn('claims@passenger.example');
  const earlier = customer.addresses.map(({ line1 }) => ({ line1, default: false }));
  const address = {
    line1: '2 High Street',
    town: 'Lewes',
    postCode: 'BN7 1AA',
    country: 'GBR',
    default: true,
  };
  sendEachPostTwice();
  for (const _ of ['a new address', 'the same once more']) {
    await addAddress(address, customer.id);
    expect(customer.addresses).toMatchObject([...earlier, address]);
  }
});

test('a sign-up of which every answer is lost is found done', async () => {
  await signUp();
  backend.faults.add({ method: 'PUT', path: /./, loseAnswer: true });
  backend.faults.add({ method: 'POST', path: /addresses$/, loseAnswer: true });
  await press(/^Next/);
  await screen.findByText('You are opted in to One Click Delay Repay');
});

describe('a customer who has signed up', () => {
  const open = async () => {
    const customer = await signIn('claims@passenger.example');
    await openApp(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });
    await screen.findByText('You are opted in to One Click Delay Repay');
    return customer;
  };

  test.each([
    ['refused', { status: 400 }, 'bacs', /when editing repayment method/],
    ['lost', { loseAnswer: true }, 'paypal', undefined],
  ])(
    'sees the repayment that is stored when the answer to a change is %s',
    async (_, fault, method, failure) => {
      const { id } = await open();
      await press(/^Repayment settings: .*401276/s);
      await press(/^PayPal/, 'radio');
      await fillIn(/enter your PayPal/, 'clara@passenger.example');
      backend.faults.add({ method: 'PUT', path: reimbursement, ...fault });
      await press('Confirm');
      if (failure) {
        expect((await findAlert('Error')).textContent).toMatch(failure);
        await press('OK');
      }
      await screen.findByRole('button', {
        name: method === 'paypal' ? /clara@passenger\.example, tap/ : /\*\*\*\*5678/,
      });
      expect(backend.world.repayments.get(id)?.method).toBe(method);
    },
  );

  test('sees the new repayment after leaving the form before its answer came', async () => {
    await open();
    await press(/^Repayment settings/);
    await press(/^PayPal/, 'radio');
    await fillIn(/enter your PayPal/, 'clara@passenger.example');
    backend.faults.add({ method: 'PUT', path: reimbursement, delayMs: 1000 });
    await press('Confirm');
    await press(/close/i);
    await press('Yes, leave');
    await screen.findByRole('button', { name: /\*\*\*\*5678/ });
    await screen.findByRole('button', { name: /clara@passenger\.example, tap/ });
  });

  test('stays on the home page when the opt-out fails, and comes to the sign-up when it succeeds', async () => {
    await open();
    backend.faults.add({ method: 'DELETE', path: subscribe, status: 400, times: 1 });
    await press('Tap to opt out of One Click Delay Repay', 'link');
    await press('Opt out');
    await findAlert('Error');
    await press('OK');
    await screen.findByText('You are opted in to One Click Delay Repay');

    // The profile cannot be read afterwards.
    backend.faults.add({ method: 'GET', path: /^\/customers\/\d+$/, status: 500 });
    await press('Tap to opt out of One Click Delay Repay', 'link');
    await press('Opt out');
    await waitForScreen(Routes.OCDR_SIGN_UP);
    await waitFor(() => expect(isOptedIn()).toBe(false));
  });

  test.each([200, 404])(
    'without a default address can add one, if the list is answered with %i',
    async (status) => {
      const customer = await signIn('claims@passenger.example');
      customer.addresses = [];
      if (status === 404) {
        backend.faults.add({ method: 'GET', path: /addresses$|reimbursement$/, status });
      }
      await openApp(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });
      await press(/^Address: , tap here to edit/);
      await screen.findByText('My address is not listed');
    },
  );
});

test('a guest is asked to sign in before anything else', async () => {
  await openApp(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });
  await press('Log in');
  await waitForScreen(Routes.LOGIN);
});
