import { set } from 'date-fns';
import { Config } from '@/config/Config';
import { API_FORMAT } from '@/config/dates';
import { fields } from '@/model/build';
import { Order } from '@/model/order/Order';
import { Calculation } from '@/model/refunds/Calculation';
import { ServiceTime } from '@/model/ServiceTime';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { RefundConfig, UtnDetail, UtnDetails } from './refundRecords';

interface OfOrder {
  readonly orderId: string;
}

/** The order with what was refunded of each payment. */
export const getRefundDetails = async ({ orderId }: OfOrder) => {
  const { data } = await apiGateway.get(`/orders/${toPathSegment(orderId)}/refund/details`);
  return data?.result ? new Order(data.result) : undefined;
};

export const getRefundConfig = async ({ orderId }: OfOrder) => {
  const { data } = await apiGateway.get(`/orders/config/refund/${toPathSegment(orderId)}`);
  return new RefundConfig(data);
};

/** Where the brand says so, a ticket given back before midday counts as unused on that day. */
const getSurrenderDate = (override?: ServiceTime) => {
  const now = ServiceTime.now();
  const midday = new ServiceTime(
    set(now.datetime, { hours: 12, minutes: 0, seconds: 0, milliseconds: 0 }),
  );
  const isDayBefore = Config.refundSurrenderDateMiddayCutOff && now < midday;
  return (override ?? (isDayBefore ? now.minus({ days: 1 }) : now)).format(API_FORMAT);
};

/** What each ticket of the order is worth when it is given back now, or on another date. */
export const getRefundCalculation = async ({
  orderId,
  overrideSurrenderDate,
}: OfOrder & { readonly overrideSurrenderDate?: ServiceTime }) => {
  const surrenderDate = encodeURIComponent(getSurrenderDate(overrideSurrenderDate));
  const { data } = await apiGateway.get(
    `/orders/${toPathSegment(orderId)}/refund/calculate?surrenderDate=${surrenderDate}`,
  );
  if (!Array.isArray(data.result)) {
    throw new Error('The answer does not say what the tickets are worth.');
  }
  return fields.records(data.result).map((record) => new Calculation(record));
};

/** Tells which e-tickets of the order were used. */
export const getUtnDetails = async ({ orderId, nlc }: OfOrder & { readonly nlc: string }) => {
  const { data } = await apiGateway.get('/utn', { params: { orderId, nlc } });
  return new UtnDetails(fields.records(data).map((record) => new UtnDetail(record)));
};

export const postSeasonTicketRefund = (orderId: string, body: object) =>
  apiGateway.post(`/refunds/${toPathSegment(orderId)}`, body);

export const postGeneralTicketRefund = (orderId: string, body: object) =>
  apiGateway.post(`/orders/${toPathSegment(orderId)}/refund`, body);
