import type { Order } from '@/model/order/Order';
import { ServiceTime } from '@/model/ServiceTime';
import type { CustomerProfile } from '@/services/session/customerProfile';

/** Whether the order holds a season ticket, which is valid only with a photocard. */
export const hasSeasonTickets = ({ trips }: Order) =>
  trips.some(({ fares }) => (fares.season?.tickets.length ?? 0) > 0);

const hasChildTickets = ({ trips }: Order) =>
  trips
    .flatMap(({ fares }) => [fares.season, fares.returnSingle, fares.outwardSingle])
    .some((fare) => (fare?.children() ?? 0) > 0);

/** Whether the ticket is probably for somebody of 16 or over; the customer can correct it. */
export const isForOver16 = (order: Order, customer?: CustomerProfile | null) => {
  const born = customer?.birthdate ? new ServiceTime(customer.birthdate) : undefined;
  const isCustomerOver16 = !born || born < ServiceTime.now().minus({ years: 16 });
  return !hasChildTickets(order) && isCustomerOver16;
};
