import { createHmac, timingSafeEqual } from 'node:crypto';
import { z } from 'zod';
import { type Family, Refusal, readBody } from '../../http';

const activation = z.strictObject({
  isrn: z.string().regex(/^\d+$/),
  oid: z.number(),
  productIdentifier: z.string().regex(/^[\dA-F]{8}-\d+$/),
});

/** The secret is the one that the app was built with; without it every request is refused. */
const isSigned = (text: string, signature = '') => {
  const secret = process.env.RTD_SECRET_HMAC;
  if (!secret) {
    return false;
  }
  const expected = createHmac('sha256', secret).update(text).digest();
  const given = Buffer.from(signature, 'base64');
  return given.length === expected.length && timingSafeEqual(given, expected);
};

/** Prepares the activation of a flexi pass, which the next tap writes onto the card. */
export const smartcardActivation: Family = (api, world) => {
  api.post('/outside/smartcard-activation/rtd-activation/activate', async (c) => {
    const { isrn, oid, productIdentifier } = await readBody(c, activation);
    const timestamp = c.req.header('x-timestamp') ?? '';
    const text = `${isrn}${productIdentifier}${oid}${timestamp}`;
    if (
      !c.req.header('x-brand-id') ||
      !/^\d{12}$/.test(timestamp) ||
      !isSigned(text, c.req.header('x-signature'))
    ) {
      throw new Refusal(401, 'The request is not signed as agreed.');
    }
    if (!world.cardProducts.prepareActivation(isrn, productIdentifier, oid)) {
      throw new Refusal(409, 'The card has no such ticket with a pass left.');
    }
    return c.json({});
  });
};
