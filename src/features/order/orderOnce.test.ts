import { orderOnce } from './orderOnce';

it('ignores presses while an order is running, and accepts them after it has failed', async () => {
  const order = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue(undefined);
  const first = orderOnce(order);
  await orderOnce(order);
  expect(order).toHaveBeenCalledTimes(1);
  await expect(first).rejects.toThrow('refused');
  await orderOnce(order);
  expect(order).toHaveBeenCalledTimes(2);
});
