import { useSelector as useMachine } from '@xstate/react';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import { getCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import { getJourneyPlanner } from '@/features/planner/journeyPlannerSelectors';
import type { Search } from '@/model/journeyPlan/Search';
import { onReconnect } from '@/platform/networkState';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { PointToPointContext } from './PointToPointContext';
import { initialState } from './pointToPointSetup';
import { createSearch, dropRailcards, getSearchEvent, isOver } from './searchRequest';
import { useListVisits } from './useListVisits';

/** Starts the planner's search when the screen opens, and controls it from there. */
export const useSearch = () => {
  const { pointToPointService } = useContext(PointToPointContext);
  const snapshot = useMachine(pointToPointService, (latest) => latest);
  const planner = useSelector(getJourneyPlanner);
  const { customerDRCs } = useSelector(getCustomerDRCs);
  const { customerId } = useSession();
  // Hides the results of an earlier visit until the new search has started.
  const [hasBegun, setHasBegun] = useState(false);

  const request = (asked = createSearch(planner, customerId)) => {
    const event = getSearchEvent(asked);
    if (event) pointToPointService?.send(event);
  };

  const startWith = (asked: Search) => {
    // After an order, the first reset only returns to the list.
    while (
      pointToPointService &&
      !pointToPointService.getSnapshot().matches('awaitingTicketType')
    ) {
      pointToPointService.send({ type: 'RESET_TICKET_TYPE' });
    }
    request(asked);
  };
  const startOver = (realTime = false) => startWith(createSearch(planner, customerId, realTime));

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

  // A railcard that turns out to have expired must not go on lowering prices. Whatever else changes in the form waits
  // for the next search.
  const isOrdering = current?.hasTag('orderLoading') ?? false;
  const isError = current?.hasTag('error') ?? false;
  const hasOrdered = Object.values(step).includes('orderSuccess');
  const isFormer = isOver(generalTicket, customerDRCs);
  const isOutdated =
    hasBegun && !(isOrdering || isError || hasOrdered) && search.railcards.some(isFormer);
  const renew = useEffectEvent(() => startWith(dropRailcards(search, isFormer)));
  useEffect(() => {
    if (isOutdated) renew();
  }, [isOutdated]);

  const fillEmptyList = useEffectEvent(() => {
    if (hasBegun && !services.getLastService(direction)) {
      pointToPointService?.send({
        type: isInward ? 'LATER_RETURN_REQUESTED' : 'LATER_REQUESTED',
        search,
      });
    }
  });
  useEffect(() => onReconnect(fillEmptyList), []);
  // Hears of the connection second, when an empty list is already being searched for.
  useListVisits();

  return {
    ...context,
    planner,
    direction,
    isInward,
    /** The machine's current state within the search for a single or return ticket. */
    singleStep: 'single' in step ? step.single : undefined,
    returnStep: 'return' in step ? step.return : undefined,
    isLoading: !hasBegun || snapshot?.hasTag('loading') === true,
    isOrdering,
    isError,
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
