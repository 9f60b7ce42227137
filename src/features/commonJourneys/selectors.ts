import { createSelector } from '@reduxjs/toolkit';
import type { StationRecord } from '@/model/Station';
import type { RootState } from '@/store/state';
import type { JourneyPlanAnswer } from './postJourneyPlan';

/** Pairs of origin and destination, as CRS codes. */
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
/** Also true for a journey that was never fetched, as it is about to be. */
export const getCommonJourneyJourneysItemLoading = (state: RootState, uniqueKey: string) =>
  state.commonJourneysWidget.loading.journeys[uniqueKey] ?? true;
export const getCommonJourneyJourneysItemError = (state: RootState, uniqueKey: string) =>
  state.commonJourneysWidget.error.journeys[uniqueKey] ?? null;

/** The tenant's default journeys, shown while the customer has pinned none. */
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
    return defaults.flatMap(([fromCrs, toCrs]) => {
      const [from, to] = [find(fromCrs), find(toCrs)];
      return from && to ? [{ from, to }] : [];
    });
  },
);

interface DefaultsWithStations {
  readonly defaultPinnedCommonJourneys?: DefaultJourneys;
  readonly uniquePreloadedStations?: readonly StationRecord[];
}
