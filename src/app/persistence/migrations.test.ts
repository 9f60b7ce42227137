import { getDefaultWidgetOrder } from '@/features/home/widgetOrder';
import { createMigrations, type SavedRecord } from './migrations';
import { migrate } from './persisted';

const network = { isHVL: false, isQuindle: false };
const group = { isHVL: true, isQuindle: false };

const from = (version: number | undefined, record: SavedRecord, upTo: number, tenant = network) =>
  migrate({ ...record, _persist: { version } }, upTo, createMigrations(tenant));

const dashboard = (...widgetsOrder: string[]) => ({ dashboard: { widgetsOrder } });

test.each([
  {
    step: 'what was not saved is shown',
    result: from(-1, { dashboard: { showDRCPromoWidget: false, showActiveDRCWidget: null } }, 0),
    dashboard: {
      showDRCPromoWidget: false,
      showCommonJourneysWidget: true,
      showActiveDRCWidget: true,
    },
  },
  {
    step: 'the order begins anew',
    result: from(0, dashboard('Tube'), 2, group),
    dashboard: { showMagazineWidget: true, widgetsOrder: getDefaultWidgetOrder(group) },
  },
  {
    step: 'a new widget comes first',
    result: from(2, dashboard('Tube'), 4),
    dashboard: {
      showQorbsWidget: true,
      showBestFareFinderWidget: true,
      widgetsOrder: ['BestFareFinder', 'Qorbs', 'Tube'],
    },
  },
  {
    step: 'a widget that is there stays where it is',
    result: from(2, dashboard('Tube', 'Qorbs', 'BestFareFinder'), 4),
    dashboard: { widgetsOrder: ['Tube', 'Qorbs', 'BestFareFinder'] },
  },
  {
    step: 'the planner is shown whatever was saved',
    result: from(4, { dashboard: { showJourneyPlannerWidget: false, widgetsOrder: ['Tube'] } }, 5),
    dashboard: { showJourneyPlannerWidget: true, widgetsOrder: ['JourneyPlanner', 'Tube'] },
  },
  {
    step: 'the group puts three widgets in front',
    result: from(4, dashboard('Banners', 'Qorbs', 'CommonJourneys', 'Stations'), 5, group),
    dashboard: {
      showJourneyPlannerWidget: true,
      widgetsOrder: ['JourneyPlanner', 'CommonJourneys', 'Banners', 'Qorbs', 'Stations'],
    },
  },
  {
    step: 'the tracked journey follows the common journeys',
    result: from(7, dashboard('Banners', 'Qorbs', 'CommonJourneys', 'TMJ', 'Stations'), 8),
    dashboard: { widgetsOrder: ['Banners', 'Qorbs', 'CommonJourneys', 'TMJ.v2', 'Stations'] },
  },
  {
    step: 'or comes fourth when they are far down',
    result: from(7, dashboard('a', 'b', 'c', 'd', 'e', 'CommonJourneys'), 8),
    dashboard: { widgetsOrder: ['a', 'b', 'c', 'TMJ.v2', 'd', 'e', 'CommonJourneys'] },
  },
  {
    step: 'or last in a short list',
    result: from(7, dashboard('a', 'b'), 8),
    dashboard: { widgetsOrder: ['a', 'b', 'TMJ.v2'] },
  },
  {
    step: 'the group does not track journeys',
    result: from(7, dashboard('TMJ'), 8, group),
    dashboard: { widgetsOrder: ['TMJ'] },
  },
])('on the dashboard, $step', ({ result, dashboard }) => {
  expect(result?.dashboard).toEqual(dashboard);
});

test('a record without a version runs through every step', () => {
  const migrated = migrate({ ...dashboard('Tube') }, 8, createMigrations(network));
  expect(migrated).toEqual({
    dashboard: expect.objectContaining({ widgetsOrder: getDefaultWidgetOrder(network) }),
    commonJourneysWidget: { journeys: {}, loading: { journeys: {} }, error: { journeys: {} } },
    liveDepartureBoards: { lastFiveSearches: [] },
  });
});

test('a record of this version stays as it is, one of a newer app is not read', () => {
  const migrations = createMigrations(network);
  const record = { ...dashboard('Tube'), _persist: { version: 8 } };
  expect(migrate(record, 8, migrations)).toBe(record);
  expect(migrate({ ...record, _persist: { version: 9 } }, 8, migrations)).toBeUndefined();
});
