import { Switch, TouchableOpacity } from 'react-native';
import { SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openAppSettings } from '@/platform/system';
import { styled } from '@/theme/styled';
import { SettingsCard, SettingsTitle } from './SettingsCard';

const openSettings = () => {
  openAppSettings().catch(() => {});
};

type PushNotificationSectionProps = { isPushNotificationsEnabled: boolean };

/** Leads to the phone's settings as long as these forbid the app's notifications. */
export const PushNotificationSection = ({
  isPushNotificationsEnabled: isEnabled,
}: PushNotificationSectionProps) => {
  const formatMessage = useFormatMessage();
  if (isEnabled) {
    return null;
  }
  return (
    <SettingsCard>
      <Row
        activeOpacity={0.8}
        testID="OPEN_SETTINGS"
        accessibilityRole="button"
        accessibilityLabel={formatMessage('menuScreen.settings.pushNotifications.title.sr', {
          isEnabled,
        })}
        onPress={openSettings}
      >
        <SettingsTitle>
          {formatMessage('menuScreen.settings.pushNotifications.title')}
        </SettingsTitle>
        <SwitchArea aria-hidden>
          <SmallSwitch value={isEnabled} onValueChange={openSettings} />
        </SwitchArea>
      </Row>
      <SmallText>{formatMessage('menuScreen.settings.pushNotifications.content')}</SmallText>
    </SettingsCard>
  );
};

const Row = styled(TouchableOpacity)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});

/** Only the phone's settings move the switch, so it leaves presses and screen readers to the row. */
const SwitchArea = styled.View({ pointerEvents: 'none' });

const SmallSwitch = styled(Switch)({ transform: [{ scale: 0.7 }] });
