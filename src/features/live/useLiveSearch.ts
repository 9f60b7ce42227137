/*
 * Holds the search of the Live screen and acts on its changes. The state is kept from the board's
 * point of view, as first and second station, while history and analytics get it in the direction
 * of travel. Stations can come from the user, from the history or from the route parameters, and
 * all of them go through the same state. From there, useRecordedSearch adds new searches to the
 * history and useSearchEvent reports them.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { CustomEvent } from '@/config/analyticsNames';
import { LiveTabs } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { Routes } from '@/config/routes';
import type { StationRecord } from '@/model/Station';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { shallowEqual, useDispatch, useSelector } from '@/store/hooks';
import {
  addItemToLDBHistory,
  getLiveDepartureBoardsState,
  type LiveBoardSearch,
} from './liveDepartureBoardsSlice';
import type { LiveParameters } from './liveParameters';

export type LiveScreenProps = NativeStackScreenProps<LiveParameters, typeof Routes.LIVE_MAIN>;

export interface LiveSearch {
  readonly tab: LiveTabs;
  /** The board's station. */
  readonly first?: StationRecord;
  /** Where its trains go or, on the arrivals tab, come from. */
  readonly second?: StationRecord;
}

/**
 * For arrivals at Eastbourne from London Victoria, first is Eastbourne, yet the origin is London
 * Victoria. fromTravelOrder is the exact reverse, and the two must change together, or a search
 * picked from the history comes back with its stations swapped.
 */
const toTravelOrder = ({ tab, first, second }: LiveSearch): LiveBoardSearch =>
  tab === LiveTabs.DEPARTURES
    ? { searchTab: tab, origin: first, destination: second }
    : { searchTab: tab, origin: second, destination: first };

const fromTravelOrder = ({ searchTab: tab, origin, destination }: LiveBoardSearch): LiveSearch =>
  tab === LiveTabs.DEPARTURES
    ? { tab, first: origin, second: destination }
    : { tab, first: destination, second: origin };

/**
 * Two missing stations count as equal, so a search without a second station matches an earlier one
 * without it.
 */
const isSameSearch = (a: LiveBoardSearch, b: LiveBoardSearch) =>
  a.searchTab === b.searchTab &&
  a.origin?.nlc === b.origin?.nlc &&
  a.destination?.nlc === b.destination?.nlc;

/** What the Live screen searches for: chosen there, or handed over by the screen that opened it. */
export const useLiveSearch = ({ navigation, route }: LiveScreenProps) => {
  const [search, setSearch] = useState<LiveSearch>({ tab: LiveTabs.DEPARTURES });
  const [isMissingShown, setIsMissingShown] = useState(false);
  const { first, second } = search;
  // The name must be there, or two empty fields would count as the same station.
  const isSameStation = Boolean(first?.name) && first?.name === second?.name;
  const travel = toTravelOrder(search);
  // Set while rendering, so React renders again before the outdated message can appear. The flag
  // is false in that pass, which ends the repetition.
  if (isMissingShown && first?.nlc) {
    setIsMissingShown(false);
  }

  const { stationFrom, stationTo } = route.params ?? {};
  // With only stationFrom, the second station is emptied; with only stationTo, the first one is
  // kept. The tab goes back to departures in both cases.
  useEffect(() => {
    if (stationFrom || stationTo) {
      setSearch((before) => ({
        tab: LiveTabs.DEPARTURES,
        first: stationFrom ?? before.first,
        // The station from an earlier search has nothing to do with the new one.
        second: stationTo ?? (stationFrom ? undefined : before.second),
      }));
      // Clearing the parameters lets the same stations be handed over again later, as the effect
      // runs only when they change. The run that the clearing itself causes finds nothing to do.
      navigation.setParams({ stationFrom: undefined, stationTo: undefined });
    }
  }, [stationFrom, stationTo, navigation]);

  useRecordedSearch(travel, first);
  const sendAnalyticsSearchEvent = useSearchEvent(travel, isSameStation);

  return {
    search,
    travel,
    isSameStation,
    isStationMissing: isMissingShown,
    // A key given as undefined empties that station, while a key left out keeps it.
    change: (part: Partial<LiveSearch>) => setSearch((before) => ({ ...before, ...part })),
    onLDBHistoryItemPress: (item: LiveBoardSearch) => setSearch(fromTravelOrder(item)),
    onSearchPress: () => {
      // With the same station twice, a press neither reports anything nor changes the message.
      if (!isSameStation) {
        sendAnalyticsSearchEvent();
        setIsMissingShown(!first?.crs);
      }
    },
  };
};

/** Adds each new search to the history as soon as its stations are chosen. */
const useRecordedSearch = (travel: LiveBoardSearch, station?: StationRecord) => {
  const dispatch = useDispatch();
  const { lastFiveSearches } = useSelector(getLiveDepartureBoardsState, shallowEqual);
  // On the arrivals tab the origin is the second station, so both must be chosen before the search
  // is recorded. On departures the first is the origin, and it is enough. A search that has
  // dropped out of the history counts as new again.
  const isNew =
    Boolean(station?.nlc && travel.origin?.nlc) &&
    !lastFiveSearches.some((past) => isSameSearch(past, travel));
  // Reads the travel of the latest render, so the effect can depend on isNew alone. Once stored,
  // the search is no longer new; isNew falls back to false and can rise again for the next one.
  const record = useEffectEvent(() => dispatch(addItemToLDBHistory(travel)));
  useEffect(() => {
    if (isNew) {
      record();
    }
  }, [isNew]);
};

/** Reports each search when its tab or stations change, and when it is asked for. */
const useSearchEvent = ({ searchTab, origin, destination }: LiveBoardSearch, isVoid: boolean) => {
  const { sendCustomEvent } = useAnalytics();
  const { mixpanelTrackEvent } = useMixpanel();
  const sendAnalyticsSearchEvent = () => {
    // An arrivals search without its second station has no origin and is not reported.
    if (!origin) {
      return;
    }
    mixpanelTrackEvent(MIXPANEL_PROPERTY.LDB_SEARCH, {
      origin: origin.name ?? '',
      destination: destination?.name ?? '',
      ldb_search_type: searchTab,
    });
    sendCustomEvent(CustomEvent.LIVE_SEARCH, {
      search_type: searchTab,
      origin_nlc: origin.nlc ?? '',
      origin_name: origin.name ?? '',
      destination_nlc: destination?.nlc ?? '',
      destination_name: destination?.name ?? '',
    });
  };
  // The effect below watches the tab and the stations one by one, because the object around them
  // is new on each render. Stations are compared by identity. The first run sends nothing, since
  // no station is chosen yet.
  const sendChange = useEffectEvent(() => {
    if (!isVoid) {
      sendAnalyticsSearchEvent();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: sends whenever one of these has changed
  useEffect(() => sendChange(), [searchTab, origin, destination]);
  return sendAnalyticsSearchEvent;
};
