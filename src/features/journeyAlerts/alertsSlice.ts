import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

export interface AlertsState {
  readonly viewedAlertsIds: readonly number[];
}

const initialState: AlertsState = { viewedAlertsIds: [] };

export const alertsSlice = createSlice({
  name: 'alerts',
  initialState,
  reducers: {
    setViewedAlertsIdsAction: (_state, { payload }: PayloadAction<AlertsState>) => ({
      viewedAlertsIds: payload.viewedAlertsIds,
    }),
  },
});

export const { setViewedAlertsIdsAction } = alertsSlice.actions;

export const setViewedAlertsIds = (viewedAlertsIds: readonly number[]) =>
  setViewedAlertsIdsAction({ viewedAlertsIds });

export const getViewedAlertsIds = (state: RootState) => state.alerts.viewedAlertsIds;
