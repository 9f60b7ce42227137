import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal } from '../http';
import { readPicture } from '../pictures';

const application = z.object({
  contactName: z.string().min(1),
  line1: z.string().min(1),
  line2: z.string().min(1).optional(),
  line3: z.string().min(1).optional(),
  town: z.string().min(1),
  postCode: z.string().min(1),
  country: z.literal('GBR'),
  autoDrOptedIn: z.enum(['true', 'false']),
  dateOfBirth: z.iso.date().optional(),
});

const alreadyRegistered = 'Customer has already registered for a smartcard';

export const smartcards: Family = (api, world) => {
  api.get('/customers/:customerId/smartcard', (c) => {
    const card = world.smartcards.of(customerOfPath(c).id);
    if (!card) {
      throw new Refusal(404, 'The customer has no smartcard and has not applied for one.');
    }
    return answer(c, card);
  });

  api.post('/customers/:customerId/smartcard', async (c) => {
    const customer = customerOfPath(c);
    const refuse = (message: string) =>
      c.json({ errors: { SmartcardServiceError: [message] } }, 400);
    if (world.smartcards.of(customer.id)) {
      return refuse(`${alreadyRegistered}.`);
    }
    const form = await c.req.parseBody();
    const read = application.safeParse(form);
    if (!read.success) {
      return refuse(z.prettifyError(read.error));
    }
    const { contactName, autoDrOptedIn, dateOfBirth, ...address } = read.data;
    if (dateOfBirth) {
      await readPicture(form.photo);
    }
    world.smartcards.apply(customer.id, dateOfBirth);
    customer.smartcardRegistered = true;
    const posted = {
      ...address,
      contactName,
      id: String(world.newId()),
      name: 'Smartcard',
      default: customer.addresses.length === 0,
      isSmartcard: true,
    };
    customer.addresses = [...customer.addresses, posted];
    return answer(c, {});
  });
};
