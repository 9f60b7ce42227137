import { DRClaimStatus } from '@/config/delayRepay';
import { startBackend } from './server';
import { createTestClient } from './testClient';
import { developmentPassword } from './world/readyCustomers';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

const customerId = 100003;

const signIn = async () => {
  const username = 'claims@passenger.example';
  const { data } = await createTestClient(backend.url).post('/customers/auth', {
    ...{ username, password: developmentPassword },
    ...{ grant_type: 'password', session_short: false },
  });
  return createTestClient(backend.url, data.result.accessToken);
};

const everyStatus = ['new', ...Object.values(DRClaimStatus), 'auto-rejected', 'auto-expired'].map(
  (status) => `status=${status}`,
);

type Client = ReturnType<typeof createTestClient>;

const list = async (api: Client, query = everyStatus.join('&')) =>
  (await api.get(`/delay-repay/claims/customer?customerId=${customerId}&${query}`)).data;

const claimOf = async (api: Client) => {
  const { result } = await list(api, 'status=pending');
  const { delay, journey, ticket, claimType, customer, reimbursement } = result[0];
  return { claims: [{ claimType, delay, journey, ticket }], customer, reimbursement };
};

test('a claim counts once, and only after the check that a person has sent it', async () => {
  const api = await signIn();
  const body = await claimOf(api);
  const before = (await list(api)).result[0].id;
  const { headers } = await api.post('/delay-repay/v2/claims', body);
  expect((await list(api)).result[0].id).toBe(before);

  const check = `/delay-repay/${headers['x-claim-request-id']}/bypass-captcha`;
  await api.post(check, {});
  await api.post(check, {});
  const [first, second] = (await list(api)).result;
  expect(first).toMatchObject({ ...body.claims[0], state: 'pending' });
  expect(second.id).toBe(before);
  expect((await api.post('/delay-repay/unknown/bypass-captcha', {})).status).toBe(404);
});

test.each([
  ['another customer', 'customer', { quavId: 0 }],
  ['station names for codes', 'journey', { originStation: 'Tonbridge' }],
  ['a photo that was not uploaded', 'ticket', { ticketImageId: '12' }],
])('refuses a claim with %s', async (_fault, part, wrong) => {
  const api = await signIn();
  const { claims, customer, ...body } = await claimOf(api);
  const given: Readonly<Record<string, object>> = { ...claims[0], customer };
  const { customer: claimant, ...claim } = { ...given, [part]: { ...given[part], ...wrong } };
  const sent = { ...body, claims: [claim], customer: claimant };
  expect((await api.post('/delay-repay/v2/claims', sent)).status).toBe(400);
});

test('an automatic claim can be changed while it is new', async () => {
  const api = await signIn();
  const made = (await api.post(`/__control/customers/${customerId}/automatic-claim`)).data;
  expect((await list(api)).result[0]).toEqual(made);

  const path = `/delay-repay/auto/claims/${made.id.replace('DR-', '')}`;
  const { reimbursement } = made;
  expect((await api.put(path, { reimbursement })).status).toBe(200);
  expect((await list(api)).result[0]).toEqual({ ...made, state: 'pending' });
  expect((await api.put(path, { reimbursement })).status).toBe(409);
  expect((await api.delete(path)).status).toBe(409);

  await api.post(`/__control/claims/${made.id}/decide`, { state: 'approved' });
  expect((await list(api, 'status=approved')).result[0]).toEqual({ ...made, state: 'approved' });
});

test('lists claims in every state, page by page', async () => {
  const api = await signIn();
  const pages = await Promise.all(
    [1, 2, 3].map((page) => list(api, `${everyStatus.join('&')}&page=${page}`)),
  );
  expect(pages.map(({ pagination }) => pagination.moreResultsAvailable)).toEqual([
    true,
    true,
    false,
  ]);
  const states = new Set(
    pages.flatMap(({ result }) => result.map(({ state }: { state: string }) => state)),
  );
  expect(states.size).toBe(20);
  const { result } = await list(api, 'status=approved&sortBy=refundAmount&order=asc');
  const amounts = result.map(
    ({ reimbursement }: { reimbursement: { refundAmount: number } }) => reimbursement.refundAmount,
  );
  expect(amounts).toEqual(amounts.toSorted((one: number, other: number) => one - other));
});

test('finds the direct trains of a leg, also across midnight', async () => {
  const api = createTestClient(backend.url);
  const services = async (time: string) =>
    (
      await api.get(
        `/delay-repay/fast-track/service?originCRS=TON&destinationCRS=HGS&departure=${time}`,
      )
    ).data;
  expect((await services('2026-07-01T09:00:07'))[0]).toMatchObject({
    toc: { code: expect.any(String) },
    destination: { name: expect.any(String) },
    departureTime: expect.stringMatching(/^(08:[345]|09|10)/),
  });
  expect(await services('2026-07-01T03:00:00')).toEqual([]);
});

test('a photocard tells its seasons to whoever knows the postcode', async () => {
  const api = createTestClient(backend.url);
  const seasons = async (postcode: string) =>
    (await api.get(`/delay-repay/fast-track/photocard/AB1234/tickets?postcode=${postcode}`)).data;
  expect(await seasons('tn231pp')).toMatchObject([{ ticketType: 'PAPER_SEASON' }, {}]);
  expect(await seasons('E1')).toEqual([]);
});
