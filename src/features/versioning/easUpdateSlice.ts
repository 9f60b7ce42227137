import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

export interface EASUpdateState {
  /** The number of update attempts since the app started. */
  readonly attemptEASUpdateCount: number;
  /** When the last attempt ended, in milliseconds since the epoch; 0 before the first. */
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
