import { Routes } from '@/config/routes';
import type { ProfileEditionParameters } from '@/features/assistedTravel/assistanceParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

/** Changes the saved profile, or the needs of a booking, section by section. */
export const ProfileEditionNavigation = createStack<ProfileEditionParameters>({
  [Routes.EDIT_A11Y_PROFILE]: NotThereYet,
  [Routes.EDIT_CUSTOMER_DETAILS]: NotThereYet,
  [Routes.EDIT_ASSISTANCE_POINTS]: NotThereYet,
  [Routes.EDIT_REASON]: NotThereYet,
  [Routes.EDIT_WHEELCHAIR_DETAILS]: NotThereYet,
  [Routes.EDIT_MOBILITY_DETAILS]: NotThereYet,
  [Routes.EDIT_CONTACT_PREFERENCES]: NotThereYet,
});
