import { useSelector } from '@xstate/react';
import { useContext } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';

/** The service chosen for the outward journey, if any, and the direction being chosen now. */
export const useOutwardSelection = () => {
  const { pointToPointService } = useContext(PointToPointContext);
  const outboundService = useSelector(
    pointToPointService,
    (snapshot) => snapshot?.context.outboundService ?? undefined,
  );
  const direction = outboundService ? JourneyDirections.INWARD : JourneyDirections.OUTWARD;
  return { pointToPointService, outboundService, direction };
};
