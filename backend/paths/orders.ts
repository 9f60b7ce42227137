import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal, readBody, readQuery } from '../http';
import { timeText } from '../world/clock';
import type { Order } from '../world/orders/order';
import { orderRecord } from '../world/orders/orderRecord';
import { OrderProblem } from '../world/orders/orders';
import { orderOfDevice, orderOfPath } from './orderOfPath';

const text = z.string().nullish();

const journey = z.object({
  reserve: z.boolean(),
  reservationPreferences: z.array(z.string()).nullish(),
  legs: z.array(
    z.object({
      origin: z.string(),
      destination: z.string(),
      departure: text,
      arrival: text,
      mode: text,
      toc: text,
      reservable: text,
      facilities: z.unknown().optional(),
      rsid: text,
      tuid: text,
      isTemporaryTrain: z.boolean().nullish(),
      transferTime: z.number().nullish(),
    }),
  ),
});

const trip = z.object({
  fares: z.object({
    outwardSingle: text,
    returnSingle: text,
    return: text,
    season: text,
    fareOnly: text,
  }),
  outwardJourney: journey,
  returnJourney: journey,
});

const newOrder = z.object({
  trip,
  email: z.string().nullable(),
  device: z.object({
    customer: z
      .string()
      .regex(/^\/customers\/\d+$/)
      .nullable(),
  }),
});

/** Turns an `OrderProblem` into a refused request with the same code. */
export const orRefuse = <Result>(change: () => Result) => {
  try {
    return change();
  } catch (error) {
    if (error instanceof OrderProblem) {
      throw new Refusal(400, error.message, error.code);
    }
    throw error;
  }
};

export const orders: Family = (api, world) => {
  const show = (order: Order) =>
    orderRecord(order, timeText(world.clock.now()), world.customers.byId(order.customerId ?? 0));

  api.post('/orders', async (c) => {
    const { trip: posted, email, device } = await readBody(c, newOrder);
    const customer = c.get('customer');
    if (device.customer && device.customer !== `/customers/${customer?.id}`) {
      throw new Refusal(400, 'The order names another customer than the one who is signed in.');
    }
    const owner = { customerId: customer?.id, email, tenant: c.get('tenant') };
    return answer(c, show(orRefuse(() => world.orders.create(posted, owner))));
  });

  api.get('/orders/:orderId', (c) => {
    const order = orderOfPath(c, world);
    const customer = c.get('customer');
    if (customer === undefined || customer.id !== order.customerId) {
      orderOfDevice(c, world);
    }
    world.payments.noteRead(order);
    return answer(c, show(order));
  });

  api.delete('/orders/:orderId', (c) => {
    const order = orderOfDevice(c, world);
    orRefuse(() => world.orders.removeTrips(order));
    return answer(c, {});
  });

  api.post('/orders/:orderId/trips', async (c) => {
    const order = orderOfDevice(c, world);
    const posted = await readBody(c, trip);
    orRefuse(() => world.orders.addTrip(order, posted));
    return answer(c, show(order));
  });

  api.delete('/orders/:orderId/trips/:tripId', (c) => {
    const order = orderOfDevice(c, world);
    orRefuse(() => world.orders.removeTrips(order, Number(c.req.param('tripId'))));
    return answer(c, {});
  });

  api.get('/customers/:customerId/orders', (c) => {
    const customer = customerOfPath(c);
    const { page, limit } = readQuery(
      c,
      z.object({
        page: z.coerce.number().int().positive(),
        limit: z.coerce.number().int().positive(),
      }),
    );
    const bought = world.orders.boughtBy(customer.id);
    const end = page * limit;
    return answer(c, bought.slice(end - limit, end).map(show), {
      pagination: { moreResultsAvailable: bought.length > end },
    });
  });
};
