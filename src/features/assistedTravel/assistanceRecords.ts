import type { AssistRequestStatus } from '@/config/assistedTravel';
import type { AccessibilityProfile } from './profile/AccessibilityProfile';

/** A station as the assistance service knows it; empty for one without a code. */
export interface UP3Location {
  readonly name?: string;
  /** Its first four characters are the station's NLC. */
  readonly nlc?: string;
}

/** One train of an assisted journey. All times are texts and London's. */
export interface UP3Leg {
  readonly departure?: UP3Location;
  readonly arrival?: UP3Location;
  readonly changeAt: null;
  /** "dd/MM/yyyy", like `arrivalDate`. */
  readonly departureDate: string;
  /** Two digits, like the minutes; the back end may answer with one. */
  readonly departureHour: string;
  readonly departureMinutes: string;
  readonly arrivalDate: string;
  readonly arrivalHour?: string;
  readonly arrivalMinutes?: string;
  readonly trainUid?: string;
}

/** Whom to help. */
export interface PersonalDetails
  extends Pick<
    AccessibilityProfile,
    | 'title'
    | 'addressLine1'
    | 'addressLine2'
    | 'town'
    | 'county'
    | 'postCode'
    | 'contactNumber'
    | 'email'
  > {
  readonly firstName?: string;
  readonly lastName?: string;
}

/** Where and why help is needed, and how to reach the passenger. */
export type CaseDetails = Pick<
  AccessibilityProfile,
  | 'contactMethod'
  | 'assistanceLocation'
  | 'otherAssistanceLocation'
  | 'reasonForAssistance'
  | 'otherAssistanceType'
  | 'participateSurvey'
  | 'participateImprovementSurvey'
  | 'pushNotify'
>;

type Identifier = string | number;

interface JourneyDetails {
  /** Set, like the ids of the fares, if the help belongs to tickets bought in the app. */
  readonly orderId?: Identifier;
  readonly outwardFareId?: Identifier;
  readonly returnFareId?: Identifier | null;
  readonly outwardJourney: readonly UP3Leg[];
  readonly returnJourney: readonly UP3Leg[] | null;
  readonly pushNotify?: boolean | null;
}

/** The body of a booking. */
export interface AssistedBookingForm {
  readonly personalDetails: PersonalDetails;
  readonly caseDetails: CaseDetails;
  readonly journeyDetails: JourneyDetails;
}

/** Assistance as the back end has booked it. */
export interface AssistedTravelRequest {
  readonly sysId: string;
  /** The reference that the customer sees. */
  readonly number: string;
  readonly personalDetails: PersonalDetails;
  readonly caseDetails: CaseDetails;
  readonly journeyDetails: Pick<
    JourneyDetails,
    'outwardJourney' | 'returnJourney' | 'pushNotify'
  > & {
    readonly outwardJourneyState?: AssistRequestStatus;
    readonly returnJourneyState?: AssistRequestStatus;
    readonly outwardJourneyPaReference?: string;
    readonly returnJourneyPaReference?: string;
  };
}

/** A journey with which the customer was helped before. */
export interface PreviousAssistedJourney {
  readonly origin: Required<UP3Location>;
  readonly destination: Required<UP3Location>;
  readonly departureDate: string;
  readonly departureHour: string;
  readonly departureMinutes: string;
  readonly arrivalHour: string;
  readonly arrivalMinutes: string;
  readonly legs: readonly { readonly trainUid: string }[];
}
