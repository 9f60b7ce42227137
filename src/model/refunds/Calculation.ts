import { startOfDay } from 'date-fns';
import { construct, fields, Model, resolveWith } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import { TimePeriod } from '@/model/TimePeriod';

export class DatePeriod extends Model {
  readonly from?: ServiceTime;
  readonly to?: ServiceTime;

  constructor(record?: object) {
    super();
    construct<DatePeriod>(this, record, { from: fields.serviceTime, to: fields.serviceTime });
  }

  serialize() {
    return { from: this.from?.formatISOForAPI(), to: this.to?.formatISOForAPI() };
  }
}

/** One part of what the used days would have cost. */
export class Cost extends Model {
  /** In pence. */
  readonly cost?: number;
  readonly count?: number;
  readonly fareType?: string;
  readonly discounted?: boolean;

  constructor(record?: object) {
    super();
    construct<Cost>(this, record, {
      cost: fields.number,
      count: fields.number,
      fareType: fields.string,
      discounted: fields.boolean,
    });
  }
}

export class DiscountInfo extends Model {
  readonly percent?: number;
  readonly discountTypes?: string;

  constructor(record?: object) {
    super();
    construct<DiscountInfo>(this, record, {
      percent: fields.number,
      discountTypes: fields.string,
    });
  }
}

export class CalculationBreakdown extends Model {
  readonly weekday?: Cost;
  readonly saturday?: Cost;
  readonly weekly?: Cost;
  readonly monthly?: Cost;
  readonly discountInfo?: DiscountInfo;
  readonly isIncomplete?: boolean;
  readonly isChild?: boolean;
  readonly isFirstClass?: boolean;

  constructor(record?: object) {
    super();
    construct<CalculationBreakdown>(this, record, {
      weekday: resolveWith(Cost),
      saturday: resolveWith(Cost),
      weekly: resolveWith(Cost),
      monthly: resolveWith(Cost),
      discountInfo: resolveWith(DiscountInfo),
      isIncomplete: fields.boolean,
      isChild: fields.boolean,
      isFirstClass: fields.boolean,
    });
  }
}

const atStartOfDay = (time?: ServiceTime) => time && new ServiceTime(startOfDay(time.datetime));

/** What one ticket is still worth. Amounts are in pence. */
export class Calculation extends Model {
  readonly ticketId?: number;
  readonly collected?: boolean;
  readonly originalAmount?: number;
  /** Zero or less means that nothing is left to refund. */
  readonly refundAmount?: number;
  readonly totalUsed?: number;
  readonly surrenderDate?: ServiceTime;
  readonly durationUsed?: TimePeriod;
  readonly dateUsed?: DatePeriod;
  readonly dateUnused?: DatePeriod;
  readonly breakdown?: CalculationBreakdown;

  constructor(record?: object) {
    super();
    construct<Calculation>(this, record, {
      ticketId: fields.number,
      collected: fields.boolean,
      originalAmount: fields.number,
      refundAmount: fields.number,
      totalUsed: fields.number,
      surrenderDate: fields.serviceTime,
      durationUsed: resolveWith(TimePeriod),
      dateUsed: resolveWith(DatePeriod),
      dateUnused: resolveWith(DatePeriod),
      breakdown: resolveWith(CalculationBreakdown),
    });
  }

  get availableToRefund() {
    return Math.max(this.refundAmount ?? 0, 0);
  }

  isIncomplete() {
    return this.breakdown?.isIncomplete;
  }

  formatDate(time?: ServiceTime) {
    return time?.format('dd MMM yyyy');
  }

  formatDatePair(from?: ServiceTime, to?: ServiceTime) {
    if (from && to && from.formatDate() === to.formatDate()) {
      return this.formatDate(from);
    }
    return from && to && from < to
      ? { startDate: this.formatDate(from), endDate: this.formatDate(to) }
      : '-';
  }

  getUsedDates() {
    return this.formatDatePair(atStartOfDay(this.dateUsed?.from), atStartOfDay(this.dateUsed?.to));
  }

  getUnusedDates() {
    const { from, to } = this.dateUnused ?? {};
    return this.formatDatePair(atStartOfDay(from), atStartOfDay(to));
  }

  /** The record that goes back to the back end with a refund request. */
  serialize() {
    return {
      ticketId: this.ticketId,
      collected: this.collected,
      originalAmount: this.originalAmount,
      refundAmount: this.refundAmount,
      totalUsed: this.totalUsed,
      surrenderDate: this.surrenderDate?.formatISOForAPI(),
      durationUsed: this.durationUsed?.serialize(),
      dateUsed: this.dateUsed?.serialize(),
      dateUnused: this.dateUnused?.serialize(),
      breakdown: this.breakdown,
    };
  }
}
