import type { InternalAxiosRequestConfig } from 'axios';
import { startBackend } from '@/app/testing/startBackend';
import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';
import { getIsNetworkReachableFromSentryCache } from '@/services/telemetry/networkTags';
import { apiGateway } from './apiGateway';
import { connectGateway, type GatewayConnections } from './connections';
import { isRefused, isRefusedForGood } from './gatewayError';

const CUSTOMER = '/customers/100002';

const backend = startBackend();
let tokens: { accessToken: string; refreshToken: string } | null;
let signIn: number;
const connected = {
  getTimeout: jest.fn(),
  onRefreshRefused: jest.fn(),
};

/** All requests sent, including those that refresh the tokens. */
let sent: InternalAxiosRequestConfig[];
httpClient.interceptors.request.use((request) => {
  sent.push(request);
  return request;
});
const sentTo = () => sent.map(({ url }) => url);

beforeEach(() => {
  // The local back end reports unknown paths.
  jest.spyOn(console, 'warn').mockImplementation();
  tokens = backend.world.tokens.issue(100002);
  signIn = 1;
  sent = [];
  connectGateway({
    getTimeout: connected.getTimeout.mockReset(),
    onRefreshRefused: connected.onRefreshRefused.mockReset().mockResolvedValue(undefined),
    getAccessToken: async () => tokens?.accessToken ?? null,
    getRefreshToken: async () => tokens?.refreshToken ?? null,
    getTraceToken: async () => 'trace',
    getSignIn: () => signIn,
    onTokensRefreshed: (refreshed) => {
      tokens = refreshed;
    },
  } satisfies Partial<GatewayConnections>);
});

afterEach(() => jest.restoreAllMocks());

describe('what goes out', () => {
  it('always sends the headers of the build, the brand, the customer and the phone', async () => {
    await apiGateway.get(CUSTOMER, {
      headers: { 'x-brand-id': 'other', 'X-Customer-Token': 'other', 'x-customer-device': 'mine' },
    });
    expect(sent[0]?.headers).toMatchObject({
      'x-access-token': Config.apiAccessToken,
      'x-trace-token': 'trace',
      'x-customer-device': 'mine',
    });
    const values = Object.values(sent[0]?.headers ?? {});
    expect(values).toEqual(expect.arrayContaining([Config.xBrandId, tokens?.accessToken]));
    expect(values).not.toContain('other');
  });

  it.each([
    [undefined, 20000, 20000],
    [30000, 20000, 30000],
    [10000, 20000, 20000],
    [undefined, 0, 10000],
  ])(
    'a call with the time-out %s where the app configuration says %s runs with %s',
    async (asked, configured, expected) => {
      connected.getTimeout.mockReturnValue(configured);
      await apiGateway.get(CUSTOMER, { timeout: asked });
      expect(sent[0]?.timeout).toBe(expected);
    },
  );
});

