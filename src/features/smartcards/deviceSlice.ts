import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

/** The last reported state of the phone's card reader. */
export interface DeviceState {
  readonly isNFCEnabled: boolean;
  readonly isPaused: boolean;
}

const initialState: DeviceState = { isNFCEnabled: false, isPaused: false };

export const deviceSlice = createSlice({
  name: 'device',
  initialState,
  reducers: {
    setNFCStatus: (state, { payload }: PayloadAction<{ isEnabled?: boolean }>) => {
      state.isNFCEnabled = Boolean(payload.isEnabled);
    },
    setIsPaused: (state, { payload }: PayloadAction<Pick<DeviceState, 'isPaused'>>) => {
      state.isPaused = payload.isPaused;
    },
  },
});

export const { setNFCStatus, setIsPaused } = deviceSlice.actions;

export const getDevice = (state: RootState) => state.device;
