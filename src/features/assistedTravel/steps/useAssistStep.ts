import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import {
  type AssistBookingParameters,
  bookingFlow,
  type ProfileCreationParameters,
  profileFlow,
} from '../assistanceParameters';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';

type SharedSteps = AssistBookingParameters & ProfileCreationParameters;

/** Of a step that belongs to the booking as well as to the profile's creation. */
export type AssistStepProps = NativeStackScreenProps<SharedSteps, keyof SharedSteps>;

const bookingSteps = {
  points: Routes.ASSIST_BOOKING_CHOOSE_POINTS,
  reason: Routes.ASSIST_BOOKING_REASON,
  wheelchair: Routes.ASSIST_BOOKING_WHEELCHAIR,
  ramp: Routes.ASSIST_BOOKING_RAMP,
  afterReasons: Routes.ASSIST_BOOKING_DATE_SELECTION,
  afterContact: Routes.ASSIST_BOOKING_CREATE_PROFILE,
  review: bookingFlow.review,
} as const;

const profileSteps = {
  points: Routes.CREATE_A11Y_PROFILE_CHOOSE_POINTS,
  reason: Routes.CREATE_A11Y_PROFILE_REASON,
  wheelchair: Routes.CREATE_A11Y_PROFILE_WHEELCHAIR,
  ramp: Routes.CREATE_A11Y_PROFILE_RAMP,
  afterReasons: Routes.CREATE_A11Y_PROFILE_CONTACT,
  afterContact: profileFlow.review,
  review: profileFlow.review,
} as const;

type Step = keyof typeof bookingSteps;

/** Back to the checkout that asked for the needs, or to the start of assisted travel. */
export const leaveAssistanceForm = (isCustomProfile = false) =>
  isCustomProfile
    ? navigate(Routes.PLAN, { screen: Routes.PLAN_DELIVERY })
    : openInMenu(Routes.ASSISTED_TRAVEL, { screen: Routes.ASSISTED_TRAVEL })();

/** What a shared step needs to know of the form that it stands in. */
export const useAssistStep = (props: AssistStepProps) => {
  const { mode, step, isCustomProfile } = props.route.params ?? {};
  const isForProfile = mode === 'create-profile' || mode === 'edit-create-profile';
  const steps = isForProfile ? profileSteps : bookingSteps;
  const { draft, isEdit, goOn, goToFollowUp } = useFormDraft(
    props,
    isForProfile ? profileFlow : bookingFlow,
  );
  const answersKey = JSON.stringify(draft);
  const [firstKey] = useState(answersKey);

  return {
    profile: draft ?? ({} as AccessibilityProfile),
    isForProfile,
    /** The key of a question that keeps its answer itself: another one once the review has changed the answers. */
    answersKey,
    /** Whether the review has changed the answers since this step was opened, below it. */
    isReviewed: answersKey !== firstKey,
    /** For `FormStep`. */
    frame: { progress: step, isEdit, onClose: () => leaveAssistanceForm(isCustomProfile) },
    goOn: (next: Step, answers: AccessibilityProfile) => goOn(steps[next], answers),
    /** To a question that depends on the answers, also if these are only being changed. */
    goToFollowUp: (next: Step, answers: AccessibilityProfile) => goToFollowUp(steps[next], answers),
  };
};
