import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { getDelayedDay } from '../drafts/claimDay';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { AddressSelection } from './AddressSelection';
import { CreateAccountStep } from './CreateAccountStep';
import { CustomerDetails } from './CustomerDetails';
import { DateCustomSelection } from './DateCustomSelection';
import { DateSelection } from './DateSelection';
import { ManuallyInputAddress } from './ManuallyInputAddress';

const backend = startBackend();

const {
  DELAY_REPAY_CLAIM_CUSTOMER_DETAILS,
  DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP,
  DELAY_REPAY_CLAIM_ADDRESS_SELECTION,
  DELAY_REPAY_CLAIM_MANUALLY_ADDRESS,
  DELAY_REPAY_CLAIM_DATE_SELECTION,
} = Routes;

const getDraft = () => getDelayRepayDetailsItem(store.getState());

const fillInAddress = async () => {
  await press('Enter address manually', 'link');
  await fillIn(/Address line 1/, '1 Mill Lane');
  await fillIn(/Town/, 'Lewes');
  await fillIn(/^Enter Postcode/, 'BN7 1AA');
};

const address = {
  line1: '1 Mill Lane',
  line2: '',
  line3: '',
  town: 'Lewes',
  postcode: 'BN7 1AA',
  country: 'GBR',
};

const details = {
  title: 'Dr',
  firstNames: 'Ada',
  surname: 'Adams',
  email: 'ada@passenger.example',
  contactNumber: '07700900199',
  photocardNumber: 'AB1234',
  addressLine1: '1 Mill Lane',
  addressLine2: '',
  town: 'Lewes',
  postCode: 'BN7 1AA',
};

test('a guest says who they are, and claims without an account', async () => {
  await openScreen(DELAY_REPAY_CLAIM_CUSTOMER_DETAILS, CustomerDetails);
  await press('Continue without an account');
  const alert = await findAlert('Invalid information');
  expect(alert.textContent).toContain(
    'First Name, Title, Surname, Email, Phone number, Address line 1, Town, Postcode',
  );
  await press('OK');

  await fillIn(/First Name/, 'Ada');
  await fillIn(/Surname/, 'Adams');
  await fillIn(/Email/, 'ada@passenger.example');
  await fillIn(/Contact phone number/, '07700900199');
  await press(/Title/, 'radiogroup');
  await press('Dr', 'radio');
  await fillInAddress();
  await press('Continue without an account');
  expect(await waitForScreen(DELAY_REPAY_CLAIM_ADDRESS_SELECTION)).toMatchObject({
    address: { line1: '1 Mill Lane', postCode: 'BN7 1AA', country: 'GBR' },
  });
  expect(getDraft().customer).toEqual({
    title: 'Dr',
    firstNames: 'Ada',
    surname: 'Adams',
    email: 'ada@passenger.example',
    phoneNumber: '07700900199',
    address,
  });
});

test('an account made in the claim is the claimant, and gets the photocard', async () => {
  await openScreen(DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP, CreateAccountStep, { details });
  await user.type(await screen.findByLabelText(/Enter your password/), 'Passenger1');
  await press('Create account');
  await waitForScreen(DELAY_REPAY_CLAIM_ADDRESS_SELECTION);
  const { customerId } = store.getState().session;
  expect(getDraft().customer).toMatchObject({ quavId: customerId, surname: 'Adams', address });
  await waitFor(() => expect(backend.received(/^POST .*photocard$/)).toHaveLength(1));
});

