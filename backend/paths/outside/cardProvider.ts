import { z } from 'zod';
import { type Family, Refusal, readBody } from '../../http';
import { timeText } from '../../world/clock';
import { outcomes } from '../../world/payments/payments';

const payment = z.strictObject({
  clientToken: z.string(),
  transactionRef: z.string().min(1),
  /** In pounds. */
  amount: z.number().positive(),
  lastFour: z.string().regex(/^\d{4}$/),
  cardType: z.string().optional(),
  /** Of a saved card. */
  cardToken: z.string().optional(),
  /** Of a guest. */
  email: z.string().optional(),
  /** Of the test card; a planned outcome goes before it. */
  outcome: z.enum(outcomes),
});

/**
 * The card payment provider. Its module in the app charges cards here, so that the back end knows
 * of each charge, whatever the module then tells the app.
 */
export const cardProvider: Family = (api, world) => {
  api.post('/outside/card-provider/payments', async (c) => {
    const asked = await readBody(c, payment);
    const { clientToken, transactionRef, amount, lastFour, cardToken } = asked;
    const saved = cardToken === undefined ? undefined : world.savedCards.byToken(cardToken);
    const isKnown = cardToken === undefined || saved !== undefined;
    if (!isKnown || !world.payments.isClientToken(clientToken, cardToken !== undefined)) {
      throw new Refusal(403, 'The client token or the saved card is unknown.');
    }
    const isCharged = world.payments.chargeUnder(transactionRef) !== undefined;
    const next = isCharged ? 'approve' : world.payments.nextOutcome(asked.outcome);
    if (next === 'refuse') {
      return c.json({ outcome: next });
    }
    const details = { cardType: saved?.cardType ?? asked.cardType, cardPan: lastFour };
    const { transactionId } = world.payments.charge(
      transactionRef,
      Math.round(amount * 100),
      details,
      asked.email,
    );
    const transactionDateTime = timeText(world.clock.now());
    return c.json({ outcome: next, transactionId, transactionDateTime });
  });
};
