/*
 * Checks when a new set of trips counts as the same purchase as one already paid for, and which
 * card payment errors are worth reporting. Fixtures build both sides, so each case varies only
 * what its title names.
 */
import { compareTrips } from './orderComparisons';
import { aFare, aJourney, aTicket, aTrip, waterloo } from './orderFixtures';
import { shouldLogPay360Error } from './pay360Errors';

/**
 * The arrival is fixed at 12:00, so two of these fares differ only in departure and in being an
 * advance fare.
 */
const fareAt = (departure: string, isAdvance = false) =>
  aFare({
    ticketTypeCode: { code: 'SDS', isAdvance },
    outwardJourney: aJourney(departure, '2026-07-01T12:00:00'),
  });
const atTen = '2026-07-01T10:00:00';
const atHalfPast = '2026-07-01T10:30:00';
const singles = { outwardSingle: aFare(), returnSingle: aFare() };

// The two cases by another train show the rule for times: 10:00 against 10:30 still matches for an
// ordinary single but not for an advance one. The last cases cover types that never match, even
// against an equal trip.
it.each([
  ['the same single', { outwardSingle: aFare() }, { outwardSingle: aFare() }, true],
  [
    'a single by another train',
    { outwardSingle: fareAt(atTen) },
    { outwardSingle: fareAt(atHalfPast) },
    true,
  ],
  [
    'an advance single by the same train',
    { outwardSingle: fareAt(atTen, true) },
    { outwardSingle: fareAt(atTen, true) },
    true,
  ],
  [
    'an advance single by another train',
    { outwardSingle: fareAt(atTen, true) },
    { outwardSingle: fareAt(atHalfPast, true) },
    false,
  ],
  [
    'an advance single in place of another',
    { outwardSingle: fareAt(atTen) },
    { outwardSingle: fareAt(atTen, true) },
    false,
  ],
  [
    'another origin',
    { outwardSingle: aFare() },
    { outwardSingle: aFare({ origin: waterloo }) },
    false,
  ],
  [
    'first class',
    { outwardSingle: aFare() },
    { outwardSingle: aFare({ ticketTypeCode: { isFirstClass: true } }) },
    false,
  ],
  [
    'more passengers',
    { outwardSingle: aFare() },
    { outwardSingle: aFare({ tickets: [aTicket(), aTicket()] }) },
    false,
  ],
  ['the same return', { return: aFare() }, { return: aFare() }, true],
  ['two singles in place of a return', { return: aFare() }, singles, false],
  ['the same two singles', singles, singles, true],
  ['two singles after the way back alone', { returnSingle: aFare() }, singles, false],
  ['the way back alone', { returnSingle: aFare() }, { returnSingle: aFare() }, false],
  ['the same season', { season: aFare() }, { season: aFare() }, true],
  ['the same known fare', { fareOnly: aFare() }, { fareOnly: aFare() }, true],
  [
    'the same day pass',
    { return: aFare({ ticketTypeCode: { code: 'SDP' } }) },
    { return: aFare({ ticketTypeCode: { code: 'SDP' } }) },
    false,
  ],
])('buys again, with %s: %#', (_, paid, current, isSame) => {
  // The paid trips go first and the current ones second; the comparison is not symmetric by
  // design, so keep this order.
  expect(compareTrips([aTrip(paid)], [aTrip(current)])).toBe(isSame);
});

it('compares trip by trip', () => {
  const back = aTrip({ return: aFare() });
  // Two empty lists are equal, as there is no pair that could differ.
  expect(compareTrips([], [])).toBe(true);
  expect(compareTrips([aTrip(), aTrip()], [aTrip()])).toBe(false);
  expect(compareTrips([aTrip(), back], [aTrip(), back])).toBe(true);
  // The same two trips in another order do not match, because trips are paired by position.
  expect(compareTrips([aTrip(), back], [back, aTrip()])).toBe(false);
});

// A missing or empty message, a cancellation by the user and a declined payment are not reported.
// The cancellation carries a number at its end, so that case also covers a message with extra text
// around the known words.
it.each([
  [undefined, false],
  ['', false],
  ['Error: User cancelled 3DS process (12)', false],
  ['Payment could not be completed. Declined by upstream processor.', false],
  ['Unknown card', true],
])('reports the card payment error "%s": %s', (message, isLogged) => {
  expect(shouldLogPay360Error(message)).toBe(isLogged);
});
