import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';

/** Closes the booking, above whatever the customer came from. */
export const leaveForTabs = () => navigate(Routes.TABS_NAVIGATION);
