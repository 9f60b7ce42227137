import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FormFlow } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import type { PreviousAssistedJourney, UP3Leg } from './assistanceRecords';
import type { AccessibilityProfile, YesOrNo } from './profile/AccessibilityProfile';

/**
 * What the steps of the booking and of the profile's creation hand to each other. Each step reads what it
 * needs; the navigators give `mode`, `step` and `heading`.
 */
export interface AssistStepParams {
  /** The review opens a step with one of the "edit" modes, in which it leads back there. */
  readonly mode?: 'booking' | 'edit-booking' | 'create-profile' | 'edit-create-profile';
  /** The part of the form that is done; 1 is all of it. */
  readonly step?: number;
  readonly heading?: string;
  /** The needs as far as they are entered. */
  readonly a11yProfile?: AccessibilityProfile;
  readonly outwardJourney?: readonly UP3Leg[];
  /** Empty without a return. */
  readonly returnJourney?: readonly UP3Leg[];
  /** Whether the needs are entered for one ticket order alone, at checkout. */
  readonly isCustomProfile?: boolean;
  /** The customer does not want to book with the saved profile. */
  readonly dontUseA11yProfile?: boolean;
  /** Whether the day of the return is asked for. */
  readonly isReturnJourney?: boolean;
  /** Whether the booking also saves the needs as the customer's profile. */
  readonly shouldSaveProfile?: boolean;
  /** An earlier journey with which the search for a train begins. */
  readonly selectedJourney?: PreviousAssistedJourney;
  readonly hasNotFoundService?: boolean;
  readonly isTooEarlyService?: boolean;
}

type Steps<Route extends string> = { [Name in Route]: AssistStepParams | undefined };

export type AssistBookingParameters = Steps<
  | typeof Routes.ASSIST_BOOKING_REUSE_PROFILE
  | typeof Routes.ASSIST_BOOKING_CUSTOMER_DETAILS
  | typeof Routes.ASSIST_BOOKING_CHOOSE_POINTS
  | typeof Routes.ASSIST_BOOKING_REASON
  | typeof Routes.ASSIST_BOOKING_WHEELCHAIR
  | typeof Routes.ASSIST_BOOKING_RAMP
  | typeof Routes.ASSIST_BOOKING_OUTWARD_DETAILS
  | typeof Routes.ASSIST_BOOKING_RETURN_JOURNEY
  | typeof Routes.ASSIST_BOOKING_RETURN_DETAILS
  | typeof Routes.ASSIST_BOOKING_CONTACT_PREFERENCES
  | typeof Routes.ASSIST_BOOKING_JOURNEY_ALERT
  | typeof Routes.ASSIST_BOOKING_CREATE_PROFILE
  | typeof Routes.ASSIST_BOOKING_CONFIRMATION
  | typeof Routes.ASSIST_BOOKING_DATE_SELECTION
  | typeof Routes.ASSIST_BOOKING_PREVIOUS_JOURNEYS_SELECTION
  | typeof Routes.ASSIST_BOOKING_RETURN_DATE_SELECTION
  | typeof Routes.ASSIST_BOOKING_RETURN_PREVIOUS_JOURNEYS_SELECTION
>;

const booking = { mode: 'booking' } as const;

