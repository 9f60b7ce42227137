import { Screen } from '@/components/layout/Screen';
import { SmallText } from '@/components/text/presets';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { applicationVersion, buildNumber } from '@/platform/installation';
import { usePushNotifications } from '@/services/push/usePushNotifications';
import { styled } from '@/theme/styled';
import { AuthInspector } from './AuthInspector';
import { ColorSchemeSection } from './ColorSchemeSection';
import { CustomApiGateway } from './CustomApiGateway';
import { DevMessages } from './DevMessages';
import { PushNotificationSection } from './PushNotificationSection';
import { StateInspector } from './StateInspector';

export const Settings = () => {
  const formatMessage = useFormatMessage();
  const { isPushNotificationsDisabled } = usePushNotifications();
  const version = { version: applicationVersion, buildNumber };

  return (
    <Screen
      title={formatMessage('settingsScreen.title')}
      titleSRLabel={formatMessage('settingsScreen.sr.title')}
    >
      <Version>{formatMessage('settingsScreen.buildNumber', version)}</Version>
      <ColorSchemeSection />
      <PushNotificationSection isPushNotificationsEnabled={!isPushNotificationsDisabled} />
      {Config.environmentType === 'DEV' && (
        <>
          <CustomApiGateway />
          <DevMessages />
          <StateInspector />
          <AuthInspector />
        </>
      )}
    </Screen>
  );
};

const Version = styled(SmallText)({ textAlign: 'center' });
