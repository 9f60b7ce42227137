import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal, type Request, readBody } from '../http';
import { timeText } from '../world/clock';
import { chooseDelivery } from '../world/orders/chosenDelivery';
import { deliveryOptionsFor } from '../world/orders/deliveryOptions';
import type { Order } from '../world/orders/order';
import { orderRecord } from '../world/orders/orderRecord';
import { orderOfDevice } from './orderOfPath';
import { orRefuse } from './orders';

const cardHolder = z.object({
  title: z.string().min(1),
  firstName: z.string().min(1),
  lastName: z.string().min(1),
  dob: z.iso.date().nullable(),
  isOver16: z.boolean(),
  address: z.object({
    line1: z.string().min(1),
    line2: z.string().nullish(),
    line3: z.string().nullish(),
    town: z.string().min(1),
    postCode: z.string().min(1),
    country: z.string(),
  }),
});

const chosen = z.object({
  email: z.string().nullable(),
  telephoneNumber: z.null(),
  coordinates: z.object({ latitude: z.number(), longitude: z.number() }).optional(),
  delivery: z.object({
    name: z.string(),
    deliveryMethodId: z.string(),
    price: z.number(),
    fulfilmentMethod: z.string(),
    address: z.null(),
    collectionStartDate: z.iso.datetime({ offset: true }).nullable(),
    collectionWindowDays: z.number().nullable(),
    collectionLocation: z.string().optional(),
  }),
  passengers: z
    .array(
      z.object({
        customerId: z.number().nullish(),
        ticketId: z.number(),
        photocardDetails: z
          .object({
            cardHolder,
            id: z.number().nullable(),
            linkCard: z.boolean().optional(),
            nickName: z.string().nullable(),
            photocardNumber: z.string().optional(),
          })
          .nullable(),
        smartcardDetails: z.object({ smartcardNumber: z.string().nullish() }).nullable(),
      }),
    )
    .optional(),
});

/** How orders are delivered, and the photocards that season tickets are bought with. */
export const delivery: Family = (api, world) => {
  const optionsFor = (c: Request, order: Order, isEnforcementApplicable: boolean) => {
    const customer = c.get('customer');
    return deliveryOptionsFor(order, {
      now: world.clock.now(),
      tenant: c.get('tenant'),
      isSignedIn: customer !== undefined,
      smartcard: customer && world.smartcards.of(customer.id),
      isEnforcementApplicable,
    });
  };

  api.get('/delivery/options/:orderId', (c) => {
    const order = orderOfDevice(c, world);
    const options = optionsFor(c, order, c.req.query('isEnforcementApplicable') === 'true');
    return answer(
      c,
      options.map(({ name, isDiscountLost, ...option }) => option),
    );
  });

  api.put('/orders/:orderId', async (c) => {
    const order = orderOfDevice(c, world);
    const { delivery: posted, passengers = [], email } = await readBody(c, chosen);
    if (!world.orders.isOpen(order)) {
      throw new Refusal(400, 'The order can no longer be changed.');
    }
    orRefuse(() => chooseDelivery(order, optionsFor(c, order, false), posted, passengers));
    order.email = email ?? order.email;
    order.customerId ??= c.get('customer')?.id;
    const customer = c.get('customer');
    for (const { photocardDetails } of passengers) {
      if (customer && photocardDetails?.linkCard && photocardDetails.photocardNumber) {
        world.photocards.save(customer.id, {
          nickname: photocardDetails.nickName,
          number: photocardDetails.photocardNumber,
          cardHolder: photocardDetails.cardHolder,
        });
      }
    }
    return answer(c, orderRecord(order, timeText(world.clock.now()), customer));
  });

  api.get('/customers/:customerId/photocards', (c) =>
    answer(c, world.photocards.listFor(customerOfPath(c).id)),
  );

  api.get('/customers/:customerId/photocard/number/:number', (c) => {
    const found = world.photocards.find(customerOfPath(c).id, c.req.param('number'));
    if (!found) {
      throw new Refusal(404, 'There is no such photocard.');
    }
    return answer(c, { number: found.number, cardHolder: found.cardHolder });
  });

  api.patch('/customers/:customerId/photocard/number/qorb/:number', async (c) => {
    const { id } = customerOfPath(c);
    const known = world.photocards.find(id, c.req.param('number'));
    const changed = await readBody(c, z.object({ number: z.string(), cardHolder }));
    if (!known || changed.number !== known.number) {
      throw new Refusal(404, 'There is no such photocard.');
    }
    const { number, cardHolder: holder } = world.photocards.save(id, { ...known, ...changed });
    return answer(c, { number, cardHolder: holder });
  });
};
