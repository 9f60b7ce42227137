import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { OrderStates } from '@/config/orders';
import { Routes } from '@/config/routes';
import { setBasket, setLastActivity, setServices } from '@/features/order/basketSlice';
import * as requests from '@/features/order/requests';
import { Order } from '@/model/order/Order';
import { anOrder } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import * as navigation from '@/services/navigation';
import type { AppStore } from '@/store/state';
import { createAppStore } from '../store';
import { BasketExpiryModal } from './BasketExpiryModal';
import { checkBasketOnReturn, resetBasket } from './basketExpiry';
import { useBasketExpiry } from './useBasketExpiry';

const basketOrder = anOrder({ id: '12', deviceToken: 'token' });
const minutesAgo = (minutes: number) => new ServiceTime().minus({ minutes });
const expired = anOrder({ id: '12', expiry: minutesAgo(1).getISOString() });
const paid = anOrder({ id: '12', deviceToken: 'token', state: OrderStates.COMPLETE });
const services = { 'orders/12/trips/34': { isCheapest: true } };

const Watch = () => <BasketExpiryModal expiries={useBasketExpiry()} />;

let store: AppStore;
let getOrder: jest.SpyInstance;
let navigate: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  store = createAppStore();
  store.dispatch(setBasket(basketOrder));
  store.dispatch(setServices(services));
  getOrder = jest.spyOn(requests, 'getOrder').mockResolvedValue(basketOrder);
  navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['29 minutes after the last activity', minutesAgo(29), basketOrder, 1, false],
  ['30 minutes after it', minutesAgo(30), basketOrder, 0, true],
  ['without one, as long as the order stands', null, basketOrder, 1, false],
  ['when the back end has given the order up', minutesAgo(1), expired, 1, true],
  ['without an answer', minutesAgo(1), undefined, 1, false],
])('finds the basket expired or not %s', async (_when, lastActivity, order, asked, hasExpired) => {
  store.dispatch(setLastActivity(lastActivity));
  getOrder.mockImplementation(async () => order ?? Promise.reject(new Error('No answer')));
  expect(await checkBasketOnReturn()).toBe(hasExpired);
  expect(getOrder).toHaveBeenCalledTimes(asked);
  expect(store.getState().basket).toMatchObject({ lastActivity: null, orderId: '12' });
  expect(store.getState().order.orderId).toBe(order === basketOrder && asked ? '12' : null);
});

it('confirms an order that was paid while the app was away', async () => {
  getOrder.mockResolvedValue(paid);
  await checkBasketOnReturn();
  expect(store.getState().order.paidOrder).toEqual(paid);
  jest.advanceTimersByTime(999);
  expect(store.getState().basket).toMatchObject({ orderId: null, paidServices: services });
  expect(store.getState().order.orderId).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(navigate).toHaveBeenCalledWith(Routes.PLAN, { screen: Routes.PLAN_PAYMENT_CONFIRMATION });
});

it('does not bring back a basket that was given up while the back end was asked', async () => {
  getOrder.mockImplementation(async () => {
    resetBasket();
    return paid;
  });
  expect(await checkBasketOnReturn()).toBe(false);
  expect(store.getState().order).toMatchObject({ orderId: null, paidOrder: new Order() });
});

it('empties a basket whose order it cannot read', async () => {
  jest.spyOn(basketOrder, 'hasExpired').mockImplementation(() => {
    throw new Error('Odd data');
  });
  expect(await checkBasketOnReturn()).toBe(false);
  expect(store.getState().basket.orderId).toBeNull();
});

it('tells once a minute whether the basket has expired, and offers another journey', async () => {
  render(
    <Provider store={store}>
      <Watch />
    </Provider>,
  );
  const text = () => screen.queryByText('Unfortunately your basket has expired');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(text()).toBeNull();
  getOrder.mockResolvedValue(expired);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(text()).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(getOrder).toHaveBeenCalledTimes(2);

  act(() => screen.getByRole('button', { name: 'Plan a journey' }).click());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(text()).toBeNull();
  expect(store.getState().basket).toMatchObject({ orderId: null, services: {} });
  expect(navigate).toHaveBeenCalledWith(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER });
});
