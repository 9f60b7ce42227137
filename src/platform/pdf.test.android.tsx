/*
 * Checks when the viewer deletes its cached copy of a document, through the whole path from the
 * HEAD request to the native file module. The age of the copy and the answer of the server vary; a
 * call of `unlink` means that the document is loaded anew.
 */
import { render, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { httpClient } from './httpClient';
import { PdfView } from './pdf';

const HOUR = 60 * 60 * 1000;

test.each([
  [2, 'within reach', 'shown'],
  [25, 'within reach', 'loaded anew'],
  [25, 'out of reach', 'shown'],
])('a copy %i hours old of a document %s is %s', async (age, place, outcome) => {
  const ask = jest.spyOn(httpClient, 'head');
  if (place === 'within reach') {
    ask.mockResolvedValue({});
  } else {
    ask.mockRejectedValue(new Error('Network Error'));
  }
  // At 25 hours the copy is 90,000 seconds old, past the 86,400 that a reachable document allows.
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
  // Lets the steps after `stat` finish, as a deletion could otherwise come after the check.
  await new Promise(setImmediate);
  expect(unlink.mock.calls.length > 0 ? 'loaded anew' : 'shown').toBe(outcome);
});
