import type { StationRecord } from '@/model/Station';

type Identity = string | number;

/** After a restart, a time is a date: `new ServiceTime(time)` reads both. */
type TimeValue = string | Date;

/** A barcode ticket held by one customer on one phone, as the back end sends it. */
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
  /** Two digits of months, two of days. */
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
  /** Pence. */
  readonly price?: number;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly purchaseDateTime?: TimeValue;
  readonly nrsBookingReference?: string;
  readonly extra?: string;
  /** In a push message: the ticket that this one replaces. */
  readonly replaceId?: Identity;
  /** Added on the phone: a backup coupon kept here is still valid. */
  readonly isBackupCouponPresent?: boolean;
}
