import { z } from 'zod';
import { SMARTCARD_REPLACEMENT_REASON } from '@/config/smartcards';
import { answer, customerOfPath, type Family, Refusal, readBody } from '../http';
import { readPicture } from '../pictures';
import { touchesOf } from '../world/smartcardTouches';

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

const replacement = z.strictObject({ reason: z.enum(SMARTCARD_REPLACEMENT_REASON) });

const childPhoto = z.strictObject({ typ: z.literal('jpg'), value: z.base64().min(1) });

/** The first byte of such files. */
const PNG = 0x89;

const noCard = 'The customer has no smartcard and has not applied for one.';

const alreadyRegistered = 'Customer has already registered for a smartcard';

export const smartcards: Family = (api, world) => {
  api.get('/customers/:customerId/smartcard', (c) => {
    const card = world.smartcards.of(customerOfPath(c).id);
    if (!card) {
      throw new Refusal(404, noCard);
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

  api.get('/customers/:customerId/smartcard/journeys', (c) => {
    const card = world.smartcards.of(customerOfPath(c).id);
    return c.json(card?.isrn ? touchesOf(world.clock.now()) : []);
  });

  api.post('/customers/:customerId/smartcard/replacement', async (c) => {
    const { id } = customerOfPath(c);
    await readBody(c, replacement);
    const card = world.smartcards.of(id);
    if (!card?.isrn) {
      throw new Refusal(404, noCard);
    }
    if (card.cardStatus !== 'ACTIVE') {
      throw new Refusal(409, 'A new card has been ordered already.');
    }
    world.smartcards.replace(card, id);
    return answer(c, {});
  });

  api.post('/smartcard/:customerId/child/photo', async (c) => {
    const card = world.smartcards.of(customerOfPath(c).id);
    const { value } = await readBody(c, childPhoto);
    if (card?.passengerType !== 'CHILD') {
      throw new Refusal(400, 'Only cards of children show a photo.');
    }
    const bytes = Buffer.from(value, 'base64');
    // The app calls every picture a JPEG here.
    await readPicture(new Blob([bytes], { type: bytes[0] === PNG ? 'image/png' : 'image/jpeg' }));
    return answer(c, {});
  });
};
