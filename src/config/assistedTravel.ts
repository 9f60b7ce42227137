/**
 * Holds the fixed choices, request states and limits for booking assistance on a journey. The
 * objects give the texts for where help is needed, why, and how far a request has come, and the
 * numbers below them bound the booking time and the retries.
 */
export const AssistanceLocation = {
  ALL_POINTS: 'all_points',
  ARRIVAL_STATION: 'arrival_station_only',
  DEPARTURE_STATION: 'departure_station_only',
  OTHER: 'other',
} as const;
export type AssistanceLocation = (typeof AssistanceLocation)[keyof typeof AssistanceLocation];

export const AssistanceReason = {
  VISUALLY_IMPAIRED: 'Visually Impaired',
  ELDERY: 'Elderly',
  HEARING_IMPAIRED: 'Hearing Impaired',
  LEARNING_DISABILITY: 'Learning Disability',
  VERBALLY_IMPAIRED: 'Verbally Impaired',
  OWN_WHEELCHAIR_USER: 'Own Wheelchair User - help with transfer to seat',
  STATION_WHEELCHAIR_USER: 'Station Wheelchair User - help with transfer to seat',
  PERMANENT_WHEELCHAIR_USER: 'Permanent Wheelchair User',
  SCOOTER_USER: 'Scooter User',
  MOBILITY_IMPAIRED_NO_RAMP: 'Mobility Impaired - no ramp',
  MOBILITY_IMPAIRED_WITH_RAMP: 'Mobility Impaired - ramp needed',
  OTHER_PHYSICAL_CONDITION: 'Other Physical Condition',
  OTHER: 'Other',
} as const;
export type AssistanceReason = (typeof AssistanceReason)[keyof typeof AssistanceReason];

/**
 * These texts are capitalised, so 'Cancelled' here never equals the 'CANCELLED' of
 * `DeactivationAccountStatus`.
 */
export const AssistRequestStatus = {
  CANCELLED: 'Cancelled',
  COMPLETED: 'Completed',
  PENDING: 'Pending',
} as const;
export type AssistRequestStatus = (typeof AssistRequestStatus)[keyof typeof AssistRequestStatus];

/**
 * This limit is in weeks and the next two are in hours and minutes, so convert before comparing:
 * 10 weeks are 1680 hours.
 */
export const PASSENGER_ASSIST_MAX_WEEKS_AHEAD = 10;
export const PASSENGER_ASSIST_MIN_HOURS_AHEAD = 2;
export const PASSENGER_ASSIST_PROHIBIT_MIN_MINUTES_AHEAD = 1;

/** Retries of the assistance booking that follows a ticket purchase. */
export const PASSENGER_ASSIST_BOOKING_RETRIES = 1;
export const PASSENGER_ASSIST_BOOKING_ERROR = 'passenger-assist-booking-error';
