import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import type { RootState } from '@/store/state';

/** Keyed by ticket id. */
export type TicketTriggers = Readonly<Record<string, AnalyticsPurchaseTrigger>>;

export interface AnalyticsState {
  /** Where in the app the current purchase began. */
  readonly purchaseTicketTrigger: AnalyticsPurchaseTrigger;
  /** Where in the app each ticket in the basket was chosen. */
  readonly purchaseTicketsWithTriggers: TicketTriggers | null;
  /** In milliseconds since the epoch; 0 before the first activity. */
  readonly lastActivity: number;
}

const initialState: AnalyticsState = {
  purchaseTicketTrigger: AnalyticsPurchaseTrigger.JOURNEY_PLANNER,
  purchaseTicketsWithTriggers: null,
  lastActivity: 0,
};

export const analyticsSlice = createSlice({
  name: 'analytics',
  initialState,
  reducers: {
    setPurchaseTicketTriggerAction: (
      state,
      { payload }: PayloadAction<{ trigger: AnalyticsPurchaseTrigger }>,
    ) => {
      state.purchaseTicketTrigger = payload.trigger;
    },
    resetPurchaseTicketTriggerAction: (state) => {
      state.purchaseTicketTrigger = initialState.purchaseTicketTrigger;
    },
    setLastActivityAction: (
      state,
      { payload }: PayloadAction<Pick<AnalyticsState, 'lastActivity'>>,
    ) => {
      state.lastActivity = payload.lastActivity;
    },
    setPurchaseTicketsWithTriggersAction: (
      state,
      { payload }: PayloadAction<{ triggers: TicketTriggers }>,
    ) => {
      state.purchaseTicketsWithTriggers = {
        ...state.purchaseTicketsWithTriggers,
        ...payload.triggers,
      };
    },
    removePurchaseTicketsWithTriggersAction: (
      state,
      { payload }: PayloadAction<{ ids: readonly (string | number)[] }>,
    ) => {
      for (const id of payload.ids) {
        delete state.purchaseTicketsWithTriggers?.[id];
      }
    },
    resetPurchaseTicketsWithTriggersAction: (state) => {
      state.purchaseTicketsWithTriggers = null;
    },
    resetPurchaseTicketTriggerAndTicketsWithTriggersAction: (state) => {
      state.purchaseTicketTrigger = initialState.purchaseTicketTrigger;
      state.purchaseTicketsWithTriggers = null;
    },
  },
});

export const {
  setPurchaseTicketTriggerAction,
  resetPurchaseTicketTriggerAction,
  setLastActivityAction,
  setPurchaseTicketsWithTriggersAction,
  removePurchaseTicketsWithTriggersAction,
  resetPurchaseTicketsWithTriggersAction,
  resetPurchaseTicketTriggerAndTicketsWithTriggersAction,
} = analyticsSlice.actions;

export const setPurchaseTicketTrigger = (trigger: AnalyticsPurchaseTrigger) =>
  setPurchaseTicketTriggerAction({ trigger });
export const resetPurchaseTicketTrigger = () => resetPurchaseTicketTriggerAction();
export const setPurchaseTicketsWithTriggers = (triggers: TicketTriggers) =>
  setPurchaseTicketsWithTriggersAction({ triggers });
export const removePurchaseTicketsWithTriggers = (ids: readonly (string | number)[]) =>
  removePurchaseTicketsWithTriggersAction({ ids });
export const resetPurchaseTicketTriggerAndTicketsWithTriggers = () =>
  resetPurchaseTicketTriggerAndTicketsWithTriggersAction();
export const setLastActivity = (lastActivity: number) => setLastActivityAction({ lastActivity });

export const getAnalyticsPurchaseTicketTrigger = (state: RootState) =>
  state.analytics.purchaseTicketTrigger;
export const getAnalyticsPurchaseTicketsWithTriggers = (state: RootState) =>
  state.analytics.purchaseTicketsWithTriggers;
export const getLastActivity = (state: RootState) => state.analytics.lastActivity;
