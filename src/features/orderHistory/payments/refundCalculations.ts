import { construct, fields, Model, resolveAllWith, resolveWith } from '@/model/build';
import { Calculation, DatePeriod } from '@/model/refunds/Calculation';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

/** One ticket's refund. */
export class TicketRefunded extends Model {
  readonly refundId?: number;
  readonly initiatedBy?: string;
  readonly caseReference?: string;
  readonly reasonCode?: number;
  readonly otherReason?: string;
  /** In pence. */
  readonly adminFee?: number;
  readonly refundVia?: string;
  readonly created?: DatePeriod;
  readonly calculation?: Calculation;

  constructor(record?: object) {
    super();
    construct<TicketRefunded>(this, record, {
      refundId: fields.number,
      initiatedBy: fields.string,
      caseReference: fields.string,
      reasonCode: fields.number,
      otherReason: fields.string,
      adminFee: fields.number,
      refundVia: fields.string,
      created: resolveWith(DatePeriod),
      calculation: resolveWith(Calculation),
    });
  }
}

/** The refunds that an order has had. */
export class TotalOrderRefundCalculations extends Model {
  readonly tickets: readonly TicketRefunded[] = [];
  /** In pence. */
  readonly adminFee?: number;

  constructor(record?: object) {
    super();
    construct<TotalOrderRefundCalculations>(this, record, {
      tickets: resolveAllWith(TicketRefunded),
      adminFee: fields.number,
    });
  }
}

export const getRefundCalculations = async ({ orderId }: { readonly orderId: string }) => {
  const { data } = await apiGateway.get(`/orders/${toPathSegment(orderId)}/refund/calculations`);
  return new TotalOrderRefundCalculations(data);
};
