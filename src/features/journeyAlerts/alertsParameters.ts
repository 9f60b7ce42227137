import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import type { CallingPointsParameters } from '@/features/commonJourneys/callingPoints/callingPointsParameters';
import type { DisruptionAlert, NotificationPreference } from './records';

/** The steps change one aspect of the alert they are given. */
interface EditStep {
  journeyAlert: DisruptionAlert;
}

export type EditAlertParameters = {
  [Routes.EDIT_ALERT]: { disruptionAlertId: number };
  [Routes.EDIT_ALERT_PREFERENCE]: EditStep;
  [Routes.EDIT_ALERT_TYPE]: EditStep;
  [Routes.EDIT_ALERT_DAYS]: EditStep;
  [Routes.EDIT_ALERT_DURATION]: EditStep;
  [Routes.EDIT_ALERT_JOURNEY]: EditStep;
};

/** The screens of the alerts, which two tabs have in their stacks. */
export type AlertsParameters = {
  [Routes.JOURNEY_ALERTS]: undefined;
  [Routes.MANAGE_JOURNEY_ALERTS]:
    | {
        /** The card to open, such as "journey-alert-7". */
        expandedAlertId?: string;
        notificationPreference?: NotificationPreference;
      }
    | undefined;
  [Routes.CREATE_NOTOFICATION_PREFERENCE]: { notificationPreference?: NotificationPreference };
  /** A received alert, or the newest one that a journey alert has led to. */
  [Routes.JOURNEY_ALERT]: { id: number } | { disruptionAlertId: number };
  [Routes.PAUSE_JOURNEY_ALERT]: { disruptionAlertId: number };
  [Routes.EDIT_ALERT_NAVIGATION]: NavigatorScreenParams<EditAlertParameters>;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
};
