export const StationTypes = {
  ORIGIN: 'Origin',
  DESTINATION: 'Destination',
  SEASON_ORIGIN: 'SeasonOrigin',
  SEASON_DESTINATION: 'SeasonDestination',
  VIA: 'via',
  AVOID: 'avoid',
} as const;
export type StationTypes = (typeof StationTypes)[keyof typeof StationTypes];

/** The London station group has no CRS code, so this one is used. */
export const FallbackStationCrsByNlc: Readonly<Record<string, string>> = { '1072': 'LON' };

export const GROUP_STATION_NLCS: readonly string[] = ['1072', '4452'];

export const StepFreeInfoKey = {
  GREEN: 'stepFreeGreen',
  ORANGE: 'stepFreeOrange',
  RED: 'stepFreeRed',
} as const;
export type StepFreeInfoKey = (typeof StepFreeInfoKey)[keyof typeof StepFreeInfoKey];

export const CarParkAvailabilityName = {
  MONDAY_TO_SUNDAY: 'mondayToSunday',
  MONDAY_TO_FRIDAY: 'mondayToFriday',
  WEEKEND: 'weekend',
  MONDAY: 'monday',
  TUESDAY: 'tuesday',
  WEDNESDAY: 'wednesday',
  THURSDAY: 'thursday',
  FRIDAY: 'friday',
  SATURDAY: 'saturday',
  SUNDAY: 'sunday',
} as const;
export type CarParkAvailabilityName =
  (typeof CarParkAvailabilityName)[keyof typeof CarParkAvailabilityName];

export const CarParkAvailabilityCost = {
  OFF_PEACK: 'offPeakCharge',
  PER_HOUR: 'perHourCharge',
  DAILY: 'dailyCharge',
  WEEKLY: 'weeklyCharge',
  MONTHLY: 'monthlyCharge',
  THREE_MONTHLY: 'threeMonthlyCharge',
  SIX_MONTHLY: 'sixMonthlyCharge',
  ANNUAL: 'annualCharge',
} as const;
export type CarParkAvailabilityCost =
  (typeof CarParkAvailabilityCost)[keyof typeof CarParkAvailabilityCost];

export const CarParkingOperator = {
  APCOA: 'APCOA',
} as const;
export type CarParkingOperator = (typeof CarParkingOperator)[keyof typeof CarParkingOperator];
