import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import type { EditAlertParameters } from '../alertsParameters';
import { EditAlert } from './EditAlert';
import { EditDays } from './EditDays';
import { EditDuration } from './EditDuration';
import { EditJourney } from './EditJourney';
import { EditPreference } from './EditPreference';
import { EditType } from './EditType';

/** Changes one alert; each step saves what it asks for. */
export const EditAlertNavigation = createStack<EditAlertParameters>({
  [Routes.EDIT_ALERT]: EditAlert,
  [Routes.EDIT_ALERT_PREFERENCE]: EditPreference,
  [Routes.EDIT_ALERT_TYPE]: EditType,
  [Routes.EDIT_ALERT_DAYS]: EditDays,
  [Routes.EDIT_ALERT_DURATION]: EditDuration,
  [Routes.EDIT_ALERT_JOURNEY]: EditJourney,
});
