/*
 * Checks which addresses the web view loads itself and which go to `openUrl`, with Config filled
 * with made-up domains and `openUrl` mocked. `isOperatorPage` is tested directly first, then
 * through `handleExternalLinks`, which also weighs the kind of navigation. The tests share one
 * module-level memory of the address opened last, so each must let its 500 ms run out on the fake
 * clock before the next one opens the same address.
 */
import { Config } from '@/config/Config';
import { openUrl } from '@/services/links';
import { handleExternalLinks } from './externalLinks';
import { isOperatorPage } from './operatorPages';

jest.mock('@/services/links', () => ({ openUrl: jest.fn() }));

const shown = 'https://amend.example/orders/12';
beforeAll(() => {
  // `isOperatorPage` reads Config on each call, so values assigned after the import still count.
  // The local http page needs two of them: `apiUrl` lets it pass without https (the port is
  // ignored), and `autoDRDomain` makes its host one of the operator's. The undefined domain must
  // simply be skipped.
  Object.assign(Config, {
    apiUrl: 'http://127.0.0.1:4010',
    bookingEngineDomain: 'tickets.kelvora.example',
    journeyPlannerDomain: 'kelvora.example',
    autoDRDomain: '127.0.0.1',
    liveDepartureDomain: undefined,
  });
  jest.useFakeTimers();
});
beforeEach(() => jest.mocked(openUrl).mockClear());

test.each([
  ['https://kelvora.example/', true],
  ['https://tickets.kelvora.example/in-app?from=https://other.example', true],
  ['https://www.kelvora.example', true],
  ['https://amend.example', true],
  ['http://127.0.0.1:4010/web/orders', true],
  ['http://kelvora.example/', false],
  ['https://other.example/kelvora.example', false],
  ['https://other.example/?to=https://kelvora.example/', false],
  ['https://kelvora.example.other.example/', false],
  ['https://notkelvora.example/', false],
  ['https://kelvora.example@other.example/', false],
  ['https://other.example\\@kelvora.example/', false],
  ['null', false],
  ['', false],
])('%s is a page of the operator: %s', (address, isOperators) => {
  expect(isOperatorPage(address, shown)).toBe(isOperators);
});

test('only development builds have pages without encryption', () => {
  // The same address passes in the table above, where the environment type has to be DEV. With
  // PROD it is refused for its protocol before any domain is compared.
  const type = jest.replaceProperty(Config, 'environmentType', 'PROD');
  expect(isOperatorPage('http://127.0.0.1:4010/web/orders', shown)).toBe(false);
  type.restore();
});

const outside = 'https://other.example/kelvora.example';
// Only a click is held to the operator's sites. Redirects and loads of an unknown kind stay in the
// web view wherever they lead, while `tel:` leaves it even without a click because it is no web
// address.
test.each([
  ['a link to the operator', 'https://kelvora.example/help', 'click', true],
  ['a link elsewhere', outside, 'click', false],
  ['a page that moves on by itself', outside, 'other', true],
  ['a load of an unknown kind', outside, undefined, true],
  ['a phone number', 'tel:02079460011', 'other', false],
])('%s', (_case, address, navigationType, isLoaded) => {
  expect(handleExternalLinks(address, navigationType, shown)).toBe(isLoaded);
  expect(jest.mocked(openUrl).mock.calls).toEqual(isLoaded ? [] : [[address]]);
  // Lets the repeat guard forget the address. Otherwise the next test, which opens `outside`
  // again, would have its first press dropped as a repeat.
  jest.runAllTimers();
});

test('one press opens one page', () => {
  // A missing address is refused without opening anything, so it adds nothing to the count below.
  expect(handleExternalLinks(undefined, 'click', shown)).toBe(false);
  handleExternalLinks(outside, 'click', shown);
  handleExternalLinks(outside, 'click', shown);
  expect(openUrl).toHaveBeenCalledTimes(1);
  // The guard runs from the first press, as a dropped repeat starts no new timer. At exactly 500
  // ms the address is forgotten and may open again.
  jest.advanceTimersByTime(500);
  handleExternalLinks(outside, 'click', shown);
  expect(openUrl).toHaveBeenCalledTimes(2);
});
