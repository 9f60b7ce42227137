/**
 * Whatever becomes of the requests, help that was asked for with paid tickets is booked once and for every
 * train, or the customer is told.
 */
import { act } from '@testing-library/react';
import { askForHelp, payForHelp, payOutside } from '@/app/testing/assistance';
import { orderJourney } from '@/app/testing/orderJourney';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getOrderDetails } from '@/features/order/openOrder';
import { lockOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { finishPayment } from '@/features/payment/confirmation/finishPayment';
import { Order } from '@/model/order/Order';
import { connectGateway } from '@/services/gateway/connections';
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import type { Fault } from '../../../../backend/faults';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { keepWish } from './assistanceWishes';
import { assistanceTimes, type BookingOutcome, bookWishes } from './bookWishes';
import { setSelectedJourneys } from './passengerAssistSlice';
import { filterSelectedJourneys } from './selectedJourneys';
import { getOrderServices } from './useOrderServices';

const backend = startBackend();
const EMAIL = 'tickets@passenger.example';

beforeEach(() => {
  jest.replaceProperty(assistanceTimes, 'shownInList', 50);
  jest.replaceProperty(assistanceTimes, 'shownAfterTimeout', 600);
});

const entered: AccessibilityProfile = {
  title: 'Ms',
  firstNames: 'Ann',
  surname: 'Lee',
  contactNumber: '07700900111',
  addressLine1: '1 High Street',
  town: 'Tonbridge',
  postCode: 'TN9 1AA',
  contactMethod: 'email',
  assistanceLocation: 'all_points',
  participateSurvey: 'no',
  participateImprovementSurvey: 'no',
};

/** Every journey of the order, as the checkout shows them. */
const selectAll = () => {
  const { basket, order } = store.getState();
  const services = getOrderServices(basket.services, order.trips);
  const ids = services.flatMap(({ outboundService, returnService }) =>
    [outboundService?.journey?.id, returnService?.journey?.id].filter((id) => id !== undefined),
  );
  dispatch(setSelectedJourneys(filterSelectedJourneys(ids, services)));
};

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
const refusal = { errors: [{ code: 1, message: 'No staff at this station.' }] };

test.each<[string, Fault[], BookingOutcome]>([
  ['answered', [], 'booked'],
  ['accepted without a word', [{ ...CREATE, loseAnswer: true, status: 202 }], 'booked'],
  ['refused once', [{ ...CREATE, status: 400, times: 1 }], 'booked'],
  ['refused once within the list of answers', [{ ...CREATE, body: [refusal], times: 1 }], 'booked'],
  ['refused each time within it', [{ ...CREATE, body: [refusal] }], 'failed'],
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

test('help is not asked for again while the service may still be booking it', async () => {
  await signIn(EMAIL);
  await askForHelp();
  await payForHelp();
  connectGateway({ getTimeout: () => 500 });
  backend.faults.add({ ...CREATE, delayMs: 800, times: 1 });
  expect(await book()).toBe('booked');
  // A second request would have been quicker than the first.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(getBooked()).toEqual([[there, back]]);
});

test('of two journeys only the refused one is asked for again', async () => {
  await signIn(EMAIL);
  await askForHelp();
  await orderJourney({ from: 'TON', to: 'SEV' });
  selectAll();
  await payForHelp();
  backend.faults.add({ ...CREATE, body: [refusal, {}], times: 1 });
  expect(await book()).toBe('booked');
  expect(getBooked()).toEqual([[there, back]]);
});

test('two tickets for one train need help once', async () => {
  await signIn(EMAIL);
  await askForHelp();
  await orderJourney({ from: 'TON', to: 'RAM', ticket: 'SDR', isReturn: true });
  selectAll();
  await payForHelp();
  expect(await book()).toBe('booked');
  expect(getBooked()).toEqual([[there, back]]);
});

test('help for other needs on the same train does not count as this help', async () => {
  await signIn(EMAIL);
  const needs = ['Visually Impaired', 'Permanent Wheelchair User'] as const;
  for (const need of needs) {
    await askForHelp('both', { ...entered, reasonForAssistance: [need] });
    await payForHelp();
    backend.faults.add({ ...CREATE, drop: true, times: 1 });
    expect(await book()).toBe('booked');
  }
  const booked = backend.world.assistance.bookedBy(100002);
  const helped = booked.flatMap(({ caseDetails }) => caseDetails.reasonForAssistance);
  expect(new Set(helped)).toEqual(new Set(needs));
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