test('while an account is made nothing leads back, and whoever closes the claim is not signed in', async () => {
  await openScreen(DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP, CreateAccountStep, { details });
  await user.type(await screen.findByLabelText(/Enter your password/), 'Passenger1');
  backend.faults.add({ method: 'POST', path: '/customers', delayMs: 800 });
  await press('Create account');
  await goBack();
  await screen.findByRole('heading', { name: 'Create an account' });
  await press('Close');
  await press('Yes, leave');
  await waitForScreen(Routes.TABS_NAVIGATION);
  const draft = getDraft();
  await waitFor(() =>
    expect(backend.world.customers.byEmail('ada@passenger.example')).toBeDefined(),
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(store.getState().session.customerId).toBeNull();
  expect(getDraft()).toBe(draft);
});

test('whoever is signed in claims in their own name, whatever the draft says', async () => {
  await signIn('claims@passenger.example');
  act(() => {
    dispatch(
      setDelayRepayDetails({
        customer: {
          quavId: 7,
          title: null,
          firstNames: 'Somebody',
          surname: 'Else',
          email: '',
          phoneNumber: null,
        },
      }),
    );
  });
  await openScreen(DELAY_REPAY_CLAIM_ADDRESS_SELECTION, AddressSelection);
  await press(/^3 Mill Lane/);
  await waitForScreen(DELAY_REPAY_CLAIM_DATE_SELECTION);
  expect(getDraft().customer).toMatchObject({
    quavId: 100003,
    surname: 'Clayton',
    address: { line1: '3 Mill Lane', postcode: 'TN9 1AB' },
  });
});

test('after a restart without a network the addresses of the account come once it is back', async () => {
  await signIn('claims@passenger.example');
  dispatch(setSession({ id: 100003, addresses: [{}] }));
  backend.faults.add({ path: /^\/customers/, drop: true });
  await openScreen(DELAY_REPAY_CLAIM_ADDRESS_SELECTION, AddressSelection);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  backend.faults.clear();
  await user.click(retry);
  await press(/^3 Mill Lane/);
  await waitForScreen(DELAY_REPAY_CLAIM_DATE_SELECTION);
});

test('an address that the account holds twice is offered once', async () => {
  await signIn('tickets@passenger.example');
  expect(store.getState().session.addresses).toHaveLength(2);
  await openScreen(DELAY_REPAY_CLAIM_ADDRESS_SELECTION, AddressSelection);
  await screen.findByRole('button', { name: /United Kingdom$/ });
});

test('a typed address is stored once, whether its answer is lost or the customer comes back', async () => {
  await signIn('claims@passenger.example');
  await openScreen(DELAY_REPAY_CLAIM_MANUALLY_ADDRESS, ManuallyInputAddress);
  await fillInAddress();
  backend.faults.add({ path: /addresses$/, status: 503 });
  await press('Next');
  expect((await findAlert('Error')).textContent).toContain('when editing address');
  await press('OK');
  backend.faults.clear();
  backend.faults.add({ path: /addresses$/, method: 'POST', loseAnswer: true, times: 1 });
  await press('Next');
  await waitForScreen(DELAY_REPAY_CLAIM_DATE_SELECTION);
  await waitFor(() => expect(store.getState().session.addresses).toHaveLength(2));
  await goBack();
  await press('Next');
  await waitForScreen(DELAY_REPAY_CLAIM_DATE_SELECTION);
  const { addresses } = backend.world.customers.byId(100003) ?? {};
  expect(addresses?.filter(({ line1 }) => line1 === '1 Mill Lane')).toMatchObject([
    { default: true, contactName: 'Dr Clara Clayton' },
  ]);
});

test('the delayed day leads to the tickets that were valid then', async () => {
  await signIn('claims@passenger.example');
  await openScreen(DELAY_REPAY_CLAIM_DATE_SELECTION, DateSelection);
  await press(/^Today/);
  expect(await waitForScreen(Routes.DELAY_REPAY_TICKET_LIST)).toMatchObject({
    customerTickets: [{ ticketType: 'QORB_SEASON' }],
  });
  const { delayedDate, customer } = getDraft();
  expect(delayedDate && getDelayedDay(delayedDate)).toBe(ServiceTime.now().formatDate());
  expect(customer.quavId).toBe(100003);
});

/** The phone sleeps until the next day, with the app still open. */
const sleepOvernight = () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const tomorrow = Date.now() + 24 * 60 * 60_000;
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
};

test('the days keep their dates overnight, and change their names', async () => {
  await openScreen(DELAY_REPAY_CLAIM_DATE_SELECTION, DateSelection);
  const today = await screen.findByRole('button', { name: /^Today/ });
  const name = today.getAttribute('aria-label') ?? '';
  sleepOvernight();
  expect(today.getAttribute('aria-label')).toBe(name.replace('Today', 'Yesterday'));
});

test('another day can be the day after the one on which the question was opened', async () => {
  await openScreen(Routes.DELAY_REPAY_DATE_CUSTOM_SELECTION, DateCustomSelection);
  await screen.findByRole('link');
  sleepOvernight();
  await user.click(screen.getByRole('link'));
  await press('Confirm');
  await press('Next');
  await waitForScreen(Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION);
  const { delayedDate } = getDraft();
  expect(delayedDate && getDelayedDay(delayedDate)).toBe(ServiceTime.now().formatDate());
});

test('a customer without tickets of that day names the kind of ticket', async () => {
  dispatch(setSession({ id: 7 }));
  await openScreen(DELAY_REPAY_CLAIM_DATE_SELECTION, DateSelection, { address });
  backend.faults.add({ path: /tickets$/, status: 500 });
  await press(/^Yesterday/);
  await waitForScreen(Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION);
  expect(getDraft().customer).toMatchObject({ quavId: 7, address });
});
