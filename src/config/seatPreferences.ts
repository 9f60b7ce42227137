export const SeatingPrefs = {
  NONE: 'NONE',
  FORWARDS: 'FACE',
  BACKWARDS: 'BACK',
  AISLE: 'AISL',
  WINDOW: 'WIND',
  INDIVIDUAL: 'INDL',
  AIRLINE: 'AIRL',
  TABLE: 'TABL',
  QUIET_COACH: 'QUIE',
  NEAR_TOILET: 'NRWC',
  POWER_SOCKET: 'POWE',
  NEAR_LUGGAGE: 'LUGG',
} as const;
export type SeatingPrefs = (typeof SeatingPrefs)[keyof typeof SeatingPrefs];

/**
 * Ends of message ids under "deliveryScreen.seatPreferences.", for the attributes of a reserved
 * seat.
 */
export const SeatingPrefsToMessagesMapping = {
  [SeatingPrefs.NONE]: 'noPreference',
  [SeatingPrefs.FORWARDS]: 'forwards',
  [SeatingPrefs.BACKWARDS]: 'backwards',
  [SeatingPrefs.AISLE]: 'aisleSeat',
  [SeatingPrefs.WINDOW]: 'windowSeat',
  [SeatingPrefs.INDIVIDUAL]: 'singleSeat',
  [SeatingPrefs.AIRLINE]: 'rowSeat',
  [SeatingPrefs.TABLE]: 'tableSeat',
  [SeatingPrefs.QUIET_COACH]: 'quietCoach',
  [SeatingPrefs.NEAR_TOILET]: 'nearToilets',
  [SeatingPrefs.POWER_SOCKET]: 'powerSocket',
  [SeatingPrefs.NEAR_LUGGAGE]: 'nearLuggageRack',
} as const satisfies Record<SeatingPrefs, string>;

/**
 * Ends of the same message ids, for the direction, position and seat type that the customer
 * selected.
 */
export const SeatingPrefsFormat = {
  [SeatingPrefs.NONE]: '',
  [SeatingPrefs.FORWARDS]: 'forwards',
  [SeatingPrefs.BACKWARDS]: 'backwards',
  [SeatingPrefs.AISLE]: 'aisleSeat',
  [SeatingPrefs.WINDOW]: 'windowSeat',
  [SeatingPrefs.INDIVIDUAL]: 'singleSeat',
  [SeatingPrefs.AIRLINE]: 'rowSeat',
  [SeatingPrefs.TABLE]: 'tableSeat',
} as const satisfies Partial<Record<SeatingPrefs, string>>;

/** The seat or coach number of a reservation without a particular seat. */
export const SEAT_COUNTED_PLACE = '***';