describe('what comes back', () => {
  it.each([
    [
      { result: [{ link: 'york' }], links: { york: { name: 'York' } }, meta: 1 },
      { result: [{ name: 'York' }], meta: 1 },
    ],
    [
      { result: [], meta: 1 },
      { result: [], meta: 1 },
    ],
    [[{ station: { nlc: 5426 } }], [{ station: { nlc: '5426' } }]],
    ['', {}],
    [null, {}],
  ])('%j becomes %j', async (body, expected) => {
    backend.faults.add({ path: '/odd', body });
    expect(await apiGateway.get('/odd')).toMatchObject({ status: 200, data: expected });
  });

  it('takes a web page for no answer', async () => {
    const page = '<html>Sign in to the station Wi-Fi</html>';
    backend.faults.add({ path: /odd|generate_204/, body: page });
    const failure = await apiGateway.get('/odd').catch((error) => error);
    expect(failure).toMatchObject({ isHttpClientError: true, isNetworkReachable: false });
    expect(isRefused(failure)).toBe(false);
  });

  it.each([
    [{ errors: [{ code: 1, message: 'No' }] }, {}, true],
    [{ errors: { message: 'No' }, result: null }, {}, true],
    [{ errors: [{ code: 1, message: 'No' }] }, { readsErrors: true }, false],
    [{ errors: [{ code: 1, message: 'No' }], meta: { trace: 1 }, status: 400 }, {}, true],
    [{ errors: [{ code: 1 }], result: { id: 1 } }, {}, false],
    [{ errors: [{ code: 1 }], payments: [{ success: true }] }, {}, false],
    [{ errors: [] }, {}, false],
    [[{ errors: [{ code: 1 }] }], {}, false],
  ])('whether %j, asked for with %j, is a refusal: %s', async (body, options, expected) => {
    backend.faults.add({ path: '/odd', body });
    const failure = await apiGateway.post('/odd', {}, options).then(
      () => undefined,
      (reason) => reason,
    );
    expect(isRefusedForGood(failure)).toBe(expected);
    expect(failure?.response).toEqual(
      expected ? expect.objectContaining({ status: 200 }) : undefined,
    );
  });

  it('distinguishes a refusal, a time-out and a lost connection', async () => {
    const failure = (options?: { timeout: number }) =>
      apiGateway.get('/odd', options).catch((error) => error);

    backend.faults.add({ path: '/odd', status: 500, times: 1 });
    expect(await failure()).toMatchObject({
      status: 500,
      isHttpClientError: true,
      isNetworkReachable: true,
      response: { status: 500, data: { errors: [{ code: 500 }] } },
    });
    expect(sentTo()).toEqual(['/odd']);

    backend.faults.add({ path: '/odd', delayMs: 500, times: 1 });
    expect(await failure({ timeout: 20 })).toMatchObject({
      code: 'ECONNABORTED',
      isNetworkReachable: true,
    });
    expect(getIsNetworkReachableFromSentryCache()).toBe(true);

    backend.faults.add({ path: '/odd', drop: true });
    backend.faults.add({ path: '/generate_204', body: 'Sign in to the station Wi-Fi' });
    const lost = await failure({ timeout: 500 });
    expect(lost).toMatchObject({ message: 'Network Error', isNetworkReachable: false });
    expect(lost).not.toHaveProperty('response.status');
    expect(lost.code).toBeUndefined();
    expect(getIsNetworkReachableFromSentryCache()).toBe(false);
  });

  it('removes secrets from errors', async () => {
    const secrets = { username: 'a@b.example', password: 'Secret123' };
    const headers = { 'x-customer-device': 'device-token' };
    const failures = await Promise.all([
      apiGateway.post('/customers/auth', secrets, { headers }).catch((error) => error),
      apiGateway.post('/odd', { ...secrets, kept: 'yes' }).catch((error) => error),
    ]);
    const text = JSON.stringify(failures);
    for (const secret of [secrets.password, 'device-token', `${tokens?.accessToken}`]) {
      expect(text).not.toContain(secret);
    }
    expect(failures[1].config).toMatchObject({
      method: 'post',
      url: '/odd',
      data: { kept: 'yes' },
    });
  });
});

