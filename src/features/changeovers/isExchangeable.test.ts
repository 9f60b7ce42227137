import { QorbStatus } from '@/config/qorbs';
import { isExchangeable } from './isExchangeable';

test.each([
  [QorbStatus.ACTIVE, true],
  [QorbStatus.REPLACED, false],
  [QorbStatus.CHANGED_OVER, false],
  [QorbStatus.REFUNDED, false],
])('a ticket that is "%s" can be exchanged: %s', (status, expected) => {
  expect(isExchangeable({ id: 1, canBeChangedOver: true, status })).toBe(expected);
});
