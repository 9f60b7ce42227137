/**
 * Whatever becomes of the requests, help that was asked for with paid tickets is booked once and for every
 * train, or the customer is told.
 */
import { act } from '@testing-library/react';
import { askForHelp, payForHelp, payOutside } from '@/app/testing/assistance';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getOrderDetails } from '@/features/order/openOrder';
import { lockOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { finishPayment } from '@/features/payment/confirmation/finishPayment';
import { Order } from '@/model/order/Order';
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import type { Fault } from '../../../../backend/faults';
import { keepWish } from './assistanceWishes';
import { assistanceTimes, type BookingOutcome, bookWishes } from './bookWishes';

const backend = startBackend();
const EMAIL = 'tickets@passenger.example';

beforeEach(() => {
  jest.replaceProperty(assistanceTimes, 'shownInList', 50);
});

const book = async (customerId = 100002) => {
  const [booking] = await bookWishes(customerId);
  return booking?.outcome ?? 'none';
};

/** The trains of each booking, there and back. */
const getBooked = (customerId = 100002) =>
  backend.world.assistance
    .bookedBy(customerId)
    .map(({ journeyDetails: { outwardJourney, returnJourney } }) =>
      [outwardJourney, returnJourney].map((legs) =>
        legs?.map(({ departure, arrival }) => `${departure?.name}-${arrival?.name}`).join(),
      ),
    );

const there = 'Tonbridge-Ashford International,Ashford International-Ramsgate';
const back = 'Ramsgate-Ashford International,Ashford International-Tonbridge';

const CREATE = { method: 'POST', path: /create-many$/ };
const LIST = { method: 'GET', path: /requests$/ };

test.each<[string, Fault[], BookingOutcome]>([
  ['answered', [], 'booked'],
  ['accepted without a word', [{ ...CREATE, loseAnswer: true, status: 202 }], 'booked'],
  ['refused once', [{ ...CREATE, status: 400, times: 1 }], 'booked'],
  ['made, but the answer is lost', [{ ...CREATE, loseAnswer: true }], 'booked'],
  ['lost on the way once', [{ ...CREATE, drop: true, times: 1 }], 'booked'],
  [
    'lost on the way once, while no list is there',
    [
      { ...CREATE, drop: true, times: 1 },
      { ...LIST, status: 404 },
    ],
    'booked',
  ],
  ['refused each time', [{ ...CREATE, status: 400 }], 'failed'],
  ['lost on the way each time', [{ ...CREATE, drop: true }], 'failed'],
  [
    'asked for without a known profile',
    [{ path: /accessibility-profile$/, status: 500 }],
    'failed',
  ],
  ['asked for with an unknown station', [{ path: /location$/, status: 500 }], 'failed'],
  [
    'made, but neither answered nor shown',
    [
      { ...CREATE, loseAnswer: true },
      { ...LIST, drop: true },
    ],
    'unknown',
  ],
])('help that is %s', async (_case, faults, outcome) => {
  await signIn(EMAIL);
  await askForHelp();
  await payForHelp();
  for (const fault of faults) {
    backend.faults.add(fault);
  }
  expect(await book()).toBe(outcome);

  // The customer has been told of a failure, and nothing else is left undone.
  backend.faults.clear();
  const after = { none: 'none', booked: 'none', failed: 'failed', unknown: 'booked' };
  expect(await book()).toBe(after[outcome]);
  expect(getBooked()).toEqual(outcome === 'failed' ? [] : [[there, back]]);
});

test('the order may lack the trains for which help is wanted, but not their trip', async () => {
  await signIn(EMAIL);
  await askForHelp();
  const order = backend.world.orders.byId(`${getOrderDetails().orderId}`);
  for (const fare of order?.trips.flatMap(({ fares }) => fares) ?? []) {
    fare.outward = { ...fare.outward, legs: [] };
  }
  await payForHelp();
  expect(await book()).toBe('booked');
  expect(getBooked()).toEqual([[there, back]]);

  await askForHelp();
  keepWish(new Order({ id: '1', trips: [] }));
  expect(await book()).toBe('none');
});

test.each([
  ['outward', [there, '']],
  ['return', [back, undefined]],
] as const)('help on the %s journey alone', async (wanted, expected) => {
  await signIn(EMAIL);
  await askForHelp(wanted);
  await payForHelp();
  expect(await book()).toBe('booked');
  expect(getBooked()).toEqual([expected]);
});

test('the help of a customer who signs out before the payment has ended waits for them', async () => {
  await signIn(EMAIL);
  await askForHelp();
  dispatch(lockOrder());
  const { orderId, deviceToken } = getOrderDetails();
  payOutside();
  const order = await getOrder(orderId, deviceToken);
  await act(() => dispatch(logout()));
  finishPayment(order);
  expect(store.getState().passengerAssist.selectedJourneys).toEqual([]);

  await signIn('new@passenger.example');
  expect(await book(100001)).toBe('none');
  await signIn(EMAIL);
  expect(await book()).toBe('booked');
  expect(getBooked()).toEqual([[there, back]]);
});
