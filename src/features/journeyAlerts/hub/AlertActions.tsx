import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { BodyText } from '@/components/text/presets';
import { JourneyAlertPreference } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { getPreference } from '../alertChannels';
import type { AlertsParameters } from '../alertsParameters';
import { CreateAlert } from '../CreateAlert';
import type { NotificationPreference } from '../records';

const channelTexts: Readonly<Record<JourneyAlertPreference, MessageId>> = {
  [JourneyAlertPreference.APP_NOTIFICATIONS]:
    'journeyAlerts.editPreferences.appNotificationsBtnTitle',
  [JourneyAlertPreference.EMAIL]: 'journeyAlerts.editPreferences.emailBtnTitle',
  [JourneyAlertPreference.APP_NOTIFICATIONS_AND_EMAIL]:
    'journeyAlerts.editPreferences.emailAppNotificationsBtnTitle',
};

interface AlertActionsProps {
  alertCount: number;
  hasTimetableAlerts: boolean;
  notificationPreference?: NotificationPreference;
}

/** What a signed-in customer can do about alerts. */
export const AlertActions = ({
  alertCount,
  hasTimetableAlerts,
  notificationPreference,
}: AlertActionsProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<AlertsParameters>>();
  const { email } = useSession();
  const preference = getPreference(notificationPreference);
  const editTitle = formatMessage('journeyAlerts.editPreferences.btnTitle');
  return (
    <>
      <CreateAlert alertCount={alertCount} notificationPreference={notificationPreference} />
      {(alertCount > 0 || hasTimetableAlerts) && (
        <CaretButton
          label={formatMessage('manageAlert.btnTitle')}
          accessibilityLabel={formatMessage('manageAlert.btnTitle.sr')}
          onPress={() =>
            navigation.navigate(Routes.MANAGE_JOURNEY_ALERTS, { notificationPreference })
          }
        />
      )}
      {preference && (
        <>
          <BodyText>{formatMessage(channelTexts[preference], { email })}</BodyText>
          <CaretButton
            label={editTitle}
            accessibilityLabel={editTitle}
            onPress={() =>
              navigation.navigate(Routes.CREATE_NOTOFICATION_PREFERENCE, { notificationPreference })
            }
          />
        </>
      )}
    </>
  );
};
