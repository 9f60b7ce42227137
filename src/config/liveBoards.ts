export const LiveTabs = {
  DEPARTURES: 'departures',
  ARRIVALS: 'arrivals',
} as const;
export type LiveTabs = (typeof LiveTabs)[keyof typeof LiveTabs];

export const LIVE_TABS = [LiveTabs.DEPARTURES, LiveTabs.ARRIVALS] as const;

/** The names that analytics uses for where the calling points were opened from. */
export const CALLING_POINTS_FLOW_NAME = {
  TMJ: 'Track my journey',
  LDB: 'Live departure boards',
  CJ: 'Common journeys',
} as const;
export type CALLING_POINTS_FLOW_NAME =
  (typeof CALLING_POINTS_FLOW_NAME)[keyof typeof CALLING_POINTS_FLOW_NAME];

/** `DELAYED` has no expected time, `DELAYED_KNOWN_TIME` has one. */
export const JourneyLiveStatus = {
  NORMAL: 0,
  DEPARTED: 1,
  CANCELLED: 2,
  DELAYED: 3,
  DELAYED_KNOWN_TIME: 4,
} as const;
export type JourneyLiveStatus = (typeof JourneyLiveStatus)[keyof typeof JourneyLiveStatus];

export const JourneyLiveBulletinSeverity = {
  MINOR: 'minor',
  MAJOR: 'major',
} as const;
export type JourneyLiveBulletinSeverity =
  (typeof JourneyLiveBulletinSeverity)[keyof typeof JourneyLiveBulletinSeverity];

/** Buses and replacement buses, which have no platform to show. */
export const PlatformCategory = {
  BUS: 'BS',
  BUS_R: 'BR',
} as const;
export type PlatformCategory = (typeof PlatformCategory)[keyof typeof PlatformCategory];

export const SPLIT_TYPE = {
  JOIN: 'Join',
  DIVIDE: 'Divide',
} as const;
export type SPLIT_TYPE = (typeof SPLIT_TYPE)[keyof typeof SPLIT_TYPE];

/** How full a train is, from empty to full. */
export const TsaInfoKey = {
  GREEN_DARK: 'tsaGreenDark',
  GREEN_LIGHT: 'tsaGreenLight',
  YELLOW: 'tsaYellow',
  ORANGE: 'tsaOrange',
  RED: 'tsaRed',
} as const;
export type TsaInfoKey = (typeof TsaInfoKey)[keyof typeof TsaInfoKey];
