import { Routes } from '@/config/routes';
import {
  type ProfileCreationParameters,
  profileDefaults,
} from '@/features/assistedTravel/assistanceParameters';
import { CreateProfileConfirmation } from '@/features/assistedTravel/profile/CreateProfileConfirmation';
import { ChoosePoints } from '@/features/assistedTravel/steps/ChoosePoints';
import { ContactPreferences } from '@/features/assistedTravel/steps/ContactPreferences';
import { CustomerDetails } from '@/features/assistedTravel/steps/CustomerDetails';
import { MobilityDetails } from '@/features/assistedTravel/steps/MobilityDetails';
import { Reason } from '@/features/assistedTravel/steps/Reason';
import { WheelchairDetails } from '@/features/assistedTravel/steps/WheelchairDetails';
import { createStack } from './createStack';

/** Asks for the needs of a passenger, over the tabs: for the customer's profile, or for one order. */
export const ProfileCreationNavigation = createStack<ProfileCreationParameters>(
  {
    [Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS]: CustomerDetails,
    [Routes.CREATE_A11Y_PROFILE_CHOOSE_POINTS]: ChoosePoints,
    [Routes.CREATE_A11Y_PROFILE_REASON]: Reason,
    [Routes.CREATE_A11Y_PROFILE_WHEELCHAIR]: WheelchairDetails,
    [Routes.CREATE_A11Y_PROFILE_RAMP]: MobilityDetails,
    [Routes.CREATE_A11Y_PROFILE_CONTACT]: ContactPreferences,
    [Routes.CREATE_A11Y_PROFILE_CONFIRMATION]: CreateProfileConfirmation,
  },
  {},
  {},
  profileDefaults,
);
