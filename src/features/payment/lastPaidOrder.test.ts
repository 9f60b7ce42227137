import { orderToPay } from '@/app/testing/orderToPay';
import { startBackend } from '@/app/testing/startBackend';
import { compareTrips } from '@/model/order/orderComparisons';
import { getLastPaidOrder, setLastOrder } from './lastPaidOrder';

startBackend();

test('the last paid order keeps its trips and leaves out its device token', async () => {
  expect(getLastPaidOrder()).toBeUndefined();
  const order = await orderToPay();
  setLastOrder(order);
  const last = getLastPaidOrder();
  expect(compareTrips(last?.order.trips ?? [], order.trips)).toBe(true);
  expect(Date.now() - (last?.savedTime.getTimestamp() ?? 0)).toBeLessThan(60_000);
  expect(JSON.stringify({ ...localStorage })).not.toContain(order.deviceToken);
});
