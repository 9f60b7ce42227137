import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { compareTrips } from '@/model/order/orderComparisons';
import { isDuplicatePurchase } from './duplicatePurchase';
import { getLastPaidOrder, setLastOrder } from './lastPaidOrder';

startBackend();

test('the last paid order keeps its trips and leaves out its device token', async () => {
  expect(getLastPaidOrder()).toBeUndefined();
  const order = await orderToPay();
  setLastOrder(order, null);
  const last = getLastPaidOrder();
  expect(compareTrips(last?.order.trips ?? [], order.trips)).toBe(true);
  expect(Date.now() - (last?.savedTime.getTimestamp() ?? 0)).toBeLessThan(60_000);
  expect(JSON.stringify({ ...localStorage })).not.toContain(order.deviceToken);
});

test('only who has bought the trips is told so', async () => {
  const guests = await orderToPay();
  const later = Date.now() + 60_000;
  setLastOrder(guests, null);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(isDuplicatePurchase(guests.trips)).toBe(true);
  clock.mockRestore();
  const { id } = await signIn('new@passenger.example');
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(isDuplicatePurchase(guests.trips)).toBe(false);
  setLastOrder(guests, id);
  jest.spyOn(Date, 'now').mockReturnValue(later + 60_000);
  expect(isDuplicatePurchase(guests.trips)).toBe(true);
});
