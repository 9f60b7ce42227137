/**
 * Whatever happens at any step of a payment, the customer is charged once, the order is paid in the
 * end, and no dialog says "not charged" of money that was taken.
 */
import { act, cleanup, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { persistor } from '@/app/persistence/persistor';
import { showElement } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getStore, startStore } from '@/app/testing/startStore';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { checkOrder } from '@/features/order/checkOrder';
import { useOrder } from '@/features/order/useOrder';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { deliveries } from '../../../backend/world/orders/deliveries';
import { type Order, totalOf } from '../../../backend/world/orders/order';
import { getLastPaidOrder } from './confirmation/lastPaidOrder';
import { PaymentModal } from './PaymentModal';
import { usePlanPayment } from './usePlanPayment';

const backend = startBackend();

const extras = {
  isJourneyAlertAdded: true,
  isTimetableAlertSelected: false,
  isPassengerAssistAdded: false,
};

const newCard = {
  handleSubmit: () => {},
  isValid: true,
  values: {
    cardNumber: '4000000000000006',
    cardholderName: 'Ann Other',
    expiry: '12/30',
    cvv: '123',
    addressLine1: '1 Station Road',
    addressLine2: '',
    town: 'Ashford',
    county: '',
    postCode: 'TN23 1PP',
    saveCard: false,
    nickname: '',
    email: 'guest@passenger.example',
    phone: '',
  },
};

const Payment = () => {
  const { pay, cardForm, mode, state, send, isPreparing } = usePlanPayment(extras);
  const { orderId } = useOrder();
  const { savedCardsEnabled } = state.context;
  useEffect(() => {
    if (savedCardsEnabled) {
      send({ type: 'toggleSavedCards' });
    }
  }, [savedCardsEnabled, send]);
  cardForm.current = newCard;
  const isLoading = isPreparing || state.hasTag('loadingPaymentOptions');
  return (
    <>
      <UnsettledPayment />
      <Text>{isLoading || mode ? 'busy' : orderId ? 'ready' : 'paid'}</Text>
      <PrimaryButton onPress={() => pay('payWithBankCard')}>Card</PrimaryButton>
      <PrimaryButton onPress={() => pay('payWithPayPal')}>PayPal</PrimaryButton>
      <PrimaryButton onPress={() => pay('payWithVouchers')}>eVouchers</PrimaryButton>
      <PaymentModal
        isVisible={mode !== undefined}
        mode={mode ?? 'loading'}
        error={state.context.errorDetails}
        onDismiss={() => send({ type: 'errorDismiss' })}
      />
    </>
  );
};

const restart = async () => {
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  cleanup();
  startStore(persistor.restore());
  persistor.follow(getStore());
  await act(() => checkOrder());
  await showElement(<Payment />);
};

/** Looks for the text alone: a search by role takes most of the time of these many tests. */
const pressButton = async (text: string | RegExp) => {
  const button = await screen.findByText(text);
  await act(async () => button.click());
};

const press = async (means: string) => {
  await pressButton(means);
  if (means === 'PayPal') {
    // Its sheet does not open when an earlier payment turns up.
    const pay = () => screen.queryByText('Pay');
    await waitFor(() =>
      expect(pay() ?? screen.queryByText(/^paid|charged|interrupted/)).toBeTruthy(),
    );
    if (pay()) await pressButton('Pay');
  }
};

const isTaken = (order?: Order) =>
  backend.world.payments.charges.length > 0 || order?.state === 'Complete';

/** Presses the button again after each dialog, as long as the order is in the basket. */
const payUntilPaid = async (means: string, order?: Order) => {
  const getClose = () => screen.queryByText(/^(OK|Close)$/);
  const end = Date.now() + 30_000;
  while (Date.now() < end && !screen.queryByText('paid')) {
    await waitFor(() => expect(getClose() ?? screen.queryByText(/^(ready|paid)$/)).toBeTruthy(), {
      timeout: 10_000,
    });
    if (getClose()) {
      expect(isTaken(order) && screen.queryByText(/You have not been charged/)).toBeFalsy();
      backend.faults.clear();
      await pressButton(/^(OK|Close)$/);
      await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    } else if (screen.queryByText('ready')) {
      await press(means);
    }
  }
};

const ORDER = { method: 'GET', path: /^\/orders\/\d+$/ };
const CHARGE = { path: /card-provider/ };
const HOLD = { path: /pre-auth/ };

const steps = [
  ['Card', 'the order is read', ORDER],
  ['Card', 'an earlier charge is looked for', { path: /^\/payments\/validate/ }],
  ['Card', 'the card is charged', CHARGE],
  ['Card', 'the payment is fulfilled', { path: /^\/payments\/fulfil/ }],
  ['PayPal', 'the order is read', ORDER],
  ['PayPal', 'the customer is charged', { path: /checkout$/ }],
  ['eVouchers', 'they are spent', { path: /auth$/, method: 'POST' }],
  ['Card and eVouchers', 'the eVouchers are held', { ...HOLD, method: 'PUT' }],
  ['Card and eVouchers', 'the card is charged', CHARGE],
] as const;

const mishaps = [
  ['the back end refuses', { status: 400 }],
  ['the back end fails', { status: 500 }],
  ['the answer is lost, and the delivery is another one by then', { loseAnswer: true }],
  ['the connection is lost, and the customer tries something else', { loseAnswer: true }],
  ['the app is closed', { delayMs: 20 }],
] as const;

const table = steps.flatMap(([means, step, request]) =>
  mishaps.map(([mishap, fault]) => ({ means, step, mishap, fault: { ...request, ...fault } })),
);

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

const setUp = async (means: string) => {
  persistor.follow(getStore());
  if (means.endsWith('eVouchers')) {
    const { id } = await signIn('tickets@passenger.example');
    for (const voucher of backend.world.vouchers.of(id)) {
      voucher.amount = means === 'eVouchers' ? 60_000 : 500;
    }
  }
  const { id } = await orderToPay();
  await showElement(<Payment />);
  await screen.findByText('ready');
  return backend.world.orders.byId(id);
};

test.each(table)('$means: when $step, $mishap', async ({ means, mishap, fault }) => {
  const order = await setUp(means);
  const [button = ''] = means.split(' ');
  const earlier = backend.received().length;
  backend.faults.add({ ...fault, times: 1 });
  await press(button);
  const isMet = () =>
    backend
      .received()
      .slice(earlier)
      .some(({ path }) => path.match(fault.path));
  await waitFor(() => expect(isMet()).toBe(true));

  let next = button;
  if (mishap.includes('delivery')) {
    Object.assign(order ?? {}, { delivery: deliveries.station });
  } else if (mishap.includes('connection')) {
    backend.faults.add({ path: /./, drop: true });
    next = button === 'Card' ? 'PayPal' : 'Card';
  } else if (mishap.includes('closed')) {
    await restart();
  }
  await payUntilPaid(next, order);

  // Kept by the phone: the payment may also have ended just before the app was closed.
  expect(getLastPaidOrder()?.order.id).toBe(`${order?.id}`);
  const paid = Object.values(order?.payments ?? {}).flat();
  const total = paid.reduce((sum, { amount }) => sum + amount, 0);
  expect(total).toBe(order && totalOf(order));
  const charged = backend.world.payments.charges.reduce((sum, { amount }) => sum + amount, 0);
  expect(charged).toBe(total - (order?.payments.warrants?.[0]?.amount ?? 0));
});
