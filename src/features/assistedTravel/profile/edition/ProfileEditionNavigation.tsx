import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { EditChoosePoints } from './EditChoosePoints';
import { EditContactPreferences } from './EditContactPreferences';
import { EditCustomerDetails } from './EditCustomerDetails';
import { EditMobilityDetails } from './EditMobilityDetails';
import { EditProfile } from './EditProfile';
import { EditReason } from './EditReason';
import { EditWheelchairDetails } from './EditWheelchairDetails';

/** Changes the saved profile, or the needs of a booking, section by section. */
export const ProfileEditionNavigation = createStack<ProfileEditionParameters>({
  [Routes.EDIT_A11Y_PROFILE]: EditProfile,
  [Routes.EDIT_CUSTOMER_DETAILS]: EditCustomerDetails,
  [Routes.EDIT_ASSISTANCE_POINTS]: EditChoosePoints,
  [Routes.EDIT_REASON]: EditReason,
  [Routes.EDIT_WHEELCHAIR_DETAILS]: EditWheelchairDetails,
  [Routes.EDIT_MOBILITY_DETAILS]: EditMobilityDetails,
  [Routes.EDIT_CONTACT_PREFERENCES]: EditContactPreferences,
});
