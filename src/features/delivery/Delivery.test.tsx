import { act, screen, waitFor, within } from '@testing-library/react';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { orderJourney } from '@/app/testing/orderJourney';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getOrderDetails, takeOverOrder } from '@/features/order/openOrder';
import { getOrder } from '@/features/order/requests';
import { Delivery } from './Delivery';

const backend = startBackend();

const open = () =>
  openScreen(Routes.PLAN_DELIVERY, Delivery, undefined, {
    below: [Routes.PLAN_JOURNEY_PLANNER],
    around: PlanStack,
  });

const checkout = /^Proceed to checkout/;
const OPTIONS = { method: 'GET', path: /^\/delivery\/options/ };
const countAsked = () => backend.received(/^GET \/delivery\/options/).length;
const getTrips = () => backend.world.orders.byId(getOrderDetails().orderId ?? '')?.trips ?? [];
/** What the next request for options finds. */
const offer = (...options: object[]) =>
  backend.faults.add({ ...OPTIONS, body: { result: options }, times: 1 });

describe('with a reservable return', () => {
  beforeEach(async () => {
    await orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true });
    await open();
    await screen.findByRole('button', { name: checkout });
  });

  test('a second press does not check out twice', async () => {
    backend.faults.add({ method: 'DELETE', path: /trips/, delayMs: 50 });
    await press(checkout);
    await press(checkout);
    await waitForScreen(Routes.PLAN_PAYMENT);
    expect(backend.received(/^DELETE/)).toHaveLength(1);
    expect(backend.received(/^PUT \/orders/)).toHaveLength(1);
    expect(getTrips()).toHaveLength(1);
  });

  test('whoever goes back meanwhile keeps the ticket and does not come to the payment', async () => {
    backend.faults.add({ method: 'DELETE', path: /trips/, delayMs: 50 });
    await press(checkout);
    await goBack();
    await waitFor(() => expect(backend.received(/^GET \/orders/).length).toBeGreaterThan(1));
    await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
    expect(getTrips()).toHaveLength(1);
    expect(backend.received(/^PUT \/orders/)).toEqual([]);
  });

  test('a refused delivery is told', async () => {
    backend.faults.add({ method: 'PUT', path: /^\/orders/, status: 500, times: 1 });
    await press(checkout);
    expect((await findAlert('Error')).textContent).toContain('There was an unknown error');
    await press('OK');
    await press(checkout);
    await waitForScreen(Routes.PLAN_PAYMENT);
  });

  test('nothing is asked for under the payment screen', async () => {
    await press(checkout);
    await waitForScreen(Routes.PLAN_PAYMENT);
    const { orderId, deviceToken } = getOrderDetails();
    const order = await getOrder(orderId, deviceToken);
    await act(async () => takeOverOrder({ ...order, totalPrice: order.totalPrice + 100 }));
    expect(countAsked()).toBe(1);
    await goBack();
    await waitFor(() => expect(countAsked()).toBe(2));
  });
});

describe('an undeliverable ticket', () => {
  beforeEach(async () => {
    await orderJourney();
    await orderJourney({ to: 'HGS' });
  });

  test('is removed alone, and the basket goes on', async () => {
    const [earlier] = getTrips();
    offer();
    await open();
    await screen.findByText('Your selected ticket has not been added to your basket');
    expect(getTrips()).toEqual([earlier]);
    await press('Proceed with current basket');
    await screen.findByRole('button', { name: checkout });
    expect(getTrips()).toEqual([earlier]);
  });

  test('is told to whoever goes back while it is removed', async () => {
    offer();
    backend.faults.add({ method: 'DELETE', path: /trips/, delayMs: 100 });
    await open();
    await waitFor(() => expect(backend.received(/^DELETE .*trips/)).toHaveLength(1));
    await goBack();
    expect((await findAlert('No collection options')).textContent).toContain('not been added');
    expect(getTrips()).toHaveLength(1);
  });

  test('is not said to be gone if it cannot be removed', async () => {
    offer();
    backend.faults.add({ method: 'DELETE', path: /trips/, status: 500 });
    await open();
    expect((await findAlert('Error')).textContent).toContain('error when removing a trip');
    expect(screen.queryByText(/has not been added/)).toBeNull();
    expect(getTrips()).toHaveLength(2);
  });

  test.each([
    ['the button', () => press('Select a different ticket')],
    ['the back arrow', () => press('Navigate back')],
  ])('takes no other with it when the smartcards are out of order: %s', async (_which, leave) => {
    const [earlier] = getTrips();
    offer(
      { internalName: 'collect-from-station' },
      {
        internalName: 'the-vexo-smartcard',
        isEnforced: true,
        errors: [{ SmartcardServiceNotAvailableError: '' }],
      },
    );
    await open();
    await screen.findByText(/technical problem/);
    await leave();
    await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
    expect(getTrips()).toEqual([earlier]);
  });

  test('is not assumed when the options do not come', async () => {
    backend.faults.add({ ...OPTIONS, drop: true, times: 1 });
    await open();
    await press('Try again');
    await screen.findByRole('button', { name: checkout });
    expect(getTrips()).toHaveLength(2);
  });
});

