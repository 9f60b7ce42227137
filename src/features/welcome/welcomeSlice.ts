import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

export interface WelcomeState {
  /** True until the customer leaves the welcome screen by one of its buttons. */
  readonly show: boolean;
}

const initialState: WelcomeState = { show: true };

export const welcomeSlice = createSlice({
  name: 'welcome',
  initialState,
  reducers: {
    setShowAction: (state, { payload }: PayloadAction<WelcomeState>) => {
      state.show = payload.show;
    },
  },
});

export const { setShowAction } = welcomeSlice.actions;

export const setShow = (show: boolean) => setShowAction({ show });

export const getWelcomeShow = (state: RootState) => state.welcome;
