import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { setConnected } from '@/app/testing/setConnected';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch } from '@/store/handle';
import { JamCardConfirmation, JamCardCustomerDetails, JamCardResult } from './jamCard';
import {
  SunflowerCardConfirmation,
  SunflowerCardCustomerDetails,
  SunflowerCardResult,
} from './sunflowerCard';

const backend = startBackend();
const path = '/travel-assist/priority-card';
const below = [Routes.DISABILITY_CARD_SCHEMES];

const openJamCard = () =>
  openScreen(Routes.JAM_CARD_CUSTOMER_DETAILS, JamCardCustomerDetails, undefined, {
    below,
    screens: {
      [Routes.JAM_CARD_CONFIRMATION]: JamCardConfirmation,
      [Routes.JAM_CARD_RESULT]: JamCardResult,
    },
  });
const openSunflowerCard = () =>
  openScreen(Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS, SunflowerCardCustomerDetails, undefined, {
    below,
    screens: {
      [Routes.SUNFLOWER_CARD_CONFIRMATION]: SunflowerCardConfirmation,
      [Routes.SUNFLOWER_CARD_RESULT]: SunflowerCardResult,
    },
  });

const pickAddress = async (address: RegExp) => {
  await user.type(await screen.findByRole('textbox', { name: /^Postcode/ }), 'BN7 1AA');
  await press('Look up entered postcode');
  await press(address, 'radio');
};
const getSent = () => backend.world.cases.all.map(({ details }) => details);

test('a JAM card comes to the whole address, and no way leads back to its form', async () => {
  await signIn('tickets@passenger.example');
  await openJamCard();
  await pickAddress(/^Flat 3/);
  await press(/^Type of JAM card/, 'radiogroup');
  await press('I am autistic', 'radio');
  await press('Next');
  await screen.findByText('Flat 3 Signal House, 4 Station Road, Crawley, BN7 1AA');
  expect(screen.getByText('Type of JAM card:').nextSibling?.textContent).toBe('I am autistic');
  await press('Submit');
  await waitForScreen(Routes.JAM_CARD_RESULT);
  expect(getSent()).toEqual([
    {
      formType: 'complaint',
      classification: 'complaint',
      source: 'vandro',
      caseDetails: {
        contactType: 'enquiry',
        cardType: 'jam-card',
        jamCardType: 'I am autistic',
      },
      personalDetails: {
        title: 'Mr',
        firstName: 'Tom',
        lastName: 'Tickner',
        addressLine1: 'Flat 3',
        addressLine2: 'Signal House, 4 Station Road',
        town: 'Crawley',
        county: '',
        postCode: 'BN7 1AA',
        contactNumber: expect.any(String),
        email: 'tickets@passenger.example',
      },
    },
  ]);
  await goBack();
  await waitForScreen(Routes.DISABILITY_CARD_SCHEMES);
});

test('a guest learns what is missing, and has less to enter after signing in', async () => {
  await openSunflowerCard();
  await press('Next');
  const alert = await findAlert(/./);
  expect(alert.textContent).toContain(
    'Title, First Name, Surname, Email, Phone number, Address line 1, Town, Postcode',
  );
  await press('OK');
  await signIn('tickets@passenger.example');
  await screen.findByDisplayValue('Tickner');
  expect(screen.queryByRole('button', { name: 'Log in' })).toBeNull();
});

test('a sign-in leads back to the form', async () => {
  await openSunflowerCard();
  await press('Log in');
  expect(await waitForScreen(Routes.LOGIN)).toEqual({
    redirectData: [Routes.MENU, { screen: Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS }],
  });
});

const reachConfirmation = async () => {
  await signIn('tickets@passenger.example');
  await openSunflowerCard();
  await pickAddress(/^1 Station Road/);
  await press('Next');
  await screen.findByText('Check all your details are correct');
};

test('an application is accepted by any answer', async () => {
  await reachConfirmation();
  backend.faults.add({ path, status: 204 });
  await press('Submit');
  await waitForScreen(Routes.SUNFLOWER_CARD_RESULT);
});

const noNetwork = 'There was an error with the network';

test.each([
  ['a refusal', true, 'There was an unknown error'],
  ['no connection', false, noNetwork],
])('after %s the application can simply be sent again', async (_failure, isConnected, text) => {
  await reachConfirmation();
  await setConnected(isConnected);
  backend.faults.add(isConnected ? { path, status: 400 } : { path: /./, drop: true });
  await press('Submit');
  await screen.findByText(text);
  await setConnected(true);
  await press('OK');
  await press('Submit');
  await waitForScreen(Routes.SUNFLOWER_CARD_RESULT);
  expect(getSent()).toHaveLength(1);
});

test.each([
  ['that is lost', { loseAnswer: true }, noNetwork],
  ['that comes too late', { delayMs: 1000 }, noNetwork],
  ['that says nothing', { loseAnswer: true, status: 502 }, 'There was an unknown error'],
  ['of a strange kind', { body: '<html></html>' }, noNetwork],
])('after an answer %s the customer decides whether to send it twice', async (_, fault, text) => {
  dispatch(setFeatureFlags({ config: { apiTimeoutInMilliseconds: 500 } }));
  await reachConfirmation();
  // The connection has gone by the time the app looks for it.
  backend.faults.add({ path: '/generate_204', drop: true });
  backend.faults.add({ path, ...fault, times: 1 });
  await press('Submit');
  const { textContent } = await findAlert('Error');
  expect(textContent).toContain(text);
  expect(textContent).toContain('we may get it twice');
  await press('Not now');
  await press(/^Edit/);
  await press('Next');
  await press('Submit');
  await findAlert('Send it again?');
  await press('Send again');
  await waitForScreen(Routes.SUNFLOWER_CARD_RESULT);
  expect(backend.received(`POST ${path}`)).toHaveLength(2);
});

test('whose sign-in expires at the last step signs in again, and sends what they had entered', async () => {
  await reachConfirmation();
  backend.world.tokens.expireSignIns();
  await press('Submit');
  await findAlert('Please log in again');
  await press('Log in');
  await waitForScreen(Routes.LOGIN);
  expect(getSent()).toHaveLength(0);
  await goBack();
  await signIn('tickets@passenger.example');
  await press(/^Edit/);
  await press('Next');
  await press('Submit');
  await waitForScreen(Routes.SUNFLOWER_CARD_RESULT);
  expect(getSent()).toHaveLength(1);
});
