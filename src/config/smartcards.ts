export const SmartcardPassengerType = {
  ADULT: 'ADULT',
  CHILD: 'CHILD',
} as const;
export type SmartcardPassengerType =
  (typeof SmartcardPassengerType)[keyof typeof SmartcardPassengerType];

export const SmartcardStatus = {
  AWAITING_PRODUCT: 'AWAITING_PRODUCT',
  AWAITING_FULFILMENT: 'AWAITING_FULFILMENT',
  AWAITING_COMPLETION: 'AWAITING_COMPLETION',
  ACKNOWLEDGED: 'ACKNOWLEDGED',
  REQUESTED: 'REQUESTED',
  ACCEPTED: 'ACCEPTED',
  UNKNOWN: 'UNKNOWN',
  ACTIVE: 'ACTIVE',
  HOTLISTED: 'HOTLISTED',
  HOTLIST_REQUESTED: 'HOTLIST_REQUESTED',
  HOTLIST_ACCEPTED: 'HOTLIST_ACCEPTED',
  HOTLIST_LIVE: 'HOTLIST_LIVE',
  HOTLIST_ERROR: 'HOTLIST_ERROR',
  SPOILED: 'SPOILED',
  PENDING: 'PENDING',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
} as const;
export type SmartcardStatus = (typeof SmartcardStatus)[keyof typeof SmartcardStatus];

export const SmartcardProgressValue = {
  IN_PROGRESS: 'inProgress',
  NOT_STARTED: 'notStarted',
  COMPLETED: 'completed',
} as const;
export type SmartcardProgressValue =
  (typeof SmartcardProgressValue)[keyof typeof SmartcardProgressValue];

export const SmartcardProgressItems = {
  applicationSubmitted: 'applicationSubmitted',
  applicationProcessed: 'applicationProcessed',
  vexoSmartcardPrinted: 'vexoSmartcardPrinted',
  vexoSmartcardInPost: 'vexoSmartcardInPost',
} as const;
export type SmartcardProgressItems =
  (typeof SmartcardProgressItems)[keyof typeof SmartcardProgressItems];

/** Errors after which tickets can still be delivered to a smartcard. */
export const SmartcardErrorNonBlocking = {
  NOT_LOGGED: 'NotLoggedInError',
  NO_SMARTCARD: 'NoSmartcardError',
} as const;
export type SmartcardErrorNonBlocking =
  (typeof SmartcardErrorNonBlocking)[keyof typeof SmartcardErrorNonBlocking];

export const SmartcardErrorBlocking = {
  CANT_DELIVER_IN_TIME: 'SmartcardCantBeDeliveredInTimeError',
  INVALID_STATUS: 'InvalidSmartcardStatusError',
  SERVICE_NOT_AVAILABLE: 'SmartcardServiceNotAvailableError',
  INVALID_AGE_FOR_CHILD_CARD: 'TicketWithInvalidAgeForChildSmartcardError',
  EXPIRED_CARD: 'TicketWithExpiredSmartcardError',
} as const;
export type SmartcardErrorBlocking =
  (typeof SmartcardErrorBlocking)[keyof typeof SmartcardErrorBlocking];

export const SMARTCARD_REPLACEMENT_REASON = [
  'not-working',
  'lost',
  'stolen',
  'change-of-name',
  'not-received',
] as const;

export const SMARTCARD_REPLACEMENT_FAQ = [
  'howToGet',
  'waiting',
  'refund',
  'existingTickets',
  'existingVexo',
] as const;

export const SmartcardJourneyHistoryEventType = {
  CHECK_OUT: 'Journey record - Check out',
  CHECK_IN: 'Journey record - Check in',
} as const;
export type SmartcardJourneyHistoryEventType =
  (typeof SmartcardJourneyHistoryEventType)[keyof typeof SmartcardJourneyHistoryEventType];

export const SmartCardTicketsTab = {
  ACTIVE: 0,
  EXPIRED: 1,
} as const;
export type SmartCardTicketsTab = (typeof SmartCardTicketsTab)[keyof typeof SmartCardTicketsTab];

export const FLEXI_TOTAL_PASSES = 8;

export const Flexi = { TOTAL_PASSES: FLEXI_TOTAL_PASSES } as const;
