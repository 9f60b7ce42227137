import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import {
  type CommonJourney,
  type CommonJourneyStations,
  getNewPinnedAndDuplicateJourneys,
  isFirstDuplicate,
  type PinnedAndDuplicateJourneys,
} from './CommonJourney';
import { fetchCommonJourney } from './fetchCommonJourney';
import type { JourneyPlanAnswer } from './postJourneyPlan';

type ByUniqueKey<Value> = Readonly<Record<string, Value>>;

/** The part that is saved between runs. */
interface KeptState extends PinnedAndDuplicateJourneys {
  /** The stations of the last pinned journey, which the app offers to pin as well. */
  readonly newJourneyStations: Partial<CommonJourneyStations>;
  /** False until the widget has pinned the tenant's default journeys on its first run. */
  readonly isFirstTimeSeen: boolean;
}

export interface CommonJourneysWidgetState extends KeptState {
  readonly journeys: ByUniqueKey<JourneyPlanAnswer>;
  readonly loading: { readonly journeys: ByUniqueKey<boolean> };
  readonly error: { readonly journeys: ByUniqueKey<string | null> };
}

const initialState: CommonJourneysWidgetState = {
  pinnedCommonJourneys: [],
  duplicateJourneys: [],
  newJourneyStations: {},
  isFirstTimeSeen: false,
  journeys: {},
  loading: { journeys: {} },
  error: { journeys: {} },
};

export const commonJourneysWidgetSlice = createSlice({
  name: 'common-journeys-widget',
  initialState,
  reducers: {
    addCommonJourneyAction: (
      state,
      {
        payload: { journey, configScreen },
      }: PayloadAction<{ journey: CommonJourney; configScreen?: boolean }>,
    ) => {
      Object.assign(state, getNewPinnedAndDuplicateJourneys(state, journey));
      if (!configScreen) {
        const { from, to, via } = journey;
        state.newJourneyStations = { from, to, via };
      }
    },
    addCommonJourneysAction: (
      state,
      { payload }: PayloadAction<{ journeys: readonly CommonJourney[] }>,
    ) => {
      for (const journey of payload.journeys) {
        Object.assign(state, getNewPinnedAndDuplicateJourneys(state, journey));
      }
    },
    removeCommonJourneyAction: (state, { payload }: PayloadAction<{ journey: CommonJourney }>) => {
      const uniqueKey = getRealTimeJourneyUniqueKey(payload.journey);
      state.pinnedCommonJourneys = state.pinnedCommonJourneys.filter(
        (pinned) => getRealTimeJourneyUniqueKey(pinned) !== uniqueKey,
      );
      delete state.journeys[uniqueKey];
      delete state.loading.journeys[uniqueKey];
      delete state.error.journeys[uniqueKey];
    },
    swapCommonJourneyStationsAction: (
      state,
      { payload: { journey } }: PayloadAction<{ journey: CommonJourney }>,
    ) => {
      const uniqueKey = getRealTimeJourneyUniqueKey(journey);
      state.pinnedCommonJourneys = state.pinnedCommonJourneys.map((pinned) =>
        getRealTimeJourneyUniqueKey(pinned) === uniqueKey
          ? { ...journey, from: journey.to, to: journey.from }
          : pinned,
      );
      if (isFirstDuplicate(state.duplicateJourneys, journey)) {
        state.duplicateJourneys[0] = { from: journey.to, to: journey.from };
      }
    },
    removeDuplicateCommonJourneyAction: (
      { duplicateJourneys },
      { payload }: PayloadAction<{ journey: CommonJourneyStations }>,
    ) => {
      if (isFirstDuplicate(duplicateJourneys, payload.journey)) {
        duplicateJourneys.shift();
      }
    },
    clearPinnedNewJourneyStationsAction: (state) => {
      state.newJourneyStations = {};
    },
    setStateAction: (state, { payload }: PayloadAction<Partial<KeptState>>) => {
      state.pinnedCommonJourneys = castDraft(
        payload.pinnedCommonJourneys ?? state.pinnedCommonJourneys,
      );
      state.duplicateJourneys = castDraft(payload.duplicateJourneys ?? state.duplicateJourneys);
      state.newJourneyStations = payload.newJourneyStations ?? state.newJourneyStations;
      if (typeof payload.isFirstTimeSeen === 'boolean') {
        state.isFirstTimeSeen = payload.isFirstTimeSeen;
      }
    },
    setIsCommonJourneysWidgetFirstTimeSeenAction: (state) => {
      state.isFirstTimeSeen = true;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchCommonJourney.pending, ({ loading, error }, { meta: { arg } }) => {
        if (!arg.isRefreshing) {
          loading.journeys[arg.uniqueKey] = true;
        }
        error.journeys[arg.uniqueKey] = null;
      })
      .addCase(fetchCommonJourney.fulfilled, (state, { payload, meta: { arg } }) => {
        state.loading.journeys[arg.uniqueKey] = false;
        state.journeys[arg.uniqueKey] = castDraft(payload.journey);
      })
      .addCase(fetchCommonJourney.rejected, ({ loading, error }, { payload, meta: { arg } }) => {
        loading.journeys[arg.uniqueKey] = false;
        error.journeys[arg.uniqueKey] = payload?.message ?? null;
      });
  },
});

export const {
  addCommonJourneyAction,
  addCommonJourneysAction,
  removeCommonJourneyAction,
  swapCommonJourneyStationsAction,
  removeDuplicateCommonJourneyAction,
  clearPinnedNewJourneyStationsAction,
  setStateAction,
  setIsCommonJourneysWidgetFirstTimeSeenAction,
} = commonJourneysWidgetSlice.actions;

export const addCommonJourney = (journey: CommonJourney, configScreen?: boolean) =>
  addCommonJourneyAction({ journey, configScreen });
export const addCommonJourneys = (journeys: readonly CommonJourney[]) =>
  addCommonJourneysAction({ journeys });
export const removeCommonJourney = (journey: CommonJourney) =>
  removeCommonJourneyAction({ journey });
/** Takes the journey as it was before the swap, but with `swapped` already toggled. */
export const swapCommonJourneyStations = (journey: CommonJourney) =>
  swapCommonJourneyStationsAction({ journey });
export const removeDuplicateCommonJourney = (journey: CommonJourneyStations) =>
  removeDuplicateCommonJourneyAction({ journey });
export const clearPinnedNewJourneyStations = () => clearPinnedNewJourneyStationsAction();
export const setCommonJourneysState = (state: Partial<KeptState>) => setStateAction(state);
export const setIsCommonJourneysWidgetFirstTimeSeen = () =>
  setIsCommonJourneysWidgetFirstTimeSeenAction();
