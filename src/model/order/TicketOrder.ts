/*
 * Models one ticket of an order, with its discount, railcard and issue details as nested models.
 * The TicketOrder constructor converts those nested records with resolveWith and the other fields
 * one by one. Refund status is read from two separate fields, and the price stays in pence until
 * getPrice formats it.
 */
import { TICKET_REFUND_STATE } from '@/config/refunds';
import { construct, fields, Model, resolveWith } from '../build';
import { getPriceUtil } from '../price';

export class DiscountOrder extends Model {
  readonly code?: string;
  readonly description?: string;
  readonly name?: string;
  readonly percentage?: number;

  constructor(record?: object) {
    super();
    construct<DiscountOrder>(this, record, {
      code: fields.string,
      description: fields.string,
      name: fields.string,
      percentage: fields.number,
    });
  }
}

export class TicketRailcard extends Model {
  readonly id?: string;
  readonly name?: string;
  readonly code?: string;
  /**
   * The passenger limits are only held here; this class checks no count against them.
   */
  readonly minAdults?: number;
  readonly maxAdults?: number;
  readonly minChildren?: number;
  readonly maxChildren?: number;

  constructor(record?: object) {
    super();
    construct<TicketRailcard>(this, record, {
      id: fields.string,
      name: fields.string,
      code: fields.string,
      minAdults: fields.number,
      maxAdults: fields.number,
      minChildren: fields.number,
      maxChildren: fields.number,
    });
  }
}

export class TicketIssued extends Model {
  readonly id?: number;
  readonly orderId?: number;
  readonly ticketId?: number;
  /**
   * Both dates stay strings, so date arithmetic has to parse them first.
   */
  readonly created?: string;
  readonly issuedDate?: string;
  readonly issuedTicketNumber?: number;

  constructor(record?: object) {
    super();
    construct<TicketIssued>(this, record, {
      id: fields.number,
      orderId: fields.number,
      ticketId: fields.number,
      created: fields.string,
      issuedDate: fields.string,
      issuedTicketNumber: fields.number,
    });
  }
}

export class TicketOrder extends Model {
  readonly adults: number = 0;
  readonly children: number = 0;
  readonly id?: number;
  readonly passenger?: { readonly name?: string; readonly smartcardNumber?: string };
  /** Pence. */
  readonly price: number = 0;
  readonly statusCode?: string;
  readonly discount?: DiscountOrder;
  /**
   * Filled independently of the nested discount, so either can be present without the other.
   */
  readonly discountCode?: string;
  readonly discountAmount?: number;
  readonly railcard?: TicketRailcard;
  readonly refundState?: string;
  readonly refunded?: boolean;
  readonly amended?: boolean;
  readonly printed?: boolean;
  readonly issued?: TicketIssued;
  readonly attachment?: string;

  constructor(record?: object) {
    super();
    // This call must stay after super() in this constructor. Field initialisers such as price = 0
    // run once super() returns, so values set by the Model constructor would be overwritten.
    construct<TicketOrder>(this, record, {
      adults: fields.number,
      children: fields.number,
      id: fields.number,
      passenger: fields.identity,
      price: fields.number,
      statusCode: fields.string,
      discount: resolveWith(DiscountOrder),
      discountCode: fields.string,
      discountAmount: fields.number,
      railcard: resolveWith(TicketRailcard),
      refundState: fields.string,
      refunded: fields.boolean,
      amended: fields.boolean,
      printed: fields.boolean,
      issued: resolveWith(TicketIssued),
      attachment: fields.string,
    });
  }

  /**
   * A missing flag counts as not refunded. This does not look at refundState, so it can be true
   * together with isRefundable.
   */
  get isRefunded() {
    return this.refunded === true;
  }

  get isRefundable() {
    return this.refundState === TICKET_REFUND_STATE.REFUNDABLE;
  }

  /** In pounds, with two decimals. */
  getPrice() {
    // A price of 1250 is 12.50 pounds. Add up the price fields, not these results.
    return getPriceUtil(this.price);
  }
}
