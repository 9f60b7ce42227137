import { Model } from '@/model/build';
import { getPriceUtil } from '@/model/price';
import { ServiceTime } from '@/model/ServiceTime';

/** An eVoucher as the back end sends it. */
export interface VoucherRecord {
  readonly id: number | string;
  readonly customer: number | string;
  /** In pence. */
  readonly amount: number;
  /** yyyy-MM-dd */
  readonly expiry: string;
  readonly caseReference?: string;
}

/** The part of a voucher's balance that a payment takes, in pence. */
export interface VoucherAllocation {
  readonly voucher: Voucher;
  readonly amount: number;
}

/** One of the customer's eVouchers. */
export class Voucher extends Model {
  /** The voucher's path on the back end. */
  readonly id: string;
  readonly voucherId: number;
  readonly customer: number;
  /** The balance in pence. */
  readonly amount: number;
  readonly expiry: ServiceTime;
  readonly caseReference?: string;
  /** yyyy-MM-dd */
  readonly expirationDate: string;

  constructor({ id, customer, amount, expiry, caseReference }: VoucherRecord) {
    super();
    this.id = `/customers/${customer}/vouchers/${id}`;
    this.voucherId = Number(id);
    this.customer = Number(customer);
    this.amount = Number(amount);
    this.expiry = new ServiceTime(expiry);
    this.caseReference = caseReference;
    this.expirationDate = expiry;
  }

  /** In pounds, such as "12.34". */
  get parsedAmount() {
    return getPriceUtil(this.amount);
  }

  /** Such as "31.03.25". */
  get convertedIntoUIFormatExpirationDate() {
    return new ServiceTime(this.expirationDate, 'y-LL-dd').format('dd.LL.yy');
  }

  /** Takes the vouchers in the given order until `amount`, in pence, is covered. */
  static allocateVouchers(vouchers: readonly Voucher[], amount: number) {
    const allocations: VoucherAllocation[] = [];
    let missing = amount;
    for (const voucher of vouchers) {
      if (missing > 0) {
        allocations.push({ voucher, amount: Math.min(voucher.amount, missing) });
        missing -= voucher.amount;
      }
    }
    return allocations;
  }

  /** For paying an order with vouchers alone. */
  static getVouchers(vouchers: readonly Voucher[], amount: number) {
    return Voucher.allocateVouchers(vouchers, amount).map((part) => ({
      id: part.voucher.id,
      amount: part.amount,
    }));
  }

  /** For holding vouchers while the rest of an order is paid by other means. */
  static getPreAuthVouchers(vouchers: readonly Voucher[], amount: number) {
    return Voucher.allocateVouchers(vouchers, amount).map((part) => ({
      id: part.voucher.voucherId,
      customerId: part.voucher.customer,
      amount: part.amount,
    }));
  }

  static getPreAuthChangeoverVouchers(vouchers: readonly Voucher[], amount: number) {
    return Voucher.allocateVouchers(vouchers, amount).map((part) => ({
      voucherId: part.voucher.voucherId,
      customerId: part.voucher.customer,
      amount: part.amount,
    }));
  }

  /** In pounds. */
  static getTotalVouchersAmount(vouchers: readonly Voucher[]) {
    return vouchers.reduce((total, { amount }) => total + amount, 0) / 100;
  }
}
