import { Routes } from '@/config/routes';
import {
  type ProfileCreationParameters,
  profileDefaults,
} from '@/features/assistedTravel/assistanceParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

/** Asks for the needs of a passenger, over the tabs: for the customer's profile, or for one order. */
export const ProfileCreationNavigation = createStack<ProfileCreationParameters>(
  {
    [Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS]: NotThereYet,
    [Routes.CREATE_A11Y_PROFILE_CHOOSE_POINTS]: NotThereYet,
    [Routes.CREATE_A11Y_PROFILE_REASON]: NotThereYet,
    [Routes.CREATE_A11Y_PROFILE_WHEELCHAIR]: NotThereYet,
    [Routes.CREATE_A11Y_PROFILE_RAMP]: NotThereYet,
    [Routes.CREATE_A11Y_PROFILE_CONTACT]: NotThereYet,
    [Routes.CREATE_A11Y_PROFILE_CONFIRMATION]: NotThereYet,
  },
  {},
  {},
  profileDefaults,
);
