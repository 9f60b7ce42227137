import { BodyText } from '@/components/text/presets';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { isFlexiSeason } from '@/features/tickets/cards/qorbActions';
import { useQorbsDetails } from '@/features/tickets/useQorbsDetails';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate } from '@/services/navigation';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Caret } from '@/theme/icons/controls';
import { QorbWidgetItem } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Shows the ticket's barcode, or leads to where a pass can be activated. */
export const QorbItem = ({ item }: { item: QorbRecord }) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { mixpanelTrackEvent } = useMixpanel();
  const details = useQorbsDetails(item);
  const { ticketTypeName, isFlexiActivated, getIsFlexiActivated } = details;

  const open = () => {
    sendEvent(AnalyticsContentTypes.QORB, EventsAnalytics.QORB_DASHBOARD_SURFACED);
    if (isFlexiSeason(details) && !isFlexiActivated) {
      navigate(Routes.TICKETS, { screen: Routes.ACTIVE_TICKETS_TAB });
    } else if (isFlexiSeason(details) && !getIsFlexiActivated()) {
      showSystemAlert('', formatMessage('qorbs.ticketItem.flexiExpired'));
    } else {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.HOME_WIDGET_QORB_VIEWED);
      navigate(Routes.QORB_COUPON_PRESENTATION, { ticket: item, ticketTypeName });
    }
  };
  return (
    <Row role="button" testID={`QORBS_WIDGET_ITEM_TEST_ID_${item.id}`} onPress={open}>
      <Square>
        <QorbWidgetItem width={30} height={30} color={icon.white} />
      </Square>
      <Stations>
        <Name>{item.origin?.name}</Name>
        <BodyText>
          {formatMessage('qorbs.to').trimStart()}
          <Name>{item.destination?.name}</Name>
        </BodyText>
      </Stations>
      <Caret width={15} height={15} />
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  paddingRight: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.s,
  overflow: 'hidden',
}));

const Square = styled.View(({ theme }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: 60,
  minHeight: 60,
  alignSelf: 'stretch',
  backgroundColor: theme.semantic.background.primary,
}));

const Stations = styled.View({ flex: 1 });

const Name = styled(BodyText)({ fontWeight: 700 });
