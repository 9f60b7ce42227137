/*
 * Checks an order from its empty state through payment, expiry, collection, refunds and delivery.
 * The fixtures build orders with defaults, so a test spells out just the fields it depends on.
 * Tests that need a fixed time freeze the clock and restore it afterwards; their expected dates
 * are London ones, an hour ahead of UTC in summer.
 */
import { ORDER_REFUND_STATUS } from '@/config/refunds';
import { ServiceTime } from '../ServiceTime';
import { noteBackEndTime } from './backEndTime';
import { Order } from './Order';
import { aFare, aJourney, anOrder, aTicket, aTrip } from './orderFixtures';

const london = (order: Order) => new ServiceTime(order.getEarliestCollectionDate());

it('is empty when built from nothing', () => {
  // Without a record the constructor returns early, so these are the defaults of the fields;
  // delivery is null, not undefined.
  const order = new Order();
  expect(order).toMatchObject({ id: '', state: 'Incomplete', trips: [], totalPrice: 0 });
  expect([order.delivery, order.isPaid(), order.hasExpired(), order.isFullRefund]).toEqual([
    null,
    false,
    false,
    false,
  ]);
});

it.each([
  ['Incomplete', false],
  ['Expired', false],
  ['Amending', false],
  ['Complete', true],
  ['Pending', true],
  ['UnderReview', true],
  ['Fulfilled', true],
  ['Fraud', true],
  ['Refunded', true],
])('in the state %s is paid: %s', (state, isPaid) => {
  expect(anOrder({ state }).isPaid()).toBe(isPaid);
});

it('makes a payment summary without changing the order', () => {
  const order = anOrder();
  expect(order.setAsPaymentSummary()).toMatchObject({ id: '12', isPaymentSummary: true });
  expect(order.isPaymentSummary).toBe(false);
});

describe('at noon on 20 July', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-20T11:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  // The comparison is strict: an order whose expiry is this very second has not yet expired.
  it.each([
    ['2026-07-20T11:59:59', true],
    ['2026-07-20T12:00:00', false],
    ['2026-07-20T12:00:01', false],
  ])('an expiry of %s has passed: %s', (expiry, hasExpired) => {
    expect(anOrder({ expiry }).hasExpired()).toBe(hasExpired);
  });

  // The phone's clock stands at 12:00 London time in each row. By the first header the order would
  // be long expired, yet the answer is false, so a header that far off is ignored. The next two
  // headers read 11:00 and 13:00 London time and win over the phone. In the last row the expiry is
  // still ahead and the state alone decides.
  it.each([
    [
      'the header is a day ahead',
      '2026-07-21T11:00:00Z',
      '2026-07-20T12:00:01',
      'Incomplete',
      false,
    ],
    [
      "the phone's clock is fast",
      '2026-07-20T10:00:00Z',
      '2026-07-20T11:59:59',
      'Incomplete',
      false,
    ],
    [
      "the phone's clock is slow",
      '2026-07-20T12:00:00Z',
      '2026-07-20T12:30:00',
      'Incomplete',
      true,
    ],
    ['the back end says so', '2026-07-20T11:00:00Z', '2026-07-20T12:30:00', 'Expired', true],
  ])('when %s, the order says whether it has expired', (_, header, expiry, state, hasExpired) => {
    noteBackEndTime(header);
    expect(anOrder({ expiry, state }).hasExpired()).toBe(hasExpired);
    // Notes the phone's own time again, so that the header of this row does not carry over into
    // later tests.
    noteBackEndTime(new Date());
  });

  // A window of 9 is stored as 8 and opens 7 days before 20 August. A window of 1 is stored as 0,
  // which counts as missing, so the default applies, as in the next two rows, and opens 8 days
  // before. For a journey tomorrow that day is already past, so today is used.
  it.each([
    ['a window of 9 days', { collectionWindowDays: 9 }, '2026-08-20', '2026-08-13'],
    ['a window of 1 day', { collectionWindowDays: 1 }, '2026-08-20', '2026-08-12'],
    ['no window', { collectionWindowDays: null }, '2026-08-20', '2026-08-12'],
    ['no delivery', null, '2026-08-20', '2026-08-12'],
    ['a journey tomorrow', null, '2026-07-21', '2026-07-20'],
    ['a journey after the clocks change', null, '2026-10-27', '2026-10-19'],
  ])('collection opens, with %s', (_, delivery, day, opens) => {
    // Ten past midnight in London is still the day before in UTC during summer, so a day taken
    // from UTC would come out one too early.
    const outwardJourney = aJourney(`${day}T00:10:00`, `${day}T01:00:00`);
    const order = anOrder({
      delivery,
      trips: [aTrip({ outwardSingle: aFare({ outwardJourney }) })],
    });
    expect(london(order).format('yyyy-MM-dd HH:mm')).toBe(`${opens} 00:00`);
  });

  it('collection starts today if there is no journey', () => {
    expect(london(anOrder({ trips: [] })).formatDate()).toBe('2026-07-20');
  });
});

