import type { QorbCouponType } from '@/config/qorbs';

type Identity = string | number;

/** A barcode that shows a Qorb ticket for a limited time, as the back end sends it. */
export interface CouponRecord {
  readonly id: Identity;
  /** The `id` of the Qorb ticket. */
  readonly ticketId: Identity;
  readonly customerId: Identity;
  readonly type?: QorbCouponType;
  /** The content of the Aztec code. */
  readonly barcode?: string;
  /** The ticket number under the barcode. */
  readonly utn?: string;
  readonly createdDate: string;
  readonly validTo?: string;
  readonly railcardType?: string;
  /** Only in the list of active backup coupons. */
  readonly expired?: boolean;
}
