import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { orderRailcard } from '@/app/testing/orderRailcard';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { DRC_TYPE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { setRailcardId, setRailcardToRenewInfo } from '../digitalRailcardsSlice';
import { DRCOrderConfirmation } from '../form/DRCOrderConfirmation';
import { getRailcardsOnPhone } from '../railcardsOnPhone';
import { getCustomerDRC } from '../requests';
import { DRCPayment } from './DRCPayment';

const backend = startBackend();
const CREATION = /^POST \/digital-railcards\/\d+$/;

const open = () => openScreen(Routes.DRC_PAYMENT, DRCPayment);
const waitUntilMade = () =>
  waitFor(() => expect(screen.queryByTestId('SCREEN_LOADING')).toBeNull());
const payByCard = async () => {
  await waitUntilMade();
  await fillIn(/CVV, Everyday card/, '123');
  await press(/^Pay £/);
};

beforeEach(async () => {
  Object.assign(paymentTimes, { orderRead: 20, settlement: 50, overdue: 60_000 });
  await signIn('tickets@passenger.example');
  orderRailcard(DRC_TYPE.SRN);
});

test('a refused photo is sent once, and the way back leads to the photos', async () => {
  backend.faults.add({ path: /^\/digital-railcards\/\d+$/, status: 415 });
  await open();
  await findAlert(/^There was an issue in creating your Railcard/);
  await press('Try again');
  await waitForScreen(Routes.DRC_PHOTO);
  expect(backend.received(CREATION)).toHaveLength(1);
});

test.each([1, 2])(
  'a first railcard can be bought where no list comes before it, and ids come in form %d',
  async (way) => {
    await backend.control('other-answers', { way });
    backend.faults.add({ path: /railcards$/, status: 404, times: 1 });
    await open();
    await payByCard();
    await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
    expect(backend.received(CREATION)).toHaveLength(1);
  },
);

test('the same order keeps its railcard until it is paid, another one gets its own', async () => {
  await open();
  await waitUntilMade();
  await goBack();
  await open();
  await waitUntilMade();
  expect(backend.received(CREATION)).toHaveLength(1);
  await goBack();
  orderRailcard(DRC_TYPE.NEW);
  await open();
  await waitUntilMade();
  const [{ body } = {}] = backend.received(CREATION).slice(1);
  expect(body).toMatchObject({ railcardCode: 'NEW', primaryFirstName: 'Robin' });
  // The document was the other holder's.
  expect(body).not.toHaveProperty('documentNumber');
});

test('the railcard of an earlier order does not count as made when the next one could not be', async () => {
  await open();
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  cleanup();
  orderRailcard(DRC_TYPE.NEW);
  backend.faults.add({ path: /railcards$/, status: 500, times: 1 });
  await open();
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(2);
});

test('a railcard that was made yesterday is made anew, with the end date of today, and keeps the card that is typed', async () => {
  await open();
  await waitUntilMade();
  await press('Use another card', 'link');
  await fillIn(/^Enter Card number/, '4000000000000606');
  const made = store.getState().digitalRailcards;
  await act(async () => dispatch(setRailcardId({ ...made, railcardDay: '2026-06-30' })));
  await waitFor(() => expect(backend.received(CREATION)).toHaveLength(2));
  await waitUntilMade();
  screen.getByDisplayValue('4000 0000 0000 0606');
  await press('Use existing card', 'link');
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.received(CREATION)).toHaveLength(2);
});

/** Orders the renewal; returns the old railcard. */
const orderRenewal = async () => {
  const { id } = await signIn('railcards@passenger.example');
  const old = (await getCustomerDRC(id)).find((one) => one.railcardCode === DRC_TYPE.FAM);
  const held = old && backend.world.digitalRailcards.byId(old.id);
  if (!held) {
    throw new Error('The customer has no such railcard.');
  }
  orderRailcard(DRC_TYPE.FAM);
  const { selectedRailcard: railcard, ...order } =
    store.getState().digitalRailcards.orderDRCDetails;
  const { primaryFirstName, primaryLastName, validUntil: oldValidUntil } = held;
  const cardholderInfo = { ...order.cardholderInfo, primaryFirstName, primaryLastName };
  dispatch(
    setRailcardToRenewInfo({
      ...order,
      railcard,
      years: '1Y',
      cardholderInfo: cardholderInfo as typeof order.cardholderInfo,
      oldRailcardId: `${held.id}`,
      oldValidUntil,
    }),
  );
  return held;
};

