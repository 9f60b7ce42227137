import type { Routes } from '@/config/routes';
import type { SeatingPrefs } from '@/config/seatPreferences';
import type { DeliveryOption } from './DeliveryOption';

export type SeatFeature = 'quietCoach' | 'nearToilets' | 'powerSocket' | 'nearLuggageRack';

/** The seat that the customer would like. */
export interface SeatChoice {
  readonly direction: SeatingPrefs;
  readonly position: SeatingPrefs;
  readonly seatType: SeatingPrefs;
  /** In the order in which they were ticked. */
  readonly features: readonly SeatFeature[];
}

/** Kinds of journey alerts, and the channels by which they come. */
export type AlertPreference = 'delays' | 'timetable' | 'station' | 'app' | 'email';

/** The journey alerts that the customer wants with the tickets. */
export interface AlertChoice {
  readonly enabled: boolean;
  readonly preferences: readonly AlertPreference[];
  /** Where the channels among them come from. Without it they are a guess, which replaces nothing. */
  readonly channelSource?: 'read' | 'ticked';
}

/** What the customer has asked for besides the tickets, for the payment and its confirmation. */
export interface OrderExtras {
  readonly isJourneyAlertAdded: boolean;
  readonly isTimetableAlertSelected: boolean;
  readonly isPassengerAssistAdded: boolean;
}

export const getExtras = (
  { enabled, preferences }: AlertChoice,
  isPassengerAssistAdded: boolean,
): OrderExtras => ({
  isJourneyAlertAdded: enabled,
  isTimetableAlertSelected: preferences.includes('timetable'),
  isPassengerAssistAdded,
});

export interface DeliveryScreenParameters {
  /** Callers name the order, but the screen always shows the open one. */
  readonly orderId?: string | null;
  readonly deviceToken?: string | null;
  readonly seatPreferences?: SeatChoice;
  /** Moves the screen reader to the seats instead of the header. */
  readonly shouldFocusOnSeatPref?: boolean;
  /** Switches the booking of assistance on, after a sign-in that was needed for it. */
  readonly shouldTogglePassengerAssist?: boolean;
}

export interface RegisterSmartcardParameters extends OrderExtras {
  readonly smartcardOption: DeliveryOption;
  /** Codes of `SeatingPrefs` for the seats to request; missing if the customer wants none. */
  readonly reservationPreferences?: readonly string[];
  readonly notifications?: AlertChoice;
}

export type DeliveryParameters = {
  [Routes.PLAN_DELIVERY]: DeliveryScreenParameters | undefined;
  [Routes.PLAN_DELIVERY_VEXO]: undefined;
  [Routes.PLAN_DELIVERY_ETICKET]: undefined;
  [Routes.PLAN_DELIVERY_RAILCARD]: undefined;
  [Routes.PLAN_DELIVERY_REGISTER_SMARTCARD]: RegisterSmartcardParameters;
  [Routes.PLAN_SEAT_PREFERENCES]: { readonly seatPreferences?: SeatChoice } | undefined;
};