/** What the steps have from the start. */
export const bookingDefaults = {
  [Routes.ASSIST_BOOKING_REUSE_PROFILE]: { step: 1 / 9 },
  [Routes.ASSIST_BOOKING_CUSTOMER_DETAILS]: {
    ...booking,
    step: 1 / 9,
    heading: 'Book Passenger Assist',
  },
  [Routes.ASSIST_BOOKING_CHOOSE_POINTS]: { ...booking, step: 2 / 9 },
  [Routes.ASSIST_BOOKING_REASON]: { ...booking, step: 3 / 9 },
  [Routes.ASSIST_BOOKING_WHEELCHAIR]: { ...booking, step: 3 / 9 },
  [Routes.ASSIST_BOOKING_RAMP]: { ...booking, step: 3 / 9 },
  [Routes.ASSIST_BOOKING_OUTWARD_DETAILS]: { ...booking, step: 4 / 9 },
  [Routes.ASSIST_BOOKING_RETURN_JOURNEY]: { step: 5 / 9 },
  [Routes.ASSIST_BOOKING_RETURN_DETAILS]: { ...booking, step: 6 / 9 },
  [Routes.ASSIST_BOOKING_CONTACT_PREFERENCES]: { ...booking, step: 7 / 9 },
  [Routes.ASSIST_BOOKING_JOURNEY_ALERT]: { ...booking, step: 8 / 9 },
  [Routes.ASSIST_BOOKING_CREATE_PROFILE]: { step: 1 },
  [Routes.ASSIST_BOOKING_CONFIRMATION]: { step: 10 / 9 },
  [Routes.ASSIST_BOOKING_DATE_SELECTION]: { step: 2 / 9 },
  [Routes.ASSIST_BOOKING_PREVIOUS_JOURNEYS_SELECTION]: { step: 3 / 9 },
  [Routes.ASSIST_BOOKING_RETURN_DATE_SELECTION]: { step: 6 / 9, isReturnJourney: true },
  [Routes.ASSIST_BOOKING_RETURN_PREVIOUS_JOURNEYS_SELECTION]: { step: 7 / 9 },
} as const satisfies AssistBookingParameters;

/** For `useFormDraft`, like `profileFlow`. */
export const bookingFlow = {
  draft: 'a11yProfile',
  handedOn: ['outwardJourney', 'returnJourney', 'shouldSaveProfile'],
  review: Routes.ASSIST_BOOKING_CONFIRMATION,
  editMode: 'edit-booking',
  keepsReview: true,
} as const satisfies FormFlow<AssistBookingParameters>;

export type ProfileCreationParameters = Steps<
  | typeof Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS
  | typeof Routes.CREATE_A11Y_PROFILE_CHOOSE_POINTS
  | typeof Routes.CREATE_A11Y_PROFILE_REASON
  | typeof Routes.CREATE_A11Y_PROFILE_WHEELCHAIR
  | typeof Routes.CREATE_A11Y_PROFILE_RAMP
  | typeof Routes.CREATE_A11Y_PROFILE_CONTACT
  | typeof Routes.CREATE_A11Y_PROFILE_CONFIRMATION
>;

const creation = { mode: 'create-profile' } as const;

export const profileDefaults = {
  [Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS]: {
    ...creation,
    step: 0.2,
    heading: 'Create an accessibility profile',
  },
  [Routes.CREATE_A11Y_PROFILE_CHOOSE_POINTS]: { ...creation, step: 0.4 },
  [Routes.CREATE_A11Y_PROFILE_REASON]: { ...creation, step: 0.6 },
  [Routes.CREATE_A11Y_PROFILE_WHEELCHAIR]: { ...creation, step: 0.6 },
  [Routes.CREATE_A11Y_PROFILE_RAMP]: { ...creation, step: 0.6 },
  [Routes.CREATE_A11Y_PROFILE_CONTACT]: { ...creation, step: 0.8 },
  [Routes.CREATE_A11Y_PROFILE_CONFIRMATION]: { step: 1 },
} as const satisfies ProfileCreationParameters;

export const profileFlow = {
  draft: 'a11yProfile',
  handedOn: ['isCustomProfile'],
  review: Routes.CREATE_A11Y_PROFILE_CONFIRMATION,
  editMode: 'edit-create-profile',
  keepsReview: true,
} as const satisfies FormFlow<ProfileCreationParameters>;

/** Where a section leads back to once it is saved, with `sysId` as it came. */
interface Origin {
  readonly originRoute: typeof Routes.EDIT_A11Y_PROFILE | typeof Routes.EDIT_ASSIST_BOOKING;
  /** The booking that is amended; missing for the profile. */
  readonly sysId?: string;
}

