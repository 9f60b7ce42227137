import { FulfilmentType } from '@/config/orders';
import { HVLAppTenants } from '@/config/tenants';
import type { Order } from '../orders/order';

/** In pence. Taken once for each order. */
const ADMIN_FEE = 500;

type Reason = {
  code: number;
  name: string;
  fee: number;
  moreDetailsRequired: boolean;
  /** Whether it can be asked for online. */
  automated: boolean;
  /** For seasons on a smartcard or as a Qorb. */
  itso: boolean;
  isEticket: boolean;
  isSeasonTicket: boolean;
  isHidden: boolean;
};

const reason = (
  code: number,
  name: string,
  fee: number,
  kind: 'day' | 'eTicket' | 'season' | 'itso' = 'day',
  automated = true,
): Reason => ({
  code,
  name,
  fee,
  moreDetailsRequired: !automated,
  automated,
  itso: kind === 'itso',
  isEticket: kind === 'eTicket',
  isSeasonTicket: kind === 'season' || kind === 'itso',
  isHidden: false,
});

const reasons: readonly Reason[] = [
  reason(3, 'My train was delayed or cancelled', 0),
  reason(6, 'I have not used my tickets', ADMIN_FEE),
  reason(6, 'I have not used my season ticket', ADMIN_FEE, 'season'),
  reason(6, 'Unused season ticket', ADMIN_FEE, 'itso'),
  reason(7, 'Part-used season ticket', ADMIN_FEE, 'itso'),
  reason(9, 'Another reason', ADMIN_FEE, 'day', false),
  reason(3, 'My train was delayed or cancelled', 0, 'eTicket'),
  reason(12, 'I have not used my eTickets', ADMIN_FEE, 'eTicket'),
];

const tenantsWithETicketReasons: readonly string[] = Object.values(HVLAppTenants);

/** The reasons for e-tickets are those of some brands only. */
export const reasonsFor = ({ tenant }: Pick<Order, 'tenant'>) =>
  reasons.filter(({ isEticket }) => !isEticket || tenantsWithETicketReasons.includes(tenant));

/** The fee for a refund, or undefined if the reason is not accepted online for such tickets. */
export const feeFor = (order: Order, code: number, isByTime: boolean) => {
  const isETicket =
    tenantsWithETicketReasons.includes(order.tenant) &&
    order.delivery?.fulfilmentMethod === FulfilmentType.E_TICKET;
  const found = reasonsFor(order).find(
    (one) =>
      one.automated && one.code === code && one.itso === isByTime && one.isEticket === isETicket,
  );
  const isFeePaid = order.refunds?.some(({ fee }) => fee > 0);
  return found && (isFeePaid ? 0 : found.fee);
};
