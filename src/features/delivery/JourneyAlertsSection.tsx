/*
 * Draws the switch for journey alerts and, while it is on, the checkboxes for station news and
 * channels. It holds no choice of its own: a press builds a new AlertChoice from the one passed
 * in, hands it to setNotifications, and the next render shows it. A guest who asks for something
 * that needs an account is sent to the login after the choice has been handed over.
 */
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { SwitchCard } from '@/components/forms/SwitchCard';
import { SecondaryText } from '@/components/text/presets';
import type { NotificationPreference } from '@/features/journeyAlerts/records';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { AlertNotification } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { isChannel } from './alertChannels';
import type { AlertChoice, AlertPreference } from './deliveryParameters';

interface JourneyAlertsSectionProps {
  notifications: AlertChoice;
  setNotifications: (notifications: AlertChoice) => void;
  /** The customer's channels; undefined for a guest. */
  notificationPreference?: NotificationPreference;
  /** Set if all trains run today, when the timetable cannot change any more. */
  hideTimetableNotificationsOption: boolean;
  navigateToLogin: () => void;
}

/** Lets the customer ask for alerts about the trains of the order. */
export const JourneyAlertsSection = ({
  notifications,
  setNotifications,
  notificationPreference,
  hideTimetableNotificationsOption,
  navigateToLogin,
}: JourneyAlertsSectionProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const { enabled, preferences } = notifications;
  const isChosen = (preference: AlertPreference) => preferences.includes(preference);

  // Switching on adds the kinds of alert, switching off drops them, and the channels survive both.
  // From delays, timetable, email, switching off leaves email; switching on again gives back all
  // three. A station tick is in neither list, so it is lost.
  const toggle = () => {
    const kinds: readonly AlertPreference[] = hideTimetableNotificationsOption
      ? ['delays']
      : ['delays', 'timetable'];
    const channels = (['app', 'email'] as const).filter(isChosen);
    setNotifications({
      ...notifications,
      enabled: !enabled,
      preferences: enabled ? channels : [...kinds, ...channels],
    });
    // A guest gets timetable alerts only, and with that option hidden there would be nothing to
    // send, so the login comes at once.
    if (!enabled && !isAuthenticated && hideTimetableNotificationsOption) {
      navigateToLogin();
    }
  };

  const showOption = (preference: 'station' | 'email' | 'app', isDisabled = false) => (
    <FormCheckboxInput
      label={formatMessage(`plan.delivery.journeyAlerts.preferences.${preference}`)}
      labelSize={16}
      checkboxSize={24}
      value={isChosen(preference)}
      disabled={isDisabled}
      onValueChange={(isTicked) => {
        // Taking the preference out before adding it keeps the list free of duplicates. A channel
        // changed by a signed-in customer marks the source as ticked, which stops withChannels
        // from replacing it later; a station tick leaves the source as it was.
        const others = preferences.filter((other) => other !== preference);
        setNotifications({
          enabled,
          preferences: isTicked ? [...others, preference] : others,
          channelSource:
            isAuthenticated && isChannel(preference) ? 'ticked' : notifications.channelSource,
        });
        // Email is the one option a guest can have; its checkbox is disabled for guests, so its
        // value is fixed.
        if (!isAuthenticated && preference !== 'email') {
          navigateToLogin();
        }
      }}
    />
  );

  // One stored channel is enough to hide the question. It shows if both are off, if they are not
  // read yet, and for a guest.
  const hasChannel =
    notificationPreference?.isCloudMessageNotification ||
    notificationPreference?.isEmailNotification;

  return (
    <SwitchCard
      Icon={AlertNotification}
      title={formatMessage('plan.delivery.journeyAlerts.title')}
      isOn={enabled}
      onToggle={toggle}
    >
      <SecondaryText>{formatMessage('plan.delivery.journeyAlerts.description')}</SecondaryText>
      {enabled && showOption('station', !isChosen('delays'))}
      {enabled && !hasChannel && (
        <>
          <SecondaryText>{formatMessage('plan.delivery.journeyAlerts.preference')}</SecondaryText>
          <Channels>
            <Channel>{showOption('email', !isAuthenticated)}</Channel>
            <Channel>{showOption('app')}</Channel>
          </Channels>
        </>
      )}
    </SwitchCard>
  );
};

const Channels = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.md }));

const Channel = styled.View({ flex: 1 });
