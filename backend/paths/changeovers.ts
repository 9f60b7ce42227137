import { z } from 'zod';
import { ChangeoverSearchError } from '@/config/changeovers';
import { PaymentMethods, PaymentType } from '@/config/payments';
import {
  answer,
  customerOfPath,
  type Family,
  Refusal,
  type Request,
  readBody,
  signedInCustomer,
} from '../http';
import { priceOf } from '../world/fares/offers';
import type { Payment, PaymentMethod } from '../world/orders/order';
import { PaymentProblem } from '../world/payments/PaymentProblem';
import { payAsPlanned } from './payAsPlanned';
import { stationCode } from './stationCode';

const voucherParts = z
  .array(z.strictObject({ voucherId: z.int(), customerId: z.int(), amount: z.int().positive() }))
  .transform((parts) => parts.map(({ voucherId, amount }) => ({ id: voucherId, amount })));

const newJourney = z.strictObject({ origin: stationCode, destination: stationCode });

const choice = z.strictObject({
  fromOrigin: z.string(),
  fromDestination: z.string(),
  fromRouteCode: z.string(),
  toOrigin: stationCode,
  toDestination: stationCode,
  toRouteCode: z.string(),
  daysRemaining: z.int(),
  newPrice: z.int(),
  oldPrice: z.int(),
});

const walletCheckout = z.object({
  changeoverId: z.string(),
  payment: z.object({
    type: z.enum(PaymentType),
    amount: z.int().positive(),
    nonce: z.string().min(1),
    deviceData: z.string(),
    shippingContact: z.object({ email: z.string().optional() }).nullish(),
  }),
});

const hostedCard = '/payments/changeovers/pay360/hosted';
const ofOrder = '/changeover/order/:orderId/customer/:customerId';

