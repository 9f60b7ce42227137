import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { RealTimeClassification } from '@/config/journeys';
import type { LegStop } from '@/model/journeyPlan/Leg';
import { getDuration } from '@/model/live/durations';
import type { LiveLegStation } from '@/model/live/records';
import { CallingPointsPage } from './CallingPointsPage';
import type { FutureCallingPointsParameters } from './callingPointsParameters';
import { useLegStops } from './useLegStops';

interface JourneyInfoCallingPointsFutureProps {
  navigation: { goBack: () => void };
  route: { params: FutureCallingPointsParameters };
}

const getTime = (stop?: LegStop) => stop?.time?.adjustedTime || stop?.time?.scheduledTime;

const getStation = (stop?: LegStop) =>
  ({ crs: stop?.station?.crs, ...stop?.station?.accessibilityData }) as LiveLegStation;

/** All stops of a planned train, on the day of travel or before. */
export const JourneyInfoCallingPointsFuture = ({
  navigation,
  route: { params },
}: JourneyInfoCallingPointsFutureProps) => {
  const { leg, realtimeClassification } = params;
  const { stops, readAt, isFailed } = useLegStops(params);
  if (!stops) {
    return isFailed ? <ScreenError /> : <ScreenLoading />;
  }
  const [origin] = leg.origin;
  const [destination] = leg.destination;
  return (
    <CallingPointsPage
      stops={stops}
      readAt={readAt}
      origin={getStation(origin)}
      destination={getStation(destination)}
      duration={getDuration(getTime(origin), getTime(destination))}
      operator={leg.serviceDetails?.toc}
      legMode={leg.serviceDetails?.mode}
      isLegCancelled={
        realtimeClassification === RealTimeClassification.CANCELLED || leg.isFullyCancelled()
      }
      onGoBackPressed={navigation.goBack}
    />
  );
};
