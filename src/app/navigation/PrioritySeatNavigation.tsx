import { Routes } from '@/config/routes';
import type { PrioritySeatParameters } from '@/features/disabilityCards/disabilityCardsParameters';
import {
  PrioritySeatCardTravellingWithInfant,
  PrioritySeatMedicalTemporary,
  PrioritySeatOverAge,
  PrioritySeatPregnancy,
} from '@/features/disabilityCards/prioritySeat/dateSteps';
import { PrioritySeatComplete } from '@/features/disabilityCards/prioritySeat/PrioritySeatComplete';
import { PrioritySeatConfirmation } from '@/features/disabilityCards/prioritySeat/PrioritySeatConfirmation';
import { PrioritySeatContactPreferences } from '@/features/disabilityCards/prioritySeat/PrioritySeatContactPreferences';
import { PrioritySeatCriteria } from '@/features/disabilityCards/prioritySeat/PrioritySeatCriteria';
import { PrioritySeatCustomerDetails } from '@/features/disabilityCards/prioritySeat/PrioritySeatCustomerDetails';
import { PrioritySeatMedicalCondition } from '@/features/disabilityCards/prioritySeat/PrioritySeatMedicalCondition';
import { PrioritySeatReasons } from '@/features/disabilityCards/prioritySeat/PrioritySeatReasons';
import { PrioritySeatUploadFiles } from '@/features/disabilityCards/prioritySeat/PrioritySeatUploadFiles';
import { createStack } from './createStack';

/** The application for a priority seat card, shown over the tabs. */
export const PrioritySeatNavigation = createStack<PrioritySeatParameters>(
  {
    [Routes.PRIORITY_SEAT_CUSTOMER_DETAILS]: PrioritySeatCustomerDetails,
    [Routes.PRIORITY_SEAT_REASONS]: PrioritySeatReasons,
    [Routes.PRIORITY_SEAT_MEDICAL_CONDITION]: PrioritySeatMedicalCondition,
    [Routes.PRIORITY_SEAT_MEDICAL_TEMPORARY]: PrioritySeatMedicalTemporary,
    [Routes.PRIORITY_SEAT_OVER_AGE]: PrioritySeatOverAge,
    [Routes.PRIORITY_SEAT_PREGNANCY]: PrioritySeatPregnancy,
    [Routes.PRIORITY_SEAT_TRAVELLING_WITH_INFANT]: PrioritySeatCardTravellingWithInfant,
    [Routes.PRIORITY_SEAT_CRITERIA]: PrioritySeatCriteria,
    [Routes.PRIORITY_SEAT_UPLOAD_PHOTOS]: PrioritySeatUploadFiles,
    [Routes.PRIORITY_SEAT_CONTACT_PREFERENCES]: PrioritySeatContactPreferences,
    [Routes.PRIORITY_SEAT_CONFIRMATION]: PrioritySeatConfirmation,
    [Routes.PRIORITY_SEAT_COMPLETE]: PrioritySeatComplete,
  },
  { [Routes.PRIORITY_SEAT_COMPLETE]: { gestureEnabled: false } },
);
