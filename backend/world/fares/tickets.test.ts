import { sellTickets } from './tickets';

const wednesday = (hour: number) => ({ date: '2026-07-01', minute: hour * 60 });
const saturday = { date: '2026-07-04', minute: 8 * 60 };
const noon = wednesday(12);

/** The prices in pence, each with its railcard, for an adult fare of 3000. */
test.each([
  ['children pay half', 1, 1, [], noon, ['3000', '1500']],
  ['one adult of two has a 16-25', 2, 0, ['YNG'], noon, ['YNG 2000', '3000']],
  ['each has one', 2, 0, ['YNG', 'TST'], noon, ['YNG 2000', 'TST 2000']],
  ['a Senior is not for the morning peak', 1, 0, ['SRN'], wednesday(8), ['3000']],
  ['nor does that count on Saturdays', 1, 0, ['SRN'], saturday, ['SRN 2000']],
  ['Two Together needs two', 1, 0, ['2TR'], noon, ['3000']],
  ['and covers both', 3, 0, ['2TR'], noon, ['2TR 2000', '2TR 2000', '3000']],
  ['Family & Friends needs a child', 2, 0, ['FAM'], noon, ['3000', '3000']],
  ['who saves most', 2, 1, ['FAM'], noon, ['FAM 2000', 'FAM 2000', 'FAM 600']],
  ['a 16-17 Saver halves', 1, 0, ['TSU'], noon, ['TSU 1500']],
  ['groups of three save a third', 3, 1, [], noon, ['GS3 2000', 'GS3 2000', 'GS3 2000', '1500']],
  ['but not with a railcard', 3, 0, ['YNG'], noon, ['YNG 2000', '3000', '3000']],
])('%s', (_, adults, children, railcards, departure, expected) => {
  const tickets = sellTickets(
    3000,
    { adults, children, railcards },
    { departure, isOffPeak: true },
  );
  expect(tickets.map(({ railcard, price }) => [railcard?.code, price].join(' ').trim())).toEqual(
    expected,
  );
});

test.each([
  [1500, 8, 1200],
  [1500, 12, 1000],
  [1100, 8, 1100],
])('a 16-25 ticket of %i pence at %i o’clock costs %i', (price, hour, expected) => {
  const party = { adults: 1, children: 0, railcards: ['YNG'] };
  expect(sellTickets(price, party, { departure: wednesday(hour) })[0]?.price).toBe(expected);
});
