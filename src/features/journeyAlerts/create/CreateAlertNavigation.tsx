import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { Confirmation } from './Confirmation';
import type { CreateAlertParameters } from './createAlertParameters';
import { Days } from './Days';
import { Duration } from './Duration';
import { Journey } from './Journey';
import { Preference } from './Preference';
import { Summary } from './Summary';
import { Type } from './Type';

/** The form for a new alert, shown over the tabs. */
export const CreateAlertNavigation = createStack<CreateAlertParameters>({
  [Routes.CREATE_ALERT_DAYS]: Days,
  [Routes.CREATE_ALERT_JOURNEY]: Journey,
  [Routes.CREATE_ALERT_DURATION]: Duration,
  [Routes.CREATE_ALERT_PREFERENCE]: Preference,
  [Routes.CREATE_ALERT_TYPES]: Type,
  [Routes.CREATE_ALERT_SUMMARY]: Summary,
  [Routes.CREATE_ALERT_CONFIRMATION]: Confirmation,
});
