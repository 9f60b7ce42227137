/**
 * Whatever happens at any step of a payment, the customer is charged once, the railcard is issued in the end,
 * and no dialog says "not charged" of money that was taken.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { persistor } from '@/app/persistence/persistor';
import { openScreen } from '@/app/testing/openScreen';
import { orderRailcard } from '@/app/testing/orderRailcard';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getStore, startStore } from '@/app/testing/startStore';
import { fillIn, getInnermostRoute, press } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { getPaymentAttempts } from '@/features/paymentAttempt/storedAttempts';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { navigationReference } from '@/services/navigation';
import { DRCPayment } from './DRCPayment';

const backend = startBackend();

const Payment = () => (
  <>
    <UnsettledPayment />
    <DRCPayment />
  </>
);

const open = () => openScreen(Routes.DRC_PAYMENT, Payment);

const restart = async () => {
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  cleanup();
  startStore(persistor.restore());
  persistor.follow(getStore());
  await open();
};

const isConfirmed = () =>
  getInnermostRoute(navigationReference.getCurrentRoute() ?? { name: '' }).name ===
  Routes.DRC_ORDER_CONFIRMATION;

const isBusy = () =>
  screen.queryByTestId('SCREEN_LOADING') !== null || screen.queryByText('Please wait...') !== null;

const getClose = () => screen.queryByText(/^(OK|Close)$/);

const pay = async (means: string) => {
  if (means === 'Card') {
    await fillIn(/CVV, Everyday card/, '123');
    await press(/^Pay £/);
    return;
  }
  await press('Pay with PayPal');
  await waitFor(() =>
    expect(screen.queryByText('Pay') ?? getClose() ?? isConfirmed()).toBeTruthy(),
  );
  screen.queryByText('Pay')?.click();
};

/** Presses the button again after each dialog. */
const payUntilBought = async (means: string) => {
  const end = Date.now() + 30_000;
  while (Date.now() < end && !isConfirmed()) {
    await waitFor(() => expect(isConfirmed() || getClose() || !isBusy()).toBeTruthy(), {
      timeout: 10_000,
    });
    if (isConfirmed()) {
      return;
    }
    if (getClose()) {
      const isCharged = backend.world.payments.charges.length > 0;
      expect(isCharged && screen.queryByText(/You have not been charged/)).toBeFalsy();
      backend.faults.clear();
      await act(async () => getClose()?.click());
      await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    } else {
      // The screen may have gone on by itself.
      await pay(means).catch(() => {});
    }
  }
};

const steps = [
  ['Card', 'an earlier charge is looked for', /hosted\/validate/],
  ['Card', 'the card is charged', /card-provider/],
  ['Card', 'the railcard is issued', /hosted\/fulfil/],
  ['PayPal', 'the customer is charged', /railcards\/paypal\/checkout$/],
] as const;

const mishaps = [
  ['the back end refuses', { status: 400 }],
  ['the back end fails', { status: 500 }],
  ['the answer is lost', { loseAnswer: true }],
  ['the answer is lost, and the customer tries something else', { loseAnswer: true }],
  ['the app is closed', { delayMs: 20 }],
] as const;

const table = steps.flatMap(([means, step, path]) =>
  mishaps.map(([mishap, fault]) => ({ means, step, mishap, path, fault })),
);

const isForTwo = ({ railcardCode }: { railcardCode: string }) => railcardCode === '2TR';

beforeEach(() => {
  Object.assign(paymentTimes, {
    orderRead: 20,
    fulfilmentRetry: 50,
    overdue: 300,
    chargeLook: 50,
    cardVerdict: 300,
    underWay: 600,
    settlement: 50,
  });
});

test.each(table)('$means: when $step, $mishap', async ({ means, mishap, path, fault }) => {
  persistor.follow(getStore());
  const customer = await signIn('tickets@passenger.example');
  orderRailcard('2TR');
  await open();
  await waitFor(() => expect(isBusy()).toBe(false));
  const earlier = backend.received().length;
  backend.faults.add({ path, ...fault, times: 1 });
  await pay(means);
  const isMet = () =>
    backend
      .received()
      .slice(earlier)
      .some((request) => request.path.match(path));
  await waitFor(() => expect(isMet()).toBe(true));

  let next: string = means;
  if (mishap.includes('something else')) {
    next = means === 'Card' ? 'PayPal' : 'Card';
  } else if (mishap.includes('closed')) {
    await restart();
  }
  await payUntilBought(next);

  expect(isConfirmed()).toBe(true);
  expect(getPaymentAttempts()).toEqual([]);
  expect(backend.world.payments.charges.map(({ amount }) => amount)).toEqual([3500]);
  const bought = backend.world.digitalRailcards.of(customer.id).filter(isForTwo);
  expect(bought).toMatchObject([{ state: 'Active', secondaryFirstName: 'Ada' }]);
});
