import { nextDay } from 'date-fns';
import { DayOfWeekType, DaysOfWeek } from '@/config/dates';
import type { FormatMessage } from '@/i18n/formatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { DisruptionAlert } from './records';

const week = Object.values(DaysOfWeek);
const { WEEKDAY, SATURDAY, SUNDAY } = DayOfWeekType;

/** Each kind has a timetable of its own. */
export const getDayKind = (day?: DaysOfWeek): DayOfWeekType =>
  day === SATURDAY || day === SUNDAY ? day : WEEKDAY;

/** For a date "yyyy-MM-dd". */
export const getDayOfWeek = (date: string) =>
  new ServiceTime(date).format('EEEE').toUpperCase() as DaysOfWeek;

const searchDays = { [WEEKDAY]: 1, [SATURDAY]: 6, [SUNDAY]: 0 } as const;

/** The next Monday, Saturday or Sunday after today, whose trains stand for all days of that kind. */
export const getSearchDate = (day?: DaysOfWeek) =>
  new ServiceTime(nextDay(ServiceTime.now().datetime, searchDays[getDayKind(day)])).formatDate();

/** For example "Friday, Monday". */
export const nameDays = (formatMessage: FormatMessage, days: readonly DaysOfWeek[]) =>
  days.map((day) => formatMessage(`createAlert.summary.days.${day}`)).join(', ');

/** The same from Monday to Sunday. */
export const getDaysMessage = (formatMessage: FormatMessage, days: readonly DaysOfWeek[] = []) =>
  nameDays(
    formatMessage,
    week.filter((day) => days.includes(day)),
  );

/** An alert for one journey has a date in place of days. */
export const getAlertDays = ({ daysOfWeek = [], departureDate }: DisruptionAlert) =>
  daysOfWeek.length === 0 && departureDate ? [getDayOfWeek(departureDate)] : daysOfWeek;
