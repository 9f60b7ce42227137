import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import {
  addCommonJourneyAction,
  clearPinnedNewJourneyStationsAction,
  removeCommonJourneyAction,
  removeDuplicateCommonJourneyAction,
  swapCommonJourneyStationsAction,
} from '@/features/commonJourneys/commonJourneysWidgetSlice';
import type { RootState } from '@/store/state';
import { dashboardSlice, setStateAction } from './dashboardSlice';
import {
  hideMessagesAction,
  toggleMessageAction,
  toggleMessagesAction,
} from './messagesWidgetSlice';
import { toggleRouteAction } from './routesWidgetSlice';
import { toggleStationAction } from './stationsWidgetSlice';
import { toggleTubeLineAction } from './tflWidgetSlice';

type Part =
  | 'dashboard'
  | 'pinnedStations'
  | 'pinnedRoutes'
  | 'pinnedLines'
  | 'hiddenMessages'
  | 'commonJourneys';

export interface UnsentPreferencesState {
  /** False for a guest, whose changes are nobody's. */
  readonly isNoted: boolean;
  /** What the customer has changed since it was last the same in the cloud. */
  readonly parts: readonly Part[];
}

const initialState: UnsentPreferencesState = { isNoted: false, parts: [] };

const note = (part: Part) => (state: UnsentPreferencesState) =>
  state.isNoted && !state.parts.includes(part)
    ? { ...state, parts: [...state.parts, part] }
    : state;

const isDashboardChange = ({ type }: { type: string }) =>
  type.startsWith(`${dashboardSlice.name}/`) && type !== setStateAction.type;

/** Only what customers do themselves counts, not what the widgets set up on their first run. */
export const unsentPreferencesSlice = createSlice({
  name: 'unsentPreferences',
  initialState,
  reducers: {
    noteChanges: (state) => ({ ...state, isNoted: true }),
    ignoreChanges: (state) => ({ ...state, isNoted: false }),
    changesSent: (state) => (state.parts.length > 0 ? { ...state, parts: [] } : state),
  },
  extraReducers: (builder) => {
    builder
      .addMatcher(isDashboardChange, note('dashboard'))
      .addMatcher(isAnyOf(toggleStationAction), note('pinnedStations'))
      .addMatcher(isAnyOf(toggleRouteAction), note('pinnedRoutes'))
      .addMatcher(isAnyOf(toggleTubeLineAction), note('pinnedLines'))
      .addMatcher(
        isAnyOf(toggleMessageAction, toggleMessagesAction, hideMessagesAction),
        note('hiddenMessages'),
      )
      .addMatcher(
        isAnyOf(
          addCommonJourneyAction,
          removeCommonJourneyAction,
          swapCommonJourneyStationsAction,
          removeDuplicateCommonJourneyAction,
          clearPinnedNewJourneyStationsAction,
        ),
        note('commonJourneys'),
      );
  },
});

export const { noteChanges, ignoreChanges, changesSent } = unsentPreferencesSlice.actions;

export const getUnsentParts = (state: RootState) => state.unsentPreferences.parts;
