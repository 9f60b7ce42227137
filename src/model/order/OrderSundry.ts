/*
 * Holds one extra item of an order's price and tells its kind by its numeric code. The checks use
 * strict equality with the configured codes, so an item without a code matches neither kind.
 */
import { SundryCodes } from '@/config/orders';
import { construct, fields, Model } from '../build';

/** An extra item in an order's price, such as a fee. */
export class OrderSundry extends Model {
  readonly id?: string;
  readonly code?: number;
  /** Pence. */
  readonly price: number = 0;
  readonly refunded?: boolean;
  readonly name?: string;

  constructor(record?: object) {
    super();
    construct<OrderSundry>(this, record, {
      id: fields.string,
      code: fields.number,
      price: fields.number,
      refunded: fields.boolean,
      name: fields.string,
    });
  }

  isBookingFee() {
    return this.code === SundryCodes.BOOKING_FEE;
  }

  isDiscountCode() {
    return this.code === SundryCodes.FERNHOP_DISCOUNT;
  }
}
