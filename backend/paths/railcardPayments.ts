import { z } from 'zod';
import { PaymentMethods } from '@/config/payments';
import { type Family, Refusal, type Request, readBody, signedInCustomer } from '../http';
import { orRefuse, payAsPlanned } from './payAsPlanned';

const HOSTED_CARD = '/payments/railcards/pay360/hosted';

const walletCheckout = z.object({
  railcardId: z.union([z.int(), z.string()]),
  payment: z.object({
    amount: z.int().positive(),
    nonce: z.string().min(1),
    deviceData: z.string(),
  }),
});

/** Paying for digital railcards, new and renewed. */
export const railcardPayments: Family = (api, world) => {
  const ownRailcard = (c: Request, railcardId: string | undefined) => {
    const railcard = world.digitalRailcards.byId(Number(railcardId));
    if (!railcard || railcard.customerId !== signedInCustomer(c).id) {
      throw new Refusal(404, 'The customer has no such railcard.');
    }
    return railcard;
  };

  /** These two requests also carry the customer's token in their address, which has to be as fresh. */
  const hostedRailcard = (c: Request) => {
    const railcard = ownRailcard(c, c.req.param('railcardId'));
    if (world.tokens.customerIdOf(c.req.query('X-Customer-Token') ?? '') !== railcard.customerId) {
      throw new Refusal(401, 'The customer token in the address is unknown or has expired.');
    }
    return railcard;
  };

  api.post(`${HOSTED_CARD}/validate/:reference/:railcardId`, (c) => {
    hostedRailcard(c);
    return c.body(null, world.payments.chargeUnder(c.req.param('reference')) ? 201 : 204);
  });

  /** The reference may also be the one that the provider's module has answered with. */
  api.post(`${HOSTED_CARD}/fulfil/:reference/:railcardId`, (c) => {
    const railcard = hostedRailcard(c);
    const charge = world.payments.charges.find(({ reference }) =>
      reference.endsWith(`-rc-${railcard.id}`),
    );
    if (!charge) {
      throw new Refusal(400, 'No card was charged for this railcard.');
    }
    orRefuse(() => world.digitalRailcards.pay(railcard, charge.amount));
    return c.json({}, 201);
  });

  const { RAIL_CARDS_PAYPAL, RAIL_CARDS_APPLE_PAY, RAIL_CARDS_GOOGLE_PAY } = PaymentMethods;
  for (const wallet of [RAIL_CARDS_PAYPAL, RAIL_CARDS_APPLE_PAY, RAIL_CARDS_GOOGLE_PAY]) {
    api.post(`/payments/${wallet}/token`, (c) =>
      c.json({ token: world.payments.issueClientToken() }),
    );

    api.post(`/payments/${wallet}/checkout`, async (c) => {
      const { railcardId, payment } = await readBody(c, walletCheckout);
      const railcard = ownRailcard(c, String(railcardId));
      if (world.tokens.customerIdOf(c.req.header('x-customer-device') ?? '') === undefined) {
        throw new Refusal(401, 'The header "x-customer-device" is no valid customer token.');
      }
      if (world.digitalRailcards.isPaid(railcard)) {
        throw new Refusal(400, 'The railcard is paid already.');
      }
      return payAsPlanned(
        c,
        world,
        () => {
          world.digitalRailcards.pay(railcard, payment.amount);
          world.payments.charge(`railcard ${railcard.id}`, payment.amount, {});
        },
        () => c.json({ payment: { success: true } }),
        () => c.json({ payment: { success: false } }),
      );
    });
  }
};
