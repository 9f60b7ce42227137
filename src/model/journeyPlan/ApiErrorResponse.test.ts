/*
 * Checks that `hasCode` finds a code anywhere in the list, sent as number or text, and answers
 * false when the list or body is missing or malformed.
 */
import { API_ERROR_CODES } from '@/config/apiErrors';
import { ApiErrorResponse } from './ApiErrorResponse';

it.each([
  [{ errors: [{ code: 1 }, { code: 12000 }] }, true],
  [{ errors: [{ code: '12000' }] }, true],
  [{ errors: [{ code: 7001 }] }, false],
  [{ errors: { message: 'odd' } }, false],
  [{}, false],
  [undefined, false],
])('%j says that nothing is available: %s', (body, hasCode) => {
  expect(new ApiErrorResponse(body).hasCode(API_ERROR_CODES.noAvailability)).toBe(hasCode);
});
