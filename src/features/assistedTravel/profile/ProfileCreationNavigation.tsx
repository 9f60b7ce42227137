import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { type ProfileCreationParameters, profileDefaults } from '../assistanceParameters';
import { ChoosePoints } from '../steps/ChoosePoints';
import { ContactPreferences } from '../steps/ContactPreferences';
import { CustomerDetails } from '../steps/CustomerDetails';
import { MobilityDetails } from '../steps/MobilityDetails';
import { Reason } from '../steps/Reason';
import { WheelchairDetails } from '../steps/WheelchairDetails';
import { CreateProfileConfirmation } from './CreateProfileConfirmation';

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
