import { DeliveryOrder } from './DeliveryOrder';
import { compareTrips } from './orderComparisons';
import { aFare, aJourney, anOrder, aTrip } from './orderFixtures';
import { getOrderToStore, restoreOrder } from './storedOrder';

const order = anOrder({
  expiry: '2026-07-01T10:00:00',
  delivery: { fulfilmentMethod: '00001', collectionWindowDays: 9 },
  trips: [
    aTrip({
      outwardSingle: aFare({
        ticketTypeCode: { isAdvance: true },
        outwardJourney: aJourney('2026-07-01T10:00:00', '2026-07-01T11:00:00'),
      }),
    }),
  ],
  payments: {
    cards: [{ amount: 700, pan: '4000001234567890' }],
    hostedCards: [{ amount: 300, cardPan: 4000009876543210 }],
    applePay: [{ amount: 250, pan: '400000******4321' }],
  },
});

const stored = JSON.stringify(getOrderToStore(order));

it('keeps the last four digits of a card number and no more', () => {
  expect(stored).not.toMatch(/\d{5,}[\d*]*(7890|3210|4321)|4000/);
  const { payments } = restoreOrder(JSON.parse(stored));
  expect(payments?.getCards()).toEqual([{ amount: 700, pan: '7890' }]);
  expect(payments?.hostedCards).toEqual([{ amount: 300, cardPan: '3210' }]);
  expect(payments?.applePay).toEqual([{ amount: 250, pan: '4321' }]);
  expect(order.getCardPayment()?.pan).toBe('4000001234567890');
});

it('restores the same order, however often it is stored', () => {
  const once = restoreOrder(JSON.parse(stored));
  const twice = restoreOrder(JSON.parse(JSON.stringify(getOrderToStore(once))));
  expect(twice.delivery?.collectionWindowDays).toBe(8);
  expect(twice.expiry?.formatISOForAPI()).toBe('2026-07-01T10:00:00');
  expect(compareTrips(twice.trips, order.trips)).toBe(true);
});

it.each([{ collectionWindowDays: null }, {}])('keeps a missing window missing: %j', (delivery) => {
  const kept = JSON.parse(JSON.stringify(getOrderToStore(anOrder({ delivery }))));
  expect(restoreOrder(kept).delivery?.collectionWindowDays).toBeUndefined();
});

it('subtracts a day from the collection window in every constructor call', () => {
  const delivery = new DeliveryOrder({ collectionWindowDays: 9 });
  expect(delivery.collectionWindowDays).toBe(8);
  expect(new DeliveryOrder(delivery).collectionWindowDays).toBe(7);
});
