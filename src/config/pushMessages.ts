/**
 * Codes for the actions that a push message can ask for. Each value repeats its key, so renaming a
 * value changes which messages are recognised.
 */
export const NotificationActionType = {
  OPEN_LINK: 'OPEN_LINK',
  OCDR: 'OCDR',
  DISRUPTION_ALERT: 'DISRUPTION_ALERT',
  TIMETABLE_ALERT: 'TIMETABLE_ALERT',
  JOURNEY_REMOVE: 'JOURNEY_REMOVE',
  BACK_UP_REFRESH: 'BACK_UP_REFRESH',
  TICKET_REPLACEMENT: 'TICKET_REPLACEMENT',
  PASSENGER_ASSIST: 'PASSENGER_ASSIST',
} as const;
export type NotificationActionType =
  (typeof NotificationActionType)[keyof typeof NotificationActionType];