describe('with an expired access token', () => {
  const paths = [CUSTOMER, '/data/stations/YRK', '/data/stations/LDS'];
  const askAll = () => Promise.allSettled(paths.map((path) => apiGateway.get(path)));
  const refresh = '/customers/auth/refresh';

  beforeEach(() => backend.world.tokens.expireAccessTokens());

  it('refreshes once and repeats the refused requests in their order, the first one last', async () => {
    backend.faults.add({ path: refresh, delayMs: 150 });
    backend.faults.add({ path: '/data/stations/YRK', delayMs: 30, times: 1 });
    backend.faults.add({ path: '/data/stations/LDS', delayMs: 60, times: 1 });
    const spent = tokens;
    const answers = await askAll();
    expect(answers.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
    const [first, ...others] = paths;
    expect(sentTo()).toEqual([...paths, refresh, ...others, first]);
    expect(sent[3]?.headers).not.toHaveProperty('x-customer-token');
    expect(sent[4]?.headers?.['x-customer-token']).toBe(tokens?.accessToken);
    expect(tokens).not.toEqual(spent);
  });

  it('keeps the refresh token when no new one comes', async () => {
    const refreshToken = tokens?.refreshToken;
    const { accessToken } = backend.world.tokens.issue(100002);
    backend.faults.add({ path: refresh, body: { result: { accessToken } } });
    expect(await apiGateway.get(CUSTOMER)).toMatchObject({ status: 200 });
    expect(tokens).toEqual({ accessToken, refreshToken, expires: null });
  });

  it.each([
    [400, undefined],
    [400, { error: 'invalid_grant' }],
    [401, undefined],
    [403, undefined],
  ])(
    'signs the customer out once when the refresh is refused with %s %j, and nobody is left waiting',
    async (status, body) => {
      backend.faults.add({ path: refresh, status, body });
      let late: Promise<unknown> | undefined;
      connected.onRefreshRefused.mockImplementation(async () => {
        late = apiGateway.get(CUSTOMER).catch((failure) => failure);
        await apiGateway.delete(CUSTOMER, { isRetried: true }).catch(() => {});
      });
      for (const answer of await askAll()) {
        expect(answer).toMatchObject({ status: 'rejected', reason: { status: 401 } });
      }
      expect(await late).toMatchObject({ status: 401 });
      expect(connected.onRefreshRefused).toHaveBeenCalledTimes(1);
      expect(sentTo().filter((url) => url === refresh)).toHaveLength(1);
    },
  );

  it.each([
    ['fails', { status: 500 }, 500],
    ['meets a gateway that restarts', { status: 404 }, 404],
    ['meets a Wi-Fi that refuses it', { status: 403, body: '<html></html>' }, 403],
    ['meets a Wi-Fi that wants a sign-in', { status: 401, body: '<html></html>' }, 401],
    ['meets a firewall', { status: 403, body: { message: 'Forbidden' } }, 403],
    ['gets no answer', { drop: true }, undefined],
    ['takes too long', { delayMs: 3000 }, undefined],
    ['brings no tokens', { body: { result: {} } }, undefined],
    ['brings a page', { body: '<html></html>' }, undefined],
  ])('leaves the customer signed in when the refresh %s', async (_what, fault, waitingStatus) => {
    jest.replaceProperty(Config, 'apiTimeout', 1000 as 10000);
    backend.faults.add({ path: refresh, ...fault });
    const [first, second] = await askAll();
    expect(first).toMatchObject({ reason: { response: { status: 401 }, hasRefreshFailed: true } });
    const { reason } = second as PromiseRejectedResult;
    expect([reason.hasRefreshFailed, reason.status]).toEqual([true, waitingStatus]);
    expect(connected.onRefreshRefused).not.toHaveBeenCalled();

    backend.faults.clear();
    expect(await apiGateway.get(CUSTOMER)).toMatchObject({ status: 200 });
  });

  it('fails at once without a refresh token, each time', async () => {
    const { accessToken } = backend.world.tokens.issue(100002);
    backend.world.tokens.expireAccessTokens();
    tokens = { accessToken, refreshToken: '' };
    for (const answer of [...(await askAll()), ...(await askAll())]) {
      expect(answer).toMatchObject({ status: 'rejected', reason: { status: 401 } });
    }
    expect(sent).toHaveLength(6);
    expect(connected.onRefreshRefused).not.toHaveBeenCalled();
  });

  it('never repeats in the name of the next customer what is refused late', async () => {
    backend.faults.add({ path: '/form', delayMs: 100, status: 401, times: 1 });
    const answer = apiGateway.post('/form', { condition: 'autism' }).catch((failure) => failure);
    while (sent.length === 0) {
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
    signIn += 1;
    const next = backend.world.tokens.issue(100003);
    tokens = next;
    expect(await answer).toMatchObject({ status: 401, hasRefreshFailed: true });
    expect(sentTo()).toEqual(['/form']);
    expect(tokens).toBe(next);
  });

  it.each([
    ['brings tokens', {}],
    ['is refused', { status: 401 }],
  ])('forgets a refresh that %s after the customer signed out', async (_what, fault) => {
    backend.faults.add({ path: refresh, delayMs: 50, ...fault });
    const answers = askAll();
    while (!sentTo().includes(refresh)) {
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
    signIn += 1;
    tokens = null;
    for (const answer of await answers) {
      expect(answer).toMatchObject({ status: 'rejected', reason: { status: 401 } });
    }
    expect(tokens).toBeNull();
    expect(sent).toHaveLength(4);
    expect(connected.onRefreshRefused).not.toHaveBeenCalled();
  });
});
