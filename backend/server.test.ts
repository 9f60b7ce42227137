import { request } from 'node:http';
import { type Backend, startBackend } from './server';
import { createTestClient } from './testClient';
import { developmentPassword } from './world/readyCustomers';

let backend: Backend;
let api: ReturnType<typeof createTestClient>;

beforeEach(async () => {
  backend = await startBackend();
  api = createTestClient(backend.url);
});
afterEach(() => backend.close());

const signIn = (username: string, password = developmentPassword) =>
  api.post('/customers/auth', {
    username,
    password,
    grant_type: 'password',
    session_short: false,
  });

const withToken = (accessToken: string) => ({ headers: { 'x-customer-token': accessToken } });

test('an expired token gets 401 until the tokens are refreshed', async () => {
  const { accessToken, refreshToken, customer } = (await signIn('tickets@passenger.example')).data
    .result;
  const profile = `/customers/${customer.id}`;
  const refresh = () =>
    api.post('/customers/auth/refresh', {
      grant_type: 'refresh_token',
      session_short: false,
      token: refreshToken,
    });
  expect((await api.get(profile, withToken(accessToken))).data.result).toMatchObject({
    email: 'tickets@passenger.example',
    birthdate: '1988-04-17',
    smartcardRegistered: true,
    accessToken: { expires: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/) },
  });

  backend.world.tokens.expireAccessTokens();
  expect((await api.get(profile, withToken(accessToken))).status).toBe(401);
  const fresh = (await refresh()).data.result;
  expect((await api.get(profile, withToken(fresh.accessToken))).status).toBe(200);

  backend.world.clock.shift(2 * 60 * 60 * 1000);
  expect((await api.get(profile, withToken(fresh.accessToken))).status).toBe(401);
  backend.world.tokens.expireRefreshTokens();
  expect((await refresh()).status).toBe(401);
});

test.each([
  [1, { link: '/customer/100002' }, '100002', 204],
  [2, '/customer/100002', 100002, 200],
])(
  'in the other way %i a record is linked by %j, its id is %j, and no addresses are %i',
  async (way, customer, id, status) => {
    await api.post('/__control/other-answers', { way });
    expect((await signIn('tickets@passenger.example')).data).toMatchObject({
      result: { customer },
      links: { '/customer/100002': { id } },
    });
    const answer = await api.get('/customers/address/postcode-lookup', {
      params: { postcode: '' },
    });
    expect([answer.status, answer.data || null]).toEqual([status, null]);
  },
);

test('five wrong passwords in a row lock the account until the password is reset', async () => {
  const email = 'new@passenger.example';
  const code = async (password?: string) =>
    (await signIn(email, password)).data.errors?.[0].code ?? 'in';
  for (let attempt = 1; attempt <= 5; attempt += 1) {
    expect(await code('Wrong1234')).toBe(8033);
  }
  expect(await code()).toBe(8034);
  await api.post('/customers/reset-password', { email });
  expect(await code()).toBe('in');
});

test('a new customer is signed in at once, and the e-mail address cannot be used again', async () => {
  const body = {
    title: 'Ms',
    firstNames: 'Ann',
    surname: 'Lee',
    email: 'ann@passenger.example',
    password: 'Secret123',
    telephoneNumber: null,
    dateOfBirth: null,
    isRequestingSmartcard: false,
    preferences: { emailPromotions: true, isOver16: true },
    address: { line1: '1 Mill Lane', town: 'York', postCode: 'YO1 1AA', country: 'GBR' },
  };
  const { id, accessToken } = (await api.post('/customers', body)).data.result;
  const profile = await api.get(`/customers/${id}`, withToken(accessToken.accessToken));
  expect(profile.data.result).toMatchObject({
    surname: 'Lee',
    preferences: { emailPromotions: true, emailProducts: false },
    addresses: [{ line1: '1 Mill Lane', default: true }],
  });
  expect(profile.data.result).not.toHaveProperty('password');
  expect(await api.post('/customers', body)).toMatchObject({
    status: 400,
    data: { errors: [{ message: 'Email address in use' }] },
  });
});

