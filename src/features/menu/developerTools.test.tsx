import { renderHook, screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { fillIn, findAlert, press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';
import { getApiBaseUrl, setApiBaseUrl } from '@/services/gateway/baseUrl';
import { getAuthAccessToken, getAuthRefreshToken } from '@/services/session/authTokens';
import { setAuthTokens } from '@/services/session/tokens';
import { getDevMessages } from '@/services/settings/settingsSlice';
import { useDevMessages } from '@/services/settings/useDevMessages';
import { store } from '@/store/handle';
import { AuthInspector } from './AuthInspector';
import { CustomApiGateway } from './CustomApiGateway';
import { DevMessages } from './DevMessages';
import { StateInspector } from './StateInspector';

startBackend();
const messages = () => getDevMessages(store.getState())?.map(({ message }) => message);

describe('sign-in tokens', () => {
  let tokens: (string | null)[];
  beforeEach(async () => {
    await signIn('tickets@passenger.example');
    tokens = [await getAuthAccessToken(), await getAuthRefreshToken()];
    await setAuthTokens({ accessToken: tokens[0], refreshToken: tokens[1] });
    await showElement(<AuthInspector />);
  });
  const expectNoToken = () => {
    expect(tokens.map((token) => token?.length)).toEqual([expect.any(Number), expect.any(Number)]);
    for (const token of tokens) {
      expect(document.body.textContent).not.toContain(token);
    }
  };

  it('are masked, also in the profile', async () => {
    const tail = `…${tokens[0]?.slice(-4)}`;
    await waitFor(() => expect(screen.getAllByText(tail)).toHaveLength(3));
    await press('Fetch profile');
    const alert = await findAlert('Profile');
    expect(alert.textContent).toContain('"email": "tickets@passenger.example"');
    expect(alert.textContent).toMatch(/"refreshToken": "….{4}"/);
    expectNoToken();
  });

  it('are deleted with the cookies', async () => {
    await press('Clear cookies');
    await waitFor(() => expect(screen.getAllByText('CLEARED')).toHaveLength(4));
    expect(await getAuthAccessToken()).toBeNull();
    expect(await secureStore.getItem(SecuredItem.REFRESH_TOKEN)).toBeNull();
  });
});

test('the log keeps its 50 newest messages, in development builds only', async () => {
  const { sendDevMessage } = renderHook(useDevMessages).result.current;
  for (let number = 1; number <= 51; number += 1) {
    sendDevMessage(`Message ${number}`);
  }
  expect(messages()).toHaveLength(50);
  expect(messages()?.[0]).toBe('Message 51');

  jest.replaceProperty(Config, 'environmentType', 'PROD');
  sendDevMessage('Secret');
  expect(messages()).not.toContain('Secret');

  await showElement(<DevMessages />);
  expect(screen.getByText('Message 2')).toBeTruthy();
  await press('Delete all messages');
  expect(messages()).toEqual([]);
});

test.each([
  [false, null],
  [true, '42'],
])('the order can be reset unless it is being paid: %s', async (isLocked, orderId) => {
  startStore({ order: { orderId: '42', deviceToken: 'secret-device', isLocked } });
  await showElement(<StateInspector />);
  await press('Print order');
  const { textContent } = await findAlert('Order');
  expect(textContent).toContain('"orderId": "42"');
  expect(textContent).not.toContain('secret-device');
  await press('OK');
  await press('Reset order');
  expect(store.getState().order.orderId).toBe(orderId);
});

test('another back end can be chosen', async () => {
  const url = getApiBaseUrl();
  await showElement(<CustomApiGateway />);
  await fillIn(/^Custom API gateway/, 'test.example:8443');
  await press('Set');
  const alert = await findAlert('API gateway changed');
  expect(alert.textContent).toContain('https://test.example:8443');
  expect(getApiBaseUrl()).toBe('https://test.example:8443');
  setApiBaseUrl(url);
});
