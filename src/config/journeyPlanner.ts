/**
 * Options, date formats and limits for planning a journey and choosing a fare. The ticket and time
 * types are capitalised phrases, while directions and fare classes are lower-case texts.
 */
export const TicketTypes = {
  SINGLE: 'Single',
  RETURN: 'Return',
  OPEN_RETURN: 'Open return',
  SEASON_FLEXI: 'Season & Flexi',
  FAVOURITES: 'Favourites',
} as const;
export type TicketTypes = (typeof TicketTypes)[keyof typeof TicketTypes];

export const TimeTypes = {
  ARRIVE: 'Arrive',
  DEPART: 'Depart',
} as const;
export type TimeTypes = (typeof TimeTypes)[keyof typeof TimeTypes];

export const JourneyDirections = {
  OUTWARD: 'outward',
  INWARD: 'inward',
} as const;
export type JourneyDirections = (typeof JourneyDirections)[keyof typeof JourneyDirections];

export const FareClass = {
  STANDARD: 'standard',
  FIRST_CLASS: 'first-class',
} as const;
export type FareClass = (typeof FareClass)[keyof typeof FareClass];

/**
 * Gives, for example, 'Mon 3 Mar, 09:05'. It shows no year; the season format below shows the year
 * but no time.
 */
export const JP_GENERAL_TICKET_DATE_FORMAT = 'eee d MMM, HH:mm';
export const JP_SEASON_TICKET_DATE_FORMAT = 'eee d MMM yyyy';

export const NUM_JOURNEYS_PER_SCREEN = 5;
/**
 * In hours, like the limit below, whereas `INBOUND_TIME_DIFF` is in minutes; convert before
 * combining them.
 */
export const JP_WINDOW_TIME_HOURS = 3;
export const JP_MAX_BACK_SEARCH_HOURS = 4;

/** Minimum minutes between the outward and the return time. */
export const INBOUND_TIME_DIFF = 15;

export const RECENT_PURCHASE_LIMIT = 5;
