/*
 * Checks the texts of all tenants and the formatter that fills them in. One test walks through
 * each tenant's whole dictionary and collects faults, helped by a proxy that has a value for every
 * placeholder and notes which names are asked for. The others compare single texts with fixed
 * values, or pass a fallback text under an id that has none, which lets them try the syntax
 * without touching a dictionary.
 */
import { createElement } from 'react';
import { AppTenants } from '@/config/tenants';
import { generateDictionary, type MessageId } from './dictionary';
import { asMessageId, createFormatMessage, type MessageValues } from './formatMessage';

/**
 * Without a tenant this formats the shared texts alone.
 */
const formatterOf = (tenant?: string) => createFormatMessage(generateDictionary(tenant));

/** Provides a value for every placeholder and records which ones were read. */
const anyValues = (value: MessageValues[string], asked = new Set<string>()) =>
  new Proxy<MessageValues>(
    {},
    {
      // `add` returns the set, which is truthy, so every name is noted and reported as present in
      // one step.
      has: (_, name) => Boolean(asked.add(String(name))),
      get: () => value,
    },
  );

/**
 * Tries several values because a placeholder inside a plural or select branch may be read only
 * when a value picks that branch. All runs add to the same set.
 */
const placeholdersOf = (tenant: string | undefined, id: MessageId) => {
  const asked = new Set<string>();
  for (const value of [true, false, 0, 1, 2, null, undefined]) {
    formatterOf(tenant)(id, anyValues(value, asked));
  }
  return asked;
};

/**
 * Returns a description of what is wrong with a text, or undefined if it can be shown.
 */
const faultOf = (tenant: AppTenants, id: MessageId, text: string) => {
  if (text === '') return 'empty';
  if (text === id) return 'its own id';
  const otherBrand = Object.values(AppTenants).find(
    (other) => other !== tenant && text.toLowerCase().includes(other),
  );
  // Some texts list all tenants of the group, and a Kelvora journey is called that in every app.
  const mayNameOthers = text.includes('Harvale Lines') || id === 'commonJourneyItem.kv';
  // The flag `kelvoraOnly` contains a tenant's name itself, so a text that uses it would otherwise
  // be reported for naming another brand.
  if (otherBrand && !mayNameOthers && !text.includes('kelvoraOnly')) return `names ${otherBrand}`;
  try {
    // Undefined for an id that only some tenants have; there is then no shared text to compare
    // with, and no placeholder counts as strange.
    const shared = generateDictionary()[id] && placeholdersOf(undefined, id);
    const strange = [...placeholdersOf(tenant, id)].find((name) => shared && !shared.has(name));
    // A tenant's text may ask for its own flag, such as `velmoorOnly` for Velmoor, even if the
    // shared text does not.
    const ownFlag = strange === `${tenant}Only`;
    return strange && !ownFlag ? `asks for ${strange}, which no screen gives` : undefined;
  } catch (error) {
    // A text that the formatter refuses becomes a fault like the others, so the remaining texts
    // are still checked.
    return String(error);
  }
};

it.each(Object.values(AppTenants))('every text of %s can be shown', (tenant) => {
  const faults = Object.entries(generateDictionary(tenant)).flatMap(([id, text]) => {
    const fault = faultOf(tenant, asMessageId(id), text);
    return fault ? [`${id}: ${fault}`] : [];
  });
  // Comparing the whole list makes a failure name all the texts at fault, not just the first.
  expect(faults).toEqual([]);
});

/**
 * Rows without a tenant are read with the texts of `kelvora`.
 */
type Case = [id: MessageId, values: MessageValues | undefined, text: string, tenant?: AppTenants];

