import type { Config } from '@/config/Config';
import { HomeWidgets } from '@/config/home';
import type { CommonJourneysWidgetState } from '@/features/commonJourneys/commonJourneysWidgetSlice';
import type { DashboardState } from '@/features/home/dashboardSlice';
import { getDefaultWidgetOrder } from '@/features/home/widgetOrder';

/** A saved record, one entry for each slice or field. */
export type SavedRecord = Readonly<Record<string, unknown>>;

/** By number, what brings a record of the version before it up to date. */
export type Migrations = Readonly<Record<number, (record: SavedRecord) => SavedRecord>>;

type Dashboard = Partial<DashboardState>;

const { Banners, BestFareFinder, CommonJourneys, JourneyPlanner, Qorbs, TMJ } = HomeWidgets;
const OLD_TMJ = 'TMJ';

/** Without an entry there is nothing to mend: the dashboard then starts anew. */
const onDashboard =
  (change: (dashboard: Dashboard, order: readonly string[]) => Dashboard) =>
  (record: SavedRecord): SavedRecord => {
    const dashboard = record.dashboard as Dashboard | undefined;
    return dashboard
      ? { ...record, dashboard: change(dashboard, dashboard.widgetsOrder ?? []) }
      : record;
  };

export const createMigrations = (tenant: Pick<Config, 'isHVL' | 'isQuindle'>): Migrations => ({
  0: onDashboard((dashboard) => ({
    ...dashboard,
    showDRCPromoWidget: dashboard.showDRCPromoWidget ?? true,
    showCommonJourneysWidget: dashboard.showCommonJourneysWidget ?? true,
    showActiveDRCWidget: dashboard.showActiveDRCWidget ?? true,
  })),
  2: onDashboard((dashboard) => ({
    ...dashboard,
    showMagazineWidget: dashboard.showMagazineWidget ?? true,
    widgetsOrder: getDefaultWidgetOrder(tenant),
  })),
  3: onDashboard((dashboard, order) =>
    order.includes(Qorbs)
      ? dashboard
      : {
          ...dashboard,
          showQorbsWidget: dashboard.showQorbsWidget ?? true,
          widgetsOrder: [Qorbs, ...order],
        },
  ),
  4: onDashboard((dashboard, order) =>
    order.includes(BestFareFinder)
      ? dashboard
      : {
          ...dashboard,
          showBestFareFinderWidget: dashboard.showBestFareFinderWidget ?? true,
          widgetsOrder: [BestFareFinder, ...order],
        },
  ),
  5: onDashboard((dashboard, order) =>
    order.includes(JourneyPlanner)
      ? dashboard
      : {
          ...dashboard,
          showJourneyPlannerWidget: true,
          widgetsOrder: tenant.isHVL
            ? [...new Set([JourneyPlanner, CommonJourneys, Banners, ...order])]
            : [JourneyPlanner, ...order],
        },
  ),
  6: (record) => {
    const widget = record.commonJourneysWidget as Partial<CommonJourneysWidgetState> | undefined;
    return {
      ...record,
      commonJourneysWidget: {
        ...widget,
        journeys: widget?.journeys || {},
        loading: widget?.loading || { journeys: {} },
        error: widget?.error || { journeys: {} },
      },
    };
  },
  7: (record) => ({ liveDepartureBoards: { lastFiveSearches: [] }, ...record }),
  8: onDashboard((dashboard, order) => {
    if (tenant.isHVL || order.includes(TMJ)) {
      return dashboard;
    }
    const others = order.filter((widget) => widget !== OLD_TMJ);
    // Behind the common journeys while they are near the top; without them, fourth.
    const place = others.slice(0, 5).indexOf(CommonJourneys) + 1 || 3;
    return {
      ...dashboard,
      widgetsOrder: [...others.slice(0, place), TMJ, ...others.slice(place)],
    };
  }),
});
