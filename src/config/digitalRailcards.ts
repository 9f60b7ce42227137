/**
 * Codes, limits and display data for digital railcards. The `DRC_TYPE` codes tie the parts
 * together: they fill the buying order and are the keys of the gradient table. The compiler checks
 * that the gradient table has an entry for each code, but it does not check the buying order, so a
 * new code has to be added there by hand. The code '2TR' starts with a digit and therefore needs
 * quotes and bracket access.
 */
export const DRC_TYPE = {
  TSU: 'TSU',
  YNG: 'YNG',
  TST: 'TST',
  SRN: 'SRN',
  NEW: 'NEW',
  '2TR': '2TR',
  FAM: 'FAM',
} as const;
export type DRC_TYPE = (typeof DRC_TYPE)[keyof typeof DRC_TYPE];

/** In the order in which they are offered. */
export const DRC_TO_BUY_ORDER: readonly string[] = [
  DRC_TYPE.YNG,
  DRC_TYPE.SRN,
  DRC_TYPE.NEW,
  DRC_TYPE.TST,
  DRC_TYPE['2TR'],
  DRC_TYPE.FAM,
  DRC_TYPE.TSU,
];

export const DRC_STATE = {
  PENDING: 'Pending',
  ACTIVE: 'Active',
  FAILED: 'Failed',
  BLOCKED: 'Blocked',
  EXPIRED: 'Expired',
} as const;
export type DRC_STATE = (typeof DRC_STATE)[keyof typeof DRC_STATE];

export const DRC_EXPIRATION_LENGTH = {
  YEAR_1: '1Y',
  YEAR_3: '3Y',
} as const;
export type DRC_EXPIRATION_LENGTH =
  (typeof DRC_EXPIRATION_LENGTH)[keyof typeof DRC_EXPIRATION_LENGTH];

/**
 * Both ends belong to the range and the ranges leave no gap: 25 falls in '18-25' and 26 in
 * '26-30'. An age below 16 matches no entry. A `maxAge` of null means no upper limit and must be
 * tested before comparing, because JavaScript treats null as 0 there and `70 <= null` is false.
 */
export const DRC_AGE_OPTIONS = [
  { minAge: 16, maxAge: 17, name: '16-17' },
  { minAge: 18, maxAge: 25, name: '18-25' },
  { minAge: 26, maxAge: 30, name: '26-30' },
  { minAge: 31, maxAge: 59, name: '31-59' },
  { minAge: 60, maxAge: null, name: '60+' },
] as const;

export const DRC_TRAVEL_TYPE = {
  ALONE: 'ALONE',
  WITH_PARTNER: 'WITH_PARTNER',
  CHILDREN: 'CHILDREN',
} as const;
export type DRC_TRAVEL_TYPE = (typeof DRC_TRAVEL_TYPE)[keyof typeof DRC_TRAVEL_TYPE];

/** Whether the customer travels where the Network Railcard is valid. */
export const DRC_IS_KELVORA = {
  YES: 'YES',
  NO: 'NO',
} as const;
export type DRC_IS_KELVORA = (typeof DRC_IS_KELVORA)[keyof typeof DRC_IS_KELVORA];

export const DRC_DISCOUNT_MAX_LENGTH = 20;

/**
 * These texts also lead to the number lengths below: 'Driver License' in lower case without spaces
 * becomes 'driverlicense', which gives 16. If a text changes and the key there does not, the
 * lookup gives `undefined`. The key is spelled `LICENCE`, the text 'License'.
 */
export const DRC_AGE_VALIDATION_TYPE = {
  PASSPORT: 'Passport',
  DRIVERS_LICENCE: 'Driver License',
  EEA_NATIONAL_IDENTITY: 'Identity Card',
} as const;
export type DRC_AGE_VALIDATION_TYPE =
  (typeof DRC_AGE_VALIDATION_TYPE)[keyof typeof DRC_AGE_VALIDATION_TYPE];

/** The keys are the `DRC_AGE_VALIDATION_TYPE` values in lower case, without spaces. */
export const DOCUMENT_NUMBER_LENGTH: Readonly<Record<string, number>> = {
  passport: 20,
  driverlicense: 16,
  identitycard: 18,
};

/**
 * Dotted keys for the texts, not the texts themselves, in the order of their numbers.
 */
export const DRC_PHOTO_REQUIREMENTS = [
  'drc.photo.requirements1',
  'drc.photo.requirements2',
  'drc.photo.requirements3',
  'drc.photo.requirements4',
  'drc.photo.requirements5',
] as const;

/**
 * `satisfies` checks that each railcard type has exactly two colours, while `as const` keeps the
 * literal values for callers. `TSU` repeats one colour because the pair is required, which gives a
 * flat fill.
 */
export const DRC_PRESENTATION_CONFIGS = {
  TSU: { backgroundGradient: ['#ffe802', '#ffe802'] },
  YNG: { backgroundGradient: ['#eb7400', '#d15300'] },
  TST: { backgroundGradient: ['#eb4d00', '#eb3700'] },
  SRN: { backgroundGradient: ['#1a0959', '#040635'] },
  NEW: { backgroundGradient: ['#1077d1', '#1858a6'] },
  '2TR': { backgroundGradient: ['#71217f', '#370068'] },
  FAM: { backgroundGradient: ['#e3032d', '#a60000'] },
} as const satisfies Record<DRC_TYPE, { backgroundGradient: readonly [string, string] }>;

/** The colours of the band that stands for the railcard family. */
export const DRC_COLORS = [
  { icon: '#000000', background: '#FEE734' },
  { icon: '#FFFFFF', background: '#DB6B26' },
  { icon: '#FFFFFF', background: '#C54B27' },
  { icon: '#FFFFFF', background: '#D23635' },
  { icon: '#FFFFFF', background: '#2A3266' },
  { icon: '#FFFFFF', background: '#6E4092' },
  { icon: '#FFFFFF', background: '#4596CD' },
] as const;

export const DRC_FAQ = [
  { itemKey: 'item_0' },
  { itemKey: 'item_1' },
  { itemKey: 'item_2' },
  { itemKey: 'item_3' },
] as const;
