import { type Backend, startBackend } from './server';
import { createTestClient } from './testClient';
import { developmentPassword } from './world/readyCustomers';
import { requireStation } from './world/stations';

let backend: Backend;

beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => backend.close());

test('after an exchange everything shows the new ticket, and the old one once', async () => {
  const guest = createTestClient(backend.url);
  const { data } = await guest.post('/customers/auth', {
    username: 'claims@passenger.example',
    password: developmentPassword,
    grant_type: 'password',
    session_short: false,
  });
  const { accessToken, customer } = data.result;
  const api = createTestClient(backend.url, accessToken);
  const readQorbs = async () => (await api.get(`/qorbs/${customer.id}/tickets`)).data;
  const [old] = await readQorbs();

  const path = `/changeover/order/${old.orderId}/customer/${customer.id}`;
  const [from, to] = [requireStation('SEV'), requireStation('LON')];
  const journey = { origin: from.nlc, destination: to.nlc };
  const [option] = (await api.post(`${path}/calculate`, journey)).data;
  const choice = {
    fromOrigin: old.origin.nlc,
    fromDestination: old.destination.nlc,
    fromRouteCode: old.routeCode,
    toOrigin: from.nlc,
    toDestination: to.nlc,
    toRouteCode: option.routeDetails.code,
    daysRemaining: option.changeoverCalculation.daysRemaining,
    newPrice: option.price,
    oldPrice: old.price,
  };
  const drafts = [(await api.post(path, choice)).data, (await api.post(path, choice)).data];
  const refund = async ({ id }: { id: number }) =>
    (await api.post(`/changeover/${id}/checkout/refund`)).status;
  expect([await refund(drafts[0]), await refund(drafts[0]), await refund(drafts[1])]).toEqual([
    200, 400, 400,
  ]);

  const isNew = { origin: { name: 'Sevenoaks' }, status: 'active', price: option.price };
  expect(await readQorbs()).toMatchObject([{ id: old.id, status: 'replaced' }, isNew]);
  const { result } = (await api.get(`/customers/${customer.id}/wallet?orderId=${old.orderId}`))
    .data;
  expect(result).toMatchObject([{ qorbData: isNew }]);
  expect((await api.get(`/orders/${old.orderId}`)).data.result.totalPrice).toBe(option.price);
});
