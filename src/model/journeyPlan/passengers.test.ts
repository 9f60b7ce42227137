/*
 * Checks that railcard quantities are summed, with a missing or empty list giving 0.
 */
import { getTotalGeneralTicketRailcards } from './passengers';

it.each([
  [undefined, 0],
  [[], 0],
  [[{ quantity: 2 }, { quantity: 1 }], 3],
])('counts the railcards of %j', (railcards, total) => {
  expect(getTotalGeneralTicketRailcards({ generalTicket: { railcards } })).toBe(total);
});
