/**
 * Names and settings for the home screen: its widgets, the targets a magazine entry can lead to,
 * banners and route states. Two widget values, 'TMJ.v2' and 'Magazine.v2', differ from their keys,
 * so look widgets up by value and not by key.
 */
export const HomeWidgets = {
  TMJPinned: 'TMJPinned',
  Banners: 'Banners',
  CommonJourneys: 'CommonJourneys',
  DRCActive: 'DRCActive',
  DRCPromo: 'DRCPromo',
  TMJ: 'TMJ.v2',
  Stations: 'Stations',
  Routes: 'Routes',
  Tube: 'Tube',
  Magazine: 'Magazine.v2',
  Qorbs: 'Qorbs',
  BestFareFinder: 'BestFareFinder',
  JourneyPlanner: 'JourneyPlanner',
} as const;
export type HomeWidgets = (typeof HomeWidgets)[keyof typeof HomeWidgets];

export const MAGAZINE_WIDGET_REDIRECT_VALUES = {
  PLAN_AND_BUY_TAB: 'PLAN_AND_BUY_TAB',
  TICKET_WALLET_TAB: 'TICKET_WALLET_TAB',
  LIVE_TAB: 'LIVE_TAB',
  OCDR: 'OCDR',
} as const;
export type MAGAZINE_WIDGET_REDIRECT_VALUES =
  (typeof MAGAZINE_WIDGET_REDIRECT_VALUES)[keyof typeof MAGAZINE_WIDGET_REDIRECT_VALUES];

export const BannerType = {
  DISRUPTION: 'Disruption',
  MARKETING: 'Marketing',
} as const;
export type BannerType = (typeof BannerType)[keyof typeof BannerType];

/** The values are keys of the theme's banner styles. */
export const BannerState = {
  DEFAULT: 'default',
  WARNING: 'notice',
  ATTENTION: 'negative',
  INFO: 'info',
  SUCCESS: 'positive',
  INFO_TRANSPARENT: 'infoTransparent',
} as const;
export type BannerState = (typeof BannerState)[keyof typeof BannerState];

/**
 * `GOOD_SERVICE` is 0 and therefore falsy, so a missing status must be tested with `undefined` or
 * null and not by truthiness. The numbers are codes, not a scale: `PART_SUSPENDED` is 4 although
 * `NO_SERVICE` is 3, so do not compare them with `<` or `>`.
 */
export const RoutesStatus = {
  GOOD_SERVICE: 0,
  MINOR_DISRUPTION: 1,
  MAJOR_DISRUPTION: 2,
  NO_SERVICE: 3,
  PART_SUSPENDED: 4,
  ENGINEERING_WORK: 5,
  SPECIAL_TIMETABLE: 6,
} as const;
export type RoutesStatus = (typeof RoutesStatus)[keyof typeof RoutesStatus];

export const CMJ_SERVICES_LIST_LENGTH = 5;

/** The station shown until the customer selects one. */
export const BEST_FARE_FINDER_DEFAULT_NLC = '5143';
