/**
 * Holds the fixed values of a delay compensation claim, from the choice to go on with or without
 * an account, through the journey, the reason and the length of the delay, to the payout and the
 * state of the claim. Several objects describe the same thing in different texts, so compare a
 * value only with constants of its own object.
 */
export const ContinueDRFlow = {
  CREATE_ACCOUNT: 'create-account',
  WITHOUT_REGISTRATION: 'without-registration',
} as const;
export type ContinueDRFlow = (typeof ContinueDRFlow)[keyof typeof ContinueDRFlow];

export const DRJourneyType = {
  SINGLE_RETURN: 'SINGLE_RETURN',
  SEASON: 'SEASON',
  FLEXI: 'FLEXI',
} as const;
export type DRJourneyType = (typeof DRJourneyType)[keyof typeof DRJourneyType];

/**
 * The three texts equal those of `DayOfWeekType` in dates.ts, so the two types accept each other's
 * values for as long as both stay the same.
 */
export const JourneyDRDay = {
  WEEKDAY: 'WEEKDAY',
  SATURDAY: 'SATURDAY',
  SUNDAY: 'SUNDAY',
} as const;
export type JourneyDRDay = (typeof JourneyDRDay)[keyof typeof JourneyDRDay];

export const DelayReason = {
  RESUBMIT_CLAIM: 'resubmitClaim',
  TRAIN_DELAYED: 'trainDelayed',
  TRAIN_DIVERTED: 'trainDiverted',
  TRAIN_CANCELLED: 'trainCancelled',
  MISSED_CONNECTION: 'missedConnection',
  ABANDONED_JOURNEY: 'abandonedJourney',
  INDUSTRIAL_ACTION: 'industrialAction',
  OTHER: 'other',
} as const;
export type DelayReason = (typeof DelayReason)[keyof typeof DelayReason];

/** In minutes. The names are the ends of message ids. */
export const DelayLengthDR = {
  l1: '15-29',
  l2: '30-59',
  l3: '60-119',
  l4: '120',
} as const;
/**
 * The ranges meet without overlap, so 29 minutes is `l1` and 30 is `l2`. A delay under 15 minutes
 * has no value here.
 */
export type DelayLengthDR = (typeof DelayLengthDR)[keyof typeof DelayLengthDR];

export const CompensationType = {
  BANK_TRANSFER: 'bankTransfer',
  E_VOUCHER: 'eVoucher',
  PAY_PAL: 'payPal',
  CHARITY: 'charity',
} as const;
export type CompensationType = (typeof CompensationType)[keyof typeof CompensationType];

/**
 * The keys match those of `CompensationType` and link the two: `E_VOUCHER` is 'eVoucher' there and
 * 'e-vouchers' here. Translate by key, because no text is the same in both.
 */
export const CompensationMethod = {
  BANK_TRANSFER: 'bacs',
  E_VOUCHER: 'e-vouchers',
  PAY_PAL: 'paypal',
  CHARITY: 'rail-charity',
} as const;
export type CompensationMethod = (typeof CompensationMethod)[keyof typeof CompensationMethod];

export const SecondaryCompensationType = {
  VOUCHER: 'cashable voucher',
} as const;
export type SecondaryCompensationType =
  (typeof SecondaryCompensationType)[keyof typeof SecondaryCompensationType];

export const SecondaryCompensationMethod = {
  VOUCHER: 'cashable voucher',
  CARD: 'credit/debit card',
} as const;
export type SecondaryCompensationMethod =
  (typeof SecondaryCompensationMethod)[keyof typeof SecondaryCompensationMethod];

/**
 * 'in progress' is written with a space, while the other states of several words use hyphens.
 * Season claims have their own new and pending states, so a check for 'pending' alone misses
 * 'season-pending'.
 */
export const DRClaimState = {
  REFERRED: 'referred',
  NEW: 'new',
  SEASON_NEW: 'season-new',
  PENDING: 'pending',
  SEASON_PENDING: 'season-pending',
  IN_PROGRESS: 'in progress',
  CONFIRMED: 'confirmed',
  INVALID: 'invalid',
  APPROVED: 'approved',
  AWAITING_INFORMATION: 'awaiting-information',
  REJECTED: 'rejected',
  COMPLETE: 'complete',
  AUTO_DECLINED: 'auto-declined',
  AUTO_DECLINED_ACKED: 'auto-declined-acked',
  AUTO_EXPIRED: 'auto-expired',
  AUTO_EXPIRED_ACKED: 'auto-expired-acked',
  CHARITY_PAYOUT_APPROVED: 'charity-payout-approved',
  CHARITY_PAYOUT_PROCESSING: 'charity-payout-processing',
  CHARITY_PAYOUT_COMPLETE: 'charity-payout-complete',
  CHARITY_PAYOUT_REJECTED: 'charity-payout-rejected',
} as const;
export type DRClaimState = (typeof DRClaimState)[keyof typeof DRClaimState];

export const DRClaimType = {
  DELAY_REPAY: 'delay-repay',
  AUTO_DELAY_REPAY: 'auto-delay-repay',
} as const;
export type DRClaimType = (typeof DRClaimType)[keyof typeof DRClaimType];

/**
 * All four texts also occur in `DRClaimState`, so a status fits that type, but a state such as
 * 'complete' does not fit this one.
 */
export const DRClaimStatus = {
  PENDING: 'pending',
  APPROVED: 'approved',
  AWAITING: 'awaiting-information',
  REJECTEd: 'rejected',
} as const;
export type DRClaimStatus = (typeof DRClaimStatus)[keyof typeof DRClaimStatus];

export const DRClaimSortBy = {
  NEWEST: 'newest',
  OLDEST: 'oldest',
  HIGHEST: 'highest',
  LOWEST: 'lowest',
} as const;
export type DRClaimSortBy = (typeof DRClaimSortBy)[keyof typeof DRClaimSortBy];
