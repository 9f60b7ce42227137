import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { Screen } from '@/components/layout/Screen';
import { DraggableList } from '@/components/lists/DraggableList';
import { moveItem } from '@/components/lists/dragPlaces';
import { BaseText } from '@/components/text/BaseText';
import { AnalyticsContentTypes } from '@/config/analyticsNames';
import { HomeWidgets } from '@/config/home';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useQorbs } from '@/features/tickets/useQorbs';
import {
  removeTrackJourneyAction,
  selectIsTrackJourneyPinned,
} from '@/features/trackMyJourney/trackMyJourneySlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { setWidgetsOrder } from '../dashboardSlice';
import { mergeMissedValues } from '../mergeWidgetsOrder';
import { MoveButtons } from './MoveButtons';
import { useWidgetEntries } from './useWidgetEntries';
import { WidgetToggle } from './WidgetToggle';

/** Shows and hides the widgets of Home and changes their order, at once. */
export const EditDashboard = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { margins } = useTheme();
  const { customerId } = useSession();
  const { qorbs, isLoading } = useQorbs(customerId, useIsFocused());
  const isTracking = useSelector(selectIsTrackJourneyPinned);
  const { mixpanelTrackEvent, mixpanelSetProfileProperties } = useMixpanel();
  const entries = useWidgetEntries();
  // A guest has no tickets; their widget keeps its place until somebody signs in.
  const drawn = entries.filter(({ key }) => key !== HomeWidgets.Qorbs || Boolean(customerId));
  const keys = drawn.map(({ key }) => key);
  useFocusEffect(
    useCallback(() => {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.HOME_SCREEN_SETTINGS_VIEWED);
    }, [mixpanelTrackEvent]),
  );

  const reorder = (moved: readonly string[]) => {
    const left = [...moved];
    const order = entries.map(({ key }) => (keys.includes(key) && left.shift()) || key);
    dispatch(setWidgetsOrder(mergeMissedValues(order)));
  };
  const press = ({ key, shown, event, toggle }: (typeof entries)[number]) => {
    if (event) {
      sendEvent(AnalyticsContentTypes.DASHBOARD, event, !shown);
    }
    mixpanelSetProfileProperties(`${MIXPANEL_PROPERTY.WIDGET}-${key}`, !shown);
    if (key === HomeWidgets.TMJ && isTracking) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_STOP_TRACKING);
      dispatch(removeTrackJourneyAction());
    }
    dispatch(toggle());
  };

  return (
    <Screen
      title={formatMessage('configureHomeScreen.title')}
      titleSRLabel={formatMessage('configureHomeScreen.sr.title')}
      goBackSRLabel={formatMessage('configureHomeScreen.sr.goBack')}
      hasOwnScroll
    >
      <Subtitle aria-hidden>{formatMessage('configureHomeScreen.subTitle')}</Subtitle>
      <DraggableList
        items={keys}
        gap={margins.sm}
        onMoved={reorder}
        renderItem={(key, drag) => {
          const place = keys.indexOf(key);
          const entry = drawn[place];
          const hasNoQorbs = key === HomeWidgets.Qorbs && !isLoading && qorbs.length === 0;
          return (
            entry && (
              <Row>
                <ToggleArea>
                  <WidgetToggle
                    label={entry.label}
                    shown={entry.shown}
                    onPress={() => press(entry)}
                    drag={drag}
                    additionalTextId={
                      hasNoQorbs ? 'configureHomeScreen.widget.qorbs.subtext' : undefined
                    }
                  />
                </ToggleArea>
                <MoveButtons
                  label={entry.label}
                  isFirst={place === 0}
                  isLast={place === keys.length - 1}
                  onMove={(by) => reorder(moveItem(keys, place, place + by))}
                />
              </Row>
            )
          );
        }}
      />
    </Screen>
  );
};

const Subtitle = styled(BaseText)(({ theme }) => ({
  paddingHorizontal: theme.paddings.md,
  paddingBottom: theme.paddings.md,
  color: theme.semantic.text.secondary,
  fontSize: 18,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingLeft: theme.paddings.md,
  paddingRight: theme.paddings.xs,
}));

const ToggleArea = styled.View({ flex: 1 });
