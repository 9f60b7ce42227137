/*
 * Checks rules between the constants that the compiler cannot see: screen names must not repeat,
 * keys built at run time must exist, oddly spelled texts must stay, and the form patterns must
 * accept and refuse the right input.
 */
import { EventsAnalytics } from './analyticsNames';
import { DOCUMENT_NUMBER_LENGTH, DRC_AGE_VALIDATION_TYPE } from './digitalRailcards';
import { Validation } from './forms';
import { MenuRoutes, Routes } from './routes';
import { JPResultsType } from './seasonTickets';

test('every screen has a unique name', () => {
  const names = [...Object.values(Routes), ...Object.values(MenuRoutes)];
  // `indexOf` finds the first copy, so only later copies pass the filter: a, b, a leaves a, and
  // the failure names the duplicate.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('every tab has an analytics event under its route name', () => {
  // The tabs are listed by hand, so a new tab is checked only once it is added here.
  const tabs = [Routes.HOME, Routes.PLAN, Routes.LIVE, Routes.TICKETS, Routes.MENU];
  for (const tab of tabs) {
    expect(EventsAnalytics).toHaveProperty(`TAP_${tab.toUpperCase()}`);
  }
});

test('every identity document has a number length', () => {
  for (const document of Object.values(DRC_AGE_VALIDATION_TYPE)) {
    // `replace` with a text removes just the first space, so a name of three words would keep its
    // second one in the key.
    expect(DOCUMENT_NUMBER_LENGTH).toHaveProperty(document.toLowerCase().replace(' ', ''));
  }
});

test.each([
  [Routes.TMJ_SELECT_DESTINATION, 'TMG_SELECT_DESTINATION'],
  [Routes.CREATE_ALERT_SUMMARY, 'create-aler-summary'],
  [Routes.PRIORITY_SEAT_PREGNANCY, 'priority-seat-pregancy'],
  [Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP, 'delay-repay-claim-paper--season-ticket-lookup'],
  [Routes.OCDR, 'ocdr'],
  [EventsAnalytics.TAP_TICKETS, 'Taps the Tickets icon '],
  [EventsAnalytics.TAP_ACCOUNT_ITEM, 'Taps My Account  menu item'],
  [EventsAnalytics.JOURNEY_NOT_LISTED_SELECTED, 'Selects my journey is not listed"'],
  [JPResultsType.MS1, '1 Month '],
])('%j keeps the odd spelling that others rely on', (value, expected) => {
  expect(value).toBe(expected);
});

test.each([
  ['postcode', 'SW1A 1AA', true],
  ['postcode', 'sw1a1aa', true],
  ['postcode', 'GIR 0AA', true],
  ['postcode', 'SW1A  1AA', true],
  ['postcode', 'SW1A 1CA', false],
  ['postcode', 'W1 1AA ', false],
  ['postcode', 'AAA1 1AA', false],
  ['cardHolderName', ' John  Smith ', true],
  ['cardHolderName', 'J S', true],
  ['cardHolderName', 'John', false],
  ['photoCardNumber', '', false],
  ['photoCardNumber', 'AB 12', false],
] as const)('%s: %j passes: %s', (pattern, text, passes) => {
  // One pattern object serves several rows, so it must not have the `g` flag, with which `test`
  // would resume from the previous match.
  expect(Validation[pattern].test(text)).toBe(passes);
});
