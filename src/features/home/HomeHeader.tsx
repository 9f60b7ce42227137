import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { SettingsCircle } from '@/theme/icons/tabs';
import { Logo } from '@/theme/Logo';
import { styled } from '@/theme/styled';
import type { HomeNavigationProp } from './homeParameters';

export const HomeHeader = ({ bell }: { bell: ReactNode }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<HomeNavigationProp>();
  const { appDisplayName } = useConfig();
  const { enablePersonalizedNotifications } = useFeatureFlags();

  const openEditor = () => navigation.navigate(Routes.HOME_CONFIGURE);
  const press = () => {
    sendEvent(AnalyticsContentTypes.DASHBOARD, EventsAnalytics.TAP_COG_ICON);
    openEditor();
  };
  return (
    <Row>
      <LogoArea
        accessible
        role="img"
        aria-label={formatMessage('homeScreen.sr.logo', { brand: appDisplayName })}
      >
        <Logo style={{ maxWidth: '100%' }} />
      </LogoArea>
      {enablePersonalizedNotifications && bell}
      <Cog
        role="link"
        aria-label={formatMessage('homeScreen.sr.configureDashboard')}
        hitSlop={10}
        onPress={press}
        onLongPress={openEditor}
      >
        <SettingsCircle width={35} height={35} />
      </Cog>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.lg,
  height: 80,
}));

const LogoArea = styled.View({ flex: 1, alignItems: 'flex-start' });

const Cog = styled.Pressable({ width: 35, height: 35 });
