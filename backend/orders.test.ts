import type { Fare } from '@/model/journeyPlan/Fare';
import type { Journey } from '@/model/journeyPlan/Journey';
import { Services } from '@/model/journeyPlan/Services';
import { Order } from '@/model/order/Order';
import { type Backend, startBackend } from './server';
import { createTestClient } from './testClient';
import { developmentPassword } from './world/readyCustomers';
import { requireStation } from './world/stations';

let backend: Backend;
let api: ReturnType<typeof createTestClient>;

beforeEach(async () => {
  backend = await startBackend();
  api = createTestClient(backend.url);
  backend.world.clock.set('2026-07-01T08:00:00');
});
afterEach(() => backend.close());

const signIn = async (username: string) => {
  const body = { username, password: developmentPassword, grant_type: 'password' };
  const { result } = (await api.post('/customers/auth', { ...body, session_short: false })).data;
  api = createTestClient(backend.url, result.accessToken);
  return result.customer.id as number;
};

const plan = async (from: string, to: string, more: object = {}) => {
  const { data } = await api.post('/jp/journey-plan', {
    origin: requireStation(from).nlc,
    destination: requireStation(to).nlc,
    outward: {
      rangeStart: '2026-07-02T10:00:00',
      rangeEnd: '2026-07-02T13:00:00',
      arriveDepart: 'Depart',
    },
    openReturn: false,
    adults: 1,
    children: 0,
    disableGroupSavings: false,
    numJourneys: 5,
    doRealTime: false,
    preferences: { avoid: null, via: null },
    ...more,
  });
  return new Services(data);
};

const noJourney = { reserve: false, legs: [] };

const post = (journey?: Journey) => ({
  reserve: true,
  reservationPreferences: ['FACE', 'NONE', 'NONE'],
  legs: (journey?.legs ?? []).map(({ origin, destination, serviceDetails }) => ({
    origin: origin[0]?.station?.id,
    destination: destination[0]?.station?.id,
    departure: origin[0]?.time?.scheduledTime,
    arrival: destination[0]?.time?.scheduledTime,
    mode: serviceDetails?.mode,
    toc: serviceDetails?.toc?.id ?? null,
    reservable: serviceDetails?.reservable ?? null,
    tuid: serviceDetails?.trainUid ?? '',
  })),
});

const trip = (fares: object, journey?: Journey) => ({
  fares: { outwardSingle: null, returnSingle: null, return: null, season: null, ...fares },
  outwardJourney: journey ? post(journey) : noJourney,
  returnJourney: noJourney,
  itso: false,
});

const order = (posted: object, customerId?: number) =>
  api.post('/orders', {
    trip: posted,
    channel: 'app',
    email: null,
    device: { customer: customerId ? `/customers/${customerId}` : null, deviceName: 'APP' },
  });

const withDevice = (deviceToken: string) => ({ headers: { 'x-customer-device': deviceToken } });

const choose = (services: Services, code: string) => {
  const [{ journey, fares } = {}] = services.outward;
  const fare = fares?.getAllFares().find(({ ticketType }) => ticketType?.code === code);
  return { journey, fare: fare as Fare };
};

test('a basket can be filled and emptied, and expires after half an hour', async () => {
  const { journey, fare } = choose(await plan('LON', 'EDB', { railcards: ['YNG'] }), 'SOS');
  const made = new Order((await order(trip({ outwardSingle: fare.id }, journey))).data.result);
  expect(made).toMatchObject({ state: 'Incomplete', totalPrice: fare.totalPrice });
  const bought = made.trips[0]?.fares.outwardSingle;
  expect(bought?.railcardCodes()).toEqual(['YNG']);
  expect(bought?.getDepartureTime()).toEqual(journey?.getDepartureDateTime(false));
  // Passengers read it as the day of travel.
  expect(bought?.getValidToTime()?.formatDate()).toBe('2026-07-02');
  expect(bought?.outwardJourney?.getLegsWithSeats()[0]?.seats[0]?.attributes).toEqual(['FACE']);

  const path = `/orders/${made.id}`;
  const add = () =>
    api.post(`${path}/trips`, trip({ fareOnly: fare.id }), withDevice(made.deviceToken));
  expect((await api.post(`${path}/trips`, trip({ fareOnly: fare.id }))).status).toBe(403);
  const larger = new Order((await add()).data.result);
  expect(larger.trips).toHaveLength(2);
  expect(larger.totalPrice).toBe(2 * made.totalPrice);
  for (let trips = 3; trips <= 9; trips += 1) {
    expect((await add()).status).toBe(200);
  }
  expect((await add()).data.errors[0].code).toBe(7001);

  await api.delete(`/${larger.trips[1]?.id}`, withDevice(made.deviceToken));
  expect((await api.get(path, withDevice(made.deviceToken))).data.result.trips).toHaveLength(8);
  expect((await api.get(path)).status).toBe(403);
  backend.world.clock.shift(31 * 60_000);
  expect((await api.get(path, withDevice(made.deviceToken))).data.result.state).toBe('Expired');
  expect((await add()).status).toBe(400);
  await api.delete(path, withDevice(made.deviceToken));
  expect((await api.get(path, withDevice(made.deviceToken))).data.result.trips).toEqual([]);
});

