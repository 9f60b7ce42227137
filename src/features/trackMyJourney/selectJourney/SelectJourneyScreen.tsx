import { useEffect, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LocationAlert } from '@/components/stations/LocationAlert';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { styled } from '@/theme/styled';
import type { TrackMyJourneyParameters } from '../callingPoints/followedTrainParameters';
import { GeolocationError } from '../detection/errors';
import { useTMJGeolocation } from '../detection/useTMJGeolocation';
import { useTrains } from '../detection/useTrains';
import { ErrorComponent } from '../status/ErrorComponent';
import { LoadingSkeleton } from '../status/LoadingSkeleton';
import { NotFoundData } from '../status/NotFoundData';
import { GeneralText } from '../trainTexts';
import { DeveloperPanel } from './DeveloperPanel';
import { PickJourneyCard } from './PickJourneyCard';

type Parameters = TrackMyJourneyParameters;

interface SelectJourneyScreenProps {
  navigation: {
    setOptions: (options: { headerTitle: string }) => void;
    navigate: (
      name: typeof Routes.TMJ_SELECT_DESTINATION,
      params: Parameters[typeof Routes.TMJ_SELECT_DESTINATION],
    ) => void;
  };
  route: { params: Parameters[typeof Routes.TMJ_SELECT_JOURNEY] };
}

/** After so many long presses on "Try again", a developer can choose the position. */
const PRESSES_FOR_PANEL = 5;
const noListener = () => {};

/** Offers the trains that run where the phone is. */
export const SelectJourneyScreen = ({ navigation, route }: SelectJourneyScreenProps) => {
  const { latitude, longitude, accuracy } = route.params.location;
  const formatMessage = useFormatMessage();
  const { environmentType } = useConfig();
  const { mixpanelTrackEvent } = useMixpanel();
  const { trains, getTrains, ...detection } = useTrains();
  const phone = useTMJGeolocation(noListener, { lat: latitude, lon: longitude, accuracy });
  const [longPresses, setLongPresses] = useState(0);
  const position = phone.location.data;
  const isBusy = detection.isLoading || phone.isLocating;
  const isFailed = detection.isError || phone.location.isError;

  useEffect(() => {
    if (position) {
      getTrains(position);
    }
  }, [position, getTrains]);

  const hasNoTrains = !detection.isError && trains.length === 0;
  const getTitle = (): MessageId => {
    if (isBusy) {
      return 'trackMyJourney.selectJourney.title.searchingInProgress';
    }
    return hasNoTrains
      ? 'trackMyJourney.selectJourney.title.noTrains'
      : 'trackMyJourney.selectJourney.title';
  };
  const title = formatMessage(getTitle());
  useEffect(() => navigation.setOptions({ headerTitle: title }), [navigation, title]);

  const resultCount = detection.isError ? 0 : trains.length;
  useEffect(() => {
    if (!detection.isLoading) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_RESULTS_VIEWED, {
        search_results_count: resultCount,
      });
    }
  }, [detection.isLoading, resultCount, mixpanelTrackEvent]);

  const failure = !isBusy && (isFailed || hasNoTrains);
  useEffect(() => {
    if (failure) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_ERROR_SCREEN, { screen_title: title });
    }
  }, [failure, title, mixpanelTrackEvent]);

  const retry = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_RETRY);
    phone.requestLocation();
  };

  const renderContent = () => {
    if (isBusy) {
      return <LoadingSkeleton numberOfItems={4} />;
    }
    if (isFailed) {
      return (
        <ErrorComponent
          error={detection.error ?? new GeolocationError('Error')}
          onRetry={retry}
          onLongPress={() => setLongPresses((count) => count + 1)}
        />
      );
    }
    if (trains.length === 0) {
      return <NotFoundData onRetry={retry} />;
    }
    return (
      <Trains>
        {trains.map((train, index) => (
          <PickJourneyCard
            key={train.rid}
            train={train}
            onPress={() =>
              mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_JOURNEY_SELECTED, {
                list_position: index + 1,
              })
            }
            onSelect={(trainId, lastStation) =>
              navigation.navigate(Routes.TMJ_SELECT_DESTINATION, { trainId, lastStation })
            }
          />
        ))}
        <Question>{formatMessage('trackMyJourney.selectJourney.noJourneys')}</Question>
        <PrimaryButton onPress={retry}>{formatMessage('trackMyJourney.tryAgain')}</PrimaryButton>
      </Trains>
    );
  };

  return (
    <Screen>
      {environmentType === 'DEV' && longPresses >= PRESSES_FOR_PANEL && (
        <DeveloperPanel position={position} onSetCoordinates={phone.setCoordinates} />
      )}
      {renderContent()}
      <LocationAlert
        isVisible={phone.isPermissionModalVisible}
        onClose={phone.handleLocationErrorModalDismiss}
      />
    </Screen>
  );
};

const Screen = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

const Trains = styled.ScrollView.attrs(({ theme }) => ({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { rowGap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });

const Question = styled(GeneralText)({ textAlign: 'center' });
