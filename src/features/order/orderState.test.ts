import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { anOrder, aTrip } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import {
  basketReducer,
  getBasket,
  getLastActivity,
  resetBasketState,
  setBasket,
  setLastActivity,
  setPaidServices,
  setServices,
} from './basketSlice';
import {
  getOrderState,
  lockOrder,
  orderReducer,
  resetOrderState,
  setOrder,
  setPaidOrder,
  unlockOrder,
} from './orderSlice';

const makeStore = () =>
  configureStore({
    reducer: combineReducers({ order: orderReducer, basket: basketReducer }),
    middleware: (standard) => standard({ serializableCheck: false }),
  });

describe('the open order', () => {
  const order = anOrder({
    delivery: { fulfilmentMethod: '00001', collectionWindowDays: 9 },
    promotionalDiscount: { promoCode: 'SUMMER' },
  });
  const { id, deviceToken, trips } = order;
  const next = { id, deviceToken, totalPrice: 2500, trips: [...trips, aTrip()] };

  it('is stored as given, and keeps fields that a later change leaves out', () => {
    const store = makeStore();
    store.dispatch(setOrder(order));
    expect(getOrderState(store.getState())).toMatchObject({ orderId: '12', stateId: 'Order' });
    expect(store.getState().order.delivery).toBe(order.delivery);

    store.dispatch(setOrder(next));
    expect(store.getState().order).toMatchObject({
      totalPrice: 2500,
      delivery: { collectionWindowDays: 8 },
      promotionalDiscount: { promoCode: 'SUMMER' },
    });

    store.dispatch(setOrder({ ...next, promotionalDiscount: null }));
    expect(store.getState().order.promotionalDiscount).toBeNull();
  });

  it('is neither changed nor cleared while it is being paid', () => {
    const store = makeStore();
    store.dispatch(setOrder(order));
    store.dispatch(lockOrder());
    const locked = store.getState().order;
    store.dispatch(setOrder(next));
    store.dispatch(resetOrderState());
    expect(store.getState().order).toBe(locked);

    store.dispatch(setPaidOrder({ paidOrder: order }));
    store.dispatch(unlockOrder());
    store.dispatch(resetOrderState());
    expect(store.getState().order).toMatchObject({
      orderId: null,
      delivery: null,
      trips: [],
      totalPrice: 0,
      promotionalDiscount: undefined,
      isLocked: false,
    });
    expect(store.getState().order.paidOrder).toBe(order);
  });
});

it('stores the basket, its services and the paid ones', () => {
  const store = makeStore();
  const now = ServiceTime.now();
  const chosen = { outboundService: new SelectedService({ isCheapest: true }), isCheapest: true };
  store.dispatch(setBasket(anOrder({ expiry: '2026-07-01T10:00:00' })));
  store.dispatch(setServices({ 'orders/12/trips/34': chosen }));
  store.dispatch(setServices({ '/orders/12/trips/35': {} }));
  store.dispatch(setServices({ '/orders/12/trips/35': chosen }));
  store.dispatch(setLastActivity(now));
  const { services, expiry } = getBasket(store.getState());
  expect(services).toEqual({ 'orders/12/trips/34': chosen, '/orders/12/trips/35': chosen });
  expect(new ServiceTime(expiry).formatTime()).toBe('10:00');

  store.dispatch(setPaidServices({ paidServices: services }));
  store.dispatch(resetBasketState());
  expect(getBasket(store.getState())).toEqual({
    orderId: null,
    deviceToken: null,
    totalPrice: 0,
    expiry: null,
    services: {},
    madeAlerts: [],
    lastActivity: now,
    paidServices: services,
    hasJustAddedToBasket: false,
  });
  expect(getLastActivity(store.getState()).lastActivity).toBe(now);
});