test('an order is refused if its tickets are sold out or its discount code was used', async () => {
  const customerId = await signIn('new@passenger.example');
  const { journey, fare } = choose(await plan('LON', 'YRK', { adults: 9 }), 'AVS');
  const posted = trip({ outwardSingle: fare.id }, journey);
  expect((await order(posted, customerId)).status).toBe(200);
  expect((await order(posted, customerId)).data.errors[0].code).toBe(12000);

  const code = { promoCode: 'WELCOME15', customerId };
  const discounted = choose(await plan('TON', 'LON', code), 'SDS');
  const { result } = (await order(trip({ outwardSingle: discounted.fare.id }), customerId)).data;
  const { originalTotalPrice = 0, totalPrice = 0 } = discounted.fare;
  expect(result.promotionalDiscount).toMatchObject({
    promoCode: 'WELCOME15',
    value: originalTotalPrice - totalPrice,
  });
  expect(
    (await order(trip({ outwardSingle: discounted.fare.id }), customerId)).data.errors,
  ).toEqual([{ code: 0, message: 'This discount code is already in use in another order.' }]);
  expect((await order(trip({ outwardSingle: 'no such fare' }), customerId)).status).toBe(400);
});

test('a purchase can be repeated and saved as a favourite', async () => {
  const customerId = await signIn('tickets@passenger.example');
  const params = { page: 1, limit: 3, refundable: true };
  const list = async () => (await api.get(`/customers/${customerId}/orders`, { params })).data;
  const before = await list();
  expect(before.result).toHaveLength(3);
  expect(before.pagination.moreResultsAvailable).toBe(true);

  const { fare } = choose(await plan('TON', 'HGS', { adults: 2, railcards: ['2TR'] }), 'CDS');
  const made = (await order(trip({ outwardSingle: fare.id }), customerId)).data.result;
  await api.post(`/__control/orders/${made.id}/pay`);
  const [latest] = (await list()).result.map((record: object) => new Order(record));
  expect(latest).toMatchObject({ id: made.id, state: 'Complete' });
  expect(latest?.hasCardPayments()).toBe(true);

  const [bought] = latest?.trips[0]?.getJourneyFares() ?? [];
  const again = await api.post('/jp/tickets/fare-only', {
    origin: bought?.origin?.nlc,
    destination: bought?.destination?.nlc,
    outward: '2026-07-20',
    return: '2026-07-20',
    adults: bought?.adults(),
    children: 0,
    searchPreferences: {
      routeCode: bought?.getRouteCode(),
      ticketTypes: [bought?.getTicketTypeCode()],
      duration: bought?.duration(),
    },
    smartCard: false,
    railcards: bought?.railcardCodes(),
  });
  const [known] = again.data.result;
  expect(known.totalPrice).toBe(fare.totalPrice);
  const reordered = new Order((await order(trip({ fareOnly: known.id }), customerId)).data.result);
  expect(reordered.trips[0]?.isFareOnly()).toBe(true);

  const favourites = `/favourite-ticket/customer/${customerId}/one-click`;
  const favourite = { origin: bought?.origin?.nlc, destination: bought?.destination?.nlc };
  for (let count = 1; count <= 10; count += 1) {
    await api.post(favourites, { ...favourite, count });
  }
  expect(await api.post(favourites, favourite)).toMatchObject({
    status: 400,
    data: 'You have reached the maximum number of favourite tickets allowed',
  });
  const { result: kept } = (await api.get(favourites)).data;
  await api.delete(`${favourites}/${kept[0].id}`);
  expect((await api.get(favourites)).data.result).toEqual(kept.slice(1));
});

test('a 16-17 Saver is saved once and only when it is valid', async () => {
  const customerId = await signIn('new@passenger.example');
  const details = { firstName: 'Ann', lastName: 'Lee', expiryDate: '2027-01-31' };
  const save = async (railcardNumber: string) => {
    const form = new FormData();
    const texts = { ...details, railcardNumber, isSeason: 'true', railcardCode: 'TSU' };
    for (const [name, value] of Object.entries(texts)) {
      form.append(name, value);
    }
    return (await api.post(`/customers/${customerId}/railcards`, form)).status;
  };
  expect(await save('123456789012340')).toBe(400);
  expect(await save('123456789012345')).toBe(200);
  expect(await save('123456789012345')).toBe(400);
  expect((await api.get(`/customers/${customerId}/season-railcards`)).data.result).toEqual([
    { ...details, railcardNumber: '123456789012345', state: 'ACTIVE' },
  ]);
  const validate = async (railcardNumber: string) =>
    (await api.post('/customers/season-railcards/validate', { ...details, railcardNumber })).data
      .result.isValid;
  expect(await validate('123456789012345')).toBe(true);
  expect(await validate('12345')).toBe(false);
});

test('earlier purchases have coupons and tickets to claim for', async () => {
  const withTickets = await signIn('tickets@passenger.example');
  const coupons = `/qorbs/${withTickets}/coupons/backup/active`;
  const [coupon] = (await api.get(coupons)).data;
  expect(coupon).toMatchObject({ customerId: withTickets, type: 'backup', expired: false });
  const event = { event: 'BackupCouponStored', createdDate: '2026-07-01T08:00:00' };
  const events = `/qorbs/${withTickets}/ticket/${coupon.ticketId}/event`;
  expect((await api.put(events, [{ ...event, couponId: coupon.id }])).status).toBe(200);
  const { results } = (await api.get(`/delay-repay/fast-track/customer/${withTickets}/tickets`))
    .data;
  expect(results).toContainEqual(
    expect.objectContaining({
      ticketType: 'QORB_SEASON',
      utn: coupon.utn,
      validityPeriod: '0028',
    }),
  );
  expect(results).toContainEqual(
    expect.objectContaining({ ticketType: 'SMARTCARD_SEASON', validityPeriod: '0100' }),
  );

  await signIn('claims@passenger.example');
  expect((await api.get(coupons)).status).toBe(404);
});
