import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { FallbackStationCrsByNlc } from '@/config/stations';
import type { StationRecord } from '@/model/Station';
import { getStationName } from '@/model/stations/stationList';
import type { RootState } from '@/store/state';

export interface StationsWidgetState {
  readonly pinnedStations: readonly StationRecord[];
  /** False until the widget has pinned the tenant's default stations on its first run. */
  readonly isFirstTimeSeen: boolean;
}

const initialState: StationsWidgetState = { pinnedStations: [], isFirstTimeSeen: false };

const groupCodes = Object.values(FallbackStationCrsByNlc);

/** Groups of stations have no page to open, and no CRS code of their own. */
export const canPinStation = ({ crs }: StationRecord) =>
  Boolean(crs) && !groupCodes.some((group) => group === crs);

export const isSameStation = (a: StationRecord, b: StationRecord) =>
  a.crs || b.crs ? a.crs === b.crs : a.name === b.name;

export const stationsWidgetSlice = createSlice({
  name: 'stations-widget',
  initialState,
  reducers: {
    toggleStationAction: (
      state,
      { payload: { station } }: PayloadAction<{ station: StationRecord }>,
    ) => {
      const others = state.pinnedStations.filter((pinned) => !isSameStation(pinned, station));
      const isPinned = others.length < state.pinnedStations.length;
      state.pinnedStations = isPinned ? others : [...others, station];
    },
    setStateAction: (state, { payload }: PayloadAction<Partial<StationsWidgetState>>) => {
      if (Array.isArray(payload.pinnedStations)) {
        state.pinnedStations = payload.pinnedStations;
      }
      if (typeof payload.isFirstTimeSeen === 'boolean') {
        state.isFirstTimeSeen = payload.isFirstTimeSeen;
      }
    },
    setIsStationWidgetFirstTimeSeenAction: (state) => {
      state.isFirstTimeSeen = true;
    },
  },
});

export const { toggleStationAction, setStateAction, setIsStationWidgetFirstTimeSeenAction } =
  stationsWidgetSlice.actions;

export const toggleStation = (station: StationRecord) => toggleStationAction({ station });
export const setStationsState = (state: Partial<StationsWidgetState>) => setStateAction(state);
export const setIsStationWidgetFirstTimeSeen = () => setIsStationWidgetFirstTimeSeenAction();

/** Without the groups that earlier versions of the app have pinned. */
export const getStationWidgetPinnedStations = createSelector(
  [(state: RootState) => state.stationsWidget.pinnedStations],
  (stations) => (stations.every(canPinStation) ? stations : stations.filter(canPinStation)),
);
export const getStationWidgetFirstTimeSeen = (state: RootState) =>
  state.stationsWidget.isFirstTimeSeen;
export const getStationWidgetIsStationPinned = (state: RootState, crs?: string) =>
  Boolean(crs) && getStationWidgetPinnedStations(state).some((station) => station.crs === crs);

const noDefaults: readonly string[] = [];

/** The tenant's default stations, shown while the customer has pinned none. */
export const getStationWidgetDefaultPinnedStationsWithNames = createSelector(
  [
    getStationWidgetPinnedStations,
    (_state: RootState, defaults: readonly string[] = noDefaults) => defaults,
  ],
  (pinnedStations, defaults): StationRecord[] =>
    pinnedStations.length > 0
      ? []
      : defaults.map((crs) => ({ crs, name: getStationName(crs)?.name })),
);
