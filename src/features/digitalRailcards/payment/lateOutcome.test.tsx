/** What a payment turns out to be while the customer is doing something else. */
import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { orderRailcard } from '@/app/testing/orderRailcard';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { getPaymentAttempts, subscribeToAttempts } from '@/features/paymentAttempt/storedAttempts';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { syncStore } from '@/platform/storage/syncStore';
import { navigate } from '@/services/navigation';
import { getRailcardsOnPhone } from '../railcardsOnPhone';
import { DRCPayment } from './DRCPayment';

const backend = startBackend();

/** The railcard has been made. */
const findValidity = () => screen.findByText(/^\d\d \w{3} 20\d\d$/);

const payByCard = async () => {
  await fillIn(/CVV, Everyday card/, '123');
  await press(/^Pay £/);
};

const payByPayPal = async () => {
  await press('Pay with PayPal');
  await press('Pay');
};

const openPayment = async () => {
  await openScreen(Routes.DRC_PAYMENT, () => (
    <>
      <UnsettledPayment />
      <DRCPayment />
    </>
  ));
  await findValidity();
};

beforeEach(() => {
  Object.assign(paymentTimes, { orderRead: 20, settlement: 50, overdue: 60_000, underWay: 60_000 });
  Object.assign(paymentTimes, { chargeLook: 10_000, cardVerdict: 600_000 });
});

test('no card is charged while a wallet may have paid, though the answer was a refusal', async () => {
  await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  backend.world.digitalRailcards.readsUntilActive = 40;
  await openPayment();
  backend.faults.add({ path: /paypal\/checkout$/, loseAnswer: true, status: 400, times: 1 });
  await payByPayPal();
  await press('OK');
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(1);
  expect(getPaymentAttempts()).toEqual([]);
});

test('no card is charged while a wallet has paid for a railcard that takes long', async () => {
  await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  backend.world.digitalRailcards.readsUntilActive = 60;
  await openPayment();
  Object.assign(paymentTimes, { overdue: 200, underWay: 50 });
  await payByPayPal();
  await press('Close');
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(1);
});

test('a card that the bank lets pay after everybody has given up still brings the railcard', async () => {
  await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  await openPayment();
  Object.assign(paymentTimes, { chargeLook: 20, cardVerdict: 100, underWay: 50 });
  backend.faults.add({ path: /card-provider/, delayMs: 1500 });
  await payByCard();
  await press('Close');
  await waitFor(() => expect(getPaymentAttempts()).toEqual([]));
  expect(backend.world.payments.charges).toEqual([]);
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(1);
});

test('nobody reads "not charged" while another browser tab is paying by card', async () => {
  await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  await openPayment();
  const others = { begunAt: 1, sentAt: Date.now() };
  const stop = subscribeToAttempts(() => {
    const stored = JSON.stringify([{ ...getPaymentAttempts()[0], ...others }]);
    syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, stored);
    stop();
  });
  await payByCard();
  await screen.findByText('It looks like your connection was interrupted');
  expect(backend.world.payments.charges).toEqual([]);
  expect(getPaymentAttempts()).toMatchObject([others]);
});

test('a declined wallet leaves every way to pay open at once', async () => {
  await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  await openPayment();
  backend.world.payments.plan('refuse', 1);
  await payByPayPal();
  await press('OK');
  await payByCard();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
});

test.each([
  ['another wallet can pay at once', payByPayPal, 60_000],
  ['a card can pay as soon as the refusal is certain', payByCard, 3000],
])('after a refused request %s', async (_rule, payAgain, underWay) => {
  await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  await openPayment();
  backend.faults.add({ path: /paypal\/checkout$/, status: 400, times: 1 });
  await payByPayPal();
  await press('OK');
  // A sheet that is closed again settles nothing.
  await press('Pay with PayPal');
  await press('Cancel');
  expect(getPaymentAttempts()).toMatchObject([{ isRefused: true }]);
  Object.assign(paymentTimes, { underWay });
  await payAgain();
  await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
  expect(backend.world.payments.charges).toHaveLength(1);
});

test.each([Routes.DRC_CARDHOLDER_INFO, Routes.DRC_PAYMENT])(
  'the form for another railcard stays open at %s when the last one turns up',
  async (step) => {
    const { id: customerId } = await signIn('tickets@passenger.example');
    orderRailcard('2TR');
    await openApp(
      Routes.DRC_FORM,
      { screen: Routes.DRC_PAYMENT },
      { beside: <UnsettledPayment /> },
    );
    await findValidity();
    backend.faults.add({ path: /hosted\/fulfil/, status: 500 });
    paymentTimes.overdue = 200;
    await payByCard();
    await press('Close');

    await act(async () => navigate(Routes.MENU));
    orderRailcard('NEW');
    await act(async () => navigate(Routes.DRC_FORM, { screen: step }));
    backend.faults.clear();
    await findAlert('Order complete');
    await press('OK');
    await waitForScreen(step);
    if (step === Routes.DRC_PAYMENT) {
      await findValidity();
      await payByCard();
      await waitForScreen(Routes.DRC_ORDER_CONFIRMATION);
    }
    await waitFor(async () =>
      expect(await getRailcardsOnPhone(customerId)).toContainEqual(
        expect.objectContaining({ railcardCode: '2TR', state: 'Active' }),
      ),
    );
  },
);
