import { createSelector } from '@reduxjs/toolkit';
import {
  type CommonJourneysWidgetState,
  setCommonJourneysState,
} from '@/features/commonJourneys/commonJourneysWidgetSlice';
import {
  getCommonJourneysWidgetFirstTimeSeen,
  getDuplicateJourneys,
  getNewJourneyStations,
  getPinnedCommonJourneys,
} from '@/features/commonJourneys/selectors';
import type { StoredDocument } from '@/platform/vendors/documentStore';
import type { AppDispatch, RootState } from '@/store/state';
import { type DashboardState, getDashboard, setDashboardState } from './dashboardSlice';
import { mergeWidgetsOrder } from './mergeWidgetsOrder';
import {
  getMessagesWidgetHiddenMessages,
  type MessagesWidgetState,
  setMessagesState,
} from './messagesWidgetSlice';
import {
  getRoutesWidgetPinnedRoutes,
  type RoutesWidgetState,
  setRoutesState,
} from './routesWidgetSlice';
import { readSettings } from './savedSettings';
import {
  getStationWidgetFirstTimeSeen,
  getStationWidgetPinnedStations,
  type StationsWidgetState,
  setStationsState,
} from './stationsWidgetSlice';
import { getTflWidgetPinnedLines, setTFLState, type TflWidgetState } from './tflWidgetSlice';
import { getUnsentParts } from './unsentPreferencesSlice';

type CommonJourneys = Pick<
  CommonJourneysWidgetState,
  'pinnedCommonJourneys' | 'duplicateJourneys' | 'newJourneyStations' | 'isFirstTimeSeen'
>;

/** The customer's dashboard settings, as saved in the cloud. */
interface Preferences extends RoutesWidgetState, TflWidgetState, MessagesWidgetState {
  readonly dashboard: DashboardState;
  readonly pinnedStations: StationsWidgetState['pinnedStations'];
  readonly isStationWidgetFirstTimeSeen: boolean;
  readonly commonJourneys: CommonJourneys;
}

const getCommonJourneys = createSelector(
  [
    getPinnedCommonJourneys,
    getDuplicateJourneys,
    getNewJourneyStations,
    getCommonJourneysWidgetFirstTimeSeen,
  ],
  (pinnedCommonJourneys, duplicateJourneys, newJourneyStations, isFirstTimeSeen) => ({
    pinnedCommonJourneys,
    duplicateJourneys,
    newJourneyStations,
    isFirstTimeSeen,
  }),
);

/** Returns the same object until one of its parts changes. */
export const getPreferences: (state: RootState) => StoredDocument & Preferences = createSelector(
  [
    getDashboard,
    getStationWidgetPinnedStations,
    getStationWidgetFirstTimeSeen,
    getRoutesWidgetPinnedRoutes,
    getTflWidgetPinnedLines,
    getMessagesWidgetHiddenMessages,
    getCommonJourneys,
  ],
  (
    dashboard,
    pinnedStations,
    isStationWidgetFirstTimeSeen,
    pinnedRoutes,
    pinnedLines,
    hiddenMessages,
    commonJourneys,
  ) => ({
    dashboard,
    pinnedStations,
    isStationWidgetFirstTimeSeen,
    pinnedRoutes,
    pinnedLines,
    hiddenMessages,
    commonJourneys,
  }),
);

/**
 * Takes over a document, except for what the customer has changed here without its having been sent. Throws
 * before changing anything when the document is invalid.
 */
export const applyPreferences = (
  document: StoredDocument,
  state: RootState,
  dispatch: AppDispatch,
) => {
  const stored = readSettings(document) as unknown as Preferences;
  const widgetsOrder = mergeWidgetsOrder(stored.dashboard.widgetsOrder);
  const own = getPreferences(state);
  const unsent = getUnsentParts(state).map((part) => [part, own[part]]);
  const { dashboard, commonJourneys, ...kept }: Preferences = {
    ...stored,
    dashboard: { ...stored.dashboard, widgetsOrder },
    ...Object.fromEntries(unsent),
  };

  dispatch(setDashboardState(dashboard));
  dispatch(
    setStationsState({
      pinnedStations: kept.pinnedStations,
      isFirstTimeSeen: kept.isStationWidgetFirstTimeSeen,
    }),
  );
  dispatch(setRoutesState({ pinnedRoutes: kept.pinnedRoutes }));
  dispatch(setCommonJourneysState(commonJourneys ?? {}));
  dispatch(setTFLState({ pinnedLines: kept.pinnedLines }));
  dispatch(setMessagesState({ hiddenMessages: kept.hiddenMessages }));
};
