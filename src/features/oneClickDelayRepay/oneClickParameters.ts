import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { DayOfWeekType, DaysOfWeek } from '@/config/dates';
import type { OCDRSetupNotificationOptions } from '@/config/oneClickDelayRepay';
import { Routes } from '@/config/routes';
import type { Preferences } from '@/features/account/preferences/requests';
import type { DelayRepayReimbursement } from '@/features/delayRepay/drafts/claimDraft';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import type { CustomerAddress } from '@/services/session/customerProfile';
import type { RegularJourneyBody } from './regularJourneys/regularJourneyBody';
import type { OCDRFavoriteJourney, OCDRFavoriteJourneyList } from './regularJourneys/requests';

/** In the Menu tab. */
export type OneClickParameters = {
  [Routes.OCDR_SIGN_UP]: undefined;
  [Routes.OCDR_HOME]: undefined;
  [Routes.OCDR_REGULAR_JOURNEYS]: undefined;
};

/** What the customer has answered so far. Nothing is stored before the last step. */
export interface OCDRSetupForm {
  readonly notificaionOption?: OCDRSetupNotificationOptions;
  readonly customerId?: number | null;
  readonly reimbursement?: DelayRepayReimbursement;
  readonly address?: CustomerAddress;
}

interface SetUpStep {
  /** The part of the form that is done, from 0 to 1. */
  readonly step?: number;
  /** Whether the home page has opened this step alone, to change what is stored. */
  readonly isEdit?: boolean;
  readonly ocdrSetupForm?: OCDRSetupForm;
}

/** The steps of the sign-up, over the tabs. */
export type SetUpParameters = {
  [Routes.OCDR_SETUP_NOTIFICATION_PREFERENCES]:
    | (SetUpStep & { readonly notificationSettings?: Preferences })
    | undefined;
  [Routes.OCDR_SETUP_COMPENSATION_METHODS]: SetUpStep & {
    readonly repaymentMethod?: DelayRepayReimbursement;
  };
  [Routes.OCDR_SETUP_ADDRESS_SELECTION]: SetUpStep;
  [Routes.OCDR_SETUP_ADDRESS_MANUAL]: SetUpStep;
};

export type SetUpScreenProps<Name extends keyof SetUpParameters> = NativeStackScreenProps<
  SetUpParameters,
  Name
>;

export const setUpDefaults = {
  [Routes.OCDR_SETUP_NOTIFICATION_PREFERENCES]: { step: 1 / 3 },
  [Routes.OCDR_SETUP_COMPENSATION_METHODS]: { step: 2 / 3 },
  [Routes.OCDR_SETUP_ADDRESS_SELECTION]: { step: 1 },
  [Routes.OCDR_SETUP_ADDRESS_MANUAL]: { step: 1 },
};

/** The days on which a regular journey is made. */
export interface OCDRForm {
  readonly cocsCustomerId: number;
  readonly daysOfWeek: readonly DaysOfWeek[];
  readonly journeyType: DayOfWeekType;
}

interface JourneyStep {
  readonly step?: number;
  /** Missing for a new journey. */
  readonly journeyToEdit?: OCDRFavoriteJourney;
  /** What counts against the limit. */
  readonly favoriteJourneys?: OCDRFavoriteJourneyList;
}

/** The steps that add or change a regular journey, over the tabs. */
export type RegularJourneyParameters = {
  [Routes.OCDR_DAYS]: JourneyStep | undefined;
  [Routes.OCDR_JOURNEY]: JourneyStep & { readonly ocdrForm: OCDRForm };
  [Routes.OCDR_JOURNEY_ALERTS]: JourneyStep & {
    readonly ocdrFavoriteJourneyPayload: RegularJourneyBody;
    readonly selectedServices: readonly FoundJourney[];
  };
};

export type RegularJourneyScreenProps<Name extends keyof RegularJourneyParameters> =
  NativeStackScreenProps<RegularJourneyParameters, Name>;

export const regularJourneyDefaults = {
  [Routes.OCDR_DAYS]: { step: 0.25 },
  [Routes.OCDR_JOURNEY]: { step: 0.5 },
  [Routes.OCDR_JOURNEY_ALERTS]: { step: 0.75 },
};
