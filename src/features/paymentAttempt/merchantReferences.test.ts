import { createHash } from 'node:crypto';
import { Config } from '@/config/Config';
import {
  createMerchantRef,
  getChangeoverIdFromMerchantRef,
  getChangeoverTransactionMerchantRef,
  getRailcardIdFromMerchantRef,
  getRailcardTransactionMerchantRef,
  getTransactionMerchantRef,
} from './merchantReferences';

beforeEach(() => {
  jest.replaceProperty(Config, 'nlc', '1234');
  jest.replaceProperty(Config, 'appTenant', 'kelvora');
  jest.replaceProperty(Config, 'apiUrl', 'https://test.example');
});

test.each([
  ['collection', '00005', '1234105-123', '1234105-123'],
  ['smartcard', '00001', '12341101-123', '12341011-123'],
  ['e-ticket', '00006', '1234106-123', '1234106-123'],
  ['Qorb', '00007', '1234106-123', '1234106-123'],
  ['no delivery', undefined, '1234106-123', '1234106-123'],
])('the reference of an order with %s', (_delivery, fulfilmentType, inProduction, elsewhere) => {
  const order = { fulfilmentType, orderId: '123' };
  expect(getTransactionMerchantRef({ ...order, isProduction: true })).toBe(inProduction);

  const hash = createHash('md5').update('https://test.example123').digest('hex').slice(0, 10);
  expect(getTransactionMerchantRef({ ...order, isProduction: false })).toBe(`${elsewhere}-${hash}`);
});

test('the other references, and the ids in them', () => {
  const changeover = getChangeoverTransactionMerchantRef({ changeoverId: '42' });
  const railcard = getRailcardTransactionMerchantRef({ railcardId: '77' });
  expect([changeover, railcard, createMerchantRef(1001)]).toEqual([
    '1234106-kelvora-ch-42',
    '1234106-kelvora-rc-77',
    'kelvora-1234-1001',
  ]);
  expect(getChangeoverIdFromMerchantRef(changeover)).toBe('42');
  expect(getRailcardIdFromMerchantRef(railcard)).toBe('77');
  expect(getChangeoverIdFromMerchantRef(railcard)).toBeUndefined();
  expect(getRailcardIdFromMerchantRef(undefined)).toBeUndefined();
});
