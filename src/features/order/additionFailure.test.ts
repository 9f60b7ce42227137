/*
 * Pins which text a list of back end errors yields, whatever their order, including when none
 * applies.
 */
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { getLastErrorMessageId } from './additionFailure';

const full = { code: 12000, message: 'Sold out.' };
const tooMany = { code: 7001, message: 'Nine trips.' };
const used = { code: 0, message: 'This code is used.' };
const other = { code: 500, message: 'Oops.' };
const unknown = 'api.error.unknown';

// In the third row code 0 comes second, but the text is read from the first error: 'Oops.'.
test.each([
  [[tooMany, full], 'api.errors.code.noAvailability'],
  [[used, tooMany], 'api.errors.code.tripsLimit'],
  [[other, used], 'Oops.'],
  [[{ code: 0 }], unknown],
  [[other], unknown],
  [undefined, unknown],
])('the errors %j read as %s', (errors, text) => {
  expect(getLastErrorMessageId(new ApiErrorResponse({ errors }))).toBe(text);
});
