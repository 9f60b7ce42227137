import { JourneyDRDay } from '@/config/delayRepay';
import type { MomentDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';

/** The delayed day, "yyyy-MM-dd", in the form that a draft holds: noon is the same day in every zone near. */
export const toDelayedDate = (day: string): MomentDate =>
  new ServiceTime(`${day}T12:00:00`).toDate();

/** "yyyy-MM-dd", as the customer chose it. */
export const getDelayedDay = (delayedDate: MomentDate) => new ServiceTime(delayedDate).formatDate();

export const getDayKind = (delayedDate: MomentDate): JourneyDRDay => {
  const weekday = new Date(getDelayedDay(delayedDate)).getUTCDay();
  const weekend = { 0: JourneyDRDay.SUNDAY, 6: JourneyDRDay.SATURDAY }[weekday];
  return weekend ?? JourneyDRDay.WEEKDAY;
};

/** For tickets, whose days the back end counts in UTC. */
export const getNoonUtc = (delayedDate: MomentDate) =>
  new Date(`${getDelayedDay(delayedDate)}T12:00:00Z`);
