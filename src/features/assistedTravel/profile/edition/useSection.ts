import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import type { ProfileEditionParameters } from '../../assistanceParameters';
import { useChangeTask } from '../../booked/useChangeTask';

const flows = {
  [Routes.EDIT_A11Y_PROFILE]: Routes.PROFILE_EDITION_NAVIGATION,
  [Routes.EDIT_ASSIST_BOOKING]: Routes.ASSIST_BOOKING_EDITION_NAVIGATION,
} as const;

type Origin = Pick<
  ProfileEditionParameters[typeof Routes.EDIT_CONTACT_PREFERENCES],
  'originRoute' | 'sysId'
>;

/** Back to the summary of the profile or of the booking. */
export const openOrigin = ({ originRoute, sysId }: Origin) =>
  navigate(flows[originRoute], { screen: originRoute, params: { sysId } });

/** Saves a section at once, and leads on when that is done. */
export const useSection = <Answers extends readonly unknown[]>(
  save: (...answers: Answers) => Promise<unknown>,
  goOn: () => void,
) => useChangeTask(save, { subject: 'needs', isStep: true, onDone: goOn });
