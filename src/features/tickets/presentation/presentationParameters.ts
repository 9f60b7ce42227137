import type { QorbRecord } from '@/model/order/QorbRecord';
import type { CouponRecord } from '../CouponRecord';
import type { TicketWallet } from '../TicketWallet';

export type CouponParameters = {
  ticket: QorbRecord;
  /** Such as "Weekly Season". */
  ticketTypeName: string;
};

export type DelayRepayCouponParameters = CouponParameters & { coupon: CouponRecord };

export type ETicketParameters = {
  ticket: TicketWallet;
  /** Opens the ticket for the journey back. */
  isReturn?: boolean;
  /** The second fare, if both directions were bought apart. */
  returnFareId?: number;
};
