import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

export interface TflWidgetState {
  /** Ids of London Underground lines. */
  readonly pinnedLines: readonly string[];
}

const initialState: TflWidgetState = { pinnedLines: [] };

export const tflWidgetSlice = createSlice({
  name: 'tfl-widgets',
  initialState,
  reducers: {
    toggleTubeLineAction: ({ pinnedLines }, { payload }: PayloadAction<{ line: string }>) => ({
      pinnedLines: pinnedLines.includes(payload.line)
        ? pinnedLines.filter((line) => line !== payload.line)
        : [...pinnedLines, payload.line],
    }),
    setStateAction: (state, { payload }: PayloadAction<Partial<TflWidgetState>>) => ({
      pinnedLines: payload.pinnedLines ?? state.pinnedLines,
    }),
  },
});

export const { toggleTubeLineAction, setStateAction } = tflWidgetSlice.actions;

export const toggleLine = (line: string) => toggleTubeLineAction({ line });
export const setTFLState = (state: Partial<TflWidgetState>) => setStateAction(state);

export const getTflWidgetPinnedLines = (state: RootState) => state.tflWidget.pinnedLines;
