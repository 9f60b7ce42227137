import { apiGateway } from '@/services/gateway/apiGateway';
import { getOrder } from './requests';

const get = jest.spyOn(apiGateway, 'get');
const respondWith = (data: unknown) => ({ status: 200, headers: {}, data });

beforeEach(() => get.mockReset());

it('asks for nothing without an id', async () => {
  expect(await getOrder('', 'device')).toMatchObject({ id: '', state: 'Incomplete', trips: [] });
  expect(get).not.toHaveBeenCalled();
});

it.each([
  [{ result: { id: '12', state: 'Complete' } }, '12', 'Complete'],
  [{}, '', 'Incomplete'],
])('reads the order of the answer %j', async (data, id, state) => {
  get.mockResolvedValue(respondWith(data));
  expect(await getOrder('12', 'device')).toMatchObject({ id, state });
  expect(get).toHaveBeenCalledWith('/orders/12', { headers: { 'x-customer-device': 'device' } });
});

it('encodes ids in the path', async () => {
  get.mockResolvedValue(respondWith({}));
  await getOrder('12/refund?x=1', 'device');
  expect(get.mock.calls[0]?.[0]).toBe('/orders/12%2Frefund%3Fx%3D1');
});

it('passes a failure on', async () => {
  const failure = { isNetworkReachable: false };
  get.mockRejectedValue(failure);
  await expect(getOrder('12', 'device')).rejects.toBe(failure);
});
