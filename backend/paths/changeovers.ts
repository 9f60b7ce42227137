import { z } from 'zod';
import { answer, type Family, Refusal, type Request, readBody, signedInCustomer } from '../http';
import { PaymentProblem } from '../world/payments/PaymentProblem';

const heldVouchers = z.array(
  z.strictObject({ voucherId: z.int(), customerId: z.int(), amount: z.int().positive() }),
);

const hostedCard = '/payments/changeovers/pay360/hosted';

/** Exchanging a season ticket for another one: so far, paying for it by card. */
export const changeovers: Family = (api, world) => {
  const changeoverOfPath = (c: Request) => {
    const customer = signedInCustomer(c);
    const changeover = world.changeovers.byId(c.req.param('changeoverId') ?? '');
    if (changeover?.customerId !== customer.id) {
      throw new Refusal(404, 'The customer has no such changeover.');
    }
    return changeover;
  };

  /** The app reads the kind of error. */
  const refuseBy = (c: Request, act: () => void, done: () => Response) => {
    try {
      act();
      return done();
    } catch (error) {
      if (error instanceof PaymentProblem) {
        return c.json({ errors: { errorType: 'VoucherError' }, message: error.message }, 400);
      }
      throw error;
    }
  };

  api.delete('/changeover/:changeoverId/vouchers/pre-auth', (c) => {
    world.vouchers.release(changeoverOfPath(c).id);
    return answer(c, {});
  });

  api.post('/changeover/:changeoverId/vouchers/pre-auth', async (c) => {
    const { id, customerId } = changeoverOfPath(c);
    const parts = (await readBody(c, heldVouchers)).map((part) => ({
      id: part.voucherId,
      amount: part.amount,
    }));
    return refuseBy(
      c,
      () => world.vouchers.hold(id, customerId, parts),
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
};
