import { useIsFocused } from '@react-navigation/native';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ServiceTime } from '@/model/ServiceTime';
import { useTask } from '@/services/tasks/useTask';
import { useSelector } from '@/store/hooks';
import { Chevron } from '@/theme/icons/controls';
import { LocationOutline } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { selectTMJHistory } from '../trackMyJourneySlice';
import { ArrivedInfo } from './ArrivedInfo';
import { RefreshInfo } from './RefreshInfo';
import { TimeInfo } from './TimeInfo';
import { TrackingCard } from './TrackingCard';
import { useEndAfterArrival } from './useEndAfterArrival';
import { useTrackedJourney } from './useTrackedJourney';

interface TrackMyJourneyPinnedProps {
  onPress: (ride: ReturnType<typeof useTrackedJourney>['ride']) => void;
}

/** The tracked train: when it arrives, that it has arrived, or what was known last. */
export const TrackMyJourneyPinned = ({ onPress }: TrackMyJourneyPinnedProps) => {
  const { icon } = useTheme().semantic;
  const isFocused = useIsFocused();
  const history = useSelector(selectTMJHistory);
  const { ride, arrived, row, isLoading, error, readAgain } = useTrackedJourney();
  // A failure stays on the card.
  const { run: update, isRunning: isUpdating } = useTask(readAgain, { onFailed: () => {} });
  useEndAfterArrival();

  if (isLoading || isUpdating) {
    return (
      <TrackingCard>
        <LoadingIndicator />
      </TrackingCard>
    );
  }
  const isOld = !arrived && error !== undefined;
  return (
    <TrackingCard>
      <Journey role="button" onPress={() => onPress(ride)}>
        <LocationOutline width={14} height={14} color={icon.primary} />
        {arrived ? (
          <ArrivedInfo arrived={arrived} />
        ) : (
          <TimeInfo
            row={isOld ? history?.stationInfo : row}
            isLive={!isOld}
            isFocused={isFocused}
          />
        )}
        <Chevron width={24} height={24} color={icon.secondary} />
      </Journey>
      {!isOld && !arrived && history && (
        <LiveDataAge readAt={ServiceTime.fromTimestamp(history.lastUpdated).getISOString()} />
      )}
      {isOld && <RefreshInfo timestamp={history?.lastUpdated} onUpdate={update} />}
    </TrackingCard>
  );
};

const Journey = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));
