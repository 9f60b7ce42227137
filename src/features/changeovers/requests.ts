import { fields, toId } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type {
  ChangeoverOptionRecord,
  ChangeoverRefundLine,
  DraftChangeover,
} from './changeoverRecords';

type Id = number | string;

interface SeasonOrder {
  readonly customerId: number;
  readonly orderId: Id;
}

/** Stations are given by their NLC. */
export interface NewJourney {
  readonly origin?: string;
  readonly destination?: string;
}

/** Stations are given by their NLC, prices in pence. */
export interface NewTicket {
  /** The Qorb that is given up. The back end finds it by its order. */
  readonly ticketId: Id;
  readonly fromOrigin?: string;
  readonly fromDestination?: string;
  readonly fromRouteCode?: string;
  readonly toOrigin: string;
  readonly toDestination: string;
  readonly toRouteCode: string;
  readonly daysRemaining: number;
  readonly newPrice: number;
  readonly oldPrice?: number;
}

const getOrderPath = ({ customerId, orderId }: SeasonOrder) =>
  `/changeover/order/${toPathSegment(orderId)}/customer/${toPathSegment(customerId)}`;

/** What a ticket for the new journey would cost in place of the order's season ticket. */
export const getAndCalculateNewQorbs = async ({
  customerId,
  orderId,
  ...journey
}: SeasonOrder & NewJourney): Promise<readonly ChangeoverOptionRecord[]> => {
  const path = getOrderPath({ customerId, orderId });
  const { data } = await apiGateway.post(`${path}/calculate`, journey);
  return fields.records<ChangeoverOptionRecord>(data).map((option) => ({
    ...option,
    origin: toId(option.origin),
    destination: toId(option.destination),
  }));
};

/** In pence. */
export const getChangeoverAdminFee = async (): Promise<number> => {
  const { data } = await apiGateway.get('/changeover/config/fee');
  return data.adminFee;
};

/** Changes nothing yet. */
export const postDraftQorbChangeover = async ({
  customerId,
  orderId,
  ticketId,
  ...ticket
}: SeasonOrder & NewTicket): Promise<DraftChangeover> => {
  const { data } = await apiGateway.post(getOrderPath({ customerId, orderId }), ticket);
  if (!data.id) {
    throw new Error('The answer holds no changeover.');
  }
  return { ...data, orderId, customerId, ticketId, ticketPrice: ticket.oldPrice };
};

/** Where the money of a refund would go. */
export const getChangeoverRefundCalculation = async (
  changeoverId: Id,
): Promise<readonly ChangeoverRefundLine[]> => {
  const { data } = await apiGateway.get(
    `/changeover/${toPathSegment(changeoverId)}/refund/calculate`,
  );
  return fields.records(data);
};
