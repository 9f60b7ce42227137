/*
 * Builds the discount taken off an order from a plain record, keeping its two codes as separate
 * optional fields.
 */
import { construct, fields, Model } from '../build';

export class OrderPromotionalDiscount extends Model {
  readonly discountCode?: string;
  readonly promoCode?: string;
  /** Pence. */
  readonly value?: number;

  constructor(record?: object) {
    super();
    construct<OrderPromotionalDiscount>(this, record, {
      discountCode: fields.string,
      promoCode: fields.string,
      value: fields.number,
    });
  }
}
