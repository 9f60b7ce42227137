import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Refusal, type Request } from '../http';
import { PaymentProblem } from '../world/payments/PaymentProblem';
import type { World } from '../world/world';

/** Turns a `PaymentProblem` into a refused request. */
export const orRefuse = <Result>(pay: () => Result) => {
  try {
    return pay();
  } catch (error) {
    throw error instanceof PaymentProblem ? new Refusal(400, error.message) : error;
  }
};

const refuse = (): Response => {
  throw new Refusal(400, 'The payment was refused.');
};

/** Pays, unless the next payment is planned to be refused, and answers as planned. */
export const payAsPlanned = (
  c: Request,
  world: World,
  pay: () => void,
  confirm: () => Response,
  decline = refuse,
) => {
  const outcome = world.payments.nextOutcome();
  if (outcome === 'refuse') {
    return decline();
  }
  orRefuse(pay);
  if (outcome === 'chargeSilently') {
    c.env.incoming.socket.destroy();
    return RESPONSE_ALREADY_SENT;
  }
  if (outcome === 'chargeAndFail') {
    throw new Refusal(500, 'The payment was taken, and then something went wrong.');
  }
  return confirm();
};
