import { useState } from 'react';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { RealTimeClassification } from '@/config/journeys';
import { getDuration } from '@/model/live/durations';
import { useDeparturesService } from '../useDeparturesService';
import { CallingPointsPage } from './CallingPointsPage';
import type { CallingPointsParameters } from './callingPointsParameters';

interface CommonJourneyCallingPointsProps {
  navigation: { goBack: () => void };
  route: { params: CallingPointsParameters };
}

/** All stops of the train of one leg, and the train on its way. */
export const CommonJourneyCallingPoints = ({
  navigation,
  route: { params },
}: CommonJourneyCallingPointsProps) => {
  const { leg, serviceId, realtimeClassification } = params;
  const { board, alight, scheduledTime, realTime, operator, mode } = leg;
  const { departureService, departureServiceReadAt, departureServiceError } = useDeparturesService(
    serviceId,
    [board?.crs, alight?.crs, scheduledTime?.departure, serviceId].join(''),
  );
  const [shown, setShown] = useState(departureService);
  // An answer without stops does not replace those on the screen.
  if (departureService !== shown && departureService?.locations?.length) {
    setShown(departureService);
  }

  if (!shown?.locations?.length) {
    return departureServiceError ? <ScreenError /> : <ScreenLoading />;
  }
  return (
    <CallingPointsPage
      stops={shown.locations}
      readAt={departureServiceReadAt}
      origin={board}
      destination={alight}
      duration={getDuration(
        realTime?.departure || scheduledTime?.departure,
        realTime?.arrival || scheduledTime?.arrival,
      )}
      operator={operator}
      legMode={mode}
      isLegCancelled={realtimeClassification === RealTimeClassification.CANCELLED}
      onGoBackPressed={navigation.goBack}
    />
  );
};
