import { JourneyAlertType } from '@/config/journeyAlerts';
import { NotificationActionType } from '@/config/pushMessages';
import { writeAction } from './pushMessages';
import { requireStation } from './stations';
import type { Disruption } from './timetable/running';
import type { Train } from './timetable/trains';
import type { World } from './world';

/** What customers hear of a change; undefined if there is none. */
const describeChange = (
  before: Disruption,
  now: Disruption,
): [type: JourneyAlertType, text: string] | undefined => {
  if (now.cancelled !== before.cancelled) {
    const changes = {
      all: [JourneyAlertType.SERVICE_CANCELLED, 'has been cancelled'],
      start: [JourneyAlertType.SERVICE_DISRUPTION, 'will not run on the first part of its route'],
      end: [JourneyAlertType.SERVICE_DISRUPTION, 'will not run on the last part of its route'],
      none: [JourneyAlertType.SERVICE_REINSTATED, 'is running again'],
    } as const;
    return [...changes[now.cancelled]];
  }
  if (now.isHeld !== before.isHeld) {
    return now.isHeld
      ? [JourneyAlertType.INDETERMINATE_DELAY, 'is delayed, and we do not know yet for how long']
      : [JourneyAlertType.INDETERMINATE_DELAY_CLEARED, 'is on its way'];
  }
  if (now.delay !== before.delay) {
    return now.delay > 0
      ? [JourneyAlertType.SERVICE_DELAY, `is ${now.delay} minutes late`]
      : [JourneyAlertType.SERVICE_BACK_ON_TIME, 'is back on time'];
  }
  return undefined;
};

const writeTime = (time?: string) => time?.replace('T', ' ');

/** Changes how a train runs, and tells the customers whose alerts watch it. */
export const disrupt = (world: World, train: Train, disruption: Partial<Disruption>) => {
  const { running, journeyAlerts, customers, push } = world;
  const before = running.of(train);
  running.set(train.rid, disruption);
  const now = running.of(train);
  const change = describeChange(before, now);
  if (!change) {
    return;
  }
  const [alertType, text] = change;
  const timesAt = (crs: string) => {
    const call = train.calls.find(({ station }) => station.crs === crs);
    return call && running.timesOf(train, call);
  };
  const isExpected = now.cancelled === 'none' && !now.isHeld;

  for (const { customerId, alert, leg } of journeyAlerts.watchersOf(train)) {
    const [departure, arrival] = [timesAt(leg.origin), timesAt(leg.destination)];
    const [originName, destinationName] = [leg.origin, leg.destination].map(
      (crs) => requireStation(crs).name,
    ) as [string, string];
    const std = writeTime(departure?.scheduled.departure);
    const body = `The ${std?.slice(11, 16)} from ${originName} to ${destinationName} ${text}.`;
    const { disruptionAlertId } = alert;
    journeyAlerts.addSent(customerId, {
      disruptionAlertId,
      alertType,
      body,
      origin: leg.origin,
      destination: leg.destination,
      originName,
      destinationName,
      std,
      sta: writeTime(arrival?.scheduled.arrival),
      etd: isExpected ? writeTime(departure?.expected.departure) : undefined,
      eta: isExpected ? writeTime(arrival?.expected.arrival) : undefined,
      trainServiceId: train.rid,
    });
    const phones = alert.isCloudMessageNotification ? customers.byId(customerId)?.devices : [];
    for (const { deviceToken } of phones ?? []) {
      push.send(deviceToken, {
        notification: { title: 'Journey alert', body },
        data: {
          targetScreen: 'notificationScreen',
          action: writeAction({
            type: NotificationActionType.DISRUPTION_ALERT,
            payload: { alertID: disruptionAlertId },
          }),
        },
      });
    }
  }
};
