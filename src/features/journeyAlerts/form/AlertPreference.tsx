import { RadioRow } from '@/components/forms/RadioRow';
import { JourneyAlertPreference } from '@/config/journeyAlerts';
import { useFormatMessage } from '@/i18n/useFormatMessage';

const { APP_NOTIFICATIONS, EMAIL, APP_NOTIFICATIONS_AND_EMAIL } = JourneyAlertPreference;

const options = [
  [APP_NOTIFICATIONS, 'createAlert.preferenceScreen.appNotifications.label'],
  [EMAIL, 'createAlert.preferenceScreen.email.label'],
  [APP_NOTIFICATIONS_AND_EMAIL, 'createAlert.preferenceScreen.appNotificationsAndEmail.label'],
] as const;

interface AlertPreferenceProps {
  value?: JourneyAlertPreference;
  onChange: (value: JourneyAlertPreference) => void;
}

/** By which channels the alert comes. */
export const AlertPreference = ({ value, onChange }: AlertPreferenceProps) => {
  const formatMessage = useFormatMessage();
  return options.map(([preference, label]) => (
    <RadioRow
      key={preference}
      label={formatMessage(label)}
      srLabel={formatMessage(`${label}.sr`)}
      isSelected={value === preference}
      onSelect={() => onChange(preference)}
    />
  ));
};
