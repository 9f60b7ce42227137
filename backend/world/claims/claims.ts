import { randomUUID } from 'node:crypto';
import { DRClaimState, DRClaimStatus, DRClaimType } from '@/config/delayRepay';
import type { Clock } from '../clock';
import { dateText } from '../clock';
import type { Customer } from '../customers';
import { type Claim, refundAmountOf } from './claim';
import type { ClaimBody, ClaimCustomer, ClaimReimbursement } from './claimParts';
import { newAutomaticClaim, readyClaims } from './readyClaims';

interface Submission {
  /** Missing for a guest. */
  readonly customer?: Customer;
  readonly claims: readonly Omit<Claim, 'id' | 'state'>[];
  counts: boolean;
}

const { NEW, PENDING } = DRClaimState;

/** The states that each `status` of a request selects. */
const statesOf: Readonly<Record<string, readonly DRClaimState[]>> = {
  new: [NEW, 'season-new'],
  [DRClaimStatus.PENDING]: [
    PENDING,
    'referred',
    'season-pending',
    'in progress',
    'confirmed',
    'charity-payout-processing',
  ],
  [DRClaimStatus.APPROVED]: [
    'approved',
    'complete',
    'charity-payout-approved',
    'charity-payout-complete',
  ],
  [DRClaimStatus.AWAITING]: ['awaiting-information'],
  [DRClaimStatus.REJECTEd]: ['rejected', 'invalid', 'charity-payout-rejected'],
  'auto-rejected': ['auto-declined', 'auto-declined-acked'],
  'auto-expired': ['auto-expired', 'auto-expired-acked'],
};

const digitsOf = (id: string) => id.replace(/\D/g, '');

export class Claims {
  /** By customer, the latest first. */
  private readonly counted = new Map<number, Claim[]>();
  private readonly submissions = new Map<string, Submission>();
  private readonly photos = new Set<string>();

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
  ) {}

  private today() {
    return dateText(this.clock.now());
  }

  of(customer: Customer) {
    const known = this.counted.get(customer.id) ?? readyClaims(customer, this.today());
    this.counted.set(customer.id, known);
    return known;
  }

  select(customer: Customer, statuses: readonly string[], claimTypes: readonly string[]) {
    const states = new Set(statuses.flatMap((status) => statesOf[status] ?? []));
    return this.of(customer).filter(
      ({ state, claimType }) => states.has(state) && claimTypes.includes(claimType),
    );
  }

  keepPhoto() {
    const id = randomUUID();
    this.photos.add(id);
    return id;
  }

  hasPhoto(id: string | number | null | undefined) {
    return id === null || id === undefined || this.photos.has(`${id}`);
  }

  /** The claims wait for the check that a person has sent them. */
  submit(
    customer: Customer | undefined,
    bodies: readonly ClaimBody[],
    sent: { customer: ClaimCustomer; reimbursement: ClaimReimbursement },
  ) {
    const id = randomUUID();
    const claims = bodies.map((body) => ({
      ...body,
      customer: sent.customer,
      reimbursement: { ...sent.reimbursement, refundAmount: refundAmountOf(body) },
    }));
    this.submissions.set(id, { customer, claims, counts: false });
    return id;
  }

  /** From now on the claims count; a second time changes nothing. */
  confirm(submissionId: string) {
    const submission = this.submissions.get(submissionId);
    if (!submission) {
      return false;
    }
    const { customer, claims, counts } = submission;
    submission.counts = true;
    if (customer && !counts) {
      const added = claims.map((claim) => ({ ...claim, id: `DR-${this.newId()}`, state: PENDING }));
      this.of(customer).unshift(...added);
    }
    return true;
  }

  /** Guests' claims, which no list shows, are here too. */
  get all() {
    return [...this.submissions.values()]
      .filter(({ counts }) => counts)
      .flatMap(({ claims }) => claims);
  }

  /** An automatic claim that the customer can still change, by the digits of its id. */
  openAutomatic(customer: Customer, digits: string) {
    return this.of(customer).find(
      ({ id, state, claimType }) =>
        digitsOf(id) === digits && state === NEW && claimType === DRClaimType.AUTO_DELAY_REPAY,
    );
  }

  /** As if a train of the customer's had been late yesterday. */
  makeAutomatic(customer: Customer) {
    const claim = newAutomaticClaim(customer, this.today(), this.newId());
    this.of(customer).unshift(claim);
    return claim;
  }

  decide(id: string, state: DRClaimState) {
    const claim = [...this.counted.values()].flat().find((one) => one.id === id);
    if (claim) {
      claim.state = state;
    }
    return claim;
  }
}
