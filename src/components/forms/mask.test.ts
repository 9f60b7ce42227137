import { applyMask, changeMasked, type Mask, placeholderOf } from './mask';

const digit = /\d/;
const digits = (count: number) => Array<RegExp>(count).fill(digit);
const expiry: Mask = [...digits(2), '/', ...digits(2)];
const group = ['-', ...digits(4)];
const smartcard: Mask = [...'123456', ...group, ...group, ...group];
const sortCode: Mask = [...digits(2), '-', ...digits(2), '-', ...digits(2)];

type Case = [text: string, mask: Mask | undefined, formatted: string, raw: string];

test.each<Case>([
  ['any text, as it is', undefined, 'any text, as it is', 'any text, as it is'],
  ['', expiry, '', ''],
  ['12', expiry, '12', '12'],
  ['1225', expiry, '12/25', '1225'],
  ['12/25', expiry, '12/25', '1225'],
  ['12/', expiry, '12', '12'],
  ['1 2 x 25 99', expiry, '12/25', '1225'],
  ['20-30-40', sortCode, '20-30-40', '203040'],
  ['7', smartcard, '123456-7', '7'],
  ['123456-7890-1', smartcard, '123456-7890-1', '78901'],
  ['123456-', smartcard, '', ''],
  ['123456 7890 1111 2222', smartcard, '123456-7890-1111-2222', '789011112222'],
  ['1999', smartcard, '123456-1999', '1999'],
  ['123456-1234-56', smartcard, '', ''],
])('"%s" in the mask', (text, mask, formatted, raw) => {
  expect(applyMask(text, mask)).toEqual({ formatted, raw });
});

test('a masked text can be typed and deleted digit by digit', () => {
  let text = '';
  const type = (next: string) => {
    text = changeMasked(text, next, smartcard).formatted;
    return text;
  };
  for (const character of '98765') type(text + character);
  expect(text).toBe('123456-9876-5');
  expect(type(text.slice(1))).toBe('123456-9876-5');
  expect(type(text.slice(0, -1))).toBe('123456-9876');
  while (text) type(text.slice(0, -1));
  expect(text).toBe('');
});

test('the placeholder shows the mask', () => {
  expect(placeholderOf(smartcard, 'X')).toBe('123456-XXXX-XXXX-XXXX');
});
