import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

export interface EASUpdateState {
  /** Attempts to update that ended in this run. */
  readonly attemptEASUpdateCount: number;
  /** When the last of them ended, in milliseconds since the epoch; 0 while there is none. */
  readonly timeStamp: number;
}

const initialState: EASUpdateState = { attemptEASUpdateCount: 0, timeStamp: 0 };

export const easUpdateSlice = createSlice({
  name: 'easUpdate',
  initialState,
  reducers: {
    increment: {
      prepare: () => ({ payload: Date.now() }),
      reducer: (state, { payload }: PayloadAction<number>) => {
        state.attemptEASUpdateCount += 1;
        state.timeStamp = payload;
      },
    },
  },
});

export const { increment } = easUpdateSlice.actions;

export const getEASUpdate = (state: RootState) => state.easUpdate;
