/** Transport modes in live data; `TransitModes` has those in journey plans. */
export const ServiceMode = {
  WALK: 'WALK',
  TRAIN: 'TRAIN',
  UNDERGROUND: 'UNDERGROUND',
  TRANSFER: 'TRANSFER',
  REPLACEMENT_BUS: 'REPLACEMENT_BUS',
  METRO: 'METRO',
  TRAMLINK: 'TRAMLINK',
  FERRY: 'FERRY',
  BUS: 'BUS',
  SCHEDULED_BUS: 'SCHEDULED_BUS',
  OTHER: 'OTHER',
} as const;
/**
 * Changing the case does not turn a `TransitModes` value into one of these: 'ReplacementBus'
 * becomes 'REPLACEMENTBUS', not 'REPLACEMENT_BUS'. Some modes also have no namesake there, such as
 * `UNDERGROUND` and `TRAMLINK`.
 */
export type ServiceMode = (typeof ServiceMode)[keyof typeof ServiceMode];

/** Transport modes in journey plans; `ServiceMode` has those in live data. */
export const TransitModes = {
  TRAIN: 'Train',
  METRO: 'Metro',
  BUS: 'Bus',
  REPLACEMENT_BUS: 'ReplacementBus',
  TRAM: 'Tram',
  FERRY: 'Ferry',
  TAXI: 'Taxi',
  WALK: 'Walk',
  OTHER: 'Other',
} as const;
/**
 * `TAXI` and `TRAM` have no member of the same name in `ServiceMode`, so a conversion between the
 * two sets needs a rule for them.
 */
export type TransitModes = (typeof TransitModes)[keyof typeof TransitModes];

/**
 * `NO` is the non-empty text 'No' and therefore truthy; compare with the constant instead of
 * testing the value. `BICYCLES` has the longer text 'BicyclesEssential'.
 */
export const ReservableStates = {
  COMPULSORY: 'Compulsory',
  BICYCLES: 'BicyclesEssential',
  RECOMMENDED: 'Recommended',
  POSSIBLE: 'Possible',
  NO: 'No',
} as const;
export type ReservableStates = (typeof ReservableStates)[keyof typeof ReservableStates];

export const JourneyStatus = {
  SUCCESSFUL: 'successful',
  BROKEN: 'broken',
  REPAIRED: 'repaired',
} as const;
export type JourneyStatus = (typeof JourneyStatus)[keyof typeof JourneyStatus];

export const DelaySeverity = {
  DEFAULT: 'default',
  NORMAL: 'normal',
  MINOR: 'minor',
  MAJOR: 'major',
} as const;
export type DelaySeverity = (typeof DelaySeverity)[keyof typeof DelaySeverity];

/** Minutes. */
export const SEVERE_DELAY_IN_MINS_THRESHOLD = 10;

/**
 * The spelling is uneven: `ONTIME` has no underscore, `ON_TIME_INDETERMINATE` has one. Both must
 * match exactly, because they are compared as texts.
 */
export const RealTimeClassification = {
  ONTIME: 'ONTIME',
  NORMAL: 'NORMAL',
  DELAYED: 'DELAYED',
  CANCELLED: 'CANCELLED',
  MISSED_CONNECTION: 'MISSED_CONNECTION',
  DELAYED_INDETERMINATE: 'DELAYED_INDETERMINATE',
  ON_TIME_INDETERMINATE: 'ON_TIME_INDETERMINATE',
  LEG_DELAYED_INDETERMINATE: 'LEG_DELAYED_INDETERMINATE',
  SERIOUSLY_DISRUPTED_INDETERMINATE: 'SERIOUSLY_DISRUPTED_INDETERMINATE',
} as const;
/**
 * Three members have no entry in `Classification` below: `ON_TIME_INDETERMINATE`,
 * `LEG_DELAYED_INDETERMINATE` and `SERIOUSLY_DISRUPTED_INDETERMINATE`. A lookup with one of them
 * gives `undefined`, so the caller needs its own text for these.
 */
export type RealTimeClassification =
  (typeof RealTimeClassification)[keyof typeof RealTimeClassification];

/** The status texts, by `RealTimeClassification`. */
export const Classification = {
  ONTIME: 'On time',
  DELAYED: 'Delayed',
  NORMAL: 'Scheduled',
  CANCELLED: 'Cancelled',
  PART_CANCELLED: 'Part cancelled',
  MISSED_CONNECTION: 'Missed connection',
  DELAYED_INDETERMINATE: 'Delayed',
  MORE_INFO: 'More info',
} as const;
/**
 * A text cannot be traced back to one key, because `DELAYED` and `DELAYED_INDETERMINATE` are both
 * 'Delayed'. Base decisions on the classification and use the text for display. `PART_CANCELLED`
 * and `MORE_INFO` have no `RealTimeClassification` member behind them.
 */
export type Classification = (typeof Classification)[keyof typeof Classification];

export const BulletinType = {
  ALERT: 'alert',
  DISRUPTION: 'disruption',
  INFORMATION: 'information',
} as const;
export type BulletinType = (typeof BulletinType)[keyof typeof BulletinType];

/**
 * 'Disruption' has a capital here, while `BulletinType.DISRUPTION` is 'disruption'. The two are
 * different texts and never equal.
 */
export const BulletinCategory = {
  DISRUPTION: 'Disruption',
} as const;
export type BulletinCategory = (typeof BulletinCategory)[keyof typeof BulletinCategory];

export const BulletinSeverity = {
  P1: 'P1',
} as const;
export type BulletinSeverity = (typeof BulletinSeverity)[keyof typeof BulletinSeverity];

/**
 * 120000 ms is two minutes.
 */
export const JOURNEYS_UPDATE_DELAY_MS = 120000;
