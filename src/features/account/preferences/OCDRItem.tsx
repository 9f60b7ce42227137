import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { confirmChange } from '@/services/gateway/confirmChange';
import { hasFields } from '@/services/gateway/hasFields';
import { useSession } from '@/services/session/useSession';
import { ChannelSwitches } from './ChannelSwitches';
import { PreferenceSection } from './PreferenceSection';
import { getNotificationSettings, putOCDRSubscribe } from './requests';
import { useNotificationSettings } from './useNotificationSettings';
import { useStoredChange } from './useStoredChange';

const changeClaimChannels = (customerId: number, email?: boolean, app?: boolean) =>
  confirmChange(() => putOCDRSubscribe(customerId, email, app), {
    read: () => getNotificationSettings(customerId),
    isDone: hasFields({ autoDelayRepayEmail: email, autoDelayRepayApp: app }),
    key: ['claimChannels', customerId, email, app],
  });

/** How One Click Delay Repay tells of new claims, or the way to sign up for it. */
export const OCDRItem = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NativeStackNavigationProp<MenuParameters>>();
  const { customerId, autoDrOptedIn } = useSession();
  const { notificationSettings, isLoading, mutateNotificationSettings } = useNotificationSettings(
    customerId,
    useIsFocused(),
  );
  const change = useStoredChange();

  if (isLoading) {
    return <ScreenLoading fixedHeight />;
  }
  return (
    <PreferenceSection titleKey="preferences.ocdr.title">
      {autoDrOptedIn ? (
        <ChannelSwitches
          subtitleKey="preferences.ocdr.subtitle"
          emailKey="preferences.ocdr.email"
          appKey="preferences.ocdr.appNotification"
          channels={
            notificationSettings && {
              email: notificationSettings.autoDelayRepayEmail,
              app: notificationSettings.autoDelayRepayApp,
            }
          }
          onChange={({ email, app }) =>
            change((id) => changeClaimChannels(id, email, app), mutateNotificationSettings)
          }
        />
      ) : (
        <>
          <BodyText>{formatMessage('preferences.ocdr.signUpContent')}</BodyText>
          <PrimaryButton
            testId="OCDR_SIGNUP_BTN"
            onPress={() => navigation.navigate(Routes.OCDR_NAVIGATION)}
          >
            {formatMessage('preferences.ocdr.signUp')}
          </PrimaryButton>
        </>
      )}
    </PreferenceSection>
  );
};
