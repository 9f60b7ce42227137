/*
 * Renders the web view in a browser-like environment and plays the part of the page by posting
 * message events from its frame. The reactions run against the real store and a test back end,
 * while navigation and the order request are mocks whose calls are checked. Each test calls show
 * first, then sends messages through the function it returns. Since a message gets no reply, the
 * tests look at the store, the mocks and the screen for its effect.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { Routes } from '@/config/routes';
import { getOrderState, setOrder } from '@/features/order/orderSlice';
import { postOrder } from '@/features/order/requests';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { anOrder } from '@/model/order/orderFixtures';
import { navigate } from '@/services/navigation';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { WebView } from './WebView';

jest.mock('@/services/navigation', () => ({ navigate: jest.fn() }));
// Only the request is replaced. The code between the message and the request still runs, so its
// arguments can be checked.
jest.mock('@/features/order/requests', () => ({ postOrder: jest.fn() }));

const url = 'https://account.example/orders';
const backend = startBackend();
beforeEach(() => {
  // jsdom reports an error because its frames load no pages.
  jest.spyOn(console, 'error').mockImplementation();
  // The mock is created once for the file, so calls from an earlier test could otherwise break the
  // check that a refused order navigates nowhere.
  jest.mocked(navigate).mockClear();
});

/**
 * Renders the page and returns a sender. The event carries the frame's own window as its source
 * and, unless told otherwise, the origin of the page's address. Objects are turned into JSON,
 * while strings go out unchanged so that a test can send broken text.
 */
const show = async (props: object = {}) => {
  await showElement(<WebView url={url} testID="page" {...props} />);
  const { contentWindow: source } = screen.getByTestId<HTMLIFrameElement>('page');
  return (message: object | string, origin = 'https://account.example') =>
    act(async () => {
      const data = typeof message === 'string' ? message : JSON.stringify(message);
      window.dispatchEvent(new MessageEvent('message', { data, origin, source }));
    });
};

// Scheme and host must both match: the same host over http is refused, as is the literal origin
// "null".
test.each([
  ['https://account.example', 1],
  ['https://other.example', 0],
  ['http://account.example', 0],
  ['null', 0],
])('a message from %s is handled %i times', async (origin, times) => {
  const onNavPostMessage = jest.fn();
  const send = await show({ onNavPostMessage });
  // Of these three messages only the first can reach the callback: the second has no data and the
  // third does not parse. That is why the expected count for the right origin is 1.
  await send({ event: 'navbar', data: { title: 'Orders' } }, origin);
  await send({ event: 'navbar' }, origin);
  await send('not JSON', origin);
  expect(onNavPostMessage).toHaveBeenCalledTimes(times);
});

test('an order that the page has abandoned starts again', async () => {
  const send = await show();
  // Without an order in the store the null expected below would prove nothing.
  dispatch(setOrder(anOrder()));
  await send({ event: 'order-expired' });
  expect(getOrderState(store.getState()).orderId).toBeNull();
  expect(navigate).toHaveBeenCalledWith(Routes.PLAN, {
    screen: Routes.PLAN_JOURNEY_PLANNER,
    params: { hasOrderReset: true },
  });
});

// A season fare with the id s1 gives both the fare and a season service built from it. A plain
// fare with the id f1 gives the fare and an empty service.
test.each([
  [{ season: { id: 's1' } }, 's1', new SelectedService({ fare: { id: 's1' }, isSeason: true })],
  [{ fareOnly: { id: 'f1' } }, 'f1', new SelectedService()],
])('buys the trip with the fares %j again', async (fares, fareOnly, outboundService) => {
  const order = anOrder();
  // The first request fails and later ones succeed, so sending the same message twice covers both
  // the alert and the new attempt.
  jest.mocked(postOrder).mockRejectedValueOnce(new Error('refused')).mockResolvedValue(order);
  const send = await show();
  const message = { event: 're-order', data: { params: { trip: { fares } } } };
  await send(message);
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.getByText('There was an error with the network')).toBeTruthy();

  await send(message);
  expect(postOrder).toHaveBeenLastCalledWith(
    expect.objectContaining({ fareOnly, outboundService }),
  );
  expect(getOrderState(store.getState()).orderId).toBe(order.id);
  expect(navigate).toHaveBeenCalledWith(Routes.PLAN, { screen: Routes.PLAN_DELIVERY });
});

test('a page that signs out ends the sign-in only when the back end has', async () => {
  const id = backend.world.customers.byEmail('tickets@passenger.example')?.id ?? 0;
  const isSignedIn = () => store.getState().session.customerId !== null;
  dispatch(setSession({ id }));
  const send = await show();

  // The first sign-out message meets a failed reachability check, which ends the reaction early.
  // The second meets one good answer for the customer, so the sign-in is kept. Both faults apply
  // once, so the third message gets the back end's own answer and the customer is signed out.
  backend.faults.add({ path: '/generate_204', status: 500, times: 1 });
  await send({ event: 'auth-logout' });
  backend.faults.add({ path: `/customers/${id}`, status: 200, body: { result: { id } }, times: 1 });
  await send({ event: 'auth-logout' });
  // Checked after both messages, as neither of them may end the sign-in.
  expect(isSignedIn()).toBe(true);

  await send({ event: 'auth-logout' });
  await waitFor(() => expect(isSignedIn()).toBe(false));
});

test('a sign-out by a page keeps the mark of an expired session', async () => {
  const id = backend.world.customers.byEmail('tickets@passenger.example')?.id ?? 0;
  dispatch(setSession({ id }));
  const send = await show();
  // The delay of 50 ms leaves the refusal under way while the session is reset two lines below.
  // The later pause of 200 ms outlasts it, so a late sign-out would have had time to wipe the
  // mark.
  backend.faults.add({ path: `/customers/${id}`, status: 401, delayMs: 50 });
  await send({ event: 'auth-logout' });
  dispatch(resetSessionState({ isRefreshTokenExpired: true }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(store.getState().session.isRefreshTokenExpired).toBe(true);
});
