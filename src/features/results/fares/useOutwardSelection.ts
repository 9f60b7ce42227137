import { useSelector } from '@xstate/react';
import { useContext } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';

/** What was chosen for the way out, if it was, and for which way the services are now listed. */
export const useOutwardSelection = () => {
  const { pointToPointService } = useContext(PointToPointContext);
  const outboundService = useSelector(
    pointToPointService,
    (snapshot) => snapshot?.context.outboundService ?? undefined,
  );
  const direction = outboundService ? JourneyDirections.INWARD : JourneyDirections.OUTWARD;
  return { pointToPointService, outboundService, direction };
};
