/*
 * Provides the handlers of the two search buttons. Each one reports the press, brings outdated
 * choices up to date in the store and, if no error stands in the way, records the search and opens
 * the results. The store is updated before navigating, so the results screen finds the renewed
 * choices there.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { EventsBranch } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { getNowDate } from '@/model/londonTime';
import { useSession } from '@/services/session/useSession';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useDispatch, useSelector } from '@/store/hooks';
import { setOutboundDate, setSeasonFlexiStartDate } from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { removeFormerFavourite } from './favouriteRailcard';
import { isNowOrInThePast, isTodayOrInThePast } from './londonDates';
import { renewSeasonSearch } from './renewSearch';
import { getAttributionSearch, getJourneySearch } from './searchRecords';

type TicketSearchProps = {
  /** Called first on every press, even if something is missing. */
  onFindTickets: () => void;
  stationError: boolean;
  /** Whether a single or return search has an error. */
  ticketError: boolean;
};

/** Starts either search with the choices made so far, unless something is missing. */
export const useTicketSearch = ({
  onFindTickets,
  stationError,
  ticketError,
}: TicketSearchProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const { customerId } = useSession();
  const { logFBEventJourneySearch, sendBranchCustomEvent, sendBranchSearchEvent } = useAnalytics();
  const planner = useSelector(getJourneyPlanner);

  const openResults = () => {
    // The planner is the one from the last render, so actions dispatched earlier in the same press
    // do not show in these events.
    const search = getAttributionSearch(planner, customerId);
    logFBEventJourneySearch(getJourneySearch(planner));
    sendBranchCustomEvent(EventsBranch.SEARCH_FOR_TICKETS, search.customData);
    sendBranchSearchEvent(search);
    navigation.navigate(Routes.PLAN_RESULTS);
  };

  return {
    onFindTimesSubmit: () => {
      onFindTickets();
      removeFormerFavourite();
      // The time counts here: a departure at 09:15 is moved to now when the button is pressed at
      // 09:20, and is no longer an arrival time.
      if (isNowOrInThePast(planner.generalTicket.outboundDate.selectedDate)) {
        dispatch(setOutboundDate({ selectedDate: getNowDate(), isArriveBy: false }));
      }
      // Errors hold back only the results; the updates above have been made by then.
      if (!stationError && !ticketError) {
        openResults();
      }
    },
    onFindSeasonTicketsSubmit: () => {
      onFindTickets();
      renewSeasonSearch();
      // renewSeasonSearch replaces only a start before today. This check includes today, so a
      // start at midnight today also becomes the current time.
      if (isTodayOrInThePast(planner.seasonFlexiTicket.startDate.selectedDate)) {
        dispatch(setSeasonFlexiStartDate({ selectedDate: getNowDate() }));
      }
      // ticketError plays no part, as it concerns the other kinds of search.
      if (!stationError) {
        openResults();
      }
    },
  };
};
