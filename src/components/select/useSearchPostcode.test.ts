import { act, renderHook } from '@testing-library/react';
import { Config } from '@/config/Config';
import { connectGateway } from '@/services/gateway/connections';
import { type Backend, startBackend } from '../../../backend/server';
import { useSearchPostcode } from './useSearchPostcode';

const path = '/customers/address/postcode-lookup';
let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  connectGateway({ getTimeout: () => 1000 });
  // The browser stand-in writes a line for every lost connection.
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => backend.faults.clear());
afterAll(() => backend.close());

const renderSearch = () => renderHook(useSearchPostcode).result;

test('a postcode as typed gives its addresses', async () => {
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
  ['a 400', { status: 400 }, 'invalid-postcode'],
  ['a 404', { status: 404 }, 'invalid-postcode'],
  ['a 500', { status: 500 }, 'unknown'],
  ['no answer', { drop: true }, 'network-fail'],
])('%s is told', async (_answer, fault, errorMessage) => {
  backend.faults.add({ path, ...fault });
  const form = renderSearch();
  await act(() => form.current.searchPostcode('TN23 1PP'));
  expect(form.current.state).toEqual({ addresses: [], searching: false, errorMessage });
});

test('of two searches the later one counts, whichever answers last', async () => {
  backend.faults.add({ path, delayMs: 150, times: 1 });
  const form = renderSearch();
  let slow: Promise<void> | undefined;
  act(() => {
    slow = form.current.searchPostcode('TN23 1PP');
  });
  // The first has to reach the back end first, to meet the delay.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await act(() => form.current.searchPostcode('YO24 1AB'));
  await act(() => slow ?? Promise.resolve());
  expect(form.current.state.addresses[0]?.postCode).toBe('YO24 1AB');
});

test('a reset clears at once, the search under way still tells its outcome', async () => {
  const form = renderSearch();
  let search: Promise<void> | undefined;
  act(() => {
    search = form.current.searchPostcode('TN23 1PP');
  });
  act(() => form.current.resetToDefault());
  expect(form.current.state).toEqual({ addresses: [], searching: false });
  await act(() => search ?? Promise.resolve());
  expect(form.current.state.addresses).toHaveLength(3);
});
