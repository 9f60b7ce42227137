import type { DaysOfWeek } from '@/config/dates';
import { JourneyAlertDuration } from '@/config/journeyAlerts';
import { ServiceTime } from '@/model/ServiceTime';
import { getDayOfWeek } from './alertDays';

const { HALF_YEAR, SINGLE_JOURNEY, CUSTOM } = JourneyAlertDuration;

interface Period {
  readonly alertFrom?: string | null;
  readonly alertTo?: string | null;
}

/** As alerts for a bought journey are. */
export const isForOneDate = ({ alertFrom, alertTo }: Period) =>
  Boolean(alertFrom) && alertFrom === alertTo;

/** Undefined for an alert without end. */
export const getDuration = ({ alertFrom, alertTo }: Period) => {
  if (!alertTo) {
    return undefined;
  }
  if (alertFrom === alertTo) {
    return SINGLE_JOURNEY;
  }
  const halfYearBefore = new ServiceTime(alertTo).minus({ months: 6 }).formatDate();
  return alertFrom === halfYearBefore ? HALF_YEAR : CUSTOM;
};

const getLastDay = (duration: JourneyAlertDuration, from: string, endDate?: string) => {
  if (duration === CUSTOM) {
    return endDate;
  }
  return duration === SINGLE_JOURNEY ? from : ServiceTime.now().plus({ months: 6 }).formatDate();
};

/** The fields of an alert that a chosen duration changes; another duration asks for new days. */
export const limitAlert = (
  { alertFrom, daysOfWeek }: Period & { readonly daysOfWeek?: readonly DaysOfWeek[] },
  duration: JourneyAlertDuration,
  isNew: boolean,
  endDate?: string,
) => {
  const from = alertFrom || ServiceTime.now().formatDate();
  const kept = isNew ? [] : daysOfWeek;
  return {
    alertForever: false,
    alertTo: getLastDay(duration, from, endDate),
    daysOfWeek: duration === SINGLE_JOURNEY ? [getDayOfWeek(from)] : kept,
  };
};
