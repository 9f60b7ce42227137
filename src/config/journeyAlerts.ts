/**
 * Choices for journey alerts: how the customer is told, how long an alert lasts, what kind of
 * event it reports and how many there may be. The preferences are readable phrases, while
 * durations and event kinds are upper-case codes.
 */
export const JourneyAlertPreference = {
  APP_NOTIFICATIONS: 'App notifications',
  EMAIL: 'Email',
  APP_NOTIFICATIONS_AND_EMAIL: 'App notifications and email',
} as const;
export type JourneyAlertPreference =
  (typeof JourneyAlertPreference)[keyof typeof JourneyAlertPreference];

export const JourneyAlertDuration = {
  HALF_YEAR: 'HALF_YEAR',
  SINGLE_JOURNEY: 'SINGLE_JOURNEY',
  CUSTOM: 'CUSTOM',
} as const;
export type JourneyAlertDuration = (typeof JourneyAlertDuration)[keyof typeof JourneyAlertDuration];

/**
 * Not each kind means trouble: `INDETERMINATE_DELAY_CLEARED`, `SERVICE_BACK_ON_TIME` and
 * `SERVICE_REINSTATED` report that a problem has ended.
 */
export const JourneyAlertType = {
  SERVICE_DISRUPTION: 'SERVICE_DISRUPTION',
  SERVICE_DELAY: 'SERVICE_DELAY',
  SERVICE_CANCELLED: 'SERVICE_CANCELLED',
  INDETERMINATE_DELAY: 'INDETERMINATE_DELAY',
  INDETERMINATE_DELAY_CLEARED: 'INDETERMINATE_DELAY_CLEARED',
  ADHOC_ALERT: 'ADHOC_ALERT',
  SERVICE_BACK_ON_TIME: 'SERVICE_BACK_ON_TIME',
  SERVICE_REINSTATED: 'SERVICE_REINSTATED',
  STATION_INCIDENT: 'STATION_INCIDENT',
  TIMETABLE_CHANGE: 'TIMETABLE_CHANGE',
} as const;
export type JourneyAlertType = (typeof JourneyAlertType)[keyof typeof JourneyAlertType];

export const MAX_ALERTS_NUM = 10;
