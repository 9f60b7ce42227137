import { ActivityIndicator } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { DRC_TYPE } from '@/config/digitalRailcards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Caret } from '@/theme/icons/controls';
import { RailcardCircle } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { CustomerDRC } from './railcardRecords';
import { getDRCShortName } from './railcardTexts';
import { useRailcardOnPhone } from './useRailcardOnPhone';

/** Shows the railcard, or leads to the choice of the device that has to give it up. */
export const DRCItem = ({ railcard }: { railcard: CustomerDRC }) => {
  const formatMessage = useFormatMessage();
  const { colors, semantic } = useTheme();
  const { mixpanelTrackEvent } = useMixpanel();
  const { show, isBusy } = useRailcardOnPhone({
    chooseDevice: ({ id }) => openInMenu(Routes.MENU_MAIN, { assignToDeviceRailcardId: id })(),
    onShown: ({ railcardName }) =>
      mixpanelTrackEvent(MIXPANEL_PROPERTY.HOME_WIDGET_DRC_VIEWED, { railcard: railcardName }),
  });
  const name = `${getDRCShortName(railcard, formatMessage)} ${formatMessage('homeScreen.widgets.drcActive.railcard')}`;
  const logoColour = railcard.railcardCode === DRC_TYPE.TSU ? colors.black : colors.white;

  return (
    <Row role="button" aria-label={name} aria-busy={isBusy} onPress={() => show(railcard)}>
      <Square style={{ backgroundColor: railcard.titleBgColor }}>
        <RailcardCircle width={30} height={30} color={logoColour} />
      </Square>
      <Name>{name}</Name>
      {isBusy ? (
        <ActivityIndicator size={15} color={semantic.icon.secondary} />
      ) : (
        <Caret width={15} height={15} />
      )}
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 60,
  paddingRight: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.s,
  overflow: 'hidden',
}));

const Square = styled.View({
  alignItems: 'center',
  alignSelf: 'stretch',
  justifyContent: 'center',
  width: 60,
});

const Name = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
