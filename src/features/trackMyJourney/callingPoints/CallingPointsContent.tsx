import { useCallback, useMemo } from 'react';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { type CALLING_POINTS_FLOW_NAME, LiveTabs } from '@/config/liveBoards';
import { useCallingPointsTrain } from '@/features/commonJourneys/callingPoints/useCallingPointsTrain';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveCallingPoint } from '@/model/live/records';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { stopTrackingAndLeave } from '../tracking';
import { selectIsTrackJourneyPinned, selectTrainRID } from '../trackMyJourneySlice';
import { CallingPointsFooter } from './CallingPointsFooter';
import { CallingPointsListWithSplitStations } from './CallingPointsListWithSplitStations';
import type { FollowedTrainParameters } from './followedTrainParameters';
import { Summary } from './Summary';
import { TrackingControls } from './TrackingControls';
import { TrainUnavailable } from './TrainUnavailable';
import { findSplitStations } from './trainHalves';
import type { useFollowedTrain } from './useFollowedTrain';
import { useRideDetails } from './useRideDetails';

type FollowedTrain = ReturnType<typeof useFollowedTrain>;

interface CallingPointsContentProps {
  params: FollowedTrainParameters;
  train: FollowedTrain;
  isSwitching: boolean;
  flowName: CALLING_POINTS_FLOW_NAME;
  onSplitPress: (serviceId: string) => void;
}

export const CallingPointsContent = (props: CallingPointsContentProps) => {
  const { params, train, isSwitching } = props;
  if (isSwitching || train.isLoading) {
    return <Loading params={params} />;
  }
  // The marker starts anew with the stops of another train.
  return train.stops.length ? (
    <>
      <Age>
        <LiveDataAge readAt={train.readAt} />
      </Age>
      <Stops key={train.halves.own.id} {...props} />
    </>
  ) : (
    <TrainUnavailable error={train.error} onRetry={train.readAgain}>
      <StopTracking params={params} />
    </TrainUnavailable>
  );
};

type AskedTrain = Pick<CallingPointsContentProps, 'params'>;

const Loading = ({ params }: AskedTrain) => (
  <>
    <ScreenLoading />
    <StopTracking params={params} />
  </>
);

/** For when the stops of the tracked train are not there. */
const StopTracking = ({ params: { departure, isTracking } }: AskedTrain) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  const isTracked = useSelector(selectIsTrackJourneyPinned);
  const trackedId = useSelector(selectTrainRID);
  return isTracking && isTracked && trackedId === departure.id ? (
    <ButtonSpace>
      <OutlinedButton labelColor={text.notice} onPress={stopTrackingAndLeave} testId="UNPIN_TMJ">
        {formatMessage('trackMyJourney.selectJourney.stopTracking')}
      </OutlinedButton>
    </ButtonSpace>
  ) : null;
};

const Stops = ({ params, train, flowName, onSplitPress }: CallingPointsContentProps) => {
  const { departure, activeTab, stationFromCRS, stationToCRS } = params;
  const { stops, departureRow, arrivalRow, service, halves } = train;
  const ride = useRideDetails(departureRow, arrivalRow);
  const { trainNode, isTrainVisible, ...marker } = useCallingPointsTrain(stops, {
    originCrs: stationFromCRS,
    destinationCrs: stationToCRS,
  });
  const splitStations = useMemo(
    () => findSplitStations(stops, halves, departureRow),
    [stops, halves, departureRow],
  );
  const getSplitStation = useCallback(
    (stop: LiveCallingPoint) => splitStations.get(stop),
    [splitStations],
  );
  const isDepartures = activeTab === LiveTabs.DEPARTURES;
  return (
    <CallingPointsListWithSplitStations
      {...marker}
      callingPoints={stops}
      originCrs={departureRow?.crs}
      destinationCrs={arrivalRow?.crs}
      useDepartedTime={isDepartures}
      trainNode={departure.isCancelled ? null : trainNode}
      getSplitStation={getSplitStation}
      onSplitPress={onSplitPress}
      headerNode={<Summary ride={ride} train={departure} operator={service?.operator} />}
      footerNode={
        <CallingPointsFooter
          train={departure}
          avgLoading={(isDepartures ? departureRow : arrivalRow)?.avgLoading}
          bulletin={service?.bulletin}
        />
      }
      sharingSection={
        <TrackingControls params={params} train={train} details={ride} flowName={flowName} />
      }
    />
  );
};

/** Does not scroll away with the stops. */
const Age = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));

const ButtonSpace = styled.View(({ theme }) => ({ padding: theme.paddings.md }));
