import { createAppStore } from '@/app/store';
import { addCommonJourney } from '@/features/commonJourneys/commonJourneysWidgetSlice';
import { toDelayedDate } from '@/features/delayRepay/drafts/claimDay';
import { createBlankDraft } from '@/features/delayRepay/drafts/claimDraft';
import {
  setCustomerTicketsLoadingAction,
  setDelayRepayDetails,
  setReimbursement,
} from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { setLastActivity, setServices } from '@/features/order/basketSlice';
import { setOutboundDate, setTicketType } from '@/features/planner/journeyPlannerOperations';
import { setIsPaused } from '@/features/smartcards/deviceSlice';
import { setQorbs } from '@/features/tickets/ticketsSlice';
import { setShow } from '@/features/welcome/welcomeSlice';
import { aFare, aJourney, aLeg, aStop } from '@/model/journeyPlan/journeyPlanFixtures';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { getNowDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import { plainStore, plainTexts } from '@/platform/storage/plainStore';
import {
  addDevMessage,
  setColorSchema,
  setIsConcentReady,
} from '@/services/settings/settingsSlice';
import { dateTransform } from './dateTransform';
import { persistor } from './persistor';

const start = () => {
  const store = createAppStore(persistor.restore());
  persistor.follow(store);
  return store;
};

/** What changed is saved in the next turn. */
const untilSaved = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => localStorage.clear());

test('what the customer chose is there after a restart, what belongs to the run is not', async () => {
  const moment = new Date('2027-03-01T09:15:00.250Z');
  const selectedDate = getNowDate();
  const journey = { from: { crs: 'BTN' }, to: { crs: 'VIC' } };
  const { dispatch } = start();
  dispatch(setShow(false));
  dispatch(setTicketType('Return'));
  dispatch(setOutboundDate({ selectedDate }));
  dispatch(setLastActivity(new ServiceTime(moment)));
  dispatch(setCustomerTicketsLoadingAction({ isLoading: true }));
  dispatch(addCommonJourney(journey));
  dispatch(setColorSchema('dark'));
  dispatch(addDevMessage('hello'));
  dispatch(setIsConcentReady(true));
  dispatch(setIsPaused({ isPaused: true }));
  await untilSaved();

  const state = start().getState();

  expect(state.welcome.show).toBe(false);
  expect(state.journeyPlanner.ticketType).toBe('Return');
  expect(state.journeyPlanner.generalTicket.outboundDate.selectedDate).toEqual(selectedDate);
  expect(state.basket.lastActivity).toEqual(moment);
  expect(state.delayRepayDetails.customerTicketsLoading).toBe(false);
  expect(state.device.isPaused).toBe(false);
  expect(state.commonJourneysWidget).toMatchObject({
    pinnedCommonJourneys: [journey],
    journeys: {},
    loading: { journeys: {} },
  });
  expect(state.settings).toMatchObject({
    colorSchema: 'dark',
    devMessages: [{ message: 'hello' }],
    isConcentReady: false,
  });
});

test('of the account’s addresses only their number is saved, also after an update of the app', async () => {
  const addresses = [{ line1: '1 Mill Lane' }, { line1: '2 Mill Lane' }];
  const record = {
    session: dateTransform.in({ authenticationState: 'AUTHENTICATED', addresses }),
    _persist: dateTransform.in({ version: 8 }),
  };
  const texts = Object.entries(record).map(([name, text]) => [name, JSON.stringify(text)]);
  await plainStore.setItem('persist:quv_root', JSON.stringify(Object.fromEntries(texts)));
  start().dispatch(setShow(false));
  await untilSaved();
  expect(await plainStore.getItem('persist:quv_root')).not.toContain('Mill Lane');
  expect(start().getState().session.addresses).toEqual([{}, {}]);
});

