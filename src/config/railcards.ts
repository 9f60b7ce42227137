/** The codes in fare searches. */
export const RailcardCodes = {
  ANNUAL_GOLD: 'NGC',
  DISABLED_CHILD: 'DIC',
  DISABLED_PERSON: 'DIS',
  FAMILY_FRIENDS: 'FAM',
  HM_FORCE: 'HMF',
  JOB_CENTER_PLUS: 'JCP',
  NETWORK: 'NEW',
  SENIOR: 'SRN',
  SIXTEEN_SEVENTEEN: 'TSU',
  SIXTEEN_TWENTY_FIVE: 'YNG',
  TWENTY_SIX_THIRTY: 'TST',
  TWO_TOGETHER: '2TR',
  VETERANS: 'VET',
} as const;
export type RailcardCodes = (typeof RailcardCodes)[keyof typeof RailcardCodes];

/** The names on screen. */
export const RailcardTypes = {
  ANNUAL_GOLD: 'Annual Gold Card',
  DISABLED_CHILD: 'Disabled Child Railcard',
  DISABLED_PERSON: 'Disabled Persons Railcard',
  FAMILY_FRIENDS: 'Family & Friends Railcard',
  HM_FORCE: 'HM Forces Railcard',
  JOB_CENTER_PLUS: 'Jobcentre Plus Travel Discount Card',
  NETWORK: 'Network Railcard',
  SENIOR: 'Senior Railcard',
  SIXTEEN_SEVENTEEN: '16-17 Saver Railcard',
  SIXTEEN_TWENTY_FIVE: '16-25 Railcard',
  TWENTY_SIX_THIRTY: '26-30 Railcard',
  TWO_TOGETHER: 'Two Together Railcard',
  VETERANS: 'Veterans Railcard',
  /** Not a railcard: selects the icon for several discounts. */
  _MULTI_ICON: '_multi',
} as const;
export type RailcardTypes = (typeof RailcardTypes)[keyof typeof RailcardTypes];

/** The railcards that customers can select, in the order shown. */
export const Railcards = [
  { code: RailcardCodes.SIXTEEN_TWENTY_FIVE, label: RailcardTypes.SIXTEEN_TWENTY_FIVE },
  { code: RailcardCodes.FAMILY_FRIENDS, label: RailcardTypes.FAMILY_FRIENDS },
  { code: RailcardCodes.TWENTY_SIX_THIRTY, label: RailcardTypes.TWENTY_SIX_THIRTY },
  { code: RailcardCodes.SENIOR, label: RailcardTypes.SENIOR },
  { code: RailcardCodes.NETWORK, label: RailcardTypes.NETWORK },
  { code: RailcardCodes.VETERANS, label: RailcardTypes.VETERANS },
  { code: RailcardCodes.DISABLED_PERSON, label: RailcardTypes.DISABLED_PERSON },
  { code: RailcardCodes.TWO_TOGETHER, label: RailcardTypes.TWO_TOGETHER },
  { code: RailcardCodes.SIXTEEN_SEVENTEEN, label: RailcardTypes.SIXTEEN_SEVENTEEN },
  { code: RailcardCodes.JOB_CENTER_PLUS, label: RailcardTypes.JOB_CENTER_PLUS },
  { code: RailcardCodes.ANNUAL_GOLD, label: RailcardTypes.ANNUAL_GOLD },
  { code: RailcardCodes.HM_FORCE, label: RailcardTypes.HM_FORCE },
  { code: RailcardCodes.DISABLED_CHILD, label: RailcardTypes.DISABLED_CHILD },
] as const;

/** All railcard codes that the app knows, digital railcards included. */
export const RAILCARD_CODES = {
  NGC: 'NGC',
  DIC: 'DIC',
  DIS: 'DIS',
  HMF: 'HMF',
  JCP: 'JCP',
  VET: 'VET',
  TSU: 'TSU',
  YNG: 'YNG',
  TST: 'TST',
  SRN: 'SRN',
  NEW: 'NEW',
  '2TR': '2TR',
  FAM: 'FAM',
} as const;
export type RAILCARD_CODES = (typeof RAILCARD_CODES)[keyof typeof RAILCARD_CODES];

export const GROUP_DISCOUNT_CODE = 'GS3';

/** With these discounts the app shows no link to the National Rail fare pages. */
export const NREIncompatibleRailcards: readonly string[] = [GROUP_DISCOUNT_CODE];

export const MIN_RAILCARD_NUMBER_LENGTH = 15;
export const MAX_RAILCARD_NUMBER_LENGTH = 16;
