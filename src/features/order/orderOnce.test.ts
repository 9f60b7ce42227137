import { orderOnce } from './orderOnce';

it('ignores presses while an order runs, and takes them again after it failed', async () => {
  const order = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue(undefined);
  const first = orderOnce(order);
  await orderOnce(order);
  expect(order).toHaveBeenCalledTimes(1);
  await expect(first).rejects.toThrow('refused');
  await orderOnce(order);
  expect(order).toHaveBeenCalledTimes(2);
});
