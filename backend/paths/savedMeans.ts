import { z } from 'zod';
import { answer, customerOfPath, type Family, readBody } from '../http';

const newCard = z.object({
  pan: z.string().regex(/^\d{4}$/),
  nickname: z.string(),
  cardToken: z.string().min(1),
  cardType: z.string(),
  holderName: z.string(),
  expiryDate: z.string().regex(/^\d\d\/20\d\d$/),
  isVexoGoCard: z.literal(false),
  address: z.object({ name: z.literal('Pay360 saved card'), country: z.literal('GB') }).loose(),
  customerReference: z.string().optional(),
});

/** The means of payment that customers keep: cards and eVouchers. */
export const savedMeans: Family = (api, world) => {
  const path = '/v2/customers/:customerId/saved-cards';

  api.get(path, (c) => c.json({ cards: world.savedCards.of(customerOfPath(c).id) }));

  api.post(path, async (c) => {
    world.savedCards.add(customerOfPath(c).id, await readBody(c, newCard));
    return c.json({});
  });

  api.delete(`${path}/:cardToken`, (c) => {
    world.savedCards.remove(customerOfPath(c).id, c.req.param('cardToken'));
    return c.json({});
  });

  api.get('/customers/:customerId/vouchers', (c) =>
    answer(c, world.vouchers.of(customerOfPath(c).id)),
  );
};
