import { useNavigation } from '@react-navigation/native';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AlertNotification } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import type { HomeNavigationProp } from './homeParameters';

export const AlertsBell = ({ unread = 0 }: { unread?: number }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<HomeNavigationProp>();
  const open = () => navigation.navigate(Routes.JOURNEY_ALERTS);
  return (
    <Bell
      role="link"
      aria-label={formatMessage(
        unread > 0 ? 'homeScreen.sr.journeyAlerts.unread' : 'homeScreen.sr.journeyAlerts.noUnread',
      )}
      hitSlop={10}
      onPress={open}
      onLongPress={open}
    >
      <AlertNotification width={35} height={35} />
      {unread > 0 && (
        <Badge>
          <Count allowFontScaling={false}>{unread}</Count>
        </Badge>
      )}
    </Bell>
  );
};

const Bell = styled.Pressable({ width: 35, height: 35 });

const Badge = styled.View(({ theme }) => ({
  position: 'absolute',
  top: -4,
  right: -6,
  alignItems: 'center',
  justifyContent: 'center',
  minWidth: 20,
  height: 20,
  paddingHorizontal: theme.paddings.xxs2,
  borderRadius: 10,
  backgroundColor: theme.semantic.icon.negative,
}));

const Count = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.sm2,
  fontWeight: 700,
}));
