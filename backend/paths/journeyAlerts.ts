import { z } from 'zod';
import { DaysOfWeek } from '@/config/dates';
import { answer, customerOfPath, type Family, Refusal, type Request, readBody } from '../http';
import { requireStation, stationByCode } from '../world/stations';

const crs = z.string().refine((code) => stationByCode(code)?.crs === code, 'is no station');
const clockTime = z
  .string()
  .regex(/^\d\d:\d\d(:\d\d)?$/)
  .transform((time) => `${time}:00`.slice(0, 8));
const date = z.iso.date();
const channels = z.object({
  isCloudMessageNotification: z.boolean(),
  isEmailNotification: z.boolean(),
});

const leg = z.object({
  trainUid: z.string(),
  origin: crs,
  destination: crs,
  departureDate: date.optional(),
  departureTime: clockTime,
  arrivalTime: clockTime,
  groupId: z.number().optional(),
  legOrder: z.number(),
});

const alert = channels.extend({
  cocsCustomerId: z.number(),
  origin: crs,
  destination: crs,
  departureTime: clockTime,
  departureDate: date.optional(),
  alertForever: z.boolean().nullable(),
  alertFrom: date.nullable(),
  alertTo: date.nullable(),
  daysOfWeek: z.array(
    z
      .string()
      .transform((name) => name.toUpperCase())
      .pipe(z.enum(Object.values(DaysOfWeek))),
  ),
  isStationAlert: z.boolean(),
  legs: z.array(leg).min(1),
  orderId: z.string().optional(),
  tripId: z.string().optional(),
});

const timetableAlert = channels.extend({
  cocsCustomerId: z.number().nullish(),
  isStationNotification: z.boolean(),
  origin: crs,
  destination: crs,
  departure_time: clockTime,
  departure_date: date,
  arrival_time: clockTime,
  legs: z.array(leg).min(1),
  orderId: z.string(),
  ticketId: z.number(),
});

const limitText = 'You have reached the maximum number of service disruption alerts';

const describe = (code: string) => {
  const { name, crs: ownCrs, nlc } = requireStation(code);
  return { name, crs: ownCrs, nlc };
};

const withStations = <Between extends { origin: string; destination: string }>(
  journey: Between,
) => ({
  ...journey,
  originStationDetail: describe(journey.origin),
  destinationStationDetail: describe(journey.destination),
});

const complete = <Watched extends z.infer<typeof alert> | z.infer<typeof timetableAlert>>(
  watched: Watched,
) => ({ ...withStations(watched), legs: watched.legs.map(withStations) });

/** Alerts about the trains that customers take. */
export const journeyAlerts: Family = (api, world) => {
  const root = '/ddm-alerts/customer/:customerId';
  const alertsOfPath = (c: Request) => world.journeyAlerts.of(customerOfPath(c).id);
  const alertOfPath = (c: Request) => {
    const id = Number(c.req.param('alertId'));
    const found = alertsOfPath(c).disruption.find((one) => one.disruptionAlertId === id);
    if (!found) {
      throw new Refusal(404, 'There is no such alert.');
    }
    return found;
  };

  api.get(`${root}/preference`, (c) => c.json(alertsOfPath(c).channels));
  api.put(`${root}/preference`, async (c) => {
    const alerts = alertsOfPath(c);
    alerts.channels = await readBody(c, channels);
    return c.json(alerts.channels);
  });

  api.get(`${root}/alerts-sent`, (c) => c.json({ alerts: alertsOfPath(c).sent }));

  api.get(`${root}/disruption-alerts`, (c) =>
    c.json({ 'disruption-alerts': alertsOfPath(c).disruption }),
  );
  api.post(`${root}/disruption-alerts`, async (c) => {
    const { id } = customerOfPath(c);
    const isAdded = world.journeyAlerts.add(id, complete(await readBody(c, alert)));
    return isAdded ? answer(c, {}) : c.text(limitText, 400);
  });
  api.put(`${root}/disruption-alerts/:alertId`, async (c) => {
    const changed = Object.assign(alertOfPath(c), complete(await readBody(c, alert)));
    return c.json({ disruptionAlertId: changed.disruptionAlertId });
  });

  api.delete(`${root}/disruption-alert/:alertId`, (c) => {
    const [alerts, deleted] = [alertsOfPath(c), alertOfPath(c)];
    alerts.disruption = alerts.disruption.filter((one) => one !== deleted);
    return answer(c, {});
  });
  api.post(`${root}/disruption-alert/:alertId/alert-mute`, async (c) => {
    const pause = z.object({ muteFrom: date, muteUntil: date.nullable() });
    world.journeyAlerts.mute(alertOfPath(c), await readBody(c, pause));
    return answer(c, {});
  });
  api.delete(`${root}/disruption-alert/:alertId/alert-mute/:muteId`, (c) => {
    const muted = alertOfPath(c);
    muted.mutes = muted.mutes.filter(({ muteId }) => muteId !== Number(c.req.param('muteId')));
    return answer(c, {});
  });

  api.get(`${root}/service-change`, (c) =>
    c.json({ 'service-changes': alertsOfPath(c).timetable }),
  );
  api.delete(`${root}/service-change/:alertId`, (c) => {
    const alerts = alertsOfPath(c);
    const id = Number(c.req.param('alertId'));
    alerts.timetable = alerts.timetable.filter((one) => one.serviceChangeAlertId !== id);
    return answer(c, {});
  });

  api.post('/ddm-alerts/service-change', async (c) => {
    const { cocsCustomerId, ...posted } = await readBody(c, timetableAlert);
    if ((cocsCustomerId ?? undefined) !== c.get('customer')?.id) {
      throw new Refusal(400, 'The alert is for another customer than the one who is signed in.');
    }
    if (cocsCustomerId) {
      world.journeyAlerts.addTimetable(cocsCustomerId, complete(posted));
    }
    return answer(c, {});
  });
};