it.each<Case>([
  ['stationsAutocomplete.sr.results', { count: 0 }, 'No results found'],
  ['stationsAutocomplete.sr.results', { count: 1 }, '1 result found'],
  ['stationsAutocomplete.sr.results', { count: 12 }, '12 results found'],
  ['planScreen.widget.sr.railCard.label', { label: 'Railcards', number: undefined }, 'Railcards. '],
  ['planScreen.widget.sr.railCard.label', { label: 'Railcards', number: 2 }, 'Railcards. 2 added'],
  [
    'drc.ordering.oneYearPrice.sr',
    { railcardName: 'a Senior Railcard', price: 30, originalPrice: null, save: 0 },
    expect.not.stringContaining('riginal price'),
  ],
  ['ticketsScreen.product.flexi.untilDays', { days: 1 }, 'You can activate in 1 day'],
  ['ticketsScreen.product.flexi.untilDays', { days: 3 }, 'You can activate in 3 days'],
  ['planScreen.results.service.delayed', { mins: 0 }, 'No delay, '],
  ['planScreen.results.service.delayed', { mins: 1200 }, '1,200 mins delay, '],
  ['homeScreen.sr.logo', undefined, '{brand} app, image'],
  ['homeScreen.sr.logo', { brand: "O'Hara's {x} <b>" }, "O'Hara's {x} <b> app, image"],
  ['homeScreen.sr.logo', { brand: 1234.5 }, '1234.5 app, image'],
  ['homeScreen.sr.logo', { brand: null }, ' app, image'],
  [
    'plan.delivery.collectionMethod.sr',
    { collectionMethod: 'eTicket', isFree: true, selected: false },
    'eTicket, free, tap to select.',
  ],
  ['bestFareFinderWidget.journeyTime', minutesOf(1, 5), '1 hour 5 minutes'],
  ['bestFareFinderWidget.journeyTime', minutesOf(2, 0), '2 hours'],
  ['bestFareFinderWidget.journeyTime', minutesOf(0, 45), '45 minutes'],
  ['stepFreeModal.quindle.text', undefined, 'stepFreeModal.quindle.text'],
  ['commonJourneyItem.vm', undefined, 'commonJourneyItem.vm'],
  ['commonJourneyItem.vm', undefined, 'Velmoor services only', 'velmoor'],
  ['stepFreeModal.passengerAssistFrom', undefined, 'Passenger Assist form', 'quindle'],
  ['stepFreeModal.passengerAssistFrom', undefined, 'Assisted Travel form', 'fennavar'],
  ['drc.presentation.issuedWay', undefined, 'KELVORA'],
  ['drc.presentation.issuedWay', undefined, 'PEMBERLO', 'pemberlo'],
  [
    'screens.register3.checkbox.productsAndPromotions',
    undefined,
    'Promotions, products, services and rewards',
    'quindle',
  ],
  [
    'screens.register3.checkbox.productsAndPromotions',
    undefined,
    'Days out inspiration and exclusive promotions',
    'orvane',
  ],
])('%s with %j reads "%s"', (id, values, text, tenant = 'kelvora') => {
  // `toEqual` is needed for the row that expects a text not to contain something; `toBe` would
  // compare the matcher object itself. That row leaves out the first letter of "original", so it
  // catches the word with a capital or a small one.
  expect(formatterOf(tenant)(id, values)).toEqual(text);
});

/**
 * A function declaration, so the table above can already call it. `minutesOf(2, 0)` switches the
 * minutes off and reads "2 hours"; with 0 hours the number is an empty string and its flag is
 * false.
 */
function minutesOf(hours: number, minutes: number) {
  return {
    journeyLengthHours: hours || '',
    journeyLengthHoursEnabled: hours > 0,
    journeyLengthMinutes: minutes,
    journeyLengthMinutesEnabled: minutes > 0,
  };
}

// An empty fallback counts as given and yields an empty text. Only without a fallback does the id
// itself appear, here for an id that some tenants have but the shared texts lack.
it('shows the fallback, with its values, for an id without a text', () => {
  const formatMessage = formatterOf();
  expect(formatMessage(asMessageId('api.error.odd'), { n: 2 }, 'Odd {n}')).toBe('Odd 2');
  expect(formatMessage(asMessageId('tickettype.ZZZ'), undefined, '')).toBe('');
  expect(formatMessage('configureHomeScreen.widget.routes.label')).toBe(
    'configureHomeScreen.widget.routes.label',
  );
});

// This differs from passing no values at all, which leaves "{brand}" standing in the text, as a
// row above shows.
it('throws if a value for the text is missing', () => {
  expect(() => formatterOf()('homeScreen.sr.logo', { name: 'x' })).toThrow('brand');
});

// With an element among the values the result is a list of parts in their order, not one string.
it('replaces placeholders with elements', () => {
  const measure = createElement('b', null, '70cm');
  const parts = formatterOf()(asMessageId('none'), { measure }, 'Up to {measure} wide');
  expect(parts).toEqual(['Up to ', expect.objectContaining({ type: 'b' }), ' wide']);
});

// In a plural, `#` is the number with separators, so 1234.5 gives "1,234.5 days", and `=0` matches
// exactly. Inside a nested select or outside the plural, `#` stays as written: "#{n}" gives "#2".
// The value "constructor" must reach `other`, although every plain object inherits a property of
// that name.
it.each([
  ['{n, plural, =0 {none} one {# day} other {# days}}', { n: 0 }, 'none'],
  ['{n, plural, =0 {none} one {# day} other {# days}}', { n: 1 }, '1 day'],
  ['{n, plural, =0 {none} one {# day} other {# days}}', { n: 1234.5 }, '1,234.5 days'],
  [
    "{ n,plural,other{it's {on, select, true{#{n}} other{}}} } #1",
    { n: 2, on: true },
    "it's #2 #1",
  ],
  ['{n, select, 1 {one} other {{n}}}', { n: 'constructor' }, 'constructor'],
])('reads %s with %j as "%s"', (text, values, expected) => {
  expect(formatterOf()(asMessageId('none'), values, text)).toBe(expected);
});

// Covers braces that do not pair up, an unknown kind of placeholder and a branch without braces.
// The select with only a branch for 1 is refused even though the value is 1, because `other` is
// required.
it.each([
  'to {n',
  'to n}',
  '{n, date}',
  '{n, select, 1 one}',
  '{n, select, 1 {one}}',
  '{n, plural, one {#} other {#}',
])('refuses the faulty text %s', (text) => {
  // The error has to contain the text itself, so that a faulty one can be found among all the
  // others.
  expect(() => formatterOf()(asMessageId('none'), { n: 1 }, text)).toThrow(text);
});
