/*
 * Checks the browser's PDF view with a mocked `fetch`: a response becomes a typed blob shown in a
 * frame, or a failure is reported. `show` renders the view and returns the spy for failures.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { PdfView } from './pdf';

const show = (response: Response) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(response);
  const onFailed = jest.fn();
  const nothing = () => {};
  render(
    <PdfView
      url="https://rail.test/leaflet.pdf"
      title="Leaflet"
      onLoaded={nothing}
      onPageChanged={nothing}
      onFailed={onFailed}
    />,
  );
  return onFailed;
};

test('every response is shown as a PDF, never as a page that could run scripts', async () => {
  // Stands in for the browser's function and records the blob, whose type is checked below.
  const createObjectURL = jest.fn((_document: Blob) => 'blob:leaflet');
  Object.assign(URL, { createObjectURL, revokeObjectURL: () => {} });
  show(new Response('<script>', { headers: { 'content-type': 'text/html' } }));

  expect((await screen.findByTitle('Leaflet')).getAttribute('src')).toBe('blob:leaflet');
  expect(createObjectURL.mock.lastCall?.[0].type).toBe('application/pdf');
});

test('a missing document is reported as failed', async () => {
  // A 404 does not reject `fetch`; the view itself has to look at the status.
  const onFailed = show(new Response(null, { status: 404 }));
  await waitFor(() => expect(onFailed).toHaveBeenCalledTimes(1));
});
