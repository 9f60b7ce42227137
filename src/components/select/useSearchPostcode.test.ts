import { act, renderHook } from '@testing-library/react';
import { startBackend } from '@/app/testing/startBackend';
import { connectGateway } from '@/services/gateway/connections';
import { useSearchPostcode } from './useSearchPostcode';

const path = '/customers/address/postcode-lookup';
const backend = startBackend();
beforeEach(() => connectGateway({ getTimeout: () => 1000 }));

const renderSearch = () => renderHook(useSearchPostcode).result;

test('a postcode gives its addresses, however it is typed', async () => {
  const form = renderSearch();
  await act(() => form.current.searchPostcode(' tn23 1pp'));
  expect(form.current.state).toMatchObject({ searching: false });
  expect(form.current.state.errorMessage).toBeUndefined();
  expect(form.current.state.addresses[0]).toMatchObject({
    line1: '1 Station Road',
    postCode: 'TN23 1PP',
  });
});

test.each([
  ['an empty list', { body: [] }, 'invalid-postcode'],
  ['a refusal as 200', { body: { errors: [{ code: 1, message: 'No' }] } }, 'invalid-postcode'],
  ['a 400', { status: 400 }, 'invalid-postcode'],
  ['a 404', { status: 404 }, 'invalid-postcode'],
  ['a 500', { status: 500 }, 'unknown'],
  ['no answer', { drop: true }, 'network-fail'],
])('%s gives its error message', async (_answer, fault, errorMessage) => {
  backend.faults.add({ path, ...fault });
  const form = renderSearch();
  await act(() => form.current.searchPostcode('TN23 1PP'));
  expect(form.current.state).toEqual({ addresses: [], searching: false, errorMessage });
});

test('of two searches the later one counts, even if the earlier one finishes last', async () => {
  backend.faults.add({ path, delayMs: 150, times: 1 });
  const form = renderSearch();
  let slow: Promise<boolean> | undefined;
  act(() => {
    slow = form.current.searchPostcode('TN23 1PP');
  });
  // Let the first request reach the back end, so that it gets the delay.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await act(() => form.current.searchPostcode('YO24 1AB'));
  await act(async () => expect(await slow).toBe(false));
  expect(form.current.state.addresses[0]?.postCode).toBe('YO24 1AB');
});

test('a reset clears the state, and drops a running search', async () => {
  const form = renderSearch();
  let search: Promise<boolean> | undefined;
  act(() => {
    search = form.current.searchPostcode('TN23 1PP');
  });
  act(() => form.current.resetToDefault());
  await act(async () => expect(await search).toBe(false));
  expect(form.current.state).toEqual({ addresses: [], searching: false });
});
