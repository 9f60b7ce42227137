import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FormFlow } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import type { SchemeCustomerDetails } from './application/SchemeCustomerDetails';
import type { PrioritySeatApplication } from './prioritySeat/PrioritySeatApplication';

/** The screens in the Menu tab. */
export type DisabilityCardsParameters = {
  [Routes.DISABILITY_CARD_SCHEMES]: undefined;
  [Routes.PRIORITY_SEAT_WELCOME]: undefined;
  [Routes.PRIORITY_SEAT_CRITERIA]: undefined;
  [Routes.JAM_CARD_CUSTOMER_DETAILS]: undefined;
  [Routes.JAM_CARD_CONFIRMATION]: { customerDetails: SchemeCustomerDetails };
  [Routes.JAM_CARD_RESULT]: undefined;
  [Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS]: undefined;
  [Routes.SUNFLOWER_CARD_CONFIRMATION]: { customerDetails: SchemeCustomerDetails };
  [Routes.SUNFLOWER_CARD_RESULT]: undefined;
};

type Step = { customerDetails: PrioritySeatApplication };

/** The application for a priority seat card, over the tabs. */
export type PrioritySeatParameters = {
  [Routes.PRIORITY_SEAT_CUSTOMER_DETAILS]: Partial<Step> | undefined;
  [Routes.PRIORITY_SEAT_REASONS]: Step;
  [Routes.PRIORITY_SEAT_MEDICAL_CONDITION]: Step;
  [Routes.PRIORITY_SEAT_MEDICAL_TEMPORARY]: Step;
  [Routes.PRIORITY_SEAT_OVER_AGE]: Step;
  [Routes.PRIORITY_SEAT_PREGNANCY]: Step;
  [Routes.PRIORITY_SEAT_TRAVELLING_WITH_INFANT]: Step;
  [Routes.PRIORITY_SEAT_CRITERIA]: undefined;
  [Routes.PRIORITY_SEAT_UPLOAD_PHOTOS]: Step;
  [Routes.PRIORITY_SEAT_CONTACT_PREFERENCES]: Step;
  [Routes.PRIORITY_SEAT_CONFIRMATION]: Step;
  [Routes.PRIORITY_SEAT_COMPLETE]: undefined;
};

type StepName = Exclude<
  keyof PrioritySeatParameters,
  typeof Routes.PRIORITY_SEAT_CRITERIA | typeof Routes.PRIORITY_SEAT_COMPLETE
>;

export type PrioritySeatStepProps = NativeStackScreenProps<PrioritySeatParameters, StepName>;

export const prioritySeatFlow = {
  draft: 'customerDetails',
  review: Routes.PRIORITY_SEAT_CONFIRMATION,
  // After a change the customer sees all later steps again.
  editMode: 'edit',
  keepsLaterAnswers: true,
} as const satisfies FormFlow<PrioritySeatParameters>;
