/*
 * Renders ServiceCard inside the plan stack and checks it by its accessibility label, its visible
 * texts and what a press leads to. The clock is set to an hour before the fixture train leaves,
 * since the card's state depends on the time left. The helper returned by showInPlanStack gives
 * each test the means to press, and to read the order mock, the route, the chosen services or the
 * state afterwards.
 */
import { act, screen } from '@testing-library/react';
import { showInPlanStack } from '@/app/testing/showInPlanStack';
import { Routes } from '@/config/routes';
import {
  aFare,
  aJourney,
  aLeg,
  aReturnFare,
  aService,
  aStop,
} from '@/model/journeyPlan/journeyPlanFixtures';
import type { Service } from '@/model/journeyPlan/Service';
import { ServiceCard } from './ServiceCard';

/**
 * One hour before the 10:00 departure in the fixtures, given with its offset so that it is the
 * same instant in every time zone.
 */
const NOW = '2026-07-01T09:00:00+01:00';
// With advanceTimers the fake clock also moves along with real time, so awaited renders and
// presses that depend on timers can finish.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(NOW), advanceTimers: true });
});
afterEach(() => {
  jest.useRealTimers();
});

/**
 * A single journey whose fare of 1250 pence equals the cheapest price, so the badge is due unless
 * a test overrides something. The extra props are spread last in order to win over these defaults.
 */
const card = (service: Service, props: object = {}) => (
  <ServiceCard
    service={service}
    serviceNumber={1}
    index={0}
    itemKey={0}
    isLast
    isReturn={false}
    isFastest={false}
    cheapestJourneyPrice={1250}
    {...props}
  />
);

/**
 * Replaces the cheapest outward single, the fare that a card shows while no outward service is
 * chosen.
 */
const offered = (fare: object) => ({ fares: { cheapest: { outwardSingle: aFare(fare) } } });
const cancelledStop = { ...aStop({}), cancelled: true };
const railcard = { code: 'YNG', name: '16-25 Railcard' };

/**
 * The label keeps the timetable's 10:00 in the delayed and early cases too; only the duration and
 * the delay text change there.
 */
const JOURNEY =
  'Service 1, 10:00 from Guildford arriving at London Waterloo at 10:38, this service';

// Durations follow the expected departure: 10:12 to 10:38 is 26 minutes, and 09:57 to 10:38 is 41.
// With a single back for 900, the price is 825 + 900 = 1725, and the saving of 1250 - 825 = 425 is
// added to it for an original price of 2150.
test.each<[string, object, string, object?]>([
  [
    'on time',
    {},
    `${JOURNEY} takes 38 minutes, direct. On time. Anytime Day Single from 12.50 pounds.`,
  ],
  [
    'delayed',
    { journey: aJourney({ expectedDeparture: '2026-07-01T10:12:00' }) },
    `${JOURNEY} takes 26 minutes, direct. 12 mins delay, Anytime Day Single from 12.50 pounds.`,
  ],
  [
    'early',
    { journey: aJourney({ expectedDeparture: '2026-07-01T09:57:00' }) },
    `${JOURNEY} takes 41 minutes, direct. 3 mins early, Anytime Day Single from 12.50 pounds.`,
  ],
  [
    'discounted',
    offered({ totalPrice: 825, originalTotalPrice: 1250, tickets: [{ adults: 1, railcard }] }),
    `${JOURNEY} takes 38 minutes, direct. On time. Anytime Day Single from 8.25 pounds. Original price 12.50 pounds. Railcard discount applied.`,
  ],
  [
    'discounted, with the cheapest single back',
    offered({ totalPrice: 825, originalTotalPrice: 1250, tickets: [{ adults: 1, railcard }] }),
    `${JOURNEY} takes 38 minutes, direct. On time. Anytime Day Single from 17.25 pounds. Original price 21.50 pounds. Railcard discount applied.`,
    { isReturn: true, cheapestInwardPrice: 900 },
  ],
  [
    'first class',
    offered({ totalPrice: 5600, ticketType: { name: 'First Class Single', isFirstClass: true } }),
    `${JOURNEY} takes 38 minutes, direct. On time. First Class Single from 56.00 pounds.`,
  ],
  ['without a fare', { fares: {} }, `${JOURNEY} takes 38 minutes, direct. On time.`],
])('the accessibility label covers the whole card: %s', async (_, service, label, props = {}) => {
  await showInPlanStack(card(aService(service), props));
  // The card's own button comes first in the tree, before those for the fare and the links.
  const [choice] = screen.getAllByRole('button');
  // Runs of whitespace are collapsed, as optional parts of the message that stay empty can leave
  // gaps.
  expect(choice?.getAttribute('aria-label')?.replace(/\s+/g, ' ').trim()).toBe(label);
});

test('a cancelled service has neither price nor fares', async () => {
  // Both ends of the only leg are cancelled as well as the journey, which leads to the general
  // text and not to the one for a single end.
  const legs = [aLeg({ origin: [cancelledStop], destination: [cancelledStop] })];
  const { press, order } = await showInPlanStack(
    card(aService({ journey: aJourney({ isCancelled: true, legs }) })),
  );
  expect(screen.getByTestId('SERVICE_TIME_WARNING_TEXT').textContent).toBe('CANCELLED, ');
  expect(screen.queryByLabelText(/pounds/)).toBeNull();
  expect(screen.queryByText(/£/)).toBeNull();
  expect(screen.queryByText('CHEAPEST')).toBeNull();
  // The card's own button stays in the tree although it is disabled. A service that is not
  // bookable passes on neither a fare name nor a handler for other fares.
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await press(/^Service 1/);
  expect(order).not.toHaveBeenCalled();
});

