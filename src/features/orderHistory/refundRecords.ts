/** Codes of the refund reasons that have rules of their own. */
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
  /** Pence. */
  readonly fee: number;
  /** It belongs to season tickets on smartcards and barcode tickets. */
  readonly itso: boolean;
  readonly isSeasonTicket: boolean;
}

export interface RefundConfigRecord {
  /** Days after the last day of validity. */
  readonly refundValidityDays: number;
  readonly reasons: readonly RefundReasonRecord[];
}

/** What of one ticket is refunded, in pence. */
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
