import { HomeWidgets } from '@/config/home';
import type { FeatureFlags } from '@/services/settings/featureFlags';
import type { DashboardState } from './dashboardSlice';

interface WidgetSwitches {
  /** The feature that has to be on, whoever the customer is. */
  readonly feature?: keyof FeatureFlags;
  /** What the customer switches it with. */
  readonly choice?: Exclude<keyof DashboardState, 'widgetsOrder'>;
  /** Its usual height. A widget that often has nothing to show has none. */
  readonly height?: number;
}

/** The widgets that can stand on Home; whatever else an order holds is left out. */
export const homeWidgets: Readonly<Record<string, WidgetSwitches | undefined>> = {
  [HomeWidgets.Banners]: { height: 300 },
  [HomeWidgets.JourneyPlanner]: {
    feature: 'enableJourneyPlannerWidget',
    choice: 'showJourneyPlannerWidget',
    height: 130,
  },
  [HomeWidgets.Qorbs]: { feature: 'enableQorbs', choice: 'showQorbsWidget' },
  [HomeWidgets.CommonJourneys]: {
    feature: 'enableCommonJourneysWidget',
    choice: 'showCommonJourneysWidget',
    height: 106,
  },
  [HomeWidgets.TMJ]: { choice: 'showTrackMyJourneyWidget', height: 84 },
  [HomeWidgets.DRCActive]: { choice: 'showActiveDRCWidget' },
  [HomeWidgets.DRCPromo]: { choice: 'showDRCPromoWidget' },
  [HomeWidgets.BestFareFinder]: {
    feature: 'enableBestFareFinderWidget',
    choice: 'showBestFareFinderWidget',
    height: 280,
  },
  [HomeWidgets.Magazine]: { feature: 'enableMagazine', choice: 'showMagazineWidget', height: 250 },
  [HomeWidgets.Stations]: {
    feature: 'enableMyStationsWidget',
    choice: 'showStationsWidget',
    height: 130,
  },
  [HomeWidgets.Routes]: {
    feature: 'enableRoutesWidget',
    choice: 'showRoutesWidget',
    height: 300,
  },
  [HomeWidgets.Tube]: { choice: 'showTflWidget', height: 500 },
};