test('alerts are created once, for the trip as it was put', async () => {
  await signIn('tickets@passenger.example');
  await orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true });
  await open();
  await press('Journey alerts', 'switch');
  await press(checkout);
  expect(await waitForScreen(Routes.PLAN_PAYMENT)).toMatchObject({
    isJourneyAlertAdded: true,
    isTimetableAlertSelected: true,
  });
  const created = backend.received(/^POST .*disruption-alerts$/);
  const [trip] = getTrips();
  expect(created.map(({ body }) => body)).toMatchObject([
    { tripId: `${trip?.id}` },
    { tripId: `${trip?.id}` },
  ]);
  expect(backend.received(/^POST .*service-change$/)).toHaveLength(2);
});

test('a smartcard that costs the discount stays chosen after the payment has been left', async () => {
  await signIn('tickets@passenger.example');
  await orderJourney({ promoCode: 'TRAIN10' });
  const discounted = getOrderDetails();
  const before = (await getOrder(discounted.orderId, discounted.deviceToken)).totalPrice;
  await open();
  await press(/Load to your Vexo/, 'radio');
  expect(screen.getByText(/chosen discount code cannot be applied/)).toBeTruthy();
  await press(checkout);
  await waitForScreen(Routes.PLAN_PAYMENT);
  const put = await getOrder(discounted.orderId, discounted.deviceToken);
  expect(put.delivery?.isSmartcard()).toBe(true);
  expect(put.totalPrice).toBeGreaterThan(before);
  await goBack();
  const radio = await screen.findByRole('radio', { name: /Load to your Vexo/, checked: true });
  expect(within(radio)).toBeTruthy();
  expect(countAsked()).toBe(1);
});

test('a guest who signs in with alerts switched on also gets those that guests cannot have', async () => {
  await orderJourney();
  await open();
  await press('Journey alerts', 'switch');
  await act(() => signIn('tickets@passenger.example'));
  await press(checkout);
  await waitForScreen(Routes.PLAN_PAYMENT);
  expect(backend.received(/^POST .*disruption-alerts$/)).toHaveLength(1);
});

const isChosen = (name: RegExp) =>
  waitFor(() => expect(screen.getByRole('radio', { name, checked: true })).toBeTruthy());

test('a guest who signs in keeps the chosen delivery, and so does a checkout that runs', async () => {
  await orderJourney();
  await open();
  await press(/^Collect from station/, 'radio');
  await act(() => signIn('tickets@passenger.example'));
  await screen.findByRole('radio', { name: /Load to your Vexo/ });
  await isChosen(/^Collect from station/);

  backend.faults.add({ method: 'PUT', path: /^\/orders/, delayMs: 400 });
  await press(checkout);
  await press(/^e-?ticket/i, 'radio');
  await press('Journey alerts', 'switch');
  expect(screen.getByRole('switch', { name: 'Journey alerts', checked: false })).toBeTruthy();
  await isChosen(/^Collect from station/);
  await waitForScreen(Routes.PLAN_PAYMENT);
});

test('a smartcard is offered once it has been read, also when a later reading fails', async () => {
  await signIn('tickets@passenger.example');
  await orderJourney();
  const SMARTCARD = { path: /smartcard$/, status: 500 };
  const readAgain = async () => {
    const earlier = backend.received(/^GET .*smartcard$/).length;
    await act(async () => window.dispatchEvent(new Event('online')));
    await waitFor(() =>
      expect(backend.received(/^GET .*smartcard$/).length).toBeGreaterThan(earlier),
    );
  };
  backend.faults.add(SMARTCARD);
  const option = { internalName: 'the-vexo-smartcard', isEnforced: true };
  offer(option);
  await open();
  await screen.findByText('There was an error with the network');
  backend.faults.clear();
  offer(option);
  await press('Try again');
  await isChosen(/Load to your Vexo/);
  backend.faults.add(SMARTCARD);
  await readAgain();
  await isChosen(/Load to your Vexo/);
});

test('a guest signs in for a smartcard and comes back', async () => {
  await orderJourney();
  await open();
  await press(/Load to a new, or existing/, 'radio');
  await press(checkout);
  expect(await waitForScreen(Routes.LOGIN)).toMatchObject({
    requireSmartcard: true,
    redirectData: [Routes.PLAN, { screen: Routes.PLAN_DELIVERY }],
  });
});
