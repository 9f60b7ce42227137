import { Pressable } from 'react-native';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { usePushNotifications } from '@/services/push/usePushNotifications';
import { styled } from '@/theme/styled';

const openSettings = openInMenu(Routes.MENU_MAIN, { openSettings: true });

/** Where to find a ticket that lives on the phone, and what it needs there. */
export const QorbHints = () => {
  const formatMessage = useFormatMessage();
  const { isPushNotificationsDisabled } = usePushNotifications();
  const alert = formatMessage('qorbs.pushNotificationAlert');
  const link = formatMessage('qorbs.pushNotificationAlertLink');
  return (
    <Hints>
      {isPushNotificationsDisabled && (
        <Pressable role="button" onPress={openSettings}>
          <BannerComponent
            state={BannerState.WARNING}
            title={`${alert}\n${link}`}
            withoutMarginBottom
            testId="PUSH_NOTIFICATIONS_DISABLED_ALERT"
          />
        </Pressable>
      )}
      <BannerComponent
        state={BannerState.INFO}
        title={formatMessage('planScreen.paymentConfirmation.goToQorbs')}
        withoutMarginBottom
      />
    </Hints>
  );
};

const Hints = styled.View(({ theme }) => ({ gap: theme.margins.sm }));