type Reasons = NonNullable<AccessibilityProfile['reasonForAssistance']>;

interface ReasonDetails extends Origin {
  readonly reasons: Reasons;
  readonly otherAssistanceType: string;
  readonly onSavePress: (reasons: Reasons, otherAssistanceType: string) => Promise<unknown>;
}

/**
 * The sections of a saved profile, or of a booking that is amended. `onSavePress` saves the section, and
 * rejects with a `VandroError`, which the section shows.
 */
export type ProfileEditionParameters = {
  [Routes.EDIT_A11Y_PROFILE]: undefined;
  [Routes.EDIT_CUSTOMER_DETAILS]: undefined;
  [Routes.EDIT_ASSISTANCE_POINTS]: {
    readonly initialValues?: Pick<
      AccessibilityProfile,
      'assistanceLocation' | 'otherAssistanceLocation'
    >;
    readonly onSavePress: (
      assistanceLocation: NonNullable<AccessibilityProfile['assistanceLocation']>,
      otherAssistanceLocation: string,
    ) => Promise<unknown>;
  };
  [Routes.EDIT_REASON]: Origin &
    Pick<ReasonDetails, 'onSavePress'> & {
      readonly initialValues?: {
        readonly reasons?: Reasons;
        readonly otherAssistanceType?: string;
      };
    };
  [Routes.EDIT_WHEELCHAIR_DETAILS]: ReasonDetails & { readonly isMobilityImpaired: boolean };
  [Routes.EDIT_MOBILITY_DETAILS]: ReasonDetails;
  [Routes.EDIT_CONTACT_PREFERENCES]: Origin & {
    readonly initialValues?: {
      readonly participateSurvey?: YesOrNo;
      readonly participateImprovementSurvey?: YesOrNo;
      readonly remindLater?: YesOrNo;
    };
    readonly onSavePress: (
      participateSurvey: YesOrNo,
      participateImprovementSurvey: YesOrNo,
      remindLater: YesOrNo,
    ) => Promise<unknown>;
  };
};

interface AmendedBooking {
  readonly sysId: string;
}

export type AmendAssistBookingParameters = {
  [Routes.EDIT_ASSIST_BOOKING]: AmendedBooking;
  [Routes.EDIT_ASSIST_BOOKING_OUTWARD]: AmendedBooking;
  [Routes.EDIT_ASSIST_BOOKING_RETURN]: AmendedBooking;
};

/** The screens in the Menu tab. */
export type AssistedTravelParameters = {
  [Routes.ASSISTED_TRAVEL]: undefined;
  [Routes.ASSISTANCE_HELPLINES]: undefined;
  [Routes.A11Y_PROFILE]: { readonly hasPassengerAssistOrigin?: boolean } | undefined;
  [Routes.ASSIST_BOOKING_REQUESTS]: undefined;
  /** A message may lack the id of its booking. */
  [Routes.ASSIST_BOOKING_REQUEST]: { readonly sysId?: string } | undefined;
  [Routes.ASSIST_BOOKING_SUBMITTED]: AmendedBooking;
};

/** The flows of assisted travel that lie over the tabs. */
export type AssistanceFlows = {
  [Routes.ASSIST_BOOKING_NAVIGATION]: NavigatorScreenParams<AssistBookingParameters> | undefined;
  [Routes.ASSIST_BOOKING_EDITION_NAVIGATION]: NavigatorScreenParams<AmendAssistBookingParameters>;
  [Routes.PROFILE_CREATION_NAVIGATION]:
    | NavigatorScreenParams<ProfileCreationParameters>
    | undefined;
  [Routes.PROFILE_EDITION_NAVIGATION]: NavigatorScreenParams<ProfileEditionParameters> | undefined;
};
