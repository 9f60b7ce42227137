import { render, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { getNetworkState } from './networkState';
import { PdfView } from './pdf';

jest.mock('./networkState', () => ({ getNetworkState: jest.fn() }));

const HOUR = 60 * 60 * 1000;

test.each([
  [2, 'wifi', 'shown'],
  [25, 'wifi', 'loaded anew'],
  [25, 'none', 'shown'],
])('a copy %i hours old, with the network "%s", is %s', async (age, type, outcome) => {
  jest.mocked(getNetworkState).mockResolvedValue({ type, isConnected: type !== 'none' });
  const file = { size: '1', lastModified: `${Date.now() - age * HOUR}` };
  const stat = jest.fn((_path, answer) => answer(null, file));
  const unlink = jest.fn((_path, answer) => answer(null, true));
  Object.assign(NativeModules.ReactNativeBlobUtil, { stat, unlink });

  const nothing = () => {};
  render(
    <PdfView
      url="https://rail.test/policy.pdf"
      onLoaded={nothing}
      onPageChanged={nothing}
      onFailed={nothing}
    />,
  );
  await waitFor(() => expect(stat).toHaveBeenCalled());
  await new Promise(setImmediate);
  expect(unlink.mock.calls.length > 0 ? 'loaded anew' : 'shown').toBe(outcome);
});
