import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { CALLING_POINTS_FLOW_NAME } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { FirebaseRemoteConfig } from '@/config/remoteConfig';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useFirebaseRemoteConfig } from '@/services/remoteConfig';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { ShareJourney } from '../sharing/ShareJourney';
import { stopTrackingAndLeave, trackRide } from '../tracking';
import { selectIsTrackJourneyPinned, selectTrainRID } from '../trackMyJourneySlice';
import type { FollowedTrainParameters } from './followedTrainParameters';
import { PinnedTrackMyJourneyActionButton } from './PinnedTrackMyJourneyActionButton';
import type { useFollowedTrain } from './useFollowedTrain';
import type { RideDetails } from './useRideDetails';

interface TrackingControlsProps {
  params: FollowedTrainParameters;
  train: ReturnType<typeof useFollowedTrain>;
  details: RideDetails;
  flowName: CALLING_POINTS_FLOW_NAME;
}

/** Pins the train to Home, or ends that, and shares it. */
export const TrackingControls = ({
  params: { departure: train, isTracking = false, isSharing = false },
  train: { service, ride, departureRow, destinationRow, readAt },
  details,
  flowName,
}: TrackingControlsProps) => {
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  const isTracked = useSelector(selectIsTrackJourneyPinned);
  const trackedId = useSelector(selectTrainRID);
  const isEnabled = useFirebaseRemoteConfig(FirebaseRemoteConfig.ENABLE_TMJ_FF);
  const journeyState = formatMessage(details.statusMessage);
  const { departure, arrival, isOver } = details;
  const findStop = (end: { crs?: string }) =>
    service?.locations?.findLast(({ crs }) => crs === end.crs);

  const pin = () => {
    if (!destinationRow) {
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage('trackMyJourney.selectJourney.error.httpError.description'),
      );
      return;
    }
    mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_JOURNEY_PINNED, {
      origin: departure.name,
      destination: arrival.name,
      outbound_datetime: departureRow?.std,
      journey_state: journeyState,
      feature_origin: flowName,
    });
    trackRide(ride, destinationRow, readAt);
  };

  return (
    <Controls>
      {isTracking && isTracked && (
        <PinnedTrackMyJourneyActionButton
          isAlreadyPinnedCurrentTrain={trackedId === ride.trainId}
          isEnabledTrackMyJourney={isEnabled}
          isDisabled={isOver}
          pinTrackJourney={pin}
          unpinTrackJourney={stopTrackingAndLeave}
        />
      )}
      {isTracking && !isTracked && isEnabled && (
        <PrimaryButton disabled={isOver} onPress={pin} testId="PIN_TMJ">
          {formatMessage('trackMyJourney.pinButton.title')}
        </PrimaryButton>
      )}
      {isSharing && isEnabled && (
        <ShareJourney
          ride={ride}
          shareLinkMixpanelProperties={{
            originName: findStop(train.origin)?.locationName ?? '',
            destinationName: findStop(train.destination)?.locationName ?? '',
            outboundDateTime: findStop(train.origin)?.std ?? '',
            journeyState,
          }}
        />
      )}
    </Controls>
  );
};

const Controls = styled.View(({ theme }) => ({ rowGap: theme.margins.md }));
