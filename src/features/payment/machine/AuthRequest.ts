import { CUSTOMER_PHONE_BLANK } from '@/config/payments';
import { Voucher } from '../vouchers/Voucher';

/** The bodies that pay an order by eVouchers alone or by PayPal. All amounts are in pence. */
export class AuthRequest {
  readonly email: string;
  readonly phone: string;
  private orderId: string;
  private cardAmount: number;
  private paypalNonce = '';
  private paypalDevice: unknown = {};

  constructor({ orderId = '', email = '', phone = '', cardAmount = 0 } = {}) {
    this.orderId = orderId;
    this.email = email;
    this.phone = phone;
    this.cardAmount = cardAmount;
  }

  setupVouchers({
    amount,
    email,
    phone,
    vouchers,
  }: {
    readonly amount: number;
    readonly email?: string | null;
    readonly phone?: string | null;
    readonly vouchers: readonly Voucher[];
  }) {
    return {
      email: email || null,
      phone: phone || CUSTOMER_PHONE_BLANK,
      cards: [],
      storedCards: null,
      vouchers: this.serializeVouchers(amount, vouchers),
      visaCards: [],
    };
  }

  /** What is taken from each voucher, by its path. */
  serializeVouchers(amount: number, vouchers: readonly Voucher[]) {
    const taken = Voucher.getVouchers(vouchers, amount);
    return Object.fromEntries(taken.map((voucher) => [voucher.id, { amount: voucher.amount }]));
  }

  setupPayPal({
    amount,
    nonce,
    deviceData,
    orderId,
  }: {
    readonly amount: number;
    readonly nonce: string;
    readonly deviceData: unknown;
    readonly orderId: string;
  }) {
    this.cardAmount = amount;
    this.paypalNonce = nonce;
    this.paypalDevice = deviceData;
    this.orderId = orderId;
  }

  serialize() {
    return {
      orderId: this.orderId,
      payments: [
        {
          id: 'paypal',
          type: 'paypal-checkout',
          amount: this.cardAmount,
          nonce: this.paypalNonce,
          deviceData: JSON.stringify(this.paypalDevice),
        },
      ],
    };
  }
}
