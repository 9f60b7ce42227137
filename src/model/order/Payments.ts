/*
 * Keeps an order's payments in one list per method and answers which methods were used. The checks
 * share one test for a filled list, so a missing list and an empty one both count as unused. Card
 * payments can sit in two lists, and getCards picks one of them without merging.
 */
import { construct, fields, Model, type PaymentCard } from '../build';

/** A payment as the back end sends it; amounts are in pence. */
export interface PaymentEntry extends PaymentCard {
  readonly id?: string | number;
  readonly originalAmount?: number;
  readonly amountRefunded?: number;
  readonly transactionReference?: string;
  readonly transactionId?: string;
  readonly cardType?: string;
  readonly paypalAccount?: string;
}

type PaymentList = readonly PaymentEntry[];

const isFilled = (list: PaymentList | undefined) => list !== undefined && list.length > 0;

/** An order's payments by method; the list of an unused method is undefined. */
export class Payments extends Model {
  readonly amazonPay?: PaymentList;
  readonly applePay?: PaymentList;
  readonly cards?: PaymentList;
  readonly googlePay?: PaymentList;
  readonly hostedCards?: PaymentList;
  readonly paypal?: PaymentList;
  readonly warrants?: PaymentList;

  constructor(record?: object) {
    super();
    construct<Payments>(this, record, {
      amazonPay: fields.identity,
      applePay: fields.identity,
      cards: fields.paymentCards,
      googlePay: fields.identity,
      hostedCards: fields.identity,
      paypal: fields.identity,
      warrants: fields.identity,
    });
  }

  /**
   * With two entries in cards and one in hostedCards, this returns just the two. If cards has no
   * entries, the result is hostedCards as it stands, which may itself be undefined or empty.
   */
  getCards() {
    return this.hasNonHostedCards() ? this.cards : this.hostedCards;
  }

  hasNonHostedCards() {
    return isFilled(this.cards);
  }

  hasHostedCards() {
    return isFilled(this.hostedCards);
  }

  hasPaypalPayment() {
    return isFilled(this.paypal);
  }

  hasAmazonPayPayment() {
    return isFilled(this.amazonPay);
  }

  hasGooglePayPayment() {
    return isFilled(this.googlePay);
  }

  hasApplePayPayment() {
    return isFilled(this.applePay);
  }

  hasVoucherPayment() {
    return isFilled(this.warrants);
  }
}
