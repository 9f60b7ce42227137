/**
 * Texts that classify a fault report, first by broad category and then by the place where the
 * fault is.
 */
export const FaultCategory = {
  TRAIN: 'train',
  STATION: 'station',
  OTHER: 'other',
} as const;
export type FaultCategory = (typeof FaultCategory)[keyof typeof FaultCategory];

/**
 * 'other' is also a `FaultCategory` value, so the text alone does not tell which of the two was
 * chosen.
 */
export const FaultLocation = {
  BOOKING_HALL: 'booking-hall',
  CAR_PARK: 'car-park',
  ESCALATOR: 'escalator',
  FOOTBRIDGE: 'footbridge',
  LIFT: 'lift',
  OUTSIDE_AREA: 'outside-area',
  PLATFORM: 'platform',
  UNDERPASS: 'underpass',
  WAITING_ROOM: 'waiting-room',
  STAIRS: 'stairs',
  OTHER: 'other',
} as const;
export type FaultLocation = (typeof FaultLocation)[keyof typeof FaultLocation];
