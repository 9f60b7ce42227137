import { useEffect, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LiveTabs } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveCallingPoint } from '@/model/live/records';
import { showSystemAlert } from '@/platform/systemAlert';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { styled } from '@/theme/styled';
import type { TrackMyJourneyParameters } from '../callingPoints/followedTrainParameters';
import { ErrorComponent } from '../status/ErrorComponent';
import { LoadingSkeleton } from '../status/LoadingSkeleton';
import { NotFoundData } from '../status/NotFoundData';
import { DestinationItem } from './DestinationItem';
import { useTrainRID } from './useTrainRID';

type Parameters = TrackMyJourneyParameters;

interface SelectDestinationScreenProps {
  navigation: {
    navigate: (
      name: typeof Routes.TMJ_CALLING_POINTS,
      params: Parameters[typeof Routes.TMJ_CALLING_POINTS],
    ) => void;
  };
  route: { params: Parameters[typeof Routes.TMJ_SELECT_DESTINATION] };
}

const pickPlace = ({ crs, locationName }: LiveCallingPoint) => ({ crs, locationName });

/** Asks where on the way of the train the customer gets off. */
export const SelectDestinationScreen = ({
  navigation,
  route: {
    params: { trainId, lastStation },
  },
}: SelectDestinationScreenProps) => {
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  const [isLoadWholeJourney, setIsLoadWholeJourney] = useState(false);
  const { futureDepartures, isLoading, isError, error, refetch } = useTrainRID(
    trainId,
    isLoadWholeJourney,
  );
  const isFailed = !isLoading && isError;
  const title = formatMessage('trackMyJourney.selectDestination.title');

  useEffect(() => {
    if (isFailed) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_ERROR_SCREEN, { screen_title: title });
    }
  }, [isFailed, title, mixpanelTrackEvent]);

  const select = (stop: LiveCallingPoint) => {
    if (!trainId || !stop.crs) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.unknown'));
      return;
    }
    navigation.navigate(Routes.TMJ_CALLING_POINTS, {
      departure: {
        id: trainId,
        origin: pickPlace(lastStation),
        destination: pickPlace(stop),
        isCanceled: false,
      },
      stationFromCRS: lastStation.crs,
      stationToCRS: stop.crs,
      activeTab: LiveTabs.ARRIVALS,
      isTracking: true,
      isSharing: true,
      isPartiallyVisible: !isLoadWholeJourney,
    });
  };

  const firstServed = futureDepartures.findIndex(({ isCancelled }) => !isCancelled);

  const renderContent = () => {
    if (isLoading) {
      return <LoadingSkeleton numberOfItems={4} />;
    }
    if (isFailed) {
      return <ErrorComponent error={error} onRetry={refetch} />;
    }
    return futureDepartures.length === 0 ? (
      <NotFoundData onRetry={refetch} />
    ) : (
      <Stops>
        {futureDepartures.map((stop, index) => (
          <DestinationItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a train may call twice at a station.
            key={`${stop.crs}-${index}`}
            stop={stop}
            index={index}
            isStart={index === firstServed && stop.crs === lastStation.crs}
            onSelect={select}
          />
        ))}
        {!isLoadWholeJourney && (
          <PrimaryButton
            onPress={() => {
              setIsLoadWholeJourney(true);
              refetch();
            }}
          >
            {formatMessage('trackMyJourney.selectDestination.loadWholeJourney')}
          </PrimaryButton>
        )}
      </Stops>
    );
  };
  return <Screen>{renderContent()}</Screen>;
};

const Screen = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

const Stops = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { rowGap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });
