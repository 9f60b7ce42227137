import { CallingPoint } from '@/model/journeyPlan/CallingPoint';
import { Services } from '@/model/journeyPlan/Services';
import { type Backend, startBackend } from './server';
import { createTestClient } from './testClient';
import { requireStation } from './world/stations';
import { timeAt } from './world/timetable/serviceDay';
import { trainByRid } from './world/timetable/trains';

let backend: Backend;
let api: ReturnType<typeof createTestClient>;

/** A Wednesday. */
const day = '2026-07-01';

beforeAll(async () => {
  backend = await startBackend();
  api = createTestClient(backend.url);
});
afterAll(() => backend.close());
beforeEach(() => backend.world.clock.set(`${day}T08:00:00`));

const window = (rangeStart: string, rangeEnd: string, arriveDepart = 'Depart', date = day) => ({
  rangeStart: `${date}T${rangeStart}:00`,
  rangeEnd: `${date}T${rangeEnd}:00`,
  arriveDepart,
});

const plan = async (from: string, to: string, more: object = {}) => {
  const { data } = await api.post('/jp/journey-plan', {
    origin: requireStation(from).nlc,
    destination: requireStation(to).nlc,
    outward: window('10:00', '13:00'),
    openReturn: false,
    adults: 1,
    children: 0,
    disableGroupSavings: false,
    numJourneys: 5,
    showCheapest: false,
    doRealTime: false,
    keepAllZoneFares: false,
    filterFares: true,
    preferences: { avoid: null, via: null, loadEarlier: true },
    channel: 'app',
    ...more,
  });
  return new Services(data);
};

const departures = ({ outward }: Services) =>
  outward.map(({ journey }) =>
    journey.getDepartureDateTime(false)?.formatISOForAPI().slice(11, 16),
  );

test('the same search always gives the same trains, delays and cancellations', async () => {
  const states = async () =>
    (await plan('TON', 'CHX', { numJourneys: 20 })).outward.map((service) => ({
      id: service.journey.id,
      delay: service.getDepartureDelayInMinutes(),
      isCancelled: service.isCancelled(),
    }));
  const found = await states();
  expect(found.length).toBeGreaterThan(10);
  expect(await states()).toEqual(found);
  const [first] = found;

  const [{ journey } = {}] = (await plan('TON', 'CHX')).outward;
  const rid = journey?.legs?.[0]?.serviceDetails?.trainRid;
  await api.post(`/__control/trains/${rid}`, { delay: 25 });
  expect((await states())[0]).toEqual({ id: first?.id, delay: 25, isCancelled: false });
  await api.post(`/__control/trains/${rid}`, { cancelled: 'all' });
  const [cancelled] = (await plan('TON', 'CHX')).outward;
  expect(cancelled?.isDisrupted() && cancelled.isFullyCancelled()).toBe(true);
  const realTime = await plan('TON', 'CHX', { doRealTime: true });
  expect(realTime.outward.map(({ journey: { id } }) => id)).not.toContain(first?.id);
  expect(realTime.hasDisruptedServices()).toBe(false);
});

test('a search window starts at the departure or ends at the arrival', async () => {
  const later = await plan('TON', 'CHX');
  expect(later.outward).toHaveLength(5);
  expect(departures(later)[0]).toMatch(/^10:/);
  const earlier = await plan('TON', 'CHX', { outward: window('07:00', '10:00', 'Arrive') });
  expect(earlier.outward).toHaveLength(5);
  expect(
    earlier.outward.every(
      ({ journey }) =>
        (journey.getArrivalDateTime(false)?.formatISOForAPI() ?? '') <= `${day}T10:00:00`,
    ),
  ).toBe(true);
  expect((await plan('TON', 'CHX', { outward: window('13:00', '10:00') })).hasServices()).toBe(
    false,
  );
  expect((await plan('TON', 'CHX', { outward: window('02:00', '04:00') })).hasServices()).toBe(
    false,
  );
  const [weekday, sunday] = await Promise.all(
    [day, '2026-07-05'].map((date) =>
      plan('TON', 'CHX', { numJourneys: 50, outward: window('10:00', '13:00', 'Depart', date) }),
    ),
  );
  expect(weekday?.outward.length).toBeGreaterThan(sunday?.outward.length ?? 0);
});

test('journeys have changes if necessary, go via a station and avoid another', async () => {
  const [service] = (await plan('BTN', 'YRK')).outward;
  const legs = service?.journey.legs ?? [];
  expect(legs.length).toBeGreaterThan(1);
  const { data } = await api.get(service?.journey.callingPoints ?? '');
  const callingPoints = new CallingPoint(data.result);
  for (const leg of legs.filter(({ serviceDetails }) => serviceDetails?.mode === 'Train')) {
    expect(callingPoints.getLegOrigin(leg)?.id).toBe(leg.origin[0]?.station?.id);
    expect(callingPoints.getLegDestination(leg)?.id).toBe(leg.destination[0]?.station?.id);
    expect(callingPoints.getLegUnfiltered(leg).length).toBeGreaterThan(1);
  }

  const callsAt = async (services: Services, crs: string) => {
    const [{ journey } = {}] = services.outward;
    const { result } = (await api.get(journey?.callingPoints ?? '')).data;
    const points = new CallingPoint(result);
    return journey?.legs?.some((leg) =>
      points.getLegUnfiltered(leg).some(({ station }) => station?.crs === crs),
    );
  };
  const { nlc } = requireStation('SEV');
  expect(await callsAt(await plan('TON', 'CHX'), 'SEV')).toBe(true);
  const avoiding = { preferences: { avoid: [nlc], via: null } };
  expect(await callsAt(await plan('TON', 'CHX', avoiding), 'SEV')).toBe(false);
  const via = { preferences: { avoid: null, via: [requireStation('RDH').nlc] } };
  expect(await callsAt(await plan('TON', 'CHX', via), 'RDH')).toBe(true);
});

test('a return ticket is valid on the return journeys that its type allows', async () => {
  const services = await plan('TON', 'LON', { return: window('15:00', '18:00') });
  const offered = (code: string) =>
    services.outward[0]?.fares.returns.find(({ ticketType }) => ticketType?.code === code);
  const [anytime, offPeak] = [offered('SDR'), offered('CDR')];
  expect(services.getServicesForDirection('inward', anytime)).toHaveLength(services.inward.length);
  const off = services.getServicesForDirection('inward', offPeak);
  expect(off.length).toBeGreaterThan(0);
  // Trains from London need the dearer ticket in the evening peak.
  expect(
    off.every(
      ({ journey }) =>
        (journey.getDepartureDateTime(false)?.formatISOForAPI() ?? '') < `${day}T16:00`,
    ),
  ).toBe(true);
  const nextDay = window('15:00', '18:00', 'Depart', '2026-07-02');
  const overnight = await plan('TON', 'LON', { return: nextDay });
  expect(overnight.inward).toHaveLength(5);
  expect(overnight.outward[0]?.fares.returns).toEqual([]);
  const overlapping = await plan('TON', 'LON', { return: window('10:00', '13:00') });
  expect(overlapping.isEarliestReturn()).toBe(true);
  const openReturn = await plan('TON', 'YRK', { openReturn: true });
  expect(openReturn.outward[0]?.fares.getCheapestOutwardAny()?.isReturn()).toBe(true);
});

test('discount codes reduce the fares', async () => {
  const check = async (promoCode: string) =>
    (await api.get('/jp/promotional-discounts', { params: { channel: 'app', promoCode } })).data;
  expect((await check(' train10')).result).toMatchObject({ promoCode: 'TRAIN10' });
  expect((await check('SPRING25')).errors[0].message).toBe('This discount code has expired.');
  expect((await check('')).errors).toHaveLength(1);
  const [service] = (await plan('TON', 'CHX', { promoCode: 'TRAIN10' })).outward;
  const fare = service?.fares.singles[0];
  expect(fare).toMatchObject({ discountName: '10% off', promotionalDiscountId: 501 });
  expect(fare?.getPrice()).toBe(Math.floor(((fare?.originalTotalPrice ?? 0) * 0.9) / 5) * 5);
});

test('season tickets are sold for every duration, in both classes', async () => {
  const body = {
    origin: requireStation('AFK').nlc,
    destination: requireStation('LON').nlc,
    startDate: '2026-07-06',
    duration: ['FLEXI', 'P7D', 'P1M', 'P12M', 'P2M3D', ''],
    adult: true,
    railcards: null,
    channel: 'app',
    promoCode: null,
    customerId: null,
    travelBehaviour: { daysPerWeek: 5, forMonths: 12, forDays: 0, forWeeks: 0 },
  };
  const { result } = (await api.post('/jp/season-tickets', body)).data;
  const listed = result.map(
    (fare: {
      ticketType: { code: string };
      outwardValidity: { until: string; period: { months: number; days: number } };
    }) => [
      fare.ticketType.code,
      fare.outwardValidity.period.months,
      fare.outwardValidity.period.days,
      fare.outwardValidity.until,
    ],
  );
  expect(listed).toEqual([
    ['FL1', 0, 28, '2026-08-02'],
    ['7DS', 0, 7, '2026-07-12'],
    ['7DF', 0, 7, '2026-07-12'],
    ['PSS', 1, 0, '2026-08-05'],
    ['PSF', 1, 0, '2026-08-05'],
    ['PSS', 12, 0, '2027-07-05'],
    ['PSF', 12, 0, '2027-07-05'],
    ['PSS', 2, 3, '2026-09-08'],
    ['PSF', 2, 3, '2026-09-08'],
  ]);
  const saver = (await api.post('/jp/season-tickets', { ...body, railcards: ['TSU'] })).data.result;
  expect(saver[1].totalPrice).toBe(Math.floor(result[1].totalPrice / 10) * 5);
});

test('live journeys and journey plans agree on a train', async () => {
  const [service] = (await plan('TON', 'CHX', { outward: window('08:00', '10:00') })).outward;
  const rid = service?.journey.legs?.[0]?.serviceDetails?.trainRid ?? '';
  backend.world.running.set(rid, { cancelled: 'all' });
  const ask = async (realtimeEnquiry: string) =>
    (
      await api.post('/ojp-gateway/journey-plan', {
        origin: 'TON',
        destination: 'CHX',
        via: [],
        avoid: [],
        directTrains: true,
        fareRequestDetails: { passengers: { adult: 1, child: 0 }, fareClass: 'STANDARD' },
        realtimeEnquiry,
        outwardTime: service?.journey.getDepartureDateTime(false)?.formatISOForAPI(),
        planAnytimeToday: true,
      })
    ).data.outwardJourney;
  const found = await ask('STANDARD');
  const cancelled = found.find(({ id }: { id: string }) => id === service?.journey.id);
  expect(cancelled).toMatchObject({ realtimeClassification: 'CANCELLED' });
  expect((await ask('CHECK_ALTERNATIVES')).map(({ id }: { id: string }) => id)).not.toContain(
    service?.journey.id,
  );
  const { departure: std } = found[0].scheduledTime;
  const outlook = await api.post('/departure-boards/service-outlook', {
    journeys: [{ id: '1', legs: [{ id: '1', from: 'TON', to: 'CHX', std, sta: '' }] }],
  });
  expect(outlook.data.services[0]).toMatchObject({
    serviceId: found[0].journeySequence.legs[0].serviceDetails.trainRid,
    length: expect.any(Number),
  });
});

test('a train that is cancelled on another part of its way is still among the live ones', async () => {
  const [service] = (await plan('TON', 'CHX', { outward: window('08:00', '10:00') })).outward;
  const train = trainByRid(service?.journey.legs?.[0]?.serviceDetails?.trainRid ?? '');
  const [from, to] = train?.calls.slice(-2) ?? [];
  backend.world.running.set(train?.rid ?? '', { cancelled: 'start' });
  const { data } = await api.post('/ojp-gateway/journey-plan', {
    origin: from?.station.crs,
    destination: to?.station.crs,
    directTrains: true,
    realtimeEnquiry: 'CHECK_ALTERNATIVES',
    outwardTime: timeAt(train?.date ?? '', (from?.departure ?? 0) - 2),
  });
  expect(JSON.stringify(data.outwardJourney)).toContain(train?.rid);
});

test('a train can be followed stop by stop until an hour after its arrival', async () => {
  const [{ journey } = {}] = (await plan('YRK', 'KGX')).outward;
  const rid = journey?.legs?.[0]?.serviceDetails?.trainRid ?? '';
  const departure = journey?.getDepartureDateTime(false)?.formatISOForAPI() ?? '';
  const path = `/departure-boards/service/${rid}`;
  const atYork = async () =>
    (await api.get(path)).data.locations.find(({ crs }: { crs: string }) => crs === 'YRK');
  backend.world.running.set(rid, { delay: 15 });
  const expected = timeAt(departure, 15);

  const { data } = await api.get(path);
  expect(data).toMatchObject({
    operator: 'London North Eastern Railway',
    bulletin: { title: 'Train delayed', severity: 'minor', alert: true },
  });
  expect(await atYork()).toMatchObject({ std: departure, etd: expected, isCancelled: false });
  expect(await atYork()).not.toHaveProperty('atd');

  backend.world.clock.set(expected);
  expect(await atYork()).toMatchObject({ atd: expected });
  expect((await api.get(`${path}/at/KGX/from/YRK`)).data).toMatchObject({
    at: { crs: 'KGX', isDeparted: false },
    from: { crs: 'YRK', atd: expected, isDeparted: true },
  });
  backend.world.running.set(rid, { cancelled: 'end' });
  const { at, to } = (await api.get(`${path}/at/YRK/to/KGX`)).data;
  expect([at.isCancelled, to.isCancelled]).toEqual([true, true]);

  expect((await api.get(`${path}/at/YRK/to/TON`)).status).toBe(404);
  backend.world.clock.set(`${day}T23:00:00`);
  expect((await api.get(path)).status).toBe(404);
});
