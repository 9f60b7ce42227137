import { useActorRef } from '@xstate/react';
import { type PropsWithChildren, useMemo } from 'react';
import { DeliveryContext } from '@/features/delivery/DeliveryContext';
import { deliveryMachine } from '@/features/delivery/deliveryMachine';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { pointToPointMachine } from '@/features/results/search/pointToPointMachine';

/**
 * Stands around the screens of the Plan tab, from the search to the paid order: what they share runs for
 * as long as the tab's stack exists, whichever tab is open.
 */
export const PlanStack = ({ children }: PropsWithChildren) => {
  const pointToPointService = useActorRef(pointToPointMachine);
  const pointToPoint = useMemo(() => ({ pointToPointService }), [pointToPointService]);
  const deliveryService = useActorRef(deliveryMachine);
  const delivery = useMemo(() => ({ deliveryService }), [deliveryService]);
  return (
    <PointToPointContext value={pointToPoint}>
      <DeliveryContext value={delivery}>{children}</DeliveryContext>
    </PointToPointContext>
  );
};
