import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import type { PrioritySeatParameters } from '../disabilityCardsParameters';
import {
  PrioritySeatCardTravellingWithInfant,
  PrioritySeatMedicalTemporary,
  PrioritySeatOverAge,
  PrioritySeatPregnancy,
} from './dateSteps';
import { PrioritySeatComplete } from './PrioritySeatComplete';
import { PrioritySeatConfirmation } from './PrioritySeatConfirmation';
import { PrioritySeatContactPreferences } from './PrioritySeatContactPreferences';
import { PrioritySeatCriteria } from './PrioritySeatCriteria';
import { PrioritySeatCustomerDetails } from './PrioritySeatCustomerDetails';
import { PrioritySeatMedicalCondition } from './PrioritySeatMedicalCondition';
import { PrioritySeatReasons } from './PrioritySeatReasons';
import { PrioritySeatUploadFiles } from './PrioritySeatUploadFiles';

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
