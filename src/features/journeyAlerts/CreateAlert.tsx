import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryText } from '@/components/text/presets';
import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import type { NotificationPreference } from './records';

interface CreateAlertProps {
  /** How many alerts the customer has. */
  alertCount: number;
  notificationPreference?: NotificationPreference;
  /** Shown while the limit is not reached. */
  hint?: string;
}

/** Opens the form for a new alert, unless the customer has as many as possible. */
export const CreateAlert = ({ alertCount, notificationPreference, hint }: CreateAlertProps) => {
  const formatMessage = useFormatMessage();
  const isLimitReached = alertCount >= MAX_ALERTS_NUM;
  const note = isLimitReached
    ? formatMessage('manageAlert.limitReached', { maxAlertNum: MAX_ALERTS_NUM })
    : hint;
  return (
    <>
      {note && <SecondaryText>{note}</SecondaryText>}
      <PrimaryButton
        disabled={isLimitReached}
        onPress={() =>
          navigate(Routes.CREATE_ALERT_NAVIGATION, {
            screen: Routes.CREATE_ALERT_DAYS,
            params: { notificationPreference },
          })
        }
      >
        {formatMessage('createAlert.createAlert')}
      </PrimaryButton>
    </>
  );
};
