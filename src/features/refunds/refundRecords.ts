import { produce } from 'immer';
import { dayPassTypes } from '@/config/ticketTypes';
import { construct, fields, Model, resolveAllWith } from '@/model/build';
import { getPriceUtil } from '@/model/price';

/** The codes of refund reasons with special rules. */
export const RefundReasons = {
  DISRUPTIONS_AND_CANCELLATIONS: 3,
  UNUSED_TICKETS: 6,
  PART_USED_TICKETS: 7,
  OTHER: 9,
  ETICKET_UNUSED_TICKETS: 12,
} as const;

/** A reason for a refund, as the back end offers it. */
export class RefundReason extends Model {
  readonly code: number = 0;
  readonly name: string = '';
  /** In pence. */
  readonly fee: number = 0;
  readonly moreDetailsRequired: boolean = false;
  /** Whether the back end decides by itself, so that the app can ask for the refund. */
  readonly automated: boolean = false;
  /** For season tickets on a smartcard or Qorb. */
  readonly itso: boolean = false;
  readonly isEticket: boolean = false;
  readonly isSeasonTicket: boolean = false;
  readonly isHidden: boolean = false;

  constructor(record?: object) {
    super();
    construct<RefundReason>(this, record, {
      code: fields.number,
      name: fields.string,
      fee: fields.number,
      moreDetailsRequired: fields.boolean,
      automated: fields.boolean,
      itso: fields.boolean,
      isEticket: fields.boolean,
      isSeasonTicket: fields.boolean,
      isHidden: fields.boolean,
    });
  }

  availableOnline() {
    return this.automated;
  }

  /** Day passes are refunded only after a disruption. */
  isApplicable(ticketTypeCode?: string) {
    return (
      this.code === RefundReasons.DISRUPTIONS_AND_CANCELLATIONS ||
      !dayPassTypes.includes(ticketTypeCode ?? '')
    );
  }

  setFee(fee: number) {
    return produce<RefundReason>(this, (reason) => {
      reason.fee = fee;
    });
  }

  setHidden(isHidden: boolean) {
    return produce<RefundReason>(this, (reason) => {
      reason.isHidden = isHidden;
    });
  }

  /** In pounds, with two decimals. */
  getFee() {
    return getPriceUtil(Math.max(this.fee, 0));
  }
}

export class RefundConfig extends Model {
  /** How many days after its last day of validity a ticket can still be refunded. */
  readonly refundValidityDays: number = 0;
  readonly reasons: readonly RefundReason[] = [];

  constructor(record?: object) {
    super();
    construct<RefundConfig>(this, record, {
      refundValidityDays: fields.number,
      reasons: resolveAllWith(RefundReason),
    });
  }
}

/** What the gates know of one e-ticket. */
export class UtnDetail extends Model {
  readonly utn?: string;
  readonly issuer?: string;
  readonly state?: string;
  readonly nlc?: string;
  readonly orderId?: number;
  readonly ticketId?: number;

  constructor(record?: object) {
    super();
    construct<UtnDetail>(this, record, {
      utn: fields.string,
      issuer: fields.string,
      state: fields.string,
      nlc: fields.string,
      orderId: fields.number,
      ticketId: fields.number,
    });
  }
}

export class UtnDetails extends Model {
  constructor(readonly utnDetails: readonly UtnDetail[] = []) {
    super();
  }

  isTicketUsed(ticketId?: number) {
    return this.utnDetails.find((detail) => detail.ticketId === ticketId)?.state === 'Used';
  }
}
