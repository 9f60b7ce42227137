import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal, type Request, readBody } from '../http';
import { type Preferences, profileOf } from '../world/customers';

const profileChange = z
  .strictObject({
    email: z.email(),
    password: z.string().min(8),
    telephoneNumber: z.string(),
    title: z.enum(['Mr', 'Mrs', 'Miss', 'Ms', 'Dr', 'Mx']),
    firstNames: z.string().min(1),
    surname: z.string().min(1),
  })
  .partial();

const addressChange = z.object({
  default: z.boolean().optional(),
  line1: z.string().min(1),
  line2: z.string().optional(),
  line3: z.string().optional(),
  town: z.string().min(1),
  postCode: z.string().min(1),
});

const newAddress = addressChange.extend({
  name: z.string().default(''),
  contactName: z.string().optional(),
  country: z.string().length(3),
  default: z.boolean().default(false),
});

/** What customers change about themselves. The next profile shows it. */
export const customerAccount: Family = (api, world) => {
  api.put('/customers/:customerId', async (c) => {
    const customer = customerOfPath(c);
    const change = await readBody(c, profileChange);
    const owner = change.email && world.customers.byEmail(change.email);
    if (owner && owner !== customer) {
      throw new Refusal(400, 'Email address in use');
    }
    Object.assign(customer, change);
    return answer(c, profileOf(customer, world.tokens.issue(customer.id)));
  });

  api.post('/customers/:customerId/preferences', async (c) => {
    const customer = customerOfPath(c);
    const preferences = await readBody(c, z.record(z.string(), z.boolean()));
    customer.preferences = preferences as Preferences;
    customer.isOver16 = preferences.isOver16 ?? customer.isOver16;
    return answer(c, {});
  });

  const addressOfPath = (c: Request) => {
    const customer = customerOfPath(c);
    const address = customer.addresses.find(({ id }) => id === c.req.param('addressId'));
    if (!address) {
      throw new Refusal(404, 'The customer has no such address.');
    }
    return { customer, address };
  };

  api.get('/customers/:customerId/addresses', (c) => answer(c, customerOfPath(c).addresses));

  api.post('/customers/:customerId/addresses', async (c) => {
    const customer = customerOfPath(c);
    const posted = await readBody(c, newAddress);
    const others = customer.addresses.map((one) =>
      posted.default ? { ...one, default: false } : one,
    );
    const address = { ...posted, id: String(world.newId()), isSmartcard: false };
    customer.addresses = [...others, address];
    return answer(c, address);
  });

  api.put('/customers/:customerId/addresses/:addressId', async (c) => {
    const { customer, address } = addressOfPath(c);
    const change = await readBody(c, addressChange);
    customer.addresses = customer.addresses.map((one) => {
      if (one === address) {
        return { ...one, ...change };
      }
      return change.default ? { ...one, default: false } : one;
    });
    return answer(c, {});
  });

  api.delete('/customers/:customerId/addresses/:addressId', (c) => {
    const { customer, address } = addressOfPath(c);
    customer.addresses = customer.addresses.filter((one) => one !== address);
    return answer(c, {});
  });

  api.post('/customers/:customerId/deactivate', (c) => {
    const customer = customerOfPath(c);
    const request = { id: world.newId(), state: 'PENDING' } as const;
    customer.deactivationRequests = [...customer.deactivationRequests, request];
    return answer(c, {});
  });

  api.post('/customers/:customerId/deactivate/:requestId/cancel', (c) => {
    const customer = customerOfPath(c);
    const isMeant = ({ id, state }: (typeof customer.deactivationRequests)[number]) =>
      String(id) === c.req.param('requestId') && state === 'PENDING';
    if (!customer.deactivationRequests.some(isMeant)) {
      throw new Refusal(404, 'No such request is pending.');
    }
    customer.deactivationRequests = customer.deactivationRequests.map((request) =>
      isMeant(request) ? { ...request, state: 'CANCELLED' } : request,
    );
    return answer(c, {});
  });
};
