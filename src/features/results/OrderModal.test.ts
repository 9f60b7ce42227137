/*
 * Runs a table of error lists through `getLastErrorMessageId`, each row with the text it expects.
 * That text is a message id in some rows and an error's own message in another.
 */
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { getLastErrorMessageId } from './OrderModal';

const full = { code: 12000, message: 'Sold out.' };
const tooMany = { code: 7001, message: 'Nine trips.' };
const used = { code: 0, message: 'This code is used.' };
const other = { code: 500, message: 'Oops.' };
/**
 * Expected also when there is no list of errors at all.
 */
const cleared = 'planScreen.results.orderModal.error.body';

test.each([
  [[tooMany, full], 'api.errors.code.noAvailability'],
  [[used, tooMany], 'api.errors.code.tripsLimit'],
  [[other, used], 'Oops.'],
  [[{ code: 0 }], cleared],
  [[other], cleared],
  [undefined, cleared],
])('the errors %j read as %s', (errors, text) => {
  expect(getLastErrorMessageId(new ApiErrorResponse({ errors }))).toBe(text);
});
