export const roversRangersTypes: readonly string[] = [
  '14R',
  'R07',
  'H37',
  'HE7',
  'WM1',
  'WM3',
  'MTR',
];

export const dayPassTypes: readonly string[] = ['SD4', 'SD1', 'SDP', 'SS0'];

export const SmartCarnetTicketCodes = {
  PEAK: '0BI',
  OFF_PEAK: '0BK',
} as const;
export type SmartCarnetTicketCodes =
  (typeof SmartCarnetTicketCodes)[keyof typeof SmartCarnetTicketCodes];

export const TripOrderTypes = {
  SINGLE: 0,
  RETURN: 1,
  SEASON: 2,
  RETURN_SINGLE: 3,
  RETURN_SINGLES: 4,
  DAYPASS: 5,
  FARE_ONLY: 6,
  ROVERSRANGERS: 7,
  SMART_CARNET: 8,
} as const;
export type TripOrderTypes = (typeof TripOrderTypes)[keyof typeof TripOrderTypes];
