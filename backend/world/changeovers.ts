import { PaymentProblem } from './payments/PaymentProblem';
import type { Payments } from './payments/payments';
import type { Vouchers } from './payments/vouchers';

interface Changeover {
  readonly id: number;
  readonly customerId: number;
  /** What the customer pays for it with its fee, in pence. */
  readonly price: number;
  isDone: boolean;
}

/** Season tickets that customers exchange for others, from the draft until they are paid. */
export class Changeovers {
  private readonly drafts = new Map<number, Changeover>();

  constructor(
    private readonly newId: () => number,
    private readonly payments: Payments,
    private readonly vouchers: Vouchers,
  ) {}

  draft(customerId: number, price: number) {
    const changeover: Changeover = { id: this.newId(), customerId, price, isDone: false };
    this.drafts.set(changeover.id, changeover);
    return changeover;
  }

  byId(id: string) {
    return this.drafts.get(Number(id));
  }

  /** Ends a changeover whose card was charged. */
  fulfil(changeover: Changeover, reference: string) {
    if (changeover.isDone) {
      return;
    }
    const charge = this.payments.chargeUnder(reference);
    const paid = (charge?.amount ?? 0) + this.vouchers.heldFor(changeover.id);
    if (!charge || paid !== changeover.price) {
      throw new PaymentProblem(`The payments add up to ${paid} of ${changeover.price} pence.`);
    }
    this.vouchers.spendHeld(changeover.id);
    changeover.isDone = true;
  }
}
