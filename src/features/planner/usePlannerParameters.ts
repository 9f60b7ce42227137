import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type RefObject, useCallback, useEffect, useEffectEvent } from 'react';
import { TicketTypes } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { useDispatch, useSelector } from '@/store/hooks';
import { removeStationViaAvoid, setTicketType } from './journeyPlannerOperations';
import { getJourneyPlanner } from './journeyPlannerSelectors';
import { readTicketType } from './journeyPlanParams';
import { setLinkStations } from './linkStations';
import type { PlanParameters } from './planParameters';
import type { TicketTypesTabsHandle } from './tabs/TicketTypesTabs';
import { useApplyJourneyPlanParams } from './useApplyJourneyPlanParams';

export type PlannerScreenProps = NativeStackScreenProps<
  PlanParameters,
  typeof Routes.PLAN_JOURNEY_PLANNER
>;

const noStations = {
  origin: undefined,
  destination: undefined,
  section: undefined,
  departDateTime: undefined,
};

/** Fills the form from the route's parameters. Each of them applies once. */
export const usePlannerParameters = (
  { route, navigation }: PlannerScreenProps,
  tabs: RefObject<TicketTypesTabsHandle | null>,
) => {
  const dispatch = useDispatch();
  const { ticketType: chosenType } = useSelector(getJourneyPlanner);
  const { origin, destination, section, ticketType, triggerDate } = route.params ?? {};
  const { isBestFareFinder, journeyPlannerStationType } = route.params ?? {};

  useApplyJourneyPlanParams(
    route,
    () => {},
    () => tabs.current?.submitFindTickets(),
  );

  // Must run after `useApplyJourneyPlanParams`, which sets a ticket type, too.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link opened again carries a new `triggerDate`
  useEffect(() => {
    const known = readTicketType(ticketType);
    if (known) {
      dispatch(setTicketType(known));
    }
  }, [ticketType, triggerDate, dispatch]);

  // The Favourites tab hides the stations.
  const showStations = useEffectEvent(() => {
    if (chosenType === TicketTypes.FAVOURITES) {
      dispatch(setTicketType(TicketTypes.SINGLE));
    }
  });
  const isJourneyGiven = Boolean(origin || destination || journeyPlannerStationType);
  useEffect(() => {
    if (isJourneyGiven) {
      showStations();
    }
  }, [isJourneyGiven]);

  useFocusEffect(
    useCallback(() => {
      if (!origin && !destination) {
        return;
      }
      setLinkStations({ origin, destination }).then(
        (areSet) => {
          if (areSet && origin && destination && section === Routes.HOME_COMMON_JOURNEY_DETAILS) {
            dispatch(removeStationViaAvoid());
          }
          navigation.setParams(noStations);
        },
        // The parameters stay, so the next visit tries again.
        () => {},
      );
    }, [origin, destination, section, navigation, dispatch]),
  );

  useFocusEffect(
    useCallback(() => {
      if (isBestFareFinder) {
        tabs.current?.setActiveTab(0, TicketTypes.SINGLE);
        navigation.setParams({ isBestFareFinder: false });
      }
    }, [isBestFareFinder, navigation, tabs]),
  );

  useEffect(
    () =>
      journeyPlannerStationType
        ? navigation.addListener('blur', () =>
            navigation.setParams({ journeyPlannerStationType: undefined }),
          )
        : undefined,
    [journeyPlannerStationType, navigation],
  );

  return {
    /** Stops looking up a link's stations once the customer has chosen one. */
    forgetStations: () => navigation.setParams(noStations),
  };
};
