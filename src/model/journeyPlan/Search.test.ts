/*
 * Checks the request that Search builds and the searches it derives for earlier, later and live
 * results. The clock is fixed at 10:00 on the day of the fixtures, since both the start of a range
 * and the limit on going back depend on the current time. Small helpers turn clock times into
 * records, and the tests read most expected values as times on that day.
 */
import { AppTenants } from '@/config/tenants';
import { guildford, waterloo } from '../order/orderFixtures';
import { ServiceTime } from '../ServiceTime';
import { aJourney, aService } from './journeyPlanFixtures';
import { Search } from './Search';
import { Services } from './Services';

const today = (clock: string) => `2026-07-01T${clock}:00`;
const aWindow = (clock: string, arriveDepart = 'Depart') => ({
  datetime: today(clock),
  arriveDepart,
});
const aSearch = (fields: object = {}) =>
  new Search({
    origin: guildford,
    destination: waterloo,
    outboundTimeband: aWindow('11:00'),
    ...fields,
  });
const aReturnSearch = (outward: string, inward: string) =>
  aSearch({
    ticketType: 'Return',
    outboundTimeband: aWindow(outward),
    returnTimeband: aWindow(inward),
  });
/**
 * The round trip through JSON drops undefined values and turns times into strings, so the tests
 * see what would be sent.
 */
const getBody = (search: Search, tenant: AppTenants = AppTenants.KELVORA) =>
  JSON.parse(JSON.stringify(search.getRequestBody(tenant)));
const range = (start: string, end: string, arriveDepart = 'Depart') => ({
  rangeStart: today(start),
  rangeEnd: today(end),
  arriveDepart,
});

// The expected ranges below hold only for this time; real timers return after each test.
beforeEach(() => jest.useFakeTimers({ now: new ServiceTime(today('10:00')).toDate() }));
afterEach(() => jest.useRealTimers());

describe('the request', () => {
  it('leaves out undefined values', () => {
    // The 50 is ignored and the fixed number of journeys is sent. Null values survive in the JSON,
    // unlike undefined ones.
    expect(getBody(aSearch({ numJourneys: 50 }))).toEqual({
      origin: '5631',
      destination: '5598',
      outward: range('11:00', '14:00'),
      openReturn: false,
      adults: 1,
      children: 0,
      disableGroupSavings: false,
      numJourneys: 5,
      showCheapest: false,
      doRealTime: false,
      keepAllZoneFares: false,
      filterFares: true,
      preferences: { avoid: null, via: null },
      channel: 'app',
    });
  });

  it("contains the customer's choices", () => {
    const railcards = [
      { code: 'YNG', quantity: 2 },
      { code: 'SRN', quantity: 1 },
    ];
    // An open return sets a flag in the request, and the quantity of 2 repeats the first
    // railcard's code.
    const search = aSearch({ ticketType: 'Open return', via: waterloo, customerId: 7, railcards });
    expect(getBody(search, AppTenants.PEMBERLO)).toMatchObject({
      customerId: 7,
      openReturn: true,
      preferences: { avoid: null, via: ['5598'] },
      railcards: ['YNG', 'YNG', 'SRN'],
      serviceProviders: ['pb'],
    });
  });

  // A window lasts three hours, and only its start is cut off. At 10:00 the earliest start is
  // 06:01 with loadEarlier and 10:00 without. A window from 05:00 thus keeps its end at 08:00 in
  // both cases.
  it.each([
    ['reaches back four hours less a minute', aWindow('05:00'), true, range('06:01', '08:00')],
    ['begins in the past', aWindow('09:00'), true, range('09:00', '12:00')],
    ['begins now', aWindow('09:00'), false, range('10:00', '12:00')],
    ['ends before it begins', aWindow('05:00'), false, range('10:00', '08:00')],
    ['ends at the arrival', aWindow('15:00', 'Arrive'), true, range('12:00', '15:00', 'Arrive')],
  ])('%s', (_, outboundTimeband, loadEarlier, outward) => {
    expect(getBody(aSearch({ outboundTimeband, loadEarlier })).outward).toEqual(outward);
  });

  // The 15 minutes count from the requested 09:00, not from the 10:00 to which the outward range
  // is cut. The return range therefore starts at 09:15 instead of 09:05.
  it('looks for return journeys from 15 minutes after the outward time', () => {
    const search = aReturnSearch('09:00', '09:05');
    expect(getBody(search)).toMatchObject({
      outward: range('10:00', '12:00'),
      return: range('09:15', '12:05'),
    });
  });
});

describe('another search', () => {
  const aPlan = (departure: string, arrival: string) =>
    new Services({
      result: {
        outward: [
          aService({ journey: aJourney({ departure: today(departure), arrival: today(arrival) }) }),
        ],
      },
    });

  // An arrival at 09:01 gives a window from 06:02 to 09:02, which starts three full hours ago and
  // is allowed. One at 08:59 would start at 06:00, four hours ago, so the search falls back to
  // departures from 09:30.
  it.each([
    ['before the first arrival', aPlan('12:00', '12:30'), aWindow('12:31', 'Arrive')],
    ['less than four hours back', aPlan('08:30', '09:01'), aWindow('09:02', 'Arrive')],
    ['no further back', aPlan('08:00', '08:59'), aWindow('09:30')],
    ['a window earlier without services', new Services(), aWindow('08:00')],
  ])('looks for earlier journeys: %s', (_, services, { datetime, arriveDepart }) => {
    const search = aSearch();
    const { outboundTimeband } = search.searchEarlier(services, 'outward');
    expect(outboundTimeband?.datetime?.formatISOForAPI()).toBe(datetime);
    expect(outboundTimeband?.arriveDepart).toBe(arriveDepart);
    // The search that was asked must stay as it was; the change belongs to the copy.
    expect(search).toEqual(aSearch());
  });

  it('looks for later journeys from the last departure on, or in the next window', () => {
    const search = aReturnSearch('11:00', '13:00');
    const later = search.searchLater(aPlan('13:00', '13:30'), 'outward');
    expect(later.outboundTimeband?.datetime?.formatISOForAPI()).toBe(today('13:00'));
    // Moving the outward time to 13:00 makes it equal to the return time, and equal times are not
    // valid.
    expect([search.isValid(), later.isValid()]).toEqual([true, false]);

    const back = search.searchLater(new Services(), 'inward');
    expect(back.returnTimeband?.datetime?.formatISOForAPI()).toBe(today('16:00'));
    // The direction that was not moved keeps the very same object.
    expect(back.outboundTimeband).toBe(search.outboundTimeband);
  });

  it('can ask for live times', () => {
    const live = aSearch().searchRealTime(true);
    // The copy has to remain a Search, or its methods could not be called again.
    expect(live).toBeInstanceOf(Search);
    expect([live.realTime, live.searchRealTime().realTime]).toEqual([true, false]);
  });
});