/** Exchanging a season ticket for one between other stations or in another class. */
export const changeovers: Family = (api, world) => {
  const changeoverNamed = (c: Request, id = '') => {
    const customer = signedInCustomer(c);
    const changeover = world.changeovers.byId(id);
    if (changeover?.customerId !== customer.id) {
      throw new Refusal(404, 'The customer has no such changeover.');
    }
    return changeover;
  };
  const changeoverOfPath = (c: Request) => changeoverNamed(c, c.req.param('changeoverId'));

  /** The app reads the kind of error. */
  const refuse = (c: Request, errorType: string, message: string) =>
    c.json({ errors: { errorType }, message }, 400);

  const refuseBy = (c: Request, act: () => void, done: () => Response) => {
    try {
      act();
      return done();
    } catch (error) {
      if (error instanceof PaymentProblem) {
        return refuse(c, 'VoucherError', error.message);
      }
      throw error;
    }
  };

  const orderOfPath = (c: Request) => {
    const customer = customerOfPath(c);
    const order = world.orders.byId(c.req.param('orderId') ?? '');
    if (order?.customerId !== customer.id) {
      throw new Refusal(404, 'The customer has no such order.');
    }
    return order;
  };

  api.get('/changeover/config/fee', (c) => c.json({ adminFee: world.changeovers.fee }));

  api.post(`${ofOrder}/calculate`, async (c) => {
    const order = orderOfPath(c);
    const { origin, destination } = await readBody(c, newJourney);
    const options = world.changeovers.optionsFor(order, origin, destination);
    if (options.length === 0) {
      const message = 'There is no such season ticket as a Qorb.';
      return refuse(c, ChangeoverSearchError.CANNOT_BE_FULFILLED, message);
    }
    return c.json(
      options.map(({ offer, calculation }) => ({
        origin: origin.nlc,
        destination: destination.nlc,
        originName: origin.name.toUpperCase(),
        destinationName: destination.name.toUpperCase(),
        routeDetails: {
          code: offer.route.code,
          name: offer.route.description,
          description: offer.route.description,
        },
        price: priceOf(offer),
        isFirstClass: offer.kind.isFirstClass,
        changeoverCalculation: calculation,
      })),
    );
  });

  api.post(ofOrder, async (c) => {
    const order = orderOfPath(c);
    const { id: customerId } = signedInCustomer(c);
    const { toOrigin, toDestination, toRouteCode, ...asked } = await readBody(c, choice);
    const option = world.changeovers
      .optionsFor(order, toOrigin, toDestination)
      .find(({ offer }) => offer.route.code === toRouteCode && priceOf(offer) === asked.newPrice);
    if (!option || option.calculation.originalSeasonTicketPrice !== asked.oldPrice) {
      throw new Refusal(400, 'The ticket or its price has changed since the search.');
    }
    const { payDifference: difference, credit, amountDue, daysRemaining } = option.calculation;
    const price = difference + world.changeovers.fee;
    const { id } = world.changeovers.draft(customerId, price, order.id, option.offer);
    const { newPrice, oldPrice } = asked;
    const figures = { difference, credit, amountDue, daysRemaining, newPrice, oldPrice };
    return c.json({ id, orderId: order.id, customerId, ...figures });
  });

  api.get('/changeover/:changeoverId/refund/calculate', (c) =>
    c.json(world.changeovers.refundLines(changeoverOfPath(c))),
  );

  api.delete('/changeover/:changeoverId/vouchers/pre-auth', (c) => {
    world.vouchers.release(changeoverOfPath(c).id);
    return answer(c, {});
  });

  api.post('/changeover/:changeoverId/vouchers/pre-auth', async (c) => {
    const { id, customerId } = changeoverOfPath(c);
    const parts = await readBody(c, voucherParts);
    return refuseBy(
      c,
      () => world.vouchers.hold(id, customerId, parts),
      () => answer(c, {}),
    );
  });

  api.post('/changeover/:changeoverId/checkout', async (c) => {
    const changeover = changeoverOfPath(c);
    const { vouchers } = await readBody(c, z.strictObject({ vouchers: voucherParts }));
    return payAsPlanned(
      c,
      world,
      () => world.changeovers.payByVouchers(changeover, vouchers),
      () => answer(c, {}),
    );
  });

  api.post('/changeover/:changeoverId/checkout/refund', (c) => {
    const changeover = changeoverOfPath(c);
    return refuseBy(
      c,
      () => world.changeovers.refund(changeover),
      () => answer(c, {}),
    );
  });

  api.post(`${hostedCard}/validate/:reference/:changeoverId`, (c) => {
    changeoverOfPath(c);
    return c.body(null, world.payments.chargeUnder(c.req.param('reference')) ? 201 : 204);
  });

  api.post(`${hostedCard}/fulfil/:reference/:changeoverId`, (c) => {
    const changeover = changeoverOfPath(c);
    return refuseBy(
      c,
      () => world.changeovers.fulfil(changeover, c.req.param('reference')),
      () => c.json({ success: true }),
    );
  });

  const addWallet = (
    path: PaymentMethods,
    method: PaymentMethod,
    detailsOf: (email?: string) => Partial<Payment>,
  ) => {
    api.post(`/payments/${path}/token`, (c) =>
      c.json({ token: world.payments.issueClientToken() }),
    );
    api.post(`/payments/${path}/checkout`, async (c) => {
      const { changeoverId, payment } = await readBody(c, walletCheckout);
      const changeover = changeoverNamed(c, changeoverId);
      const details = detailsOf(payment.shippingContact?.email);
      return payAsPlanned(
        c,
        world,
        () => world.changeovers.payByWallet(changeover, method, payment.amount, details),
        () => c.json({ payment: { success: true } }),
      );
    });
  };
  addWallet(PaymentMethods.CHANGEOVER_PAYPAL, 'paypal', (paypalAccount) => ({ paypalAccount }));
  addWallet(PaymentMethods.CHANGEOVER_APPLE_PAY, 'applePay', () => ({ pan: '1234' }));
  addWallet(PaymentMethods.CHANGEOVER_GOOGLE_PAY, 'googlePay', () => ({ pan: '5678' }));
};
