import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LiveTabs } from '@/config/liveBoards';
import type { StationRecord } from '@/model/Station';
import type { RootState } from '@/store/state';

const MAX_SEARCHES = 5;

/** The stations are in the direction of travel, whichever of them the board is for. */
export interface LiveBoardSearch {
  readonly searchTab: LiveTabs;
  readonly origin?: StationRecord;
  readonly destination?: StationRecord;
}

export interface LiveDepartureBoardsState {
  /** Newest first. */
  readonly lastFiveSearches: readonly LiveBoardSearch[];
}

const initialState: LiveDepartureBoardsState = { lastFiveSearches: [] };

export const liveDepartureBoardsSlice = createSlice({
  // The journey alerts' slice has the same name, so their actions need different names.
  name: 'alerts',
  initialState,
  reducers: {
    addItemToLDBHistoryAction: (
      { lastFiveSearches },
      { payload }: PayloadAction<{ item: LiveBoardSearch }>,
    ) => ({ lastFiveSearches: [payload.item, ...lastFiveSearches].slice(0, MAX_SEARCHES) }),
  },
});

export const { addItemToLDBHistoryAction } = liveDepartureBoardsSlice.actions;

export const addItemToLDBHistory = (item: LiveBoardSearch) => addItemToLDBHistoryAction({ item });

export const getLiveDepartureBoardsState = (state: RootState) => state.liveDepartureBoards;
