import { z } from 'zod';
import { QorbAssignErrorType, QorbCouponType, QorbStatus, QorbsEventType } from '@/config/qorbs';
import { Flexi } from '@/config/smartcards';
import {
  answer,
  customerOfPath,
  type Family,
  Refusal,
  type Request,
  readBody,
  readQuery,
} from '../http';
import { readPicture } from '../pictures';
import { timeText } from '../world/clock';
import {
  backupCoupons,
  couponRecord,
  endOfPass,
  qorbStatusOf,
  qorbTicketRecords,
  qorbTicketsOf,
} from '../world/orders/qorbTickets';

/** How long a coupon made on demand is valid. */
const PRIMARY_COUPON_MS = 4 * 60 * 60 * 1000;

const couponEvent = z.object({
  event: z.enum(QorbsEventType),
  createdDate: z.iso.datetime({ local: true, offset: true }),
  couponId: z.union([z.string(), z.number()]).optional(),
});

/** Barcode tickets, the coupons that show them, and their holders' photos. */
export const qorbs: Family = (api, world) => {
  const getNow = () => timeText(world.clock.now());

  const findTicket = (c: Request) =>
    qorbTicketsOf(world.orders.boughtBy(customerOfPath(c).id)).find(
      ({ ticket }) => String(ticket.id) === c.req.param('ticketId'),
    );

  /** The ticket in the path, which must be in use. */
  const activeTicket = (c: Request) => {
    const qorb = findTicket(c);
    if (!qorb || qorbStatusOf(qorb, getNow()) !== QorbStatus.ACTIVE) {
      throw new Refusal(404, 'The customer has no such ticket, or it is not in use.');
    }
    return qorb;
  };

  api.get('/qorbs/:customerId/tickets', (c) => {
    const customer = customerOfPath(c);
    const { validToGreater = '', orderIdFilter } = c.req.query();
    const bought = world.orders
      .boughtBy(customer.id)
      .filter(({ id }) => !orderIdFilter || String(id) === orderIdFilter);
    const records = qorbTicketRecords(bought, customer, getNow());
    return c.json(records.filter(({ validToDate }) => validToDate >= validToGreater));
  });

  api.get('/qorbs/:customerId/image', (c) => {
    const photo = world.holderPhotos.of(customerOfPath(c).id);
    if (!photo) {
      throw new Refusal(404, 'The customer has no photo.');
    }
    return c.body(photo.bytes, 200, { 'Content-Type': photo.type });
  });

  const refuseSecondPhoto = (c: Request) =>
    c.json({ errors: { message: 'Customer already has a photo uploaded' } }, 400);

  /** Tickets in use keep their photo: it has to be changed in another way, which takes an approval. */
  api.post('/qorbs/:customerId/image', async (c) => {
    const { id } = customerOfPath(c);
    const now = getNow();
    if (world.holderPhotos.of(id) && backupCoupons(world.orders.boughtBy(id), now).length > 0) {
      return refuseSecondPhoto(c);
    }
    const { photo } = await c.req.parseBody();
    world.holderPhotos.save(id, await readPicture(photo));
    return answer(c, {});
  });

  api.get('/qorbs/image/:customerId/changes', (c) => {
    const { id } = customerOfPath(c);
    return answer(c, world.holderPhotos.pendingOf(id) ? [{ customerId: id }] : []);
  });

  api.post('/qorbs/:customerId/image/change', async (c) => {
    const { id } = customerOfPath(c);
    if (world.holderPhotos.pendingOf(id)) {
      return refuseSecondPhoto(c);
    }
    const { photo } = await c.req.parseBody();
    world.holderPhotos.propose(id, await readPicture(photo));
    if (backupCoupons(world.orders.boughtBy(id), getNow()).length === 0) {
      world.holderPhotos.approve(id);
    }
    return answer(c, {});
  });

  api.get('/qorbs/:customerId/coupons/backup/active', (c) => {
    const bought = world.orders.boughtBy(customerOfPath(c).id);
    return c.json(backupCoupons(bought, getNow()));
  });

  const makeCoupon = (type: QorbCouponType) => (c: Request) => {
    const qorb = activeTicket(c);
    const coupon = {
      id: `${type}-${world.newId()}`,
      type,
      createdDate: getNow(),
      validTo:
        type === QorbCouponType.BACKUP
          ? qorb.validTo
          : timeText(world.clock.time() + PRIMARY_COUPON_MS),
    };
    qorb.use.coupons.push(coupon);
    return c.json(couponRecord(qorb, coupon));
  };
  api.post('/qorbs/:customerId/coupons/:ticketId/primary', makeCoupon(QorbCouponType.PRIMARY));
  api.post('/qorbs/:customerId/coupons/:ticketId/backup', makeCoupon(QorbCouponType.BACKUP));

  api.get('/qorbs/:customerId/coupons/ticket/:ticketId/surfaced', (c) => {
    const { date } = readQuery(c, z.object({ date: z.iso.date() }));
    const qorb = findTicket(c);
    const shown = qorb?.use.shown.filter((one) => one.date === date) ?? [];
    const coupons = shown.flatMap(
      ({ couponId }) => qorb?.use.coupons.find(({ id }) => id === couponId) ?? [],
    );
    return c.json(qorb ? coupons.map((coupon) => couponRecord(qorb, coupon)) : []);
  });

  api.put('/qorbs/:customerId/ticket/:ticketId/assign', async (c) => {
    const { use } = activeTicket(c);
    const device = z.object({ deviceName: z.string().min(1), deviceId: z.string().min(1) });
    const { deviceId } = await readBody(c, device);
    if (use.deviceId && use.deviceId !== deviceId) {
      const message = 'This ticket is already on another phone.';
      return c.json(
        { errors: { errorType: QorbAssignErrorType.ASSIGN_DEVICE_ERROR, message } },
        400,
      );
    }
    use.deviceId = deviceId;
    return answer(c, {});
  });

  api.put('/qorbs/:customerId/ticket/:ticketId/activate', (c) => {
    const { offer, use } = activeTicket(c);
    const now = getNow();
    if (!offer.kind.isFlexi || use.passes.length >= Flexi.TOTAL_PASSES) {
      throw new Refusal(400, 'The ticket has no pass left.');
    }
    if ((endOfPass(use) ?? '') > now) {
      throw new Refusal(400, 'A pass of the ticket is running.');
    }
    use.passes.push(now);
    return answer(c, {});
  });

  /** Accepts events of deleted tickets too, because phones repeat an event until it is accepted. */
  api.put('/qorbs/:customerId/ticket/:ticketId/event', async (c) => {
    customerOfPath(c);
    const events = [await readBody(c, z.union([z.array(couponEvent), couponEvent]))].flat();
    const surfaced: readonly QorbsEventType[] = [
      QorbsEventType.PRIMARY_COUPON_SURFACED,
      QorbsEventType.BACKUP_COUPON_SURFACED,
    ];
    for (const { event, couponId, createdDate } of events) {
      if (couponId && surfaced.includes(event)) {
        const date = createdDate.slice(0, 10);
        findTicket(c)?.use.shown.push({ couponId: String(couponId), date });
      }
    }
    return answer(c, {});
  });
};
