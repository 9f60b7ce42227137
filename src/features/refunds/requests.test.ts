import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { Config } from '@/config/Config';
import { ServiceTime } from '@/model/ServiceTime';
import { getRefundCalculation, getUtnDetails } from './requests';

const backend = startBackend();
const path = '/orders/7/refund/calculate';

beforeEach(() => {
  backend.faults.add({ path, body: { result: [{ ticketId: 1 }, null, { ticketId: 2 }] } });
});

test.each([
  ['2026-07-01T10:59:59Z', true, '2026-06-30 11:59:59'],
  ['2026-07-01T11:00:00Z', true, '2026-07-01 12:00:00'],
  ['2026-07-01T10:59:59Z', false, '2026-07-01 11:59:59'],
])('given back at %s, with a cut-off at midday: %s', async (now, hasCutOff, surrenderDate) => {
  jest.replaceProperty(Config, 'refundSurrenderDateMiddayCutOff', hasCutOff);
  jest.useFakeTimers({ now: new Date(now), advanceTimers: true });
  const calculations = await getRefundCalculation({ orderId: '7' });
  expect(calculations.map(({ ticketId }) => ticketId)).toEqual([1, 2]);
  const overrideSurrenderDate = new ServiceTime('2026-06-20T08:00:00');
  await getRefundCalculation({ orderId: '7', overrideSurrenderDate });
  expect(backend.received(`GET ${path}`).map(({ query }) => query.surrenderDate)).toEqual([
    surrenderDate,
    '2026-06-20 08:00:00',
  ]);
});

test('a gate tells which e-tickets were used', async () => {
  const { id } = await signIn('tickets@passenger.example');
  const used = backend.world.orders
    .boughtBy(id)
    .find(({ trips }) => trips[0]?.fares[0]?.tickets[0]?.isUsed);
  const details = await getUtnDetails({ orderId: String(used?.id), nlc: '5004' });
  expect(details.isTicketUsed(used?.trips[0]?.fares[0]?.tickets[0]?.id)).toBe(true);
  expect(details.isTicketUsed(1)).toBe(false);
});
