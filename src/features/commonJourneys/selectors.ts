import { createSelector } from '@reduxjs/toolkit';
import type { StationRecord } from '@/model/Station';
import type { RootState } from '@/store/state';
import type { JourneyPlanAnswer } from './postJourneyPlan';

/** From and to, by CRS code. */
type DefaultJourneys = readonly (readonly [string, string])[];

const noAnswer: JourneyPlanAnswer = {};

export const getPinnedCommonJourneys = (state: RootState) =>
  state.commonJourneysWidget.pinnedCommonJourneys;
export const getDuplicateJourneys = (state: RootState) =>
  state.commonJourneysWidget.duplicateJourneys;
export const getNewJourneyStations = (state: RootState) =>
  state.commonJourneysWidget.newJourneyStations;
export const getCommonJourneysWidgetFirstTimeSeen = (state: RootState) =>
  state.commonJourneysWidget.isFirstTimeSeen;

export const getCommonJourneysItem = (state: RootState, uniqueKey: string) =>
  state.commonJourneysWidget.journeys[uniqueKey] ?? noAnswer;
/** A journey that was never fetched is about to be. */
export const getCommonJourneyJourneysItemLoading = (state: RootState, uniqueKey: string) =>
  state.commonJourneysWidget.loading.journeys[uniqueKey] ?? true;
export const getCommonJourneyJourneysItemError = (state: RootState, uniqueKey: string) =>
  state.commonJourneysWidget.error.journeys[uniqueKey] ?? null;

/** The stations of a tenant's own journeys, which are offered while nothing is pinned. */
export const getUniqueDefaultPinnedCommonJourneyStationsCrs = createSelector(
  [getPinnedCommonJourneys, (_state: RootState, defaults?: DefaultJourneys) => defaults],
  (pinned, defaults = []) => (pinned.length > 0 ? [] : [...new Set(defaults.flat())]),
);

export const getDefaultPinnedJourneysToBePinned = createSelector(
  [
    getPinnedCommonJourneys,
    (_state: RootState, { defaultPinnedCommonJourneys }: DefaultsWithStations) =>
      defaultPinnedCommonJourneys,
    (_state: RootState, { uniquePreloadedStations }: DefaultsWithStations) =>
      uniquePreloadedStations,
  ],
  (pinned, defaults = [], stations = []) => {
    if (pinned.length > 0 || stations.length === 0) {
      return [];
    }
    const find = (crs: string) => stations.find((station) => station.crs === crs);
    return defaults.map(([from, to]) => ({ from: find(from), to: find(to) }));
  },
);

interface DefaultsWithStations {
  readonly defaultPinnedCommonJourneys?: DefaultJourneys;
  readonly uniquePreloadedStations?: readonly StationRecord[];
}
