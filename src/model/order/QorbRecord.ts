import type { StationRecord } from '@/model/Station';

type Identity = string | number;

/** Once saved and restored, a time is a `Date`: `new ServiceTime(time)` reads both. */
type TimeValue = string | Date;

/** A barcode ticket as the back end sends it. It belongs to one customer on one phone. */
export interface QorbRecord {
  readonly id: Identity;
  readonly ticketId?: Identity;
  readonly orderId?: string;
  readonly status?: string;
  readonly origin?: StationRecord;
  readonly destination?: StationRecord;
  readonly validFromDate?: TimeValue;
  readonly validToDate?: TimeValue;
  readonly ticketNumber?: string;
  readonly ticketTypeCode?: string;
  /** Two digits for months, then two for days. */
  readonly validityPeriod?: string;
  readonly routeCode?: string;
  readonly route?: string;
  readonly railcards?: readonly string[];
  readonly ticketClass?: string;
  readonly isAdult?: boolean;
  readonly isFlexi?: boolean;
  readonly totalPasses?: number;
  readonly usedPasses?: number;
  readonly flexiActivations?: readonly { readonly validFromDate?: TimeValue }[];
  readonly flexiValidToDate?: TimeValue;
  readonly assignedDeviceId?: string;
  readonly canBeChangedOver?: boolean;
  readonly changeoverOldTicketId?: Identity;
  /** In pence. */
  readonly price?: number;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly purchaseDateTime?: TimeValue;
  readonly nrsBookingReference?: string;
  readonly extra?: string;
  /** Only in push messages: the id of the ticket that this one replaces. */
  readonly replaceId?: Identity;
  /** Set by the app: whether the phone has a valid backup coupon for the ticket. */
  readonly isBackupCouponPresent?: boolean;
}
