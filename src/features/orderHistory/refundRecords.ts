/** The codes of refund reasons with special rules. */
export const RefundReasons = {
  DISRUPTIONS_AND_CANCELLATIONS: 3,
  UNUSED_TICKETS: 6,
  PART_USED_TICKETS: 7,
  OTHER: 9,
  ETICKET_UNUSED_TICKETS: 12,
} as const;

/** A reason for a refund, as the back end offers it. */
export interface RefundReasonRecord {
  readonly code: number;
  readonly name: string;
  /** In pence. */
  readonly fee: number;
  /** True for season tickets on smartcards, and for barcode tickets. */
  readonly itso: boolean;
  readonly isSeasonTicket: boolean;
}

export interface RefundConfigRecord {
  /** How many days after its last day of validity a ticket can still be refunded. */
  readonly refundValidityDays: number;
  readonly reasons: readonly RefundReasonRecord[];
}

/** The refund of one ticket, in pence. */
export interface CalculationRecord {
  readonly ticketId?: number;
  readonly refundAmount?: number;
  readonly totalUsed?: number;
}

export interface UtnDetailsRecord {
  readonly utnDetails: readonly {
    readonly utn?: string;
    readonly ticketId?: number;
    readonly state?: string;
  }[];
}
