import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { ToggleBar } from '@/components/buttons/ToggleBar';
import { Badge } from '@/components/layout/Badge';
import { Card } from '@/components/layout/WidgetCard';
import { useStations } from '@/components/stations/useStations';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BodyText } from '@/components/text/presets';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { useConfig } from '@/config/Config';
import { BEST_FARE_FINDER_DEFAULT_NLC } from '@/config/home';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { StationTypes } from '@/config/stations';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate } from '@/services/navigation';
import { getConfig } from '@/services/settings/settingsSlice';
import { setPurchaseTicketTrigger } from '@/services/telemetry/analyticsSlice';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';
import { getDashboard } from '../dashboardSlice';
import { BestFareCollapsibleItem } from './BestFareCollapsibleItem';
import { FareOrigin } from './FareOrigin';
import { useBestFares } from './useBestFares';
import { useBestFaresOrigin } from './useBestFaresOrigin';

const USUAL_COUNT = 4;

/** Cheap trips from a station that the customer chooses. */
export const BestFareFinderWidget = ({ stayOpen = false }: { stayOpen?: boolean }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { mixpanelTrackEvent } = useMixpanel();
  const { collapsibleAnimationDuration } = useConfig();
  const { showBestFareFinderWidget } = useSelector(getDashboard);
  const { defaultNLC = BEST_FARE_FINDER_DEFAULT_NLC, defaultNumberOfResults = USUAL_COUNT } =
    useSelector(getConfig).bestFareFinder ?? {};
  const [origin, chooseOrigin] = useBestFaresOrigin(defaultNLC);
  const { data: fares, error } = useBestFares(origin, defaultNumberOfResults);
  const { stations, isLoading } = useStations('', false, true, StationTypes.ORIGIN, true);
  const [isOpen, setIsOpen] = useState(stayOpen);
  if (!showBestFareFinderWidget) {
    return null;
  }

  const findStation = (nlc?: string) => stations?.find((station) => station.nlc === nlc);
  const changeOrigin = ({ nlc, name }: StationRecord) => {
    if (nlc && findStation(nlc)?.operatedByBrand) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.BFF_STATION_UPDATE, { origin: name });
      chooseOrigin(nlc);
    } else {
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage('bestFareFinderWidget.notInNetwork', { station: name }),
      );
    }
  };
  const toggle = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.BFF_SHOW_MORE, { action: isOpen ? 'less' : 'more' });
    LayoutAnimation.configureNext(
      LayoutAnimation.create(collapsibleAnimationDuration, 'easeInEaseOut', 'opacity'),
    );
    setIsOpen(!isOpen);
  };
  const handleBuyNowPress = (from: string, to: string) => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.BFF_BUY_NOW);
    dispatch(setPurchaseTicketTrigger(AnalyticsPurchaseTrigger.BEST_FARE_FINDER));
    const params = { origin: from, destination: to, isBestFareFinder: true };
    navigate(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER, params });
  };

  const renderFares = () => {
    if (error) {
      return <BodyText>{formatMessage('bestFareFinderWidget.error')}</BodyText>;
    }
    if (!fares || isLoading) {
      return <LoadingIndicator />;
    }
    return (
      <>
        {fares.slice(0, isOpen ? undefined : 1).map((fare) => (
          <BestFareCollapsibleItem
            key={fare.destination}
            {...fare}
            destinationName={findStation(fare.destination)?.name}
            handleBuyNowPress={handleBuyNowPress}
          />
        ))}
        {fares.length > 1 && (
          <ToggleBar
            label={formatMessage('bestFareFinderCollapsible.toggleCollapsibleButton', {
              toggled: isOpen,
            })}
            isOpen={isOpen}
            onPress={toggle}
          />
        )}
      </>
    );
  };
  return (
    <Card testID="BestFareFinderWidget">
      <Badge
        variant="positive"
        label={formatMessage('bestFareFinderWidget.bestAvailableFares')}
        fontSize={14}
        size={26}
      />
      <FareOrigin
        name={findStation(origin)?.name}
        isLoading={isLoading}
        onSelectStation={changeOrigin}
      />
      {renderFares()}
    </Card>
  );
};