test('a claim keeps its texts as they are, and no bank account', async () => {
  const { dispatch } = start();
  const bank = { method: 'bacs', sortCode: '200000', accountNumber: '55779911' };
  const { ticket } = createBlankDraft();
  const claim = {
    delayedDate: toDelayedDate('2027-07-01'),
    ticket: { ...ticket, flexiPassActivatedDate: '2027-07-01T08:00:00' },
  };
  dispatch(setDelayRepayDetails({ ...claim, reimbursement: bank }));
  dispatch(setReimbursement(bank));
  await untilSaved();
  expect(await plainStore.getItem('persist:quv_root')).not.toMatch(/200000|55779911/);
  const { delayRepayDetails } = start().getState();
  expect(delayRepayDetails).toMatchObject({
    delayRepayDetails: [{ ...claim, reimbursement: { method: 'bacs' } }],
    reimbursement: { method: 'bacs' },
  });
});

test('the services in the basket can be ordered anew after a restart', async () => {
  const leg = aLeg({
    origin: [aStop({ crs: 'BTN' }, '2027-07-01T10:00:00')],
    destination: [aStop({ crs: 'VIC' }, '2027-07-01T11:00:00')],
  });
  const outboundService = new SelectedService({
    journey: aJourney({ legs: [leg] }),
    fare: aFare(),
  });
  const services = { 'orders/12/trips/34': { outboundService, returnService: null } };
  start().dispatch(setServices(services));
  await untilSaved();

  const { basket } = start().getState();
  expect(basket.services).toStrictEqual(services);
});

test('what could not be saved is saved with the next change', async () => {
  const { dispatch } = start();
  jest.spyOn(plainTexts, 'set').mockImplementationOnce(() => {
    throw new Error('No room is left');
  });
  dispatch(setShow(false));
  await untilSaved();
  expect(start().getState().welcome.show).toBe(true);

  dispatch(setTicketType('Return'));
  await untilSaved();
  expect(start().getState().welcome.show).toBe(false);
});

test('an entry that cannot be written does not keep the other records from being saved', async () => {
  const { dispatch } = start();
  dispatch(setQorbs([{ id: 1n } as never]));
  dispatch(setColorSchema('dark'));
  await untilSaved();
  expect(start().getState().settings.colorSchema).toBe('dark');
});

test.each([
  ['unreadable', '{"welcome":'],
  ['a newer app’s', JSON.stringify({ welcome: '"{}"', _persist: '"{\\"version\\":9}"' })],
])('with %s record the app starts from the beginning', async (_kind, text) => {
  await plainStore.setItem('persist:quv_root', text);
  const store = start();
  expect(store.getState().welcome.show).toBe(true);
  store.dispatch(setQorbs([]));
});

test('a saved entry that is null is left out, and the rest restored', async () => {
  const record = { basket: 'null', welcome: '{"show":false}', _persist: '{"version":8}' };
  const texts = Object.entries(record).map(([name, text]) => [name, JSON.stringify(text)]);
  await plainStore.setItem('persist:quv_root', JSON.stringify(Object.fromEntries(texts)));
  await plainStore.setItem('persist:settings', '{"config":"null","colorSchema":"\\"dark\\""}');
  const fresh = createAppStore().getState();

  expect(start().getState()).toMatchObject({
    basket: fresh.basket,
    welcome: { show: false },
    settings: { config: fresh.settings.config, colorSchema: 'dark' },
  });
});

test('what is null inside a slice, where there is a list or a record at first, is empty', async () => {
  const tickets = { tickets: { pagination: null, result: null }, expiredTickets: {}, qorbs: null };
  await plainStore.setItem(
    'persist:quv_root',
    JSON.stringify({
      tickets: JSON.stringify(JSON.stringify(tickets)),
      _persist: '"{\\"version\\":8}"',
    }),
  );
  expect(start().getState().tickets).toEqual(createAppStore().getState().tickets);
});

test('an entry that cannot be read is lost alone, and one that lacks fields is filled up', async () => {
  const saved = {
    welcome: '{"show":',
    tickets: '"a text"',
    dashboard: '{"showTflWidget":false}',
    basket: '{"services":{"orders/1/trips/2":7}}',
    session: '{"authenticationState":"AUTHENTICATED","customerId":7}',
  };
  const texts = Object.entries(saved).map(([name, text]) => [name, JSON.stringify(text)]);
  const fresh = createAppStore().getState();

  for (const _persist of ['"{\\"version\\":8}"', '"{\\"version\\":5}"', '7']) {
    await plainStore.setItem(
      'persist:quv_root',
      JSON.stringify({ ...Object.fromEntries(texts), _persist }),
    );
    const { welcome, tickets, dashboard, basket, session } = start().getState();
    expect({ welcome, tickets }).toEqual({ welcome: fresh.welcome, tickets: fresh.tickets });
    expect(dashboard).toMatchObject({ showTflWidget: false, showStationsWidget: true });
    expect(dashboard.widgetsOrder.length).toBeGreaterThan(0);
    expect(basket.lastActivity).toBeNull();
    expect(session).toMatchObject({ customerId: 7, addresses: [] });
  }
});

test('of the settings of Home, what is null or of a wrong type counts as missing', async () => {
  const hove = { crs: 'HOV', name: 'Hove' };
  const journey = { from: { crs: 'BTN' }, to: { crs: 'VIC' } };
  const saved = {
    dashboard: { widgetsOrder: null, showTflWidget: null, showRoutesWidget: false },
    stationsWidget: { pinnedStations: [null, hove, { crs: 7 }], isFirstTimeSeen: 'yes' },
    routesWidget: { pinnedRoutes: 'all' },
    tflWidget: { pinnedLines: { 0: 'victoria' } },
    messagesWidget: { hiddenMessages: [null, { id: 1 }] },
    unsentPreferences: { isNoted: true, parts: null },
    _persist: { version: 8 },
  };
  const texts = Object.entries(saved).map(([name, entry]) => [
    name,
    JSON.stringify(JSON.stringify(entry)),
  ]);
  await plainStore.setItem('persist:quv_root', JSON.stringify(Object.fromEntries(texts)));
  await plainStore.setItem(
    'persist:commonJourneysWidget',
    JSON.stringify({
      pinnedCommonJourneys: JSON.stringify([journey, { from: null, to: hove }]),
      duplicateJourneys: '"none"',
      newJourneyStations: '7',
    }),
  );
  const fresh = createAppStore().getState();

  expect(start().getState()).toMatchObject({
    dashboard: { ...fresh.dashboard, showRoutesWidget: false },
    stationsWidget: { pinnedStations: [hove], isFirstTimeSeen: false },
    routesWidget: { pinnedRoutes: [] },
    tflWidget: { pinnedLines: [] },
    messagesWidget: { hiddenMessages: [{ id: 1 }] },
    unsentPreferences: { isNoted: true, parts: [] },
    commonJourneysWidget: {
      pinnedCommonJourneys: [journey],
      duplicateJourneys: [],
      newJourneyStations: {},
    },
  });
});

test('an old main record leaves the pinned journeys alone', async () => {
  const journey = { from: { crs: 'BTN' }, to: { crs: 'VIC' } };
  await plainStore.setItem('persist:quv_root', JSON.stringify({ _persist: '"{\\"version\\":5}"' }));
  await plainStore.setItem(
    'persist:commonJourneysWidget',
    JSON.stringify({ pinnedCommonJourneys: JSON.stringify([journey]) }),
  );
  const store = start();
  expect(store.getState().commonJourneysWidget).toMatchObject({
    pinnedCommonJourneys: [journey],
    duplicateJourneys: [],
  });
});

const save = (entry: unknown) => dateTransform.in(entry);
const restore = (text: string) => dateTransform.out(text);

test('times are saved in UTC, whatever zone they are held in', () => {
  const time = new ServiceTime('2027-07-01T10:00:00');
  const text = '{"a":"2027-07-01T09:00:00.000Z","b":"2027-07-01T09:00:00.000Z","c":null}';
  expect(save({ a: time, b: time.datetime, c: new ServiceTime('?') })).toBe(text);
});

test.each([
  ['2027-07-01T09:00:00.000Z', new Date('2027-07-01T09:00:00.000Z')],
  ['2027-07-01T10:00:00', new Date('2027-07-01T09:00:00.000Z')],
  ['2027-07-01T10:00:00 from platform 4', '2027-07-01T10:00:00 from platform 4'],
  ['2027-13-45T10:00:00', '2027-13-45T10:00:00'],
  ['2027-07-01', '2027-07-01'],
])('"%s" comes back as %s', (text, restored) => {
  expect(restore(save([text]))).toEqual([restored]);
});
