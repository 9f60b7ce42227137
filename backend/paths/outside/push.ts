import { z } from 'zod';
import { type Family, Refusal, readBody } from '../../http';
import { writeAction } from '../../world/pushMessages';

const message = z.strictObject({
  /** The customer whose phones receive the message. */
  email: z.string(),
  /** Without title and body the message is silent. */
  title: z.string().optional(),
  body: z.string().optional(),
  type: z.string().optional(),
  payload: z.record(z.string(), z.unknown()).default({}),
  targetScreen: z.string().optional(),
  deeplink: z.string().optional(),
});

/**
 * Push messages. To send one to all phones on which a customer is signed in:
 *
 *   curl http://127.0.0.1:4010/__control/push -d '{"email": "tickets@passenger.example",
 *     "title": "Good news", "body": "Read more", "type": "OPEN_LINK", "payload": {"url": "https://..."}}'
 *
 * To give those phones new tokens:
 *
 *   curl http://127.0.0.1:4010/__control/renew-push-tokens -d '{"email": "tickets@passenger.example"}'
 */
export const push: Family = (api, world) => {
  const phonesOf = (email: string) => {
    const customer = world.customers.byEmail(email);
    if (!customer) {
      throw new Refusal(404, `There is no customer "${email}".`);
    }
    return customer.devices.map(({ deviceToken }) => deviceToken);
  };

  api.post('/__control/push', async (c) => {
    const { email, title, body, type, payload, ...texts } = await readBody(c, message);
    const phones = phonesOf(email);
    for (const phone of phones) {
      world.push.send(phone, {
        notification: title || body ? { title, body } : undefined,
        data: {
          ...texts,
          ...(type && { action: writeAction({ type, payload }) }),
        },
      });
    }
    return c.json({ phones: phones.length });
  });

  api.post('/__control/renew-push-tokens', async (c) => {
    const { email } = await readBody(c, z.strictObject({ email: z.string() }));
    const phones = phonesOf(email);
    for (const phone of phones) {
      world.push.endToken(phone);
    }
    return c.json({ phones: phones.length });
  });

  api.get('/outside/push/:deviceToken', async (c) => {
    const deviceToken = c.req.param('deviceToken');
    const messages = await world.push.take(deviceToken, c.req.raw.signal);
    return world.push.isEnded(deviceToken) ? c.body(null, 410) : c.json(messages);
  });
};
