import { z } from 'zod';
import { customerNamed, type Family, type Request, readBody } from '../http';
import { orderOfPath } from './orderOfPath';

const reward = z.object({
  customerId: z.union([z.string(), z.int()]),
  rewardCode: z.string(),
});

const rewardNames: Readonly<Record<string, string>> = { COFFEE: 'A free coffee on board' };

/** Reward codes, which a customer attaches to an order before paying. */
export const rewards: Family = (api, world) => {
  const read = async (c: Request) => {
    const { customerId, rewardCode } = await readBody(c, reward);
    const customer = customerNamed(c, String(customerId));
    const order = orderOfPath(c, world);
    return { order, name: order.customerId === customer.id ? rewardNames[rewardCode] : undefined };
  };

  api.post('/rewards/:orderId/validate', async (c) => {
    const { order, name } = await read(c);
    if (!name) {
      return c.json({ errors: { message: 'This reward code is not valid.' } }, 400);
    }
    order.rewardName = name;
    return c.json({ result: {} });
  });

  api.post('/rewards/:orderId/unlink-code', async (c) => {
    const { order } = await read(c);
    order.rewardName = undefined;
    return c.json({ result: {} });
  });
};
