import { format, parse } from 'date-fns';
import { AssistanceReason } from '@/config/assistedTravel';
import type { LondonClockDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import type {
  AssistedBookingForm,
  AssistedTravelRequest,
  CaseDetails,
  PersonalDetails,
} from './assistanceRecords';
import type { AccessibilityProfile } from './profile/AccessibilityProfile';

/** The part of a booking that the profile fills in. */
export const convertProfileToAssistedBookingForm = (
  profile: AccessibilityProfile = {},
): Pick<AssistedBookingForm, 'personalDetails' | 'caseDetails'> => ({
  personalDetails: {
    title: profile.title,
    firstName: profile.firstNames,
    lastName: profile.surname,
    addressLine1: profile.addressLine1,
    addressLine2: profile.addressLine2,
    town: profile.town,
    county: profile.county,
    postCode: profile.postCode,
    contactNumber: profile.contactNumber,
    email: profile.email,
  },
  caseDetails: {
    contactMethod: profile.contactMethod,
    assistanceLocation: profile.assistanceLocation,
    otherAssistanceLocation: profile.otherAssistanceLocation,
    reasonForAssistance: profile.reasonForAssistance,
    otherAssistanceType: profile.otherAssistanceType,
    participateSurvey: profile.participateSurvey,
    participateImprovementSurvey: profile.participateImprovementSurvey,
    pushNotify: profile.pushNotify,
  },
});

interface BookedDetails {
  readonly personalDetails?: PersonalDetails;
  readonly caseDetails?: CaseDetails;
  readonly journeyDetails?: Pick<AssistedTravelRequest['journeyDetails'], 'pushNotify'>;
}

export const convertAssistedBookingFormToProfile = ({
  personalDetails,
  caseDetails,
  journeyDetails,
}: BookedDetails): AccessibilityProfile & PersonalDetails => ({
  ...personalDetails,
  title: personalDetails?.title,
  firstNames: personalDetails?.firstName,
  surname: personalDetails?.lastName,
  contactMethod: caseDetails?.contactMethod,
  assistanceLocation: caseDetails?.assistanceLocation,
  otherAssistanceLocation: caseDetails?.otherAssistanceLocation,
  reasonForAssistance: caseDetails?.reasonForAssistance,
  otherAssistanceType: caseDetails?.otherAssistanceType,
  participateSurvey: caseDetails?.participateSurvey,
  participateImprovementSurvey: caseDetails?.participateImprovementSurvey,
  pushNotify: journeyDetails?.pushNotify,
});

export const convertAssistedBookingToProfile = (request: BookedDetails) =>
  convertAssistedBookingFormToProfile(request);

const comparedFields = [
  'title',
  'firstNames',
  'surname',
  'addressLine1',
  'addressLine2',
  'town',
  'county',
  'postCode',
  'email',
  'contactNumber',
  'contactMethod',
  'assistanceLocation',
  'otherAssistanceLocation',
  'otherAssistanceType',
  'participateSurvey',
  'participateImprovementSurvey',
] as const satisfies readonly (keyof AccessibilityProfile)[];

/** Whether the booking was made with these details, apart from the reminder. */
export const isBookingWithProfile = (profile: AccessibilityProfile, request: BookedDetails) => {
  const booked = convertAssistedBookingFormToProfile(request);
  return (
    comparedFields.every((field) => (profile[field] || '') === (booked[field] || '')) &&
    JSON.stringify(profile.reasonForAssistance) === JSON.stringify(booked.reasonForAssistance)
  );
};

/** Only one of these can be given, as with `mobilityReasons`. */
const wheelchairReasons = [
  AssistanceReason.OWN_WHEELCHAIR_USER,
  AssistanceReason.STATION_WHEELCHAIR_USER,
  AssistanceReason.PERMANENT_WHEELCHAIR_USER,
] as const;
const mobilityReasons = [
  AssistanceReason.MOBILITY_IMPAIRED_NO_RAMP,
  AssistanceReason.MOBILITY_IMPAIRED_WITH_RAMP,
] as const;

const without = (unwanted: readonly AssistanceReason[]) => (reasons: readonly AssistanceReason[]) =>
  reasons.filter((reason) => !unwanted.includes(reason));

export type WheelchairReason = (typeof wheelchairReasons)[number];
export type MobilityReason = (typeof mobilityReasons)[number];

export const isWheelchairReason = (reason: AssistanceReason): reason is WheelchairReason =>
  wheelchairReasons.some((one) => one === reason);
export const isMobilityReason = (reason: AssistanceReason): reason is MobilityReason =>
  mobilityReasons.some((one) => one === reason);

export const clearWheelchairReason = without(wheelchairReasons);
export const clearMobilityReason = without(mobilityReasons);

const DAY = 'dd/MM/yyyy';

/** Hours and minutes that are read back may have one digit. */
export const formatTimeNumber = <Value>(value: Value) =>
  typeof value === 'string' && value.length === 1 ? `0${value}` : value;

/** "5th March 2024" for "05/03/2024". */
export const formatDate = (day?: unknown) => {
  if (!day || typeof day !== 'string') {
    return '';
  }
  const date = parse(day, DAY, new Date());
  return Number.isNaN(date.getTime()) ? day : format(date, 'do MMMM yyyy');
};

/** In London time. */
export const formatDateTime = (
  value: ServiceTime | Date | string | null | undefined,
  pattern: string,
) => {
  try {
    if (value) {
      return new ServiceTime(value).format(pattern);
    }
  } catch {
    // The time cannot be read.
  }
  return '--:--';
};

/** For date pickers. */
export const convertFragmentsToDate = (
  day?: string | null,
  hour?: string | null,
  minute?: string | null,
) =>
  day && hour && minute
    ? (parse(`${day} ${hour}:${minute}`, `${DAY} HH:mm`, new Date()) as LondonClockDate)
    : null;
