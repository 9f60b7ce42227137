import { z } from 'zod';
import { QorbsEventType } from '@/config/qorbs';
import { answer, customerOfPath, type Family, readBody } from '../http';
import { timeText } from '../world/clock';
import { backupCoupons } from '../world/orders/qorbTickets';

const couponEvent = z.object({
  event: z.enum(QorbsEventType),
  createdDate: z.iso.datetime({ local: true, offset: true }),
  couponId: z.union([z.string(), z.number()]).optional(),
});

/** Barcode tickets and the coupons that show them. */
export const qorbs: Family = (api, world) => {
  api.get('/qorbs/:customerId/coupons/backup/active', (c) => {
    const bought = world.orders.boughtBy(customerOfPath(c).id);
    return c.json(backupCoupons(bought, timeText(world.clock.now())));
  });

  /** Accepts events of deleted tickets too, because phones repeat an event until it is accepted. */
  api.put('/qorbs/:customerId/ticket/:ticketId/event', async (c) => {
    customerOfPath(c);
    await readBody(c, z.union([z.array(couponEvent), couponEvent]));
    return answer(c, {});
  });
};
