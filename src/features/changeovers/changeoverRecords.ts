import type { ChangeoverPaymentType } from '@/config/changeovers';
import { QorbsClassType } from '@/config/qorbs';

/** All amounts are in pence. */
export interface ChangeoverCalculation {
  /** Negative when the customer gets money back. */
  readonly payDifference: number;
  readonly daysRemaining: number;
  readonly credit?: number;
  readonly amountDue?: number;
  readonly originalSeasonTicketPrice?: number;
  readonly newSeasonTicketPrice?: number;
}

/** A new ticket as the back end offers it, one record for each route and class. */
export interface ChangeoverOptionRecord {
  readonly origin: string;
  readonly destination: string;
  readonly originName?: string | null;
  readonly destinationName?: string | null;
  readonly routeDetails: {
    readonly code: string;
    readonly name?: string;
    readonly description?: string;
  };
  readonly price: number;
  readonly isFirstClass: boolean;
  readonly nreAlert?: object;
  readonly changeoverCalculation: ChangeoverCalculation;
}

export interface ChangeoverClassOption {
  readonly price: number;
  readonly classType: QorbsClassType;
  readonly nreAlert?: object;
  readonly changeoverCalculation: ChangeoverCalculation;
}

/** A route with the classes that it is sold in, cheapest first. */
export interface ChangeoverOption {
  readonly customId: string;
  readonly origin: string;
  readonly destination: string;
  readonly originName: string;
  readonly destinationName: string;
  readonly routeCode: string;
  readonly routeName?: string;
  readonly routeDescription?: string;
  readonly classOptions: readonly ChangeoverClassOption[];
}

export interface DraftChangeover {
  readonly id: number;
  readonly orderId: number | string;
  readonly customerId: number;
  /** The Qorb that is given up. */
  readonly ticketId: number | string;
  /** By its own record: `oldPrice` is what the back end counts with. */
  readonly ticketPrice?: number;
  /** Before the fee. Negative when the customer gets money back. */
  readonly difference?: number;
  readonly amountDue?: number;
  readonly credit?: number;
  readonly daysRemaining?: number;
  readonly newPrice?: number;
  readonly oldPrice?: number;
}

export interface ChangeoverPaymentResult {
  readonly success: boolean;
}

/** What is refunded to one of the payment methods that the ticket was bought with. */
export interface ChangeoverRefundLine {
  readonly type: ChangeoverPaymentType;
  readonly originalAmount?: number;
  readonly amountToRefund?: number;
  readonly accountEmail?: string;
  readonly cardType?: string;
  readonly cardPan?: string;
}

export type ChangeoverRefundCalculationItem = ChangeoverRefundLine & { readonly uniqueKey: string };

export const getChangeoverOptionUniqueKey = ({
  origin,
  destination,
  routeDetails,
}: Pick<ChangeoverOptionRecord, 'origin' | 'destination' | 'routeDetails'>) =>
  `${origin}-${destination}-${routeDetails.code}`;

const toClassOption = (record: ChangeoverOptionRecord): ChangeoverClassOption => ({
  price: record.price,
  classType: record.isFirstClass ? QorbsClassType.FIRST_CLASS : QorbsClassType.STANDARD,
  nreAlert: record.nreAlert,
  changeoverCalculation: record.changeoverCalculation,
});

/** Routes sold only in first class come first. */
const getStandardPrice = ({ classOptions }: ChangeoverOption) =>
  classOptions.find(({ classType }) => classType === QorbsClassType.STANDARD)?.price ?? 0;

export const serializeChangeoverOptions = (
  records?: readonly ChangeoverOptionRecord[] | null,
): ChangeoverOption[] => {
  const options = new Map<string, ChangeoverOption>();
  for (const record of records ?? []) {
    const customId = getChangeoverOptionUniqueKey(record);
    const { origin, destination, originName, destinationName, routeDetails } = record;
    const option = options.get(customId) ?? {
      customId,
      origin,
      destination,
      originName: originName?.toLowerCase() ?? '',
      destinationName: destinationName?.toLowerCase() ?? '',
      routeCode: routeDetails.code,
      routeName: routeDetails.name,
      routeDescription: routeDetails.description,
      classOptions: [],
    };
    const classOptions = [...option.classOptions, toClassOption(record)];
    options.set(customId, {
      ...option,
      classOptions: classOptions.sort((a, b) => a.price - b.price),
    });
  }
  return [...options.values()].sort((a, b) => getStandardPrice(a) - getStandardPrice(b));
};

const sum = (lines: readonly ChangeoverRefundLine[], field: 'originalAmount' | 'amountToRefund') =>
  lines.reduce((total, line) => total + (line[field] ?? 0), 0);

export const serializeChangeoverRefundCalculationItem = (
  line: ChangeoverRefundLine,
  index: number,
): ChangeoverRefundCalculationItem => ({
  ...line,
  uniqueKey: `${line.type}-${line.originalAmount}-${line.amountToRefund}-${index}`,
});

/** Joins all vouchers into one line, which comes first, and leaves out lines without a refund. */
export const serializeChangeoverRefundCalculation = (lines: readonly ChangeoverRefundLine[]) => {
  const vouchers = lines.filter(({ type }) => type === 'voucher');
  const others = lines.filter(({ type }) => type !== 'voucher');
  const allVouchers: ChangeoverRefundLine = {
    ...Object.assign({}, ...[...vouchers].reverse()),
    originalAmount: sum(vouchers, 'originalAmount'),
    amountToRefund: sum(vouchers, 'amountToRefund'),
  };
  return (vouchers.length > 0 ? [allVouchers, ...others] : others)
    .map(serializeChangeoverRefundCalculationItem)
    .filter(({ amountToRefund }) => amountToRefund);
};
