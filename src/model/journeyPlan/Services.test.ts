/*
 * Tests how a journey plan is ordered, filtered and priced, and how a single service judges its
 * departure against the clock. The ordering tests tell services apart by journey `id`, joined into
 * one string such as "bca". The service tests freeze the time, because collection and history
 * depend on the current moment.
 */
import { aFare, aJourney, aReturnFare, aService } from './journeyPlanFixtures';
import type { Service } from './Service';
import { Services } from './Services';

const aTrain = (id: string, departure: string, arrival = '12:00') =>
  aService({
    journey: aJourney({
      id,
      departure: `2026-07-01T${departure}:00`,
      arrival: `2026-07-01T${arrival}:00`,
    }),
  });
const ids = (services: readonly Service[]) => services.map(({ journey }) => journey.id).join('');

describe('a journey plan', () => {
  // `b` and `c` leave together, so their given order must survive; `a` and `c` arrive together, so
  // sorting by arrival keeps them in departure order, `c` first.
  const outward = [aTrain('a', '10:05'), aTrain('b', '09:50', '12:30'), aTrain('c', '09:50')];
  const services = new Services({ result: { outward } });

  it('sorts services by scheduled departure and keeps the order of equal ones', () => {
    expect(ids(services.outward)).toBe('bca');
    expect(services.getFirstService('outward')?.journey.id).toBe('b');
    expect(services.getLastService('outward')?.journey.id).toBe('a');
    expect(ids(services.getList('outward'))).toBe('bca');
    expect(ids(services.getList('outward', 'Arrive'))).toBe('cab');
  });

  it.each([{}, { result: null }, { result: {}, errors: null }, undefined])(
    'is empty when built from %j',
    (answer) => {
      const empty = new Services(answer);
      expect([empty.outward, empty.inward]).toEqual([[], []]);
      expect([empty.hasServices(), empty.isEarliestReturn()]).toEqual([false, false]);
      expect(empty.getOysterTotalPrice()).toBe(Number.POSITIVE_INFINITY);
    },
  );

  // An undefined price counts as infinity. A zero makes the whole direction count as having no
  // price, even with 250 beside it.
  it.each([
    [[310, 250], 250],
    [[0, 250, undefined], Number.POSITIVE_INFINITY],
    [[undefined], Number.POSITIVE_INFINITY],
  ])('takes pay-as-you-go prices %j for %d', (prices, lowest) => {
    const priced = prices.map((oysterPrice) => aService({ oysterPrice }));
    const plan = new Services({ result: { outward: priced, return: priced } });
    expect(plan.getOysterTotalPrice()).toBe(lowest);
    expect(plan.getOysterTotalPrice(true)).toBe(2 * lowest);
  });

  it('lists only return journeys on which the selected return fare is valid, or all after a single', () => {
    const valid = aService({ fares: { returns: [aReturnFare()] } });
    const plan = new Services({ result: { return: [aService(), valid] } });
    expect(plan.getList('inward', 'Depart', aReturnFare())).toEqual([valid]);
    expect(plan.getList('inward', 'Depart', aFare())).toHaveLength(2);
  });

  it.each([
    ['ReturnJourneyDateOutOfRange', true],
    ['IptisRemovedReturnBeforeOutward', true],
    ['NoJourneys', false],
  ])('with the error %s has the earliest return: %s', (errorCode, isEarliest) => {
    expect(new Services({ errors: [{ errorCode }] }).isEarliestReturn()).toBe(isEarliest);
  });

  it('lists the trains although null stands among them, or among the tickets of a fare', () => {
    const fare = { ...aFare(), tickets: [null, { adults: 1 }] };
    // The null record is dropped before a `Service` is built, so one train remains, and the null
    // ticket does not stop its one adult being counted.
    const plan = new Services({
      result: { outward: [null, aService({ fares: { singles: [fare] } })] },
    });
    expect(plan.outward.map(({ fares }) => fares.singles[0]?.adults())).toEqual([1]);
  });

  it('detects disruption in both directions', () => {
    const disrupted = aService({ journey: aJourney({ status: 'repaired' }) });
    expect(services.hasDisruptedServices()).toBe(false);
    expect(new Services({ result: { return: [disrupted] } }).hasDisruptedServices()).toBe(true);
  });
});

describe('a service', () => {
  // 09:00 UTC is 10:00 in London in July, the zone of the fixture times, so "now" is the scheduled
  // departure.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-01T09:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  const leavingAt = (expectedDeparture: string) =>
    aService({ journey: aJourney({ departure: '2026-07-01T10:00:00', expectedDeparture }) });

  // Only the minutes of the duration count: "PT1H" adds nothing, so 10:04 is still in time, while
  // "PT1H5M" needs a departure after 10:05.
  it.each([
    ['2026-07-01T10:04:00', 'PT5M', false],
    ['2026-07-01T10:05:00', 'PT5M', false],
    ['2026-07-01T10:06:00', 'PT5M', true],
    ['2026-07-01T10:04:00', 'PT1H', true],
    ['2026-07-01T10:04:00', 'PT1H5M', false],
  ])('leaving at %s with %s to collect a ticket', (departure, duration, isCollectable) => {
    expect(leavingAt(departure).isCollectable(duration)).toBe(isCollectable);
  });

  // A departure at exactly the current moment is not historic yet, and a delay becomes severe at
  // 10 whole minutes, not at 9:59.
  it.each([
    ['2026-07-01T09:58:30', -1, true, false],
    ['2026-07-01T10:00:00', 0, false, false],
    ['2026-07-01T10:09:59', 9, false, false],
    ['2026-07-01T10:10:00', 10, false, true],
  ])('expected at %s instead of 10:00', (departure, delay, isHistoric, isSevere) => {
    const service = leavingAt(departure);
    expect(service.getDepartureDelayInMinutes()).toBe(delay);
    expect(service.isHistoric()).toBe(isHistoric);
    expect([service.isSeverelyDelayed(), service.isSeverelyDelayed(0)]).toEqual([
      isSevere,
      isSevere,
    ]);
    // Minutes passed in replace the service's own delay, so the answer is the same in each row.
    expect([service.isSeverelyDelayed(9), service.isSeverelyDelayed(10)]).toEqual([false, true]);
  });
});