test('stations are found by code, text and position', async () => {
  const byCrs = (await api.get('/data/stations/YRK')).data.result;
  expect(byCrs).toMatchObject({ nlc: '8263', crs: 'YRK', name: 'York', isGroupStation: false });
  expect((await api.get('data/stations/8263')).data.result).toEqual(byCrs);
  expect((await api.get('/data/stations/yrk')).status).toBe(404);

  const search = async (params: object) =>
    (await api.get('/config/stations', { params })).data.result.map(
      ({ station }: { station: { name: string } }) => station.name,
    );
  expect((await search({ search: 'yrk' }))[0]).toBe('York');
  expect((await search({ search: 'London' }))[0]).toBe('London Terminals');
  expect(await search({ search: "King's Cross" })).toEqual(['London Kings Cross']);
  expect(await search({ search: 'York', filterByBrand: true })).toEqual([]);
  const position = { latitude: 53.958, longitude: -1.093, num_stations: 5 };
  const nearest = await search(position);
  expect(nearest).toHaveLength(5);
  expect(nearest[0]).toBe('York');

  const whole = await api.get('/config/stations/compact', { params: { search: '' } });
  const codes = whole.data.result.map(({ nlc }: { nlc: string }) => nlc);
  expect(codes.every((nlc: string) => /^\d{4}$/.test(nlc))).toBe(true);
  expect(new Set(codes).size).toBe(codes.length);
});

test('the app configuration can forbid a version', async () => {
  const ask = () =>
    api.post('/app-config/config', { brand: 'kelvora', version: '3.0.17', platform: 'android' });
  backend.world.appConfig.kelvora.features.enableQorbs = false;
  expect(await ask()).toMatchObject({ status: 200, data: { features: { enableQorbs: false } } });
  backend.world.appConfig.kelvora.minimumVersion = '3.1';
  expect(await ask()).toMatchObject({ status: 403, data: { errorCode: 'blacklisted' } });
  backend.world.appConfig.kelvora.maintenance = 'Back at noon.';
  expect(await ask()).toMatchObject({ status: 403, data: { errorCode: 'maintenance' } });
});

test('faults make requests fail, wait or get no response', async () => {
  const { faults } = backend;
  const path = '/data/stations/YRK';
  faults.add({ method: 'get', path, status: 503, times: 1 });
  expect((await api.get(path)).status).toBe(503);
  expect((await api.get(path)).status).toBe(200);

  faults.add({ path: /^\/data\//, delayMs: 1000 });
  await expect(api.get(path, { timeout: 50 })).rejects.toMatchObject({ code: 'ECONNABORTED' });
  faults.clear();

  await api.post('/__control/faults', { pattern: '^/data/', body: 'odd' });
  expect((await api.get(path)).data).toBe('odd');
  await api.delete('/__control/faults');

  faults.add({ path, drop: true });
  const dropped = new Promise((_, reject) => {
    request(backend.url + path, () => reject(new Error('answered')))
      .on('error', reject)
      .end();
  });
  await expect(dropped).rejects.toMatchObject({ code: 'ECONNRESET' });
});

test('the response to a wrong request says what is wrong', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const message = async (answer: Promise<{ data: { errors: { message: string }[] } }>) =>
    (await answer).data.errors[0]?.message;
  expect(await message(api.get('/no/such/path'))).toBe(
    'The local back end has no GET /no/such/path.',
  );
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
  expect(await message(api.post('/customers/auth', { username: 'a' }))).toContain('"password"');
  expect(await message(api.get('/data/stations/YRK', { headers: { 'X-Brand-ID': '' } }))).toContain(
    'X-Brand-ID',
  );
  const port = Number(new URL(backend.url).port);
  await expect(startBackend({ port })).rejects.toThrow(
    `Port ${port} is already in use by another program.`,
  );
});
