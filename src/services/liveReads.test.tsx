import { act, waitFor } from '@testing-library/react';
import useSWR from 'swr';
import { showElement } from '@/app/testing/openScreen';
import { withServerData } from '@/app/withServerData';
import { readLive } from './liveReads';

const showApp = (visibility: DocumentVisibilityState) =>
  act(async () => {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibility);
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('after a failure, too, nothing is read while nobody looks', async () => {
  const read = jest.fn().mockRejectedValue({});
  const Trains = withServerData(() => {
    useSWR('trains', read, { ...readLive(100), focusThrottleInterval: 0 });
    return null;
  });
  await showElement(<Trains />);
  await waitFor(() => expect(read).toHaveBeenCalledTimes(2));

  await showApp('hidden');
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(read).toHaveBeenCalledTimes(2);
  await showApp('visible');
  await waitFor(() => expect(read).toHaveBeenCalledTimes(3));
});

test('what is gone is not asked for again, unless it was a gateway that said so', async () => {
  const refuse = (data: object) =>
    jest.fn().mockRejectedValue({ status: 404, response: { status: 404, data } });
  const readGone = refuse({ errors: [{ code: 1, message: 'The train is not known.' }] });
  const readUnrouted = refuse({ message: 'No route matched.' });
  const Trains = withServerData(() => {
    useSWR('gone', readGone, readLive(50));
    useSWR('unrouted', readUnrouted, readLive(50));
    return null;
  });
  await showElement(<Trains />);
  await waitFor(() => expect(readUnrouted.mock.calls.length).toBeGreaterThan(2));
  expect(readGone).toHaveBeenCalledTimes(1);
});
