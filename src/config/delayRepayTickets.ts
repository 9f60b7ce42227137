/*
 * Constants that sort a Delay Repay claim by what the ticket is stored on, then by the kind of
 * ticket, down to the texts the service takes. Each constant object is followed by a union type of
 * the same name built from its values, so one import serves as both value and type. Two lookup
 * tables are keyed by a four-character validity code, and a third leads from a `QorbType` to a
 * `JPResultsType`. An unlisted code gives `undefined` in the first two, so the fallback has to
 * come from the caller. `JPResultsType` is read while this module loads, so `seasonTickets` must
 * be evaluated first.
 */
import { JPResultsType } from './seasonTickets';

/** What the claimed ticket is stored on. */
export const TicketType = {
  VEXO_SMARTCARD: 'vexoSmartcard',
  SMARTCARD_OTHER: 'smartcardOther',
  PAPER_TICKET: 'paperTicket',
  OYSTER_CONTACTLESS: 'oysterContactless',
  E_TICKET: 'eTicket',
  QORB: 'qorb',
} as const;
/**
 * A union of the values, such as 'qorb', not of the keys, such as 'QORB'. A new entry in the
 * object widens it without further edits.
 */
export type TicketType = (typeof TicketType)[keyof typeof TicketType];

/**
 * `QORB` is absent here, while `E_TICKET` appears in this list and in neither of the two below.
 * The declared element type is the whole union, so `includes` accepts a `TicketType` that is not
 * in the list.
 */
export const DRSingleReturnTicketTypes: readonly TicketType[] = [
  TicketType.VEXO_SMARTCARD,
  TicketType.PAPER_TICKET,
  TicketType.E_TICKET,
  TicketType.SMARTCARD_OTHER,
  TicketType.OYSTER_CONTACTLESS,
];

/**
 * Differs from the single and return list by having `QORB` in place of `E_TICKET`; the other four
 * members are shared.
 */
export const DRSeasonTicketTypes: readonly TicketType[] = [
  TicketType.VEXO_SMARTCARD,
  TicketType.SMARTCARD_OTHER,
  TicketType.QORB,
  TicketType.PAPER_TICKET,
  TicketType.OYSTER_CONTACTLESS,
];

/**
 * A subset of the season list: paper and Oyster or contactless are left out.
 */
export const DRFlexiTicketTypes: readonly TicketType[] = [
  TicketType.VEXO_SMARTCARD,
  TicketType.SMARTCARD_OTHER,
  TicketType.QORB,
];

/**
 * The season value is 'PAPER_SEASON', not its key, so compare with the constant instead of typing
 * the key as text.
 */
export const PaperTicketType = {
  SINGLE_RETURN: 'SINGLE_RETURN',
  SEASON: 'PAPER_SEASON',
} as const;
export type PaperTicketType = (typeof PaperTicketType)[keyof typeof PaperTicketType];

export const PaperTicketSingleType = {
  SINGLE: 'single',
  RETURN: 'return',
} as const;
export type PaperTicketSingleType =
  (typeof PaperTicketSingleType)[keyof typeof PaperTicketSingleType];

/**
 * These texts cannot be turned into `TicketTypesDR` values by adding a prefix: 'week' would give
 * 'season-week', but the service text is 'season-weekly', and 'sixMonthly' stands against
 * 'season-six-monthly'. An explicit mapping is needed.
 */
export const PaperSeasonTicketType = {
  ANNUAL: 'annual',
  QUARTERLY: 'quarterly',
  MONTHLY: 'monthly',
  WEEK: 'week',
  SIX_MONTHLY: 'sixMonthly',
  OTHER: 'other',
} as const;
export type PaperSeasonTicketType =
  (typeof PaperSeasonTicketType)[keyof typeof PaperSeasonTicketType];

/**
 * Has the same texts as `PaperTicketSingleType`, so the compiler accepts one type for the other.
 * The medium must be known separately, because the service texts differ: 'selfprint-single' here,
 * 'single' for paper.
 */
export const ETicketType = {
  SINGLE: 'single',
  RETURN: 'return',
} as const;
export type ETicketType = (typeof ETicketType)[keyof typeof ETicketType];

/**
 * Both texts also occur in `TicketTypesDR`, as `SEASON_OYSTER` and `SMART_PAYGO`, so these values
 * can be assigned to that type without a mapping. Changing one side alone breaks that.
 */
export const OysterTicketType = {
  SEASON: 'season-oyster',
  CONTACTLESS: 'contactless-paygo',
} as const;
export type OysterTicketType = (typeof OysterTicketType)[keyof typeof OysterTicketType];

export const SmartcardTicketType = {
  SMARTCARD_SEASON: 'SMARTCARD_SEASON',
  SMARTCARD_FLEXI: 'SMARTCARD_FLEXI',
  SMARTCARD_SINGLE_RETURN: 'SMARTCARD_SINGLE_RETURN',
  ALL: 'ALL',
} as const;
export type SmartcardTicketType = (typeof SmartcardTicketType)[keyof typeof SmartcardTicketType];

