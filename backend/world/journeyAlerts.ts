import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import { type Clock, dateText } from './clock';

type Mute = { muteId: number; muteFrom: string; muteUntil: string | null };

/** What the app sent, with the back end's own fields. */
export type DisruptionAlert = Record<string, unknown> & {
  disruptionAlertId: number;
  mutes: Mute[];
};

export type TimetableAlert = Record<string, unknown> & { serviceChangeAlertId: number };

type Channels = { isCloudMessageNotification: boolean; isEmailNotification: boolean };

/** The alerts that one customer has asked for. */
class CustomerAlerts {
  channels: Channels = { isCloudMessageNotification: false, isEmailNotification: false };
  disruption: DisruptionAlert[] = [];
  timetable: TimetableAlert[] = [];
}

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
    for (const alert of alerts.disruption) {
      alert.mutes = alert.mutes.filter(({ muteUntil }) => !muteUntil || muteUntil >= today);
    }
    return alerts;
  }

  /** Beyond the limit nothing is added. */
  add(customerId: number, alert: Record<string, unknown>) {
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

  mute(alert: DisruptionAlert, pause: Omit<Mute, 'muteId'>) {
    alert.mutes.push({ ...pause, muteId: this.newId() });
  }
}
