import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import type { PdfViewProps } from '@/platform/pdf';
import * as screenReader from '@/platform/screenReader';
import { documentViewerUrl } from './documentViewer';
import { PdfModal } from './PdfModal';

/** Stands in for the phones' viewer: each test decides which events it reports. */
const mockViewer = jest.fn<void, [PdfViewProps]>();
jest.mock('@/platform/pdf', () => ({
  showsPageNumbers: false,
  PdfView: (props: PdfViewProps) => {
    mockViewer(props);
    return null;
  },
}));
const mockWebPage = jest.fn();
const mockReload = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: { ref: { current: object } }) => {
    ref.current = { reload: mockReload };
    mockWebPage(props);
    return null;
  },
}));
const isScreenReaderOn = jest.spyOn(screenReader, 'isScreenReaderOn');
beforeEach(() => isScreenReaderOn.mockResolvedValue(false));

const Leaflet = ({ pdfUrl }: { pdfUrl?: string }) => (
  <NavigationContainer>
    <PdfModal
      pdfUrl={pdfUrl}
      title="Leaflet"
      close="Close leaflet"
      error="The leaflet is not available"
      errorExtra={<Text>Our web page</Text>}
      srTrigger="Read the leaflet"
    >
      <Text>Read</Text>
    </PdfModal>
  </NavigationContainer>
);
const url = 'https://rail.test/leaflet.pdf';
const open = () => userEvent.click(screen.getByRole('link', { name: 'Read the leaflet' }));
const close = async () => {
  await userEvent.click(screen.getByRole('button', { name: 'Close leaflet' }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};

test('the header shows the page number and closes the document', async () => {
  render(<Leaflet pdfUrl={url} />);
  await open();
  expect(screen.getByRole('heading', { name: 'Leaflet' })).toBeTruthy();
  expect(screen.getByText('1 of 1')).toBeTruthy();

  await waitFor(() => expect(mockViewer.mock.lastCall?.[0].url).toBe(url));
  act(() => mockViewer.mock.lastCall?.[0].onLoaded(12));
  act(() => mockViewer.mock.lastCall?.[0].onPageChanged(3));
  expect(screen.getByLabelText('Page 3 of 12').textContent).toBe('3 of 12');
  await close();
});

test('a document that failed to load is not loaded again', async () => {
  render(<Leaflet pdfUrl={url} />);
  await open();
  await waitFor(() => expect(mockViewer).toHaveBeenCalled());
  act(() => mockViewer.mock.lastCall?.[0].onFailed());
  expect(screen.getByText('The leaflet is not available')).toBeTruthy();
  expect(screen.getByText('Our web page')).toBeTruthy();
  expect(screen.queryByText('1 of 1')).toBeNull();

  await close();
  mockViewer.mockClear();
  await open();
  expect(screen.getByText('The leaflet is not available')).toBeTruthy();
  expect(mockViewer).not.toHaveBeenCalled();
});

test('without a URL there is no link', () => {
  render(<Leaflet />);
  expect(screen.getByRole('link').getAttribute('aria-disabled')).toBe('true');
});

test('with a screen reader on, a web page opens and reloads once if it is empty', async () => {
  isScreenReaderOn.mockResolvedValue(true);
  render(<Leaflet pdfUrl={url} />);
  await open();
  await waitFor(() => expect(mockWebPage).toHaveBeenCalled());
  const { source, onNavigationStateChange } = mockWebPage.mock.lastCall[0];
  expect(source.uri).toBe(documentViewerUrl(url));
  expect(screen.queryByText('1 of 1')).toBeNull();

  jest.useFakeTimers();
  onNavigationStateChange({ title: 'Leaflet' });
  jest.advanceTimersByTime(1000);
  expect(mockReload).not.toHaveBeenCalled();
  onNavigationStateChange({ title: '' });
  jest.advanceTimersByTime(400);
  onNavigationStateChange({ title: '' });
  jest.advanceTimersByTime(499);
  expect(mockReload).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(mockReload).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test.each([
  ['https://rail.test/a/leaflet.pdf', 'https://rail.test/a/leaflet.pdf'],
  ['https://rail.test/our leaflet é.pdf', 'https://rail.test/our%20leaflet%20%C3%A9.pdf'],
  ['https://rail.test/a.pdf?b=1&c=2#page=3', 'https://rail.test/a.pdf?b=1%26c=2%23page=3'],
  ['https://rail.test/a+b.pdf', 'https://rail.test/a%2Bb.pdf'],
  ['https://rail.test/a%20b.pdf', 'https://rail.test/a%2520b.pdf'],
])('the online viewer gets the whole address %s', (pdfUrl, written) => {
  const address = documentViewerUrl(pdfUrl);
  expect(address.endsWith(`?embedded=true&url=${written}`)).toBe(true);
  expect(new URL(address).searchParams.get('url')).toBe(pdfUrl);
});
