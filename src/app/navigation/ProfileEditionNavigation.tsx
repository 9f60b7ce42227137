import { Routes } from '@/config/routes';
import type { ProfileEditionParameters } from '@/features/assistedTravel/assistanceParameters';
import { EditChoosePoints } from '@/features/assistedTravel/profile/edition/EditChoosePoints';
import { EditContactPreferences } from '@/features/assistedTravel/profile/edition/EditContactPreferences';
import { EditCustomerDetails } from '@/features/assistedTravel/profile/edition/EditCustomerDetails';
import { EditMobilityDetails } from '@/features/assistedTravel/profile/edition/EditMobilityDetails';
import { EditProfile } from '@/features/assistedTravel/profile/edition/EditProfile';
import { EditReason } from '@/features/assistedTravel/profile/edition/EditReason';
import { EditWheelchairDetails } from '@/features/assistedTravel/profile/edition/EditWheelchairDetails';
import { createStack } from './createStack';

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
