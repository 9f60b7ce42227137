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
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import { assistanceTimes, bookWishes } from './bookWishes';

const backend = startBackend();
const EMAIL = 'tickets@passenger.example';

beforeEach(() => {
  jest.replaceProperty(assistanceTimes, 'shownInOrder', 50);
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
const READ = { method: 'GET', path: /^\/orders\// };

test.each([
  ['answered', {}, 'booked'],
  ['refused once', { ...CREATE, status: 400, times: 1 }, 'booked'],
  ['made, but the answer is lost', { ...CREATE, loseAnswer: true }, 'booked'],
  ['lost on the way once', { ...CREATE, drop: true, times: 1 }, 'booked'],
  ['answered without the booking once', { ...CREATE, body: [{ result: {} }], times: 1 }, 'booked'],
  ['refused each time', { ...CREATE, status: 400 }, 'failed'],
  ['lost on the way each time', { ...CREATE, drop: true }, 'failed'],
  ['asked for without a known profile', { path: /accessibility-profile$/, status: 500 }, 'failed'],
  ['asked for with an unknown station', { path: /location$/, status: 500 }, 'failed'],
  ['asked for while the order cannot be read', { ...READ, drop: true }, 'unknown'],
])('help that is %s', async (_case, fault, outcome) => {
  await signIn(EMAIL);
  await askForHelp();
  await payForHelp();
  if ('path' in fault) {
    backend.faults.add(fault);
  }
  expect(await book()).toBe(outcome);
  expect(getBooked()).toEqual(outcome === 'booked' ? [[there, back]] : []);

  // The customer has been told of a failure, and nothing else is left undone.
  backend.faults.clear();
  expect(await book()).toBe({ booked: 'none', failed: 'failed', unknown: 'booked' }[outcome]);
  expect(getBooked()).toHaveLength(outcome === 'failed' ? 0 : 1);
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
