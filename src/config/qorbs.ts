/**
 * Fixed texts for qorbs: their status, coupons, coupon events, class, transactions and errors.
 * There are two sets of status: `QorbStatus`, and `QorbExpireStatus`, which adds finer states such
 * as 'expiringSoon' and 'notReady'. The other sets use their own spellings, so compare a value
 * with the set it comes from.
 */
export const QorbStatus = {
  ACTIVE: 'active',
  EXPIRED: 'expired',
  BLOCKED: 'blocked',
  INACTIVE: 'inactive',
  SUSPENDED: 'suspended',
  REFUNDED: 'refunded',
  REPLACED: 'replaced',
  CHANGED_OVER: 'changeovered',
} as const;
export type QorbStatus = (typeof QorbStatus)[keyof typeof QorbStatus];

/**
 * Shares 'active', 'expired' and 'refunded' with `QorbStatus`; the rest differs. 'blocked' or
 * 'suspended', for example, has no counterpart here, so a conversion must decide what becomes of
 * them.
 */
export const QorbExpireStatus = {
  ACTIVE: 'active',
  EXPIRING_SOON: 'expiringSoon',
  EXPIRED: 'expired',
  NOT_READY: 'notReady',
  ALL_FLEXI_PASSES_USED: 'allFlexiPassesUsed',
  REFUNDED: 'refunded',
  AMENDED: 'amended',
} as const;
export type QorbExpireStatus = (typeof QorbExpireStatus)[keyof typeof QorbExpireStatus];

export const QorbCouponType = {
  BACKUP: 'backup',
  PRIMARY: 'primary',
} as const;
export type QorbCouponType = (typeof QorbCouponType)[keyof typeof QorbCouponType];

/**
 * The two coupon kinds are not symmetrical: both can be surfaced or fail, but a stored event
 * exists for the backup coupon alone.
 */
export const QorbsEventType = {
  PRIMARY_COUPON_SURFACED: 'PrimaryCouponSurfaced',
  BACKUP_COUPON_SURFACED: 'BackupCouponSurfaced',
  PRIMARY_COUPON_FAILED: 'PrimaryCouponFailed',
  BACKUP_COUPON_FAILED: 'BackupCouponFailed',
  BACKUP_COUPON_STORED: 'BackupCouponStored',
} as const;
export type QorbsEventType = (typeof QorbsEventType)[keyof typeof QorbsEventType];

/**
 * Differs from `FareClass`, which has 'standard' and 'first-class', so a value needs mapping
 * between the two.
 */
export const QorbsClassType = {
  STANDARD: 'STD',
  FIRST_CLASS: '1ST',
} as const;
export type QorbsClassType = (typeof QorbsClassType)[keyof typeof QorbsClassType];

/**
 * `CHANGEOVER` and `CHANGED_OVER` are separate types with similar texts. 'Changed Over' contains a
 * space, and the matching word in `QorbStatus` is 'changeovered'.
 */
export const QorbTransactionType = {
  CHANGEOVER: 'Changeover',
  CHANGED_OVER: 'Changed Over',
  ISSUE: 'Issue',
} as const;
export type QorbTransactionType = (typeof QorbTransactionType)[keyof typeof QorbTransactionType];

/**
 * Holds the name of one error, to be compared with the exact text; a different error name does not
 * match.
 */
export const QorbErrorBlocking = {
  TOO_MANY_TICKETS: 'TooManyTicketsInBasketError',
} as const;
export type QorbErrorBlocking = (typeof QorbErrorBlocking)[keyof typeof QorbErrorBlocking];

export const QorbAssignErrorType = {
  ASSIGN_DEVICE_ERROR: 'AssignDeviceError',
} as const;
export type QorbAssignErrorType = (typeof QorbAssignErrorType)[keyof typeof QorbAssignErrorType];

/** How long tickets stay in the list after their last day. */
export const DAYS_QORBS_VISIBLE = 27;

/**
 * Dotted keys for the texts, numbered from 1. They are separate from the railcard photo keys, so a
 * change to one list does not reach the other.
 */
export const QORB_PHOTO_REQUIREMENTS = [
  'preferences.qorbPhoto.requirements1',
  'preferences.qorbPhoto.requirements2',
  'preferences.qorbPhoto.requirements3',
  'preferences.qorbPhoto.requirements4',
  'preferences.qorbPhoto.requirements5',
] as const;
