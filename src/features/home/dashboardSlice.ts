import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';
import { defaultWidgetOrder } from './widgetOrder';

/** A missing flag hides its widget. Old copies in the cloud may lack some. */
interface WidgetFlags {
  readonly showStationsWidget?: boolean;
  readonly showRoutesWidget?: boolean;
  readonly showTflWidget?: boolean;
  readonly showCommonJourneysWidget?: boolean;
  readonly showTrackMyJourneyWidget?: boolean;
  readonly showDRCPromoWidget?: boolean;
  readonly showActiveDRCWidget?: boolean;
  readonly showMagazineWidget?: boolean;
  readonly showQorbsWidget?: boolean;
  readonly showBestFareFinderWidget?: boolean;
  readonly showJourneyPlannerWidget?: boolean;
}

export interface DashboardState extends WidgetFlags {
  /** `HomeWidgets` values, possibly with keys of removed widgets. */
  readonly widgetsOrder: readonly string[];
}

export const defaultDashboardState: DashboardState = {
  showStationsWidget: true,
  showRoutesWidget: true,
  showTflWidget: true,
  showCommonJourneysWidget: true,
  showTrackMyJourneyWidget: true,
  showDRCPromoWidget: true,
  showActiveDRCWidget: true,
  showMagazineWidget: true,
  showQorbsWidget: true,
  showBestFareFinderWidget: true,
  showJourneyPlannerWidget: true,
  widgetsOrder: defaultWidgetOrder,
};

const toggle = (flag: keyof WidgetFlags) => (state: DashboardState) => ({
  ...state,
  [flag]: !state[flag],
});

export const dashboardSlice = createSlice({
  name: 'dashboard',
  initialState: defaultDashboardState,
  reducers: {
    toggleStationsWidgetAction: toggle('showStationsWidget'),
    toggleRoutesWidgetAction: toggle('showRoutesWidget'),
    toggleTflWidgetAction: toggle('showTflWidget'),
    toggleCommonJourneysWidgetAction: toggle('showCommonJourneysWidget'),
    toggleTrackMyJourneyWidgetAction: toggle('showTrackMyJourneyWidget'),
    toggleDRCPromoWidgetAction: toggle('showDRCPromoWidget'),
    toggleDRCActiveWidgetAction: toggle('showActiveDRCWidget'),
    toggleMagazineWidgetAction: toggle('showMagazineWidget'),
    toggleQorbsWidgetAction: toggle('showQorbsWidget'),
    toggleBestFareFinderWidgetAction: toggle('showBestFareFinderWidget'),
    toggleJourneyPlannerWidgetAction: toggle('showJourneyPlannerWidget'),
    setWidgetsOrderAction: (
      state,
      { payload }: PayloadAction<Pick<DashboardState, 'widgetsOrder'>>,
    ) => ({ ...state, widgetsOrder: payload.widgetsOrder }),
    setStateAction: (_state, { payload }: PayloadAction<DashboardState>) => ({
      showStationsWidget: payload.showStationsWidget,
      showRoutesWidget: payload.showRoutesWidget,
      showTflWidget: payload.showTflWidget,
      showCommonJourneysWidget: payload.showCommonJourneysWidget,
      showTrackMyJourneyWidget: payload.showTrackMyJourneyWidget,
      showDRCPromoWidget: payload.showDRCPromoWidget,
      showActiveDRCWidget: payload.showActiveDRCWidget,
      showMagazineWidget: payload.showMagazineWidget,
      showQorbsWidget: payload.showQorbsWidget,
      showBestFareFinderWidget: payload.showBestFareFinderWidget ?? true,
      showJourneyPlannerWidget: payload.showJourneyPlannerWidget ?? true,
      widgetsOrder: payload.widgetsOrder,
    }),
  },
});

export const {
  toggleStationsWidgetAction,
  toggleRoutesWidgetAction,
  toggleTflWidgetAction,
  toggleCommonJourneysWidgetAction,
  toggleTrackMyJourneyWidgetAction,
  toggleDRCPromoWidgetAction,
  toggleDRCActiveWidgetAction,
  toggleMagazineWidgetAction,
  toggleQorbsWidgetAction,
  toggleBestFareFinderWidgetAction,
  toggleJourneyPlannerWidgetAction,
  setWidgetsOrderAction,
  setStateAction,
} = dashboardSlice.actions;

export const toggleStationsWidget = () => toggleStationsWidgetAction();
export const toggleRoutesWidget = () => toggleRoutesWidgetAction();
export const toggleTflWidget = () => toggleTflWidgetAction();
export const toggleCommonJourneysWidget = () => toggleCommonJourneysWidgetAction();
export const toggleTrackMyJourneylWidget = () => toggleTrackMyJourneyWidgetAction();
export const toggleDRCPromoWidget = () => toggleDRCPromoWidgetAction();
export const toggleDRCActiveWidget = () => toggleDRCActiveWidgetAction();
export const toggleMagazineWidget = () => toggleMagazineWidgetAction();
export const toggleQorbsWidget = () => toggleQorbsWidgetAction();
export const toggleBestFareFinderWidget = () => toggleBestFareFinderWidgetAction();
export const toggleJourneyPlannerWidget = () => toggleJourneyPlannerWidgetAction();
export const setWidgetsOrder = (widgetsOrder: readonly string[]) =>
  setWidgetsOrderAction({ widgetsOrder });
export const setDashboardState = (state: DashboardState) => setStateAction(state);

export const getDashboard = (state: RootState) => state.dashboard;