/**
 * Holds the same keys and texts as `SmartcardTicketType`, which makes the two types
 * interchangeable to the compiler. An entry added to one must be added to the other if they are to
 * stay so.
 */
export const FastTrackTicketType = {
  SMARTCARD_SINGLE_RETURN: 'SMARTCARD_SINGLE_RETURN',
  SMARTCARD_SEASON: 'SMARTCARD_SEASON',
  SMARTCARD_FLEXI: 'SMARTCARD_FLEXI',
  ALL: 'ALL',
} as const;
export type FastTrackTicketType = (typeof FastTrackTicketType)[keyof typeof FastTrackTicketType];

export const QorbType = {
  QORB_WEEKLY: 'qorb-weekly',
  QORB_MONTHLY: 'qorb-monthly',
  QORB_CUSTOM: 'qorb-custom',
  QORB_ANNUAL: 'qorb-annual',
  QORB_FLEXI: 'qorb-flexi',
} as const;
export type QorbType = (typeof QorbType)[keyof typeof QorbType];

/**
 * Not a member of `QorbType`, so it cannot be used as a key of `JPTicketTypeMapQorbsType`.
 */
export const QORB_SEASON = 'QORB_SEASON';

/** By validity code; all other codes are `QORB_CUSTOM`. */
export const QorbTypeMap: Readonly<Record<string, QorbType>> = {
  '1200': QorbType.QORB_ANNUAL,
  '0100': QorbType.QORB_MONTHLY,
  '0007': QorbType.QORB_WEEKLY,
  '0028': QorbType.QORB_FLEXI,
};

/**
 * The `Record` over `QorbType` makes the compiler demand an entry for each member, so a new type
 * cannot be forgotten here. For example, code '0007' gives `QORB_WEEKLY` in `QorbTypeMap`, which
 * gives `WS` here.
 */
export const JPTicketTypeMapQorbsType: Readonly<Record<QorbType, JPResultsType>> = {
  [QorbType.QORB_WEEKLY]: JPResultsType.WS,
  [QorbType.QORB_MONTHLY]: JPResultsType.MS,
  [QorbType.QORB_CUSTOM]: JPResultsType.CS,
  [QorbType.QORB_ANNUAL]: JPResultsType.AS,
  [QorbType.QORB_FLEXI]: JPResultsType.FS,
};

/** The ticket types that the Delay Repay service accepts. */
export const TicketTypesDR = {
  SEASON_ANNUAL: 'season-annual',
  SEASON_SIX_MONTHLY: 'season-six-monthly',
  SEASON_QUARTERLY: 'season-quarterly',
  SEASON_MONTHLY: 'season-monthly',
  SEASON_WEEKLY: 'season-weekly',
  SEASON_OTHER: 'season-other',
  SEASON_OYSTER: 'season-oyster',
  SINGLE: 'single',
  RETURN: 'return',
  ETICKET_SINGLE: 'selfprint-single',
  ETICKET_RETURN: 'selfprint-return',
  ETICKET_FLEXI: 'selfprint-flexi',
  SMART_FLEXI: 'smart-flexi',
  SMART_VEXO: 'contactless-vexo',
  SMART_PAYGO: 'contactless-paygo',
  SMART_OTHER: 'contactless-other',
  ADVANCE: 'advance',
  ANYTIME_DAY_RETURN: 'anytime-day-return',
  ANYTIME_DAY_SINGLE: 'anytime-day-single',
  ANYTIME_RETURN: 'anytime-return',
  ANYTIME_SINGLE: 'anytime-single',
  OFFPEAK_DAY_RETURN: 'offpeak-day-return',
  OFFPEAK_DAY_SINGLE: 'offpeak-day-single',
  OFFPEAK_RETURN: 'offpeak-return',
  OFFPEAK_SINGLE: 'offpeak-single',
  ROVER_RANGER: 'rover-ranger',
} as const;
/**
 * Does not cover all results of `TicketTypeMap`: code '0028' gives 'qorb-flexi', which is a
 * `QorbType`. Code that takes a map result must handle that case before treating it as a service
 * text.
 */
export type TicketTypesDR = (typeof TicketTypesDR)[keyof typeof TicketTypesDR];

/** By validity code; all other codes are `SEASON_OTHER`. */
export const TicketTypeMap: Readonly<Record<string, TicketTypesDR | QorbType>> = {
  '1200': TicketTypesDR.SEASON_ANNUAL,
  '0600': TicketTypesDR.SEASON_SIX_MONTHLY,
  '0300': TicketTypesDR.SEASON_QUARTERLY,
  '0100': TicketTypesDR.SEASON_MONTHLY,
  '0007': TicketTypesDR.SEASON_WEEKLY,
  '0028': QorbType.QORB_FLEXI,
};