test('a service without fares shows none and is not ordered', async () => {
  // A cheapest price of 0 stands for no badge, so the missing fare must not be taken for a match.
  const { press, order } = await showInPlanStack(
    card(aService({ fares: {} }), { cheapestJourneyPrice: 0 }),
  );
  expect(screen.queryByText(/£|CHEAPEST/)).toBeNull();
  expect(screen.queryByRole('button', { name: /fare/i })).toBeNull();
  await press(/^Service 1/);
  expect(order).not.toHaveBeenCalled();
});

test('the card closes five minutes before the train leaves, while it is on screen', async () => {
  const { press, order, route } = await showInPlanStack(card(aService()));
  const warning = /^This train departs in less than 5 minutes/;
  expect(screen.queryByText(warning)).toBeNull();
  // 55 minutes after 09:00 leave five until the departure at 10:00. The card must notice this
  // through its own timer, as nothing renders it again from outside.
  await act(() => jest.advanceTimersByTimeAsync(55 * 60_000));
  expect(screen.getByText(warning)).toBeTruthy();
  await press(/^Service 1/);
  await press(/^Other fares/);
  expect(order).not.toHaveBeenCalled();
  // The journey's details stay reachable on a closed card; only choosing it and its other fares
  // are blocked.
  await press(/^Journey info/);
  expect(route()?.name).toBe(Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS);
});

test('a single is ordered once, however often it is pressed', async () => {
  const service = aService();
  const { press, order, chosen } = await showInPlanStack(card(service));
  await press(/^Service 1/);
  // The second press comes after the first has already led to an order, and must not add another.
  await press(/^Service 1/);
  expect(order).toHaveBeenCalledTimes(1);
  expect(chosen().outboundService).toMatchObject({ journey: service.journey, isCheapest: true });
});

test('choosing the outward service of a return also keeps its cheapest return fare', async () => {
  // The cheaper return is listed second, so taking the first one would fail the check for 2200
  // below.
  const returns = [aReturnFare({ totalPrice: 2500 }), aReturnFare({ totalPrice: 2200 })];
  const service = aService({ fares: { singles: [aFare()], returns } });
  const { press, order, chosen, state } = await showInPlanStack(
    card(service, { isReturn: true, cheapestInwardPrice: 900, cheapestJourneyPrice: 2150 }),
    { isReturn: true },
  );
  // The outward single for 1250 and the cheapest single back for 900 make 2150.
  expect(screen.getByText('Return from £21.50')).toBeTruthy();
  await press(/^Service 1/);
  expect(chosen().outboundService?.cheapestReturnFare?.totalPrice).toBe(2200);
  // The outward choice only moves on to the services back; the order has to wait for the second
  // choice.
  expect(state()).toEqual({ return: 'inwardServicesReady' });
  expect(order).not.toHaveBeenCalled();
});

/**
 * Cheaper than the two singles below, which cost 1250 + 1000 = 2250, so it is worth offering
 * wherever it is valid.
 */
const dayReturn = aReturnFare({ totalPrice: 2000 });

// Both cases show the same total of £22.50. They differ only in whether the inward service lists
// the return fare, and that decides between the offer and the order.
test.each([
  ['offers a return that is valid on it', [dayReturn], 'cheaperPending'],
  ['orders the singles where the return is not valid', [], 'orderPending'],
])('the return journey %s', async (_, returns, expected) => {
  const inboundSingle = aFare({ totalPrice: 1000 });
  const { press, state } = await showInPlanStack(
    card(aService({ fares: { returns, cheapest: { inboundSingle } } }), { isReturn: true }),
    {
      isReturn: true,
      outboundService: { fare: aFare(), journey: aJourney(), cheapestReturnFare: dayReturn },
    },
  );
  expect(screen.getByText('Total £22.50')).toBeTruthy();
  await press(/^Service 1/);
  expect(state()).toEqual({ return: expected });
});

test('a chosen return fare includes the return journey', async () => {
  // The outward fare is itself a return, so the way back is already paid for.
  const outboundService = { fare: dayReturn, journey: aJourney(), cheapestReturnFare: dayReturn };
  const discounted = { totalPrice: 825, originalTotalPrice: 1250, discountName: 'Summer sale' };
  const inboundSingle = aFare({ ...discounted, tickets: [{ adults: 1, railcard }] });
  const { press, state, route, goBack } = await showInPlanStack(
    card(aService({ fares: { singles: [inboundSingle], cheapest: { inboundSingle } } }), {
      isReturn: true,
    }),
    { isReturn: true, outboundService },
  );
  expect(screen.getByText('+ £0')).toBeTruthy();
  // The inward single has a railcard and a named discount, but neither that discount nor its
  // original price of 12.50 may appear, as this single is not what the passenger pays.
  expect(screen.queryByText(/12\.50|Summer sale/)).toBeNull();
  expect(screen.queryByRole('button', { name: /^Other fares/ })).toBeNull();
  expect(screen.getByRole('button', { name: /Anytime Day Return from 20.00 pounds/ })).toBeTruthy();
  await press('Fare: Anytime Day Return. More information.');
  // The details open for the return fare with its full 2000 pence, not for the inward single.
  expect(route()).toMatchObject({ name: Routes.FARE_MORE_INFO, params: { overallPrice: 2000 } });
  // The card has to be on screen again before it can be pressed.
  await goBack();
  await press(/^Service 1/);
  expect(state()).toEqual({ return: 'orderPending' });
});
