import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import {
  useJourneyAlerts,
  useNotificationPreference,
  useTimetableAlerts,
} from '@/features/journeyAlerts/useAlerts';
import { useSaveChannels } from '@/features/journeyAlerts/useSaveChannels';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { ChannelSwitches } from './ChannelSwitches';
import { PreferenceSection } from './PreferenceSection';
import { useStoredChange } from './useStoredChange';

/** How journey alerts reach the customer, and the way to a new one. */
export const JourneyAlertsItem = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const disruptions = useJourneyAlerts(customerId);
  const timetable = useTimetableAlerts(customerId);
  const { notificationPreference, isLoading, fetchNotificationPreference } =
    useNotificationPreference(customerId);
  const change = useStoredChange();
  const saveChannels = useSaveChannels();

  if (disruptions.isLoading || timetable.isLoading || isLoading) {
    return <ScreenLoading fixedHeight />;
  }
  const hasAlerts = Boolean(disruptions.alerts?.length || timetable.alerts?.length);
  const { isEmailNotification, isCloudMessageNotification } = notificationPreference ?? {};

  return (
    <PreferenceSection titleKey="preferences.journeyAlerts.title">
      {hasAlerts || isEmailNotification || isCloudMessageNotification ? (
        <ChannelSwitches
          subtitleKey="preferences.journeyAlerts.subtitle"
          emailKey="preferences.journeyAlerts.email"
          appKey="preferences.journeyAlerts.appNotification"
          channels={
            notificationPreference && {
              email: isEmailNotification,
              app: isCloudMessageNotification,
            }
          }
          onChange={({ email, app }) =>
            change(
              (id) =>
                saveChannels(id, {
                  isCloudMessageNotification: app,
                  isEmailNotification: email,
                }),
              fetchNotificationPreference,
            )
          }
        />
      ) : (
        <BodyText>{formatMessage('preferences.journeyAlerts.signUpContent')}</BodyText>
      )}
      <PrimaryButton
        testId="ALERTS_SIGNUP_BTN"
        onPress={() =>
          navigate(Routes.CREATE_ALERT_NAVIGATION, {
            screen: Routes.CREATE_ALERT_DAYS,
            params: { notificationPreference },
          })
        }
      >
        {formatMessage('preferences.journeyAlerts.createAlert')}
      </PrimaryButton>
    </PreferenceSection>
  );
};
