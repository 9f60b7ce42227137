import { z } from 'zod';
import { TICKETS_WALLET_LIMIT, WalletTicketStatus } from '@/config/orders';
import { answer, customerOfPath, type Family, readQuery, signedInCustomer } from '../http';
import { timeText } from '../world/clock';
import { eTicketsOf } from '../world/orders/eTickets';
import { walletItems } from '../world/orders/walletItems';

const walletQuery = z.object({
  expired: z.enum(['true', 'false']).optional(),
  page: z.coerce.number().int().positive().default(1),
  /** Without it, all items come. */
  limit: z.coerce.number().int().positive().optional(),
  orderId: z.string().optional(),
});

/** The customer's tickets of every kind. */
export const wallet: Family = (api, world) => {
  api.get('/customers/:customerId/wallet', (c) => {
    const customer = customerOfPath(c);
    const { expired, page, limit: given, orderId } = readQuery(c, walletQuery);
    const now = timeText(world.clock.now());
    const items = walletItems(world.orders.boughtBy(customer.id), customer, now).filter(
      (item) =>
        (!orderId || item.orderId === orderId) &&
        (!expired || (item.ticketState === WalletTicketStatus.ACTIVE) === (expired === 'false')),
    );
    const limit = given ?? Math.max(items.length, TICKETS_WALLET_LIMIT);
    const end = page * limit;
    return answer(c, items.slice(end - limit, end), {
      pagination: {
        limit,
        page,
        totalCount: items.length,
        moreResultsAvailable: items.length > end,
      },
    });
  });

  /** The e-tickets of an order that a gate or a conductor has read. */
  api.get('/utn', (c) => {
    const customer = signedInCustomer(c);
    const { orderId, nlc } = readQuery(c, z.object({ orderId: z.string(), nlc: z.string() }));
    const order = world.orders.boughtBy(customer.id).find(({ id }) => String(id) === orderId);
    const eTickets = order ? eTicketsOf(order, timeText(world.clock.now())) : [];
    return c.json(
      eTickets
        .filter(({ isUsed }) => isUsed)
        .map(({ utn, ticketId }) => ({
          utn,
          issuer: 'KV',
          state: 'Used',
          nlc,
          orderId: Number(orderId),
          ticketId,
        })),
    );
  });
};
