/*
 * Runs the push hook against a test back end, from the registration of the phone to the tap on a
 * notification. `beforeEach` signs a customer in by giving the mocked session, the gateway and the
 * store what they need. The tests then send messages through `backend.control` and watch the back
 * end's list of phones, the stored record and the page.
 */
import { renderHook, screen, waitFor } from '@testing-library/react';
import { startBackend } from '@/app/testing/startBackend';
import { Config } from '@/config/Config';
import { NotificationActionType } from '@/config/pushMessages';
import { StoredItem } from '@/config/storageKeys';
import { connectGateway } from '@/services/gateway/connections';
import { openUrl } from '@/services/links';
import { getItem } from '@/services/storage';
import { connectStore } from '@/store/handle';
import type { AppStore } from '@/store/state';
import { connectPush } from './connections';
import { configNotifications } from './notifications';
import { useFirebasePushNotification } from './useFirebasePushNotification';

jest.mock('@/services/links', () => ({ openUrl: jest.fn() }));
// Jest moves this call above the imports and accepts the outside variable because its name starts
// with `mock`. It is read only when the hook calls `useSession`, after `beforeEach` has set it.
jest.mock('@/services/session/useSession', () => ({
  useSession: () => ({ customerId: mockCustomerId }),
}));
let mockCustomerId = 0;

const email = 'tickets@passenger.example';
const backend = startBackend();
beforeEach(() => {
  const customer = backend.world.customers.byEmail(email);
  mockCustomerId = customer?.id ?? 0;
  const { accessToken } = backend.world.tokens.issue(mockCustomerId);
  connectGateway({ getAccessToken: async () => accessToken });
  connectStore({ getState: () => ({}) } as unknown as AppStore);
});

const send = (message: object) => backend.control('push', { email, ...message });
const getPhones = () => backend.world.customers.byEmail(email)?.devices ?? [];
/**
 * Goes through hidden first, so that the page really changes to visible and the hook sees a
 * return.
 */
const comeBack = () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
};
const readRecord = async () => JSON.parse((await getItem(StoredItem.CLOUD_MESSAGING_INFO)) ?? '{}');

it('receives the messages of the signed-in customer', async () => {
  // In jsdom the page counts as hidden by default.
  const isHidden = jest.spyOn(document, 'hidden', 'get').mockReturnValue(false);
  const storeQorbBackupCoupons = jest.fn();
  connectPush({ storeQorbBackupCoupons });
  // Taps on local notifications are handled by what this sets up, not by the hook.
  await configNotifications(Config);
  const { rerender, unmount } = renderHook(
    ({ isEnabled }) => useFirebasePushNotification(isEnabled),
    { initialProps: { isEnabled: false } },
  );
  expect(getPhones()).toEqual([]);

  rerender({ isEnabled: true });
  await waitFor(async () =>
    expect(await readRecord()).toMatchObject({ fcmTokenId: getPhones()[0]?.id }),
  );

  await send({ type: NotificationActionType.BACK_UP_REFRESH, payload: { coupons: [{ id: 1 }] } });
  await waitFor(() => expect(storeQorbBackupCoupons).toHaveBeenCalledWith([{ id: 1 }]));

  const url = 'https://kelvora.example/news';
  // Sent before the titled one, so that its absence can be checked once 'News' is on the page.
  await send({ body: 'No title', type: NotificationActionType.OPEN_LINK, payload: { url } });
  await send({ title: 'News', type: NotificationActionType.OPEN_LINK, payload: { url } });
  (await screen.findByRole('button', { name: 'News' })).click();
  expect(openUrl).toHaveBeenCalledWith(url);
  expect(screen.queryByText('No title')).toBeNull();

  // With the page hidden, the tap leads to the message's deep link.
  isHidden.mockReturnValue(true);
  await send({ title: 'Sale', deeplink: 'kelvora://plan' });
  (await screen.findByRole('button', { name: 'Sale' })).click();
  expect(openUrl).toHaveBeenCalledWith('kelvora://plan');

  const [{ deviceToken } = { deviceToken: '' }] = getPhones();
  await backend.control('renew-push-tokens', { email });
  await waitFor(async () => {
    // The old registration is deleted before the new one is made, so one phone remains, with
    // another token.
    expect(getPhones()).toHaveLength(1);
    expect(getPhones()[0]?.deviceToken).not.toBe(deviceToken);
    expect(await readRecord()).toMatchObject({ token: getPhones()[0]?.deviceToken });
  });
  unmount();
});

it('registers the phone when the customer comes back, if that has failed before, and then no more', async () => {
  const path = `/customers/${mockCustomerId}/device-registration`;
  const getTries = () => backend.received(`POST ${path}`).length;
  backend.faults.add({ path, status: 503, times: 1 });
  const { unmount } = renderHook(() => useFirebasePushNotification(true));
  await waitFor(() => expect(getTries()).toBe(1));
  // The first return registers the phone; the second finds it registered and sends nothing.
  for (const _return of [1, 2]) {
    comeBack();
    await waitFor(() => expect(getPhones()).toHaveLength(1));
  }
  // Gives a surplus request the time to arrive, as the count must stay at 2: one failed and one
  // successful.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getTries()).toBe(2);
  unmount();
});