test.each(['before', 'after'])(
  'a railcard that another phone renews %s the payment opens is not paid for again',
  async (moment) => {
    const old = await orderRenewal();
    const renewOnOtherPhone = () => {
      const next = backend.world.digitalRailcards.renew(old, old, {}, 3000);
      Object.assign(next, { state: 'Active' });
      Object.assign(old, { isRenewable: false });
    };
    if (moment === 'before') {
      renewOnOtherPhone();
    }
    await open();
    if (moment === 'after') {
      await waitUntilMade();
      renewOnOtherPhone();
      await press('Pay with PayPal');
    }
    await findAlert('Your Railcard has already been renewed');
    await press('Go to Digital Railcards');
    await waitForScreen(Routes.DRC_MAIN);
    expect(backend.world.payments.charges).toEqual([]);
  },
);

test('a renewal can be paid for where making it ends the old railcard’s renewals', async () => {
  const old = await orderRenewal();
  await open();
  await waitUntilMade();
  Object.assign(old, { isRenewable: false });
  await press('Pay with PayPal');
  await press('Pay');
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(1);
});

test('a charged railcard that is never issued is not called unpaid', async () => {
  backend.world.digitalRailcards.nextState = 'Failed';
  await open();
  await payByCard();
  await findAlert('We couldn’t issue your Railcard');
  await screen.findByText(/^We took £/);
  await waitForScreen(Routes.DRC_MAIN);
  await press('OK');
});

test('the customer need not wait for a railcard that takes long', async () => {
  Object.assign(paymentTimes, { overdue: 200 });
  await openScreen(Routes.DRC_PAYMENT, () => (
    <>
      <UnsettledPayment />
      <DRCPayment />
    </>
  ));
  await waitUntilMade();
  backend.faults.add({ path: /hosted\/fulfil/, status: 500 });
  await payByCard();
  await screen.findByText('It looks like your connection was interrupted');
  screen.getByText(/look for your Railcard under Digital Railcards/);
  await press('Close');
  backend.faults.clear();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(1);
});

test('the railcard is made, and its payment looked for, with a fresh token when the old one has expired', async () => {
  backend.world.tokens.expireAccessTokens();
  await open();
  await waitUntilMade();
  backend.world.tokens.expireAccessTokens();
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  await waitFor(() => expect(backend.world.payments.charges).toHaveLength(1));
});

test('a customer whose sign-in expires leaves no cards behind, and signs in again at the photos', async () => {
  await open();
  await waitUntilMade();
  await act(async () => dispatch(resetSessionState({ isRefreshTokenExpired: true })));
  await waitForScreen(Routes.DRC_PHOTO);
  expect(screen.queryByText(/Everyday card/)).toBeNull();
  await findAlert('Please log in again');
});

test('a payment that is refused as the sign-in has expired asks for that alone', async () => {
  await open();
  await waitUntilMade();
  backend.world.tokens.expireSignIns();
  await payByCard();
  await findAlert('Please log in again');
  await waitForScreen(Routes.DRC_PHOTO);
  expect(screen.queryByText(/^You have not been charged/)).toBeNull();
  expect(backend.world.payments.charges).toHaveLength(0);
});

test('a railcard that cannot be made as the sign-in has expired asks for that alone', async () => {
  backend.world.tokens.expireSignIns();
  await open();
  await findAlert('Please log in again');
  await waitForScreen(Routes.DRC_PHOTO);
  expect(screen.getAllByRole('alertdialog')).toHaveLength(1);
});

test('a charged railcard arrives though somebody else has signed in meanwhile', async () => {
  backend.faults.add({ path: /hosted\/fulfil/, status: 500 });
  await open();
  await payByCard();
  await waitFor(() => expect(backend.received(/hosted\/fulfil/).length).toBeGreaterThan(0));
  await signIn('railcards@passenger.example');
  cleanup();
  backend.faults.clear();
  const { id } = await signIn('tickets@passenger.example');
  await showElement(<UnsettledPayment />, {
    screens: { [Routes.DRC_FORM]: DRCOrderConfirmation as never },
  });
  await screen.findByText('Order complete');
  expect(backend.world.payments.charges).toHaveLength(1);
  await waitFor(async () =>
    expect(await getRailcardsOnPhone(id)).toMatchObject([{ railcardCode: DRC_TYPE.SRN }]),
  );
});
