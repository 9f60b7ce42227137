/*
 * Keeps the two travel days of an assistance booking in the store. Each has its own action, so
 * choosing one leaves the other as it was, and one selector hands both to the screens.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

/** The travel days chosen while booking assistance, "yyyy-MM-dd". */
export interface AssistedTravelState {
  readonly selectedDay?: string;
  readonly returnSelectedDay?: string;
}

/**
 * Both days start out unset, which readers have to expect.
 */
const initialState: AssistedTravelState = {};

export const assistedTravelSlice = createSlice({
  name: 'assisted-travel',
  initialState,
  reducers: {
    setTravelAssistSelectedDay: (
      state,
      { payload }: PayloadAction<Pick<AssistedTravelState, 'selectedDay'>>,
    ) => {
      // A payload without the day clears the earlier choice, because undefined is written over it.
      state.selectedDay = payload.selectedDay;
    },
    setTravelAssistReturnSelectedDay: (
      state,
      { payload }: PayloadAction<Pick<AssistedTravelState, 'returnSelectedDay'>>,
    ) => {
      state.returnSelectedDay = payload.returnSelectedDay;
    },
  },
});

export const { setTravelAssistSelectedDay, setTravelAssistReturnSelectedDay } =
  assistedTravelSlice.actions;

/** Returns a new object each time: select it with `shallowEqual`. */
export const getTravelAssistSelectedDays = ({ assistedTravel }: RootState) => ({
  selectedDay: assistedTravel.selectedDay,
  returnSelectedDay: assistedTravel.returnSelectedDay,
});