describe('refunds', () => {
  const ticket = (refunded: boolean, refundState = 'unknown') => aTicket({ refunded, refundState });

  // The empty list needs its own row, because a plain check that every ticket is refunded would
  // hold for it.
  it.each([
    [[], 'NOT_REFUNDED'],
    [[ticket(false), ticket(false)], 'NOT_REFUNDED'],
    [[ticket(false), ticket(true), ticket(false)], 'PARTIALLY_REFUNDED'],
    [[ticket(true), ticket(true)], 'FULLY_REFUNDED'],
  ] as const)('stand at %#: %s', (tickets, status) => {
    const order = anOrder({ trips: [aTrip({ outwardSingle: aFare({ tickets }) })] });
    expect(order.getOrderRefundStatus()).toBe(ORDER_REFUND_STATUS[status]);
    expect(order.isFullRefund).toBe(status === 'FULLY_REFUNDED');
  });

  it('include bus tickets in hasRefundableTicket only', () => {
    const bus = aFare({ tickets: [ticket(false, 'refundable')] });
    // The bus fare alone has a refundable ticket, which tells the two methods apart.
    const order = anOrder({
      trips: [aTrip({ outwardSingle: aFare(), plusBus: { outward: { origin: bus } } })],
    });
    expect(order.getIsOrderHasRefundableTicket()).toBe(false);
    expect(order.hasRefundableTicket()).toBe(true);
  });

  const paid = [{ amount: 1250 }];
  // PayPal rules out a refund when it stands beside vouchers, but not beside a card. In the record
  // the vouchers are called warrants.
  it.each([
    ['cards', { cards: paid }, true],
    ['hosted cards', { cards: [], hostedCards: paid }, true],
    ['vouchers', { warrants: paid }, true],
    ['vouchers and PayPal', { warrants: paid, paypal: paid }, false],
    ['a card and PayPal', { cards: paid, paypal: paid }, true],
    ['PayPal', { paypal: paid }, false],
    ['nothing', undefined, false],
  ])('go back to %s: %#', (_, payments, hasRefundablePaymentType) => {
    expect(anOrder({ payments }).hasRefundablePaymentType()).toBe(hasRefundablePaymentType);
  });
});

it('uses hosted cards as card payments if there are no others', () => {
  const hosted = { amount: 1250, cardPan: '1234' };
  const order = anOrder({ payments: { hostedCards: [hosted] } });
  expect(order.getCardPayment()).toEqual(hosted);
  expect(order.payments?.hasNonHostedCards()).toBe(false);
  expect(order.payments?.hasPaypalPayment()).toBe(false);
});

it.each([
  ['00001', 'isSmartcard'],
  ['00003', 'isPrintTicket'],
  ['00005', 'isCollectAtStation'],
  ['00006', 'isETicket'],
  ['00007', 'isQorb'],
  ['00009', 'isPostalTicket'],
] as const)('delivered by %s, %s alone holds', (fulfilmentMethod, holding) => {
  const order = anOrder({ delivery: { fulfilmentMethod } });
  const tests = [
    'isSmartcard',
    'isPrintTicket',
    'isCollectAtStation',
    'isETicket',
    'isQorb',
    'isPostalTicket',
  ] as const;
  // Exactly one test may hold, so two methods that answered to the same code would fail here.
  expect(tests.filter((test) => order[test]())).toEqual([holding]);
  expect(anOrder()[holding]()).toBe(false);
});

it.each([
  ['one ticket', [aTrip()], false],
  ['two tickets', [aTrip({ outwardSingle: aFare({ tickets: [aTicket(), aTicket()] }) })], true],
  ['a bus', [aTrip({ return: aFare(), plusBus: { outward: { origin: aFare() } } })], true],
  ['two trips', [aTrip(), aTrip()], true],
])('on smartcards, %s needs more than one: %#', (_, trips, isMultiSmartcard) => {
  const delivery = { fulfilmentMethod: '00001' };
  expect(anOrder({ delivery, trips }).isMultiSmartcard()).toBe(isMultiSmartcard);
  // The same trips without a smartcard delivery give false, however many tickets they hold.
  expect(anOrder({ trips }).isMultiSmartcard()).toBe(false);
});

it('is collected once every trip is printed; smartcards never are', () => {
  const printed = { outwardSingle: aFare({ tickets: [aTicket({ printed: true })] }) };
  const collected = (...trips: unknown[]) =>
    anOrder({ delivery: { fulfilmentMethod: '00005' }, trips }).isCollected();
  expect(collected(aTrip(printed))).toBe(true);
  expect(collected(aTrip(printed), aTrip())).toBe(false);
  // The second trip has a printed ticket too; its itso flag alone keeps the order uncollected.
  expect(collected(aTrip(printed), aTrip(printed, { itso: true }))).toBe(false);
});

it('finds fares, fees and the first departure', () => {
  const trip = (id: number, day: string) =>
    aTrip({
      outwardSingle: aFare({
        id: day,
        tickets: [aTicket({ id })],
        outwardJourney: aJourney(`${day}T10:00:00`, `${day}T11:00:00`),
      }),
    });
  // The later trip comes first, and the sundries start with a null and an entry that is not the
  // booking fee, so neither lookup can pass by taking the first element.
  const order = anOrder({
    trips: [trip(1, '2026-07-02'), trip(2, '2026-07-01')],
    sundries: [null, { code: 55555, price: -100 }, { code: 91354, price: 150 }],
  });
  expect(order.getFareByTicketId(2)?.id).toBe('2026-07-01');
  expect(order.getFareByTicketId(3)).toBeUndefined();
  expect(order.getEarliestDepartureDate()?.formatDate()).toBe('2026-07-01');
  expect(order.getBookingFeePrice()).toBe(150);
  expect(anOrder().getBookingFeePrice()).toBe(0);
});

it('counts passengers for each trip separately', () => {
  const child = aTrip({ outwardSingle: aFare({ tickets: [aTicket({ adults: 0, children: 1 })] }) });
  // There are two people in all but one on each trip, so no trip has many passengers.
  const alone = anOrder({ trips: [aTrip(), child] });
  expect([alone.hasManyPassengers(), alone.hasChildren()]).toEqual([false, true]);
});
