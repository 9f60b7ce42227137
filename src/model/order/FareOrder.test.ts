/*
 * Checks how ticket codes are classified and how a fare derives passengers, groups, prices and
 * validity from its tickets and journeys. The fixtures supply the defaults, so each test names
 * just the fields that matter to it. The expected values show that a default ticket has one adult,
 * no child and a price of 1250 pence.
 */
import { aFare, aTicket } from './orderFixtures';
import { TicketType } from './TicketType';

const networkCard = { code: 'NEW', name: 'Network Railcard' };

describe('ticket types', () => {
  // The near misses mark the limits of the patterns: OG8 is open golf, but OG5, OG12 and a bare OG
  // are not.
  it.each([
    ['SD1', ['isDayPass', 'isDayPassOffPeak']],
    ['SD4', ['isDayPass']],
    ['PB7', ['isPlusBus']],
    ['ODT', ['isReturnTravelcard']],
    ['14R', ['isRoversRangers', 'isAllLineRovers']],
    ['WM1', ['isRoversRangers', 'isNonFamilyRanger']],
    ['WM3', ['isRoversRangers', 'isFamilyRanger']],
    ['SVR', ['isOpenReturn']],
    ['OG8', ['isOpenGolf']],
    ['OG5', []],
    ['OG12', []],
    ['OG', []],
    ['0BI', ['isSmartCarnet']],
    ['SDS', []],
  ] as const)('%s is %j', (code, expected) => {
    const type = new TicketType({ code });
    const tests = [
      'isDayPass',
      'isDayPassOffPeak',
      'isPlusBus',
      'isReturnTravelcard',
      'isRoversRangers',
      'isAllLineRovers',
      'isFamilyRanger',
      'isNonFamilyRanger',
      'isOpenReturn',
      'isOpenGolf',
      'isSmartCarnet',
    ] as const;
    // The filter keeps the order of the tests array, so each expected list must follow it. Exact
    // equality also makes a row fail when a further test starts to match its code.
    expect(tests.filter((test) => type[test]())).toEqual(expected);
  });

  it('recognises rovers and rangers by name as well', () => {
    expect(new TicketType({ name: 'Rovers and Rangers' }).isRoversAndRangers()).toBe(true);
    // The code 14R does not help here, although it satisfies the similarly named isRoversRangers
    // above.
    expect(new TicketType({ code: '14R', name: 'Rover' }).isRoversAndRangers()).toBe(false);
  });

  it.each([
    [{ code: 'SDS' }, true],
    [{ code: 'SDS', isAdvance: true }, false],
    [{ code: 'PBD' }, false],
    [{ code: 'SD4' }, false],
    [{ code: 'MTR' }, false],
    [{ code: 'OG1' }, false],
    [undefined, true],
  ])('%j can be bought again: %s', (ticketTypeCode, isReorderable) => {
    expect(aFare({ ticketTypeCode }).isReorderable()).toBe(isReorderable);
  });
});

// The middle count of the flexi season is a real sum, the one child of the second ticket; adults
// and passengers are fixed at 1. For the other fare the adults are 2 + 1 and the passengers 3 + 1.
it.each([
  ['a flexi season', { isFlexi: true }, [1, 1, 1]],
  ['any other fare', {}, [3, 1, 4]],
])('%s counts its passengers', (_, ticketTypeCode, counts) => {
  const tickets = [aTicket({ adults: 2 }), aTicket({ adults: 1, children: 1 })];
  const fare = aFare({ ticketTypeCode, tickets });
  expect([fare.adults(), fare.children(), fare.passengers()]).toEqual(counts);
});

describe('tickets', () => {
  const fare = aFare({
    tickets: [
      aTicket({ id: 1 }),
      aTicket({ id: 2, refunded: true, refundState: 'refunded' }),
      aTicket({ id: 3, refundState: 'refundable' }),
      aTicket({ id: 4, railcard: networkCard, price: 825 }),
      aTicket({ id: 5, railcard: networkCard, price: 825 }),
      aTicket({ id: 6, railcard: { code: '' } }),
    ],
  });

  // Tickets 1 and 3 share a group although 3 is refundable, while the refunded ticket 2 stands
  // apart.
  it('are grouped if they look the same to the customer', () => {
    expect(
      fare
        .groupedTickets()
        .map((group) => [
          group.tickets.map(({ id }) => id),
          group.passengerAdultsNum,
          group.groupedPrice,
        ]),
    ).toEqual([
      [[1, 3], 2, 2500],
      [[2], 1, 1250],
      [[4, 5], 2, 1650],
      [[6], 1, 1250],
    ]);
  });

  it('are counted by railcard', () => {
    expect(fare.railcardCodes()).toEqual(['NEW', 'NEW']);
    expect(fare.getGroupedRailcards()).toEqual([{ ...networkCard, count: 2 }]);
  });

  it('have a total in pence and single prices in pounds', () => {
    // Four tickets at 1250 and two at 825 make 6650, so the refunded ticket is still in the total.
    expect(fare.getTotalPrice()).toBe(6650);
    expect(fare.getTotalPrice(fare.getRefundableTickets())).toBe(1250);
    expect(fare.tickets[0]?.getPrice()).toBe('12.50');
  });
});

it.each([
  ['0100', 'P1M'],
  ['0007', 'P7D'],
  ['0115', 'P1M15D'],
  ['1200', 'P12M'],
  ['0000', 'P'],
])('a validity of %s lasts %s', (validityPeriod, duration) => {
  expect(aFare({ outwardJourney: { validityPeriod } }).duration()).toBe(duration);
});

it('takes its validity from the return journey, if there is one', () => {
  const outwardJourney = { validTo: '2026-07-01T23:59:00' };
  const returnJourney = { validTo: '2026-07-31T23:59:00' };
  expect(aFare({ outwardJourney }).getValidTo()?.formatDate()).toBe('2026-07-01');
  expect(aFare({ outwardJourney, returnJourney }).getValidTo()?.formatDate()).toBe('2026-07-31');
});
