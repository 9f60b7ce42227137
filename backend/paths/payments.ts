import { z } from 'zod';
import { PaymentMethods } from '@/config/payments';
import { answer, type Family, Refusal, readBody, signedInCustomer } from '../http';
import { timeText } from '../world/clock';
import type { Payment, PaymentMethod } from '../world/orders/order';
import { orderRecord } from '../world/orders/orderRecord';
import { orderOfDevice } from './orderOfPath';
import { orRefuse, payAsPlanned } from './payAsPlanned';

const clientScope = z.discriminatedUnion('scope', [
  z.strictObject({ scope: z.literal('MOBILE_GUEST_PAYMENT') }),
  z.strictObject({
    scope: z.literal('MOBILE_CUSTOMER_PAYMENT'),
    customerReference: z.string().min(1),
  }),
]);

const pence = z.int().positive();

const walletCheckout = z.object({
  orderId: z.string(),
  payments: z.tuple([
    z.object({
      amount: pence,
      nonce: z.string().min(1),
      deviceData: z.string(),
      userInfo: z.unknown(),
      billingAddress: z.unknown(),
      shippingContact: z.object({ email: z.string().optional() }).nullish(),
    }),
  ]),
});

const heldVouchers = z.object({
  vouchers: z.array(z.object({ id: z.int(), customerId: z.int(), amount: z.int().nonnegative() })),
});

const authorisation = z.object({
  email: z.string().nullable(),
  phone: z.string(),
  cards: z.tuple([]),
  storedCards: z.null(),
  visaCards: z.tuple([]),
  vouchers: z.record(
    z.string().regex(/^\/customers\/\d+\/vouchers\/\d+$/),
    z.object({ amount: pence }),
  ),
});

/** Paying for orders; the card provider itself is in `outside/cardProvider.ts`. */
export const payments: Family = (api, world) => {
  api.post('/payments/pay360/authorise-client', async (c) => {
    const client = await readBody(c, clientScope);
    if (client.scope === 'MOBILE_GUEST_PAYMENT') {
      return c.json({ clientToken: world.payments.issueClientToken() });
    }
    signedInCustomer(c);
    return c.json({ clientToken: world.payments.issueClientToken(client.customerReference) });
  });

  api.post('/payments/validate/:merchantRef/:orderId', (c) => {
    orderOfDevice(c, world);
    const charge = world.payments.chargeUnder(c.req.param('merchantRef'));
    return c.body(null, charge ? 201 : 204);
  });

  api.post('/payments/fulfil/:merchantRef/:orderId', (c) => {
    const order = orderOfDevice(c, world);
    orRefuse(() => world.payments.fulfil(order, c.req.param('merchantRef')));
    return c.json({}, 201);
  });

  const { PAYPAL, APPLE_PAY, GOOGLE_PAY } = PaymentMethods;
  for (const wallet of [PAYPAL, APPLE_PAY, GOOGLE_PAY]) {
    api.post(`/payments/${wallet}/token`, (c) =>
      c.json({ token: world.payments.issueClientToken() }),
    );
  }

  const addCheckout = (
    path: string,
    method: PaymentMethod,
    detailsOf: (email?: string) => Partial<Payment>,
  ) => {
    api.post(path, async (c) => {
      const {
        orderId,
        payments: [{ amount, shippingContact }],
      } = await readBody(c, walletCheckout);
      const order = world.orders.byId(orderId);
      if (!order || c.req.header('x-customer-device') !== order.deviceToken) {
        throw new Refusal(403, 'The header "x-customer-device" does not fit the order.');
      }
      const details = detailsOf(shippingContact?.email);
      return payAsPlanned(
        c,
        world,
        () => world.payments.payByWallet(order, method, amount, details),
        () => c.json({ payments: [{ success: true }] }),
      );
    });
  };
  for (const path of ['/payments/checkout', '/payments/paypal/checkout']) {
    addCheckout(path, 'paypal', (paypalAccount) => ({ paypalAccount }));
  }
  addCheckout('/payments/apple-pay/checkout', 'applePay', () => ({ pan: '1234' }));
  addCheckout('/payments/google-pay/checkout', 'googlePay', () => ({ pan: '5678' }));

  api.put('/orders/:orderId/payment/vouchers/pre-auth', async (c) => {
    const order = orderOfDevice(c, world);
    const { vouchers } = await readBody(c, heldVouchers);
    const { id } = signedInCustomer(c);
    orRefuse(() => world.vouchers.hold(order.id, id, vouchers));
    return answer(c, {});
  });

  api.delete('/orders/:orderId/payment/vouchers/pre-auth', (c) => {
    const order = orderOfDevice(c, world);
    orRefuse(() => world.payments.releaseVouchers(order));
    return answer(c, {});
  });

  api.post('/orders/:orderId/auth', async (c) => {
    const order = orderOfDevice(c, world);
    const { vouchers } = await readBody(c, authorisation);
    const customer = signedInCustomer(c);
    const parts = Object.entries(vouchers).map(([path, { amount }]) => ({
      id: Number(path.split('/').at(-1)),
      amount,
    }));
    return payAsPlanned(
      c,
      world,
      () => world.payments.payByVouchers(order, customer.id, parts),
      () => answer(c, orderRecord(order, timeText(world.clock.now()), customer)),
    );
  });
};
