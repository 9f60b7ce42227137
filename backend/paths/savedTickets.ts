import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal, readBody } from '../http';
import { dateText } from '../world/clock';
import { isValidSaver } from '../world/savedRailcards';

const saver = z.object({
  firstName: z.string().min(1),
  lastName: z.string().min(1),
  railcardNumber: z.string(),
  expiryDate: z.iso.date(),
});

const limitText = 'You have reached the maximum number of favourite tickets allowed';

/** Favourite tickets and railcards that customers save for their next purchase. */
export const savedTickets: Family = (api, world) => {
  const favourites = '/favourite-ticket/customer/:customerId/one-click';

  api.get(favourites, (c) => answer(c, world.favourites.of(customerOfPath(c).id)));

  api.post(favourites, async (c) => {
    const customer = customerOfPath(c);
    const added = world.favourites.add(
      customer.id,
      await readBody(c, z.looseObject({ origin: z.string(), destination: z.string() })),
    );
    return added ? answer(c, added) : c.text(limitText, 400);
  });

  api.delete(`${favourites}/:favouriteId`, (c) => {
    const customer = customerOfPath(c);
    if (!world.favourites.remove(customer.id, Number(c.req.param('favouriteId')))) {
      throw new Refusal(404, 'There is no such favourite.');
    }
    return answer(c, {});
  });

  const isValid = (details: z.infer<typeof saver>) =>
    isValidSaver(details, dateText(world.clock.now()));

  api.post('/customers/season-railcards/validate', async (c) =>
    answer(c, { isValid: isValid(await readBody(c, saver)) }),
  );

  api.get('/customers/:customerId/railcards', (c) =>
    answer(
      c,
      world.savedRailcards
        .of(customerOfPath(c).id)
        .map(({ state, isSeason, railcardCode }) => ({ state, isSeason, railcardCode })),
    ),
  );

  api.get('/customers/:customerId/season-railcards', (c) =>
    answer(
      c,
      world.savedRailcards
        .of(customerOfPath(c).id)
        .flatMap(({ state, saver: details }) => (details ? { ...details, state } : [])),
    ),
  );

  api.post('/customers/:customerId/railcards', async (c) => {
    const customer = customerOfPath(c);
    const read = saver.safeParse(await c.req.parseBody());
    if (!read.success || !isValid(read.data)) {
      throw new Refusal(400, 'The railcard details are not valid.');
    }
    if (!world.savedRailcards.addSaver(customer.id, read.data)) {
      throw new Refusal(400, 'The railcard is saved already.');
    }
    return answer(c, {});
  });
};
