import { useSelector as useMachine } from '@xstate/react';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import { getJourneyPlanner } from '@/features/planner/journeyPlannerSelectors';
import { onReconnect } from '@/platform/networkState';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { PointToPointContext } from './PointToPointContext';
import { initialState } from './pointToPointSetup';
import { createSearch, getSearchEvent } from './searchRequest';

/** Starts the planner's search when the screen opens, and controls it from there. */
export const useSearch = () => {
  const { pointToPointService } = useContext(PointToPointContext);
  const snapshot = useMachine(pointToPointService, (latest) => latest);
  const planner = useSelector(getJourneyPlanner);
  const { customerId } = useSession();
  // Hides the results of an earlier visit until the new search has started.
  const [hasBegun, setHasBegun] = useState(false);

  const request = (realTime = false) => {
    const event = getSearchEvent(createSearch(planner, customerId, realTime));
    if (event) pointToPointService?.send(event);
  };

  const startOver = (realTime = false) => {
    // After an order, the first reset only returns to the list.
    while (
      pointToPointService &&
      !pointToPointService.getSnapshot().matches('awaitingTicketType')
    ) {
      pointToPointService.send({ type: 'RESET_TICKET_TYPE' });
    }
    request(realTime);
  };

  const { ticketType, generalTicket } = planner;
  const begin = useEffectEvent(() => {
    startOver();
    setHasBegun(true);
  });
  const searchAgain = useEffectEvent(() => request());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another ticket type is another search
  useLayoutEffect(() => begin(), [ticketType]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: taken by a search that has not begun
  useLayoutEffect(() => searchAgain(), [generalTicket]);

  const context = snapshot?.context ?? initialState;
  const { search, services, outboundService } = context;
  // An order that ended after the customer had left the results must not open the delivery step.
  const current = hasBegun ? snapshot : undefined;
  const step = typeof current?.value === 'object' ? current.value : {};
  const isInward = outboundService !== null;
  const direction = isInward ? JourneyDirections.INWARD : JourneyDirections.OUTWARD;

  const fillEmptyList = useEffectEvent(() => {
    if (hasBegun && !services.getLastService(direction)) {
      pointToPointService?.send({
        type: isInward ? 'LATER_RETURN_REQUESTED' : 'LATER_REQUESTED',
        search,
      });
    }
  });
  useEffect(() => onReconnect(fillEmptyList), []);

  return {
    ...context,
    planner,
    direction,
    isInward,
    /** The machine's current state within the search for a single or return ticket. */
    singleStep: 'single' in step ? step.single : undefined,
    returnStep: 'return' in step ? step.return : undefined,
    isLoading: !hasBegun || snapshot?.hasTag('loading') === true,
    isOrdering: current?.hasTag('orderLoading') ?? false,
    isError: current?.hasTag('error') ?? false,
    startOver,

    searchEarlier: () =>
      pointToPointService?.send({
        type: isInward ? 'EARLIER_RETURN_REQUESTED' : 'EARLIER_REQUESTED',
        search: search.searchEarlier(services, direction),
      }),

    /** Returns false if later outward journeys would overlap with the return journey. */
    searchLater: () => {
      const later = search.searchLater(services, direction);
      const isValid = later.isValid();
      pointToPointService?.send(
        isValid
          ? { type: isInward ? 'LATER_RETURN_REQUESTED' : 'LATER_REQUESTED', search: later }
          : { type: 'LATER_UNAVAILABLE' },
      );
      return isValid;
    },

    searchRealTime: (realTime: boolean) =>
      pointToPointService?.send({
        type: 'REALTIME_REQUESTED',
        search: search.searchRealTime(realTime),
      }),

    finishOrder: () => pointToPointService?.send({ type: 'RESET_TICKET_TYPE' }),
    dismissError: () => pointToPointService?.send({ type: 'ORDER_DISMISS_ERROR' }),
  };
};

export type SearchState = ReturnType<typeof useSearch>;
