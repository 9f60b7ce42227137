import { Refusal, type Request } from '../http';
import type { World } from '../world/world';

export const orderOfPath = (c: Request, world: World) => {
  const order = world.orders.byId(c.req.param('orderId') ?? '');
  if (!order) {
    throw new Refusal(404, 'There is no such order.');
  }
  return order;
};

/** Only the phone that created an order may change it. */
export const orderOfDevice = (c: Request, world: World) => {
  const order = orderOfPath(c, world);
  if (c.req.header('x-customer-device') !== order.deviceToken) {
    throw new Refusal(403, 'The header "x-customer-device" does not fit the order.');
  }
  return order;
};
