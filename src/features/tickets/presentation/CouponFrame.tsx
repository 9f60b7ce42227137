import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { useStatusBarDynamicStyle } from '@/components/layout/useStatusBarStyle';
import { BarStyles } from '@/config/appearance';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTicketBrightness } from '@/services/screen/useTicketBrightness';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { delayedSendingQorbsEvents } from '../couponEvents';
import { PresentationHeader } from './PresentationHeader';
import { scaled } from './ticketFace';

interface CouponFrameProps {
  title: string;
  children: ReactNode;
}

/** The screen around a coupon, which looks the same in every colour scheme. */
export const CouponFrame = ({ title, children }: CouponFrameProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { tickets, colors } = useTheme();
  useStatusBarDynamicStyle(BarStyles.DARK, tickets.couponScreenBackground);
  useTicketBrightness();

  const onCouponClose = () => {
    delayedSendingQorbsEvents();
    navigation.goBack();
  };

  return (
    <Screen>
      <PresentationHeader
        title={title}
        closeLabel={formatMessage('qorbs.coupon.close.sr')}
        color={colors.black}
        onClose={onCouponClose}
      />
      <Content>{children}</Content>
    </Screen>
  );
};

const Screen = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.tickets.couponScreenBackground,
}));

const Content = styled.View({
  flex: 1,
  gap: scaled(10),
  paddingHorizontal: scaled(16),
  paddingBottom: scaled(10),
});
