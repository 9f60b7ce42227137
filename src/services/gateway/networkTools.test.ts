/*
 * Checks helpers for requests, error bodies, text and navigation by their results alone, without a
 * network. Two tests touch shared state: the retry test swaps in fake timers and gives the real
 * ones back at its end, and the address test replaces a `Config` value and restores it halfway.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { APIErrorMessage } from '@/config/apiErrors';
import { Config } from '@/config/Config';
import { getApiAccessToken, getApiBaseUrl, setApiBaseUrl } from './baseUrl';
import { getRootNavigation } from './getRootNavigation';
import { isNetworkTimeoutError } from './reachability';
import { removeHtmlTags } from './removeHtmlTags';
import { repeatRequest } from './repeatRequest';
import { isVandroErrorResponse, VandroError } from './VandroError';

// An empty list still counts as an error body, but a code given as text does not.
it.each([
  [{ errors: [{ code: 8033, message: 'Wrong' }] }, true],
  [{ errors: [] }, true],
  [{ errors: [{ code: '8033', message: 'Wrong' }] }, false],
  [{ error: 'Wrong' }, false],
  [undefined, false],
])('%j is a back-end error body: %s', (body, expected) => {
  expect(isVandroErrorResponse(body)).toBe(expected);
  expect(new VandroError(APIErrorMessage.UNKNOWN)).toMatchObject({
    name: 'VandroError',
    message: 'unknown',
  });
});

// The message decides only where there is no code, so the third case fails despite its matching
// message.
it.each([
  [{ code: 'ECONNABORTED', message: 'timeout' }, true],
  [{ message: 'Network Error' }, true],
  [{ code: 'ERR_BAD_RESPONSE', message: 'Network Error' }, false],
  [undefined, false],
])('%j is a network failure: %s', (failure, expected) => {
  expect(isNetworkTimeoutError(failure)).toBe(expected);
});

it('repeats a failing request after a pause, the allowed number of times', async () => {
  jest.useFakeTimers();
  const operation = jest.fn().mockRejectedValue(new Error('no'));
  const repeated = repeatRequest(operation, 3);
  const settled = jest.fn();
  // Handles the rejection before the timers run, so that it does not count as unhandled.
  repeated.catch(settled);
  // The pause follows the last failure, too: 3 × 500 ms = 1500 ms, so at 1499 nothing has settled.
  await jest.advanceTimersByTimeAsync(1499);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await expect(repeated).rejects.toThrow('no');
  // With no attempts the operation is not called, so the count stays at 3.
  await repeatRequest(operation, 0);
  expect(operation).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

it('removes tags and keeps the text', () => {
  expect(removeHtmlTags('Ask <b>staff</b> <> 1 < 2')).toBe('Ask staff <> 1 < 2');
});

it('finds the topmost navigator', () => {
  const root = { getParent: () => undefined } as Partial<NavigationProp<ParamListBase>>;
  const above = (parent: object) => ({ getParent: () => parent as NavigationProp<ParamListBase> });
  expect(getRootNavigation(above(above(root)))).toBe(root);
});

it('sends requests elsewhere in development builds only', () => {
  jest.replaceProperty(Config, 'environmentType', 'PROD');
  setApiBaseUrl('https://api.zarn.example');
  expect(getApiBaseUrl()).toBe(Config.apiUrl);
  // Must come before the next call, which would otherwise still see `PROD` and change nothing.
  jest.restoreAllMocks();
  setApiBaseUrl('https://api.zarn.example');
  expect(getApiBaseUrl()).toBe('https://api.zarn.example');
  expect(getApiAccessToken()).toBe(Config.apiZarnAccessToken);
});
