export const FlexiSeasonDemographic = {
  ADULT: 'Adult',
  CHILD: 'Child',
} as const;
export type FlexiSeasonDemographic =
  (typeof FlexiSeasonDemographic)[keyof typeof FlexiSeasonDemographic];

export const DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK = 5;

export const SeasonTicketsCode = {
  FLEXI: 'FLEXI',
  P7D: 'P7D',
  P1M: 'P1M',
  P12M: 'P12M',
  CUSTOM: 'CUSTOM',
} as const;
export type SeasonTicketsCode = (typeof SeasonTicketsCode)[keyof typeof SeasonTicketsCode];

export const SeasonTickets = [
  { code: SeasonTicketsCode.FLEXI, label: 'Flexi', checked: true },
  { code: SeasonTicketsCode.P7D, label: 'Weekly', checked: true },
  { code: SeasonTicketsCode.P1M, label: 'Monthly', checked: true },
  { code: SeasonTicketsCode.P12M, label: 'Annual', checked: true },
  { code: SeasonTicketsCode.CUSTOM, label: 'Custom length', checked: true },
] as const;

export const SeasonCustomTicket = [
  { code: SeasonTicketsCode.CUSTOM, label: 'Custom length', checked: true },
] as const;

/**
 * The groups of season tickets in search results, in the order shown. `MS1` and `AS1` are names
 * from the back end, which end in a space.
 */
export const JPResultsType = {
  WS: 'Weekly Season',
  FS: 'Flexi Season',
  MS: 'Monthly Season',
  MS1: '1 Month ',
  AS: 'Annual Season',
  AS1: '12 Months ',
  CS: 'Custom Season',
  RS: 'Rovers and Rangers',
} as const;
export type JPResultsType = (typeof JPResultsType)[keyof typeof JPResultsType];

export const JPResultsCustomType = JPResultsType.CS;

/**
 * The keys are made of the ticket type's code, "D", the validity in days, "M" and the validity in
 * months.
 */
export const FlexiSeasonTicketTypes: Readonly<Record<string, JPResultsType>> = {
  '7TSD7M0': JPResultsType.WS,
  TS7D7M0: JPResultsType.WS,
  '7DSD7M0': JPResultsType.WS,
  PSSD0M1: JPResultsType.MS,
  FL1D28M0: JPResultsType.FS,
  TRVD0M1: JPResultsType.MS,
  TRVD0M12: JPResultsType.AS,
  PSSD0M12: JPResultsType.AS,
};

/** Validity codes by ISO 8601 duration: two digits for months, then two for days. */
export const SEASON_DURATIONS: Readonly<Record<string, string>> = {
  P28D: '0028',
  P7D: '0007',
  P1M: '0100',
  P12M: '1200',
};

/** The ticket type's code of a flexi season among favourite tickets. */
export const FAFOURITE_TICKETS_FLEXI_TYPE = 'FL1';
