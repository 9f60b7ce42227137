/** All service times are shown in this zone. */
export const TIMEZONE = 'Europe/London';

/**
 * The quotes keep T as a plain letter. The pattern writes no zone or offset, so the reader of the
 * text must already know the zone.
 */
export const QUAV_API_ISO_FORMAT = "y-LL-dd'T'HH:mm:ss";
export const API_ISO_FORMAT = "yyyy-MM-dd'T'HH:mm:ss";
export const API_FORMAT = 'yyyy-MM-dd HH:mm:ss';
export const DRC_DATE_FORMAT = 'y-LL-dd';

export const DaysOfWeek = {
  MONDAY: 'MONDAY',
  TUESDAY: 'TUESDAY',
  WEDNESDAY: 'WEDNESDAY',
  THURSDAY: 'THURSDAY',
  FRIDAY: 'FRIDAY',
  SATURDAY: 'SATURDAY',
  SUNDAY: 'SUNDAY',
} as const;
export type DaysOfWeek = (typeof DaysOfWeek)[keyof typeof DaysOfWeek];

/**
 * Typed as an array of `DaysOfWeek` so that `WEEKDAYS.includes(day)` compiles for Saturday too; a
 * tuple made with `as const` would accept only its five members.
 */
export const WEEKDAYS: readonly DaysOfWeek[] = [
  DaysOfWeek.MONDAY,
  DaysOfWeek.TUESDAY,
  DaysOfWeek.WEDNESDAY,
  DaysOfWeek.THURSDAY,
  DaysOfWeek.FRIDAY,
];

export const DayOfWeekType = {
  WEEKDAY: 'WEEKDAY',
  SATURDAY: 'SATURDAY',
  SUNDAY: 'SUNDAY',
} as const;
export type DayOfWeekType = (typeof DayOfWeekType)[keyof typeof DayOfWeekType];
