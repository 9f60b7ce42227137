import { format } from 'date-fns';
import type { DaysOfWeek } from '@/config/dates';
import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import type { ReceivedAlert } from '@/features/journeyAlerts/records';
import { type Clock, dateText, fromText, timeText } from './clock';
import type { Run } from './timetable/trains';

type Channels = { isCloudMessageNotification: boolean; isEmailNotification: boolean };

type Mute = { muteId: number; muteFrom: string; muteUntil: string | null };

/** One train of an alert. */
type Leg = {
  trainUid: string;
  origin: string;
  destination: string;
};

/** What the app sends, as far as the back end itself reads it. */
type NewDisruptionAlert = Channels & {
  /** Days, "yyyy-MM-dd". */
  alertFrom: string | null;
  alertTo: string | null;
  daysOfWeek: DaysOfWeek[];
  /** For an alert without days of the week. */
  departureDate?: string;
  legs: Leg[];
};

export type DisruptionAlert = NewDisruptionAlert & {
  disruptionAlertId: number;
  mutes: Mute[];
};

export type TimetableAlert = Record<string, unknown> & { serviceChangeAlertId: number };

/** The alerts that one customer has asked for. */
class CustomerAlerts {
  channels: Channels = { isCloudMessageNotification: false, isEmailNotification: false };
  disruption: DisruptionAlert[] = [];
  timetable: TimetableAlert[] = [];
  /** Newest first. */
  sent: ReceivedAlert[] = [];
}

const isRunningOn = (date: string, alert: DisruptionAlert) => {
  const day = format(fromText(date), 'EEEE').toUpperCase();
  const isItsDay =
    alert.daysOfWeek.length > 0
      ? alert.daysOfWeek.some((one) => one === day)
      : alert.departureDate === date;
  const isPaused = alert.mutes.some(
    ({ muteFrom, muteUntil }) => muteFrom <= date && (!muteUntil || date <= muteUntil),
  );
  const isBetween = (alert.alertFrom ?? date) <= date && date <= (alert.alertTo ?? date);
  return isItsDay && isBetween && !isPaused;
};

export class JourneyAlerts {
  private readonly byCustomer = new Map<number, CustomerAlerts>();

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
  ) {}

  of(customerId: number) {
    const alerts = this.byCustomer.get(customerId) ?? new CustomerAlerts();
    this.byCustomer.set(customerId, alerts);
    const today = dateText(this.clock.now());
    alerts.sent = alerts.sent.filter(({ datetimeSent }) => datetimeSent >= today);
    for (const alert of alerts.disruption) {
      alert.mutes = alert.mutes.filter(({ muteUntil }) => !muteUntil || muteUntil >= today);
    }
    return alerts;
  }

  /** Beyond the limit nothing is added. */
  add(customerId: number, alert: NewDisruptionAlert) {
    const { disruption } = this.of(customerId);
    if (disruption.length >= MAX_ALERTS_NUM) {
      return false;
    }
    disruption.push({ ...alert, disruptionAlertId: this.newId(), mutes: [] });
    return true;
  }

  addTimetable(customerId: number, alert: Record<string, unknown>) {
    this.of(customerId).timetable.push({ ...alert, serviceChangeAlertId: this.newId() });
  }

  /** Who is to hear of a train on its day, and the part of its way that they take. */
  watchersOf({ uid, date }: Run) {
    return [...this.byCustomer.keys()].flatMap((customerId) =>
      this.of(customerId)
        .disruption.filter((alert) => isRunningOn(date, alert))
        .flatMap((alert) => {
          const leg = alert.legs.find(({ trainUid }) => trainUid === uid);
          return leg ? [{ customerId, alert, leg }] : [];
        }),
    );
  }

  addSent(customerId: number, alert: Omit<ReceivedAlert, 'id' | 'datetimeSent'>) {
    const datetimeSent = timeText(this.clock.now());
    this.of(customerId).sent.unshift({ ...alert, id: this.newId(), datetimeSent });
  }

  mute(alert: DisruptionAlert, pause: Omit<Mute, 'muteId'>) {
    alert.mutes.push({ ...pause, muteId: this.newId() });
  }
}
