import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { OrderStates } from '@/config/orders';
import { Routes } from '@/config/routes';
import { setLastActivity, setServices } from '@/features/order/basketSlice';
import { forgetOrder, takeOverOrder } from '@/features/order/openOrder';
import { lockOrder } from '@/features/order/orderSlice';
import * as requests from '@/features/order/requests';
import { Order } from '@/model/order/Order';
import { anOrder } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import * as navigation from '@/services/navigation';
import type { AppStore } from '@/store/state';
import { createAppStore } from '../store';
import { BasketExpiryModal } from './BasketExpiryModal';
import { checkBasketOnReturn } from './basketExpiry';
import { useBasketExpiry } from './useBasketExpiry';

const minutesAgo = (minutes: number) => new ServiceTime().minus({ minutes });
const expiry = minutesAgo(1).getISOString();
const open = anOrder();
const larger = anOrder({ totalPrice: 2500 });
const expired = anOrder({ expiry });
const paid = anOrder({ expiry, state: OrderStates.COMPLETE });
const services = { 'orders/12/trips/34': { isCheapest: true } };

const Watch = () => <BasketExpiryModal expiries={useBasketExpiry()} />;

let store: AppStore;
let getOrder: jest.SpyInstance;
let navigate: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers({ now: Date.now() });
  store = createAppStore();
  takeOverOrder(open);
  store.dispatch(setServices(services));
  getOrder = jest.spyOn(requests, 'getOrder').mockResolvedValue(open);
  navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['29 minutes after the last activity', minutesAgo(29), larger, false, 2500],
  ['30 minutes after it', minutesAgo(30), larger, true, 2500],
  ['without one, as long as the order stands', null, larger, false, 2500],
  ['when the back end has given the order up', minutesAgo(1), expired, true, 1250],
  ['without an answer', minutesAgo(30), undefined, false, 1250],
])('finds the basket expired or not %s', async (_when, lastActivity, order, hasExpired, total) => {
  store.dispatch(setLastActivity(lastActivity));
  getOrder.mockImplementation(async () => order ?? Promise.reject(new Error('No answer')));
  expect(await checkBasketOnReturn()).toBe(hasExpired);
  expect(store.getState().basket).toMatchObject({ lastActivity: null, totalPrice: total });
  expect(store.getState().order).toMatchObject({ orderId: '12', totalPrice: total });
});

it('confirms an order that was paid while the app was away, however long', async () => {
  store.dispatch(setLastActivity(minutesAgo(45)));
  getOrder.mockResolvedValue(paid);
  expect(await checkBasketOnReturn()).toBe(false);
  expect(store.getState().order).toMatchObject({ orderId: null, paidOrder: paid });
  expect(store.getState().basket).toMatchObject({ orderId: null, paidServices: services });
  jest.advanceTimersByTime(999);
  expect(navigate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(navigate).toHaveBeenCalledWith(
    Routes.PLAN,
    expect.objectContaining({ screen: Routes.PLAN_PAYMENT_CONFIRMATION }),
  );
});

it.each([
  ['was given up', forgetOrder, null],
  ['is being paid', () => store.dispatch(lockOrder()), '12'],
])('leaves an order alone that %s while the back end was asked', async (_what, change, orderId) => {
  getOrder.mockImplementation(async () => {
    change();
    return paid;
  });
  expect(await checkBasketOnReturn()).toBe(false);
  expect(store.getState().order).toMatchObject({ orderId, paidOrder: new Order() });
});

it('tells at the start and once a minute whether the basket has expired, and offers another journey', async () => {
  await act(async () => {
    render(
      <Provider store={store}>
        <Watch />
      </Provider>,
    );
  });
  const text = () => screen.queryByText('Unfortunately your basket has expired');
  expect(getOrder).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(text()).toBeNull();
  getOrder.mockResolvedValue(expired);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(text()).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getOrder).toHaveBeenCalledTimes(3);

  act(() => screen.getByRole('button', { name: 'Plan a journey' }).click());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(text()).toBeNull();
  expect(store.getState().basket).toMatchObject({ orderId: null, services: {} });
  expect(navigate).toHaveBeenCalledWith(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER });
});
