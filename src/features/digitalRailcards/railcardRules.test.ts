import { ServiceTime } from '@/model/ServiceTime';
import { validateDocumentNumber } from './documentNumber';
import { createDRCPayload } from './orderPayload';
import { noOrder } from './railcardOrder';
import type { CustomerDRC, DRCToBuy } from './railcardRecords';
import { getRailcardValidUntilText } from './railcardTexts';
import { sortDRCsList, sortDRCsToBuy } from './sortRailcards';

const passport = '1234567890GBR850101';

test.each([
  [
    'Passport',
    `${passport}9`,
    { isLengthValid: true, isDocumentValid: true, dobParsed: '1985-01-01' },
  ],
  ['Passport', `${passport}4`, { isLengthValid: true, isDocumentValid: false }],
  ['Passport', passport, { isLengthValid: false, dobParsed: '', age: 0 }],
  ['Passport', '1234567890GBR8501O19', { isDocumentValid: false }],
  [
    'Identity Card',
    '8501019M3001015GBR',
    { isLengthValid: true, isDocumentValid: true, dobParsed: '1985-01-01' },
  ],
  [
    'Driver License',
    'ABCDE962150AB9XY',
    { isLengthValid: true, isDocumentValid: true, dobParsed: '1990-12-15' },
  ],
  ['Driver License', 'ABCDE201012AB9XY', { dobParsed: '2022-01-01' }],
  ['Driver License', 'ABCDE201013AB9XY', { dobParsed: '1923-01-01' }],
  ['Library card', '1', { isLengthValid: false, isDocumentValid: false, dobParsed: '', age: 0 }],
])('%s %s', (type, number, expected) => {
  expect(validateDocumentNumber(number, type)).toMatchObject(expected);
});

const here = { id: 'here', name: '', addedDate: '' };
const held = (id: number, state: CustomerDRC['state'], more: Partial<CustomerDRC> = {}) =>
  ({ id, state, ...more }) as CustomerDRC;

test('the customer sees the favourite first, then what is on this phone', () => {
  const railcards = [
    held(1, 'Blocked'),
    held(2, 'Pending'),
    held(3, 'Expired', { isFavourite: true }),
    held(4, 'Active'),
    held(5, 'Active', { device2: here }),
    held(6, 'Active', { isFavourite: true }),
    held(7, 'Failed'),
  ];
  expect(sortDRCsList(railcards, here).map(({ id }) => id)).toEqual([6, 5, 4, 3, 1]);
});

test('railcards on sale have an order, unknown ones no place in it', () => {
  const codes = ['FAM', 'YNG', 'ABC', 'YNG'];
  const onSale = codes.map((railcardCode, id) => ({ railcardCode, id }) as unknown as DRCToBuy);
  expect(sortDRCsToBuy(onSale).map(({ id }) => id)).toEqual([1, 3, 0]);
});

test.each([
  ['a new one', undefined, '1Y', '19 Dec 2027'],
  ['the renewal of a running one', '2027-03-01 00:00:00', '3Y', '01 Mar 2030'],
  ['the renewal of one that is over', '2026-11-30 23:59:59', '1Y', '19 Dec 2027'],
  ['one of unknown length', undefined, undefined, '19 Dec 2029'],
] as const)('%s is valid from its day on', (_case, oldValidUntil, selectedYearsLength, text) => {
  const todayDate = new ServiceTime('2026-12-20T10:00:00');
  expect(getRailcardValidUntilText({ oldValidUntil, selectedYearsLength, todayDate })).toBe(text);
});

test.each([
  ['YNG', undefined, true],
  ['2TR', undefined, false],
  ['SRN', '7', false],
  ['FAM', '7', true],
] as const)('%s, renewing %s: the last document goes along: %s', (railcardCode, old, isSent) => {
  const payload = createDRCPayload({
    ...noOrder,
    customerId: 1,
    document: { documentType: 'Passport', documentNumber: '99' },
    selectedRailcard: { ...noOrder.selectedRailcard, railcardCode },
    oldRailcardId: old,
  });
  expect(payload.documentNumber).toBe(isSent ? '99' : undefined);
  expect(payload).toMatchObject({ secondaryFirstName: '', secondaryPhotoUri: null });
});
