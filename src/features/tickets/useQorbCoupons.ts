import useSWR from 'swr';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { CouponRecord } from './CouponRecord';

type Identity = string | number;

/** The coupons that showed a ticket on one day, "yyyy-MM-dd". */
const getSurfacedCouponsByTicketId = async (
  customerId: Identity,
  ticketId: Identity,
  date: string,
) => {
  const { data } = await apiGateway.get(
    `/qorbs/${encodeURIComponent(customerId)}/coupons/ticket/${encodeURIComponent(ticketId)}/surfaced`,
    { params: { customerId, ticketId, date } },
  );
  return fields.records<CouponRecord>(data);
};

export const useQorbCoupons = (
  customerId: Identity | null | undefined,
  ticketId: Identity,
  date: string,
  enabled = true,
) => {
  const { data, error, mutate } = useSWR(
    customerId && enabled
      ? (['getSurfacedCouponsByTicketId', customerId, ticketId, date] as const)
      : null,
    ([, customer, ticket, day]) => getSurfacedCouponsByTicketId(customer, ticket, day),
  );
  return { coupons: data, loading: !data && !error, error, askAgain: () => mutate(undefined) };
};
