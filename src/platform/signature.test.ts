import { createHmac } from 'node:crypto';
import { sign } from './signature';

test.each([
  ['short', 'a key'],
  ['longer than a block', 'key '.repeat(30)],
  ['not plain letters', 'clé £'],
])('signs with a key that is %s', async (_, secret) => {
  const text = '12345678901234567807B0F353-041423246200520211030';
  expect(await sign(text, secret)).toBe(createHmac('sha256', secret).update(text).digest('base64'));
});
