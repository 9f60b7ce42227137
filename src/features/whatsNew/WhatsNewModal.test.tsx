/*
 * Renders the modal against a mocked remote configuration and checks what its buttons and pictures
 * lead to. `show` publishes a complete message plus the details of one test, then waits for the
 * primary copy, so the checks start with the content on screen. Tracking, links and navigation are
 * mocks whose recorded calls are compared.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { DictionaryProvider } from '@/i18n/DictionaryProvider';
import { httpClient } from '@/platform/httpClient';
import { openUrl } from '@/services/links';
import { navigate } from '@/services/navigation';
import { WhatsNewModal } from './WhatsNewModal';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use this variable
 * because its name starts with `mock`. It is read at render time, so `show` must set it before
 * rendering.
 */
let mockPublished: object = {};
const mockTrack = jest.fn();
jest.mock('@/services/remoteConfig', () => ({ useFirebaseRemoteConfig: () => mockPublished }));
jest.mock('@/services/telemetry/useMixpanel', () => ({
  useMixpanel: () => ({ mixpanelTrackEvent: mockTrack }),
}));
jest.mock('@/services/links', () => ({ openUrl: jest.fn() }));
jest.mock('@/services/navigation', () => ({ navigate: jest.fn() }));

const onClose = jest.fn();
const show = async (details: object) => {
  mockPublished = {
    msgNumber: 5,
    messageTitle: 'Summer trains',
    primaryCopy: '<p>More trains to the sea</p>',
    ...details,
  };
  render(
    <DictionaryProvider>
      <WhatsNewModal isVisible onClose={onClose} />
    </DictionaryProvider>,
  );
  // The modal renders nothing while a picture is loading, so this also waits for a download to
  // succeed or fail.
  await screen.findByText('More trains to the sea');
};
const getEvents = () => mockTrack.mock.calls.map(([event]) => event);

beforeEach(() => jest.clearAllMocks());

test.each([
  ['plan|plan-results', false, ['plan', { screen: 'plan-results', params: { adults: 2 } }]],
  ['live', false, ['live', { adults: 2 }]],
  ['https://kelvora.example/sea', true, undefined],
])('the button leads to %s', async (ctaLink, ctaWebLink, target) => {
  await show({ ctaCopy: 'See them', ctaLink, ctaWebLink, ctaLinkParams: { adults: 2 } });
  await userEvent.click(screen.getByRole('button', { name: 'See them' }));
  // One press gives two events, in this order, because the action button also dismisses the
  // message.
  expect(getEvents()).toEqual(['Pop Up Message CTA Pressed', 'Pop Up Message CTA Dismissed']);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(jest.mocked(navigate).mock.calls).toEqual(target ? [target] : []);
  expect(jest.mocked(openUrl).mock.calls).toEqual(target ? [] : [[ctaLink]]);
});

test('without a label there is no button, and a picture that cannot be loaded is left out', async () => {
  jest.spyOn(httpClient, 'get').mockRejectedValueOnce(new Error('offline'));
  await show({ ctaLink: 'live', primaryImage: 'https://kelvora.example/sea.png' });
  // The one button left is the close button.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.queryByRole('img')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: "Close what's new" }));
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(getEvents()).toEqual(['Pop Up Message CTA Dismissed']);
});

test('a picture is shown once it is loaded', async () => {
  const primaryImage = 'data:image/png;base64,AAAA';
  await show({ primaryImage, primaryImageText: 'The sea' });
  expect(screen.getByAltText('The sea')).toHaveProperty('src', primaryImage);
});
