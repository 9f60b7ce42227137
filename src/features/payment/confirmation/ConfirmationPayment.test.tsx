import { act, screen, waitFor } from '@testing-library/react';
import { askForHelp, payOutside } from '@/app/testing/assistance';
import { openScreen } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { AssistanceBookings } from '@/features/assistedTravel/checkout/AssistanceBookings';
import { keepWish } from '@/features/assistedTravel/checkout/assistanceWishes';
import { assistanceTimes } from '@/features/assistedTravel/checkout/bookWishes';
import { finishPaidOrder, getOrderDetails } from '@/features/order/openOrder';
import { setPaidOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { Order } from '@/model/order/Order';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { navigationReference } from '@/services/navigation';
import { dispatch } from '@/store/handle';
import { type DeliveryName, deliveries } from '../../../../backend/world/orders/deliveries';
import { requireStation } from '../../../../backend/world/stations';
import { ConfirmationPayment } from './ConfirmationPayment';
import { readingTimes } from './usePaidOrder';

const backend = startBackend();

beforeEach(() => {
  Object.assign(readingTimes, { regular: 100, afterBooking: 50 });
});

/** Buys a week's season ticket, and opens its confirmation above the payment. */
const buy = async (delivery: DeliveryName) => {
  const { id, deviceToken } = await orderToPay(delivery);
  const order = backend.world.orders.pay(id);
  order.email ??= 'gina@passenger.example';
  if (delivery === 'station' || delivery === 'smartcard') {
    order.delivery = { ...deliveries[delivery], collectionLocation: requireStation('TON') };
  }
  finishPaidOrder(await getOrder(id, deviceToken));
  const below = [Routes.PLAN_JOURNEY_PLANNER, Routes.PLAN_DELIVERY, Routes.PLAN_PAYMENT];
  return {
    order,
    open: () =>
      openScreen(Routes.PLAN_PAYMENT_CONFIRMATION, ConfirmationPayment, undefined, { below }),
  };
};

const bought = 'Payment details';
const method = 'Collection method';

test.each<[DeliveryName, 'guest' | 'customer', string[], string[]]>([
  ['eTicket', 'guest', [bought, method, 'eTicket£0.00'], []],
  [
    'station',
    'guest',
    [bought, method, 'Collection station: Tonbridge', 'Collection referenceCC'],
    [],
  ],
  ['smartcard', 'guest', [bought, method, 'using your phone', 'collect at Tonbridge'], []],
  ['qorb', 'guest', [bought, method, "Go to the 'My Tickets'"], []],
  ['eTicket', 'customer', ['View eTicket'], [bought, method]],
  ['smartcard', 'customer', ['Order details', method, 'using your phone'], [bought]],
  ['qorb', 'customer', ['Download ticket', "Go to the 'My Tickets'"], [bought, method]],
])('%s of a %s', async (delivery, who, texts, others) => {
  if (who === 'customer') {
    await signIn('tickets@passenger.example');
  }
  const { order, open } = await buy(delivery);
  await open();
  await waitFor(() => {
    const { textContent } = document.body;
    expect(textContent).toContain("You're off to London Terminals!");
    expect(textContent).toContain(`confirmation to ${order.email} shortly.`);
    for (const text of texts) {
      expect(textContent).toContain(text);
    }
    for (const text of others) {
      expect(textContent).not.toContain(text);
    }
  });
});

/** The back end knows the collection reference only after a while. */
const buyWithoutReference = async () => {
  const { order, open } = await buy('station');
  const reference = order.collectionReference ?? '';
  order.collectionReference = undefined;
  const reads = () => backend.received(`GET /orders/${order.id}`).length;
  const before = reads();
  await open();
  return { order, reference, countReads: () => reads() - before };
};

test('the order is read five times, and a late collection reference is shown', async () => {
  const { order, reference, countReads } = await buyWithoutReference();
  await screen.findByText(/^Cannot be loaded now/);
  order.collectionReference = reference;
  await screen.findByText(reference);
  await waitFor(() => expect(countReads()).toBe(5));
  const end = Date.now() + 3 * readingTimes.regular;
  await waitFor(() => expect(Date.now()).toBeGreaterThan(end));
  expect(countReads()).toBe(5);
});

test('the collection reference is asked for until the ticket in the wallet has it', async () => {
  await signIn('tickets@passenger.example');
  const { order, reference } = await buyWithoutReference();
  const warning = await screen.findByText(/^Cannot be loaded now/);
  order.collectionReference = reference;
  await waitFor(() => expect(warning.isConnected).toBe(false));
  await screen.findByText(reference);
});

test('a customer whose wallet does not hold the tickets yet reads what was bought', async () => {
  await signIn('tickets@passenger.example');
  const { open } = await buy('eTicket');
  backend.faults.add({ path: /wallet$/, status: 500 });
  await open();
  await screen.findByText('Collection method');
  backend.faults.clear();
  await waitFor(() => expect(screen.queryByText('Collection method')).toBeNull());
});

test('the way back leads to the planner', async () => {
  const { open } = await buy('eTicket');
  await open();
  await waitFor(() => expect(navigationReference.getRootState()?.routes).toHaveLength(2));
  await goBack();
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
});

test('without a paid order there is nothing to confirm', async () => {
  const { open } = await buy('eTicket');
  await open();
  act(() => {
    dispatch(setPaidOrder({ paidOrder: new Order() }));
  });
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
});

test('a mobile ticket needs notifications', async () => {
  const isAllowed = jest.spyOn(localNotifications, 'isAllowed').mockResolvedValue(false);
  const { open } = await buy('qorb');
  await open();
  await press(/^Enabling push notifications/);
  expect(await waitForScreen(Routes.MENU_MAIN)).toEqual({ openSettings: true });
  isAllowed.mockResolvedValue(true);
  await goBack();
  await waitFor(() => expect(screen.queryByText(/^Enabling push notifications/)).toBeNull());
});

test('help asked for with the tickets is booked once, and then shown', async () => {
  Object.assign(readingTimes, { regular: 60_000 });
  jest.replaceProperty(assistanceTimes, 'shownInList', 50);
  await signIn('tickets@passenger.example');
  await askForHelp();
  payOutside();
  const { orderId, deviceToken } = getOrderDetails();
  const order = await getOrder(orderId, deviceToken);
  keepWish(order);
  finishPaidOrder(order);
  backend.faults.add({ path: /wallet$/, status: 500 });
  backend.faults.add({ path: /create-many$/, status: 500, times: 1 });
  const extras = { isJourneyAlertAdded: false, isTimetableAlertSelected: false };
  await openScreen(
    Routes.PLAN_PAYMENT_CONFIRMATION,
    ConfirmationPayment,
    { ...extras, isPassengerAssistAdded: true },
    {
      around: ({ children }) => (
        <>
          {children}
          <AssistanceBookings />
        </>
      ),
    },
  );
  const notice = await screen.findByText(/^We are booking your assistance/);
  await waitFor(() => expect(notice.isConnected).toBe(false));
  await screen.findAllByTestId('ASSISTED_TRIP_ICON');
  expect(backend.world.assistance.bookedBy(100002)).toHaveLength(1);
  expect(backend.received(/create-many$/)).toHaveLength(2);
});
