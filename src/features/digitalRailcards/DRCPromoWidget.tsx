import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { DRCWidgetBg } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useCustomerDRC } from './useCustomerDRC';

/** Invites customers without a railcard to buy one. */
export const DRCPromoWidget = ({ isLoading }: { isLoading: boolean }) => {
  const formatMessage = useFormatMessage();
  const { isQuindle } = useConfig();
  const { mixpanelTrackEvent } = useMixpanel();
  const { enableDigitalRailcards, isActiveDRCPresent, showDRCPromoWidget } = useCustomerDRC();
  if (!enableDigitalRailcards || !showDRCPromoWidget || isActiveDRCPresent || isLoading) {
    return null;
  }
  const openCatalogue = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.HOME_WIDGET_DRC_PROMO_PRESSED);
    openInMenu(Routes.MENU_MAIN, { openDRC: true })();
  };
  return (
    <Frame
      role="link"
      aria-label={formatMessage('drcWidget.buyTitle.sr')}
      style={isQuindle ? { minHeight: 90 } : { aspectRatio: 1.9 }}
      onPress={openCatalogue}
    >
      <Picture>
        <Title>{formatMessage('drcWidget.buyTitle')}</Title>
      </Picture>
    </Frame>
  );
};

const Picture = styled(DRCWidgetBg)(({ theme }) => ({
  flex: 1,
  justifyContent: 'flex-end',
  padding: theme.paddings.lg,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: 24,
  fontWeight: 700,
}));

const Frame = styled.Pressable(({ theme }) => ({
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  overflow: 'hidden',
}));
