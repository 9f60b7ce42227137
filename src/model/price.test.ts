import { getFormattedPrice, getPriceParts, getPriceUtil } from './price';

it.each([
  [0, '£0.00'],
  [5, '£0.05'],
  [99, '£0.99'],
  [100, '£1.00'],
  [1234, '£12.34'],
  [123456789, '£1234567.89'],
])('writes %i pence as %s', (pence, text) => {
  expect(getFormattedPrice(pence)).toBe(text);
  expect(`£${getPriceUtil(pence)}`).toBe(text);
});

it.each([undefined, null])('counts %s as nothing', (pence) => {
  expect(getPriceParts(pence)).toEqual({ whole: '0', decimal: 0 });
  expect(getFormattedPrice(pence)).toBe('£0.00');
});
