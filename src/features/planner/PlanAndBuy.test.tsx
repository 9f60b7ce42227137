import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addMinutes } from 'date-fns';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SWRConfig } from 'swr';
import { connectApp } from '@/app/connectApp';
import { PlanStack } from '@/app/navigation/PlanStack';
import { createAppStore } from '@/app/store';
import { Config } from '@/config/Config';
import { TicketTypes } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { setOrder } from '@/features/order/orderSlice';
import { getNowDate } from '@/model/londonTime';
import { anOrder } from '@/model/order/orderFixtures';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigationReference } from '@/services/navigation';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { increment } from '@/services/updates/easUpdateSlice';
import type { AppStore } from '@/store/state';
import { type Backend, startBackend } from '../../../backend/server';
import * as planner from './journeyPlannerOperations';
import { PlanAndBuy } from './PlanAndBuy';
import type { PlannerParameters } from './planParameters';

const { PLAN_JOURNEY_PLANNER, PLAN_RESULTS } = Routes;
const guildford = { name: 'Guildford', crs: 'GLD', nlc: '5631' };
const york = { name: 'York', crs: 'YRK', nlc: '8263' };

const Named = () => <Text>{`On ${useRoute().name}`}</Text>;
const Stack = createNativeStackNavigator();
let store: AppStore;
let backend: Backend;

const open = async (params?: PlannerParameters) => {
  render(
    <SWRConfig value={{ provider: () => new Map() }}>
      <Provider store={store}>
        <NavigationContainer ref={navigationReference}>
          <PlanStack>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen
                name={PLAN_JOURNEY_PLANNER}
                component={PlanAndBuy as ComponentType}
                initialParams={params}
              />
              <Stack.Screen name={PLAN_RESULTS} component={Named} />
              <Stack.Screen name={Routes.PLAN_BASKET} component={Named} />
              <Stack.Screen name={Routes.EAS_UPDATE} component={Named} />
            </Stack.Navigator>
          </PlanStack>
        </NavigationContainer>
      </Provider>
    </SWRConfig>,
  );
  await screen.findByLabelText(/^Tab: Single/);
  return userEvent.setup({ delay: null });
};

type User = Awaited<ReturnType<typeof open>>;
const getScreen = () => navigationReference.getCurrentRoute()?.name;
const getPlanner = () => store.getState().journeyPlanner;
// A search by role looks through the styles of the whole page.
const from = () => screen.getByLabelText(/^Leaving from station/, { selector: '[role=link]' });
const to = () => screen.getByLabelText(/^Going to station/, { selector: '[role=link]' });
const search = (user: User) => user.click(screen.getByText('Find times & tickets'));
const openTab = (user: User, name: string) =>
  user.click(screen.getByLabelText(new RegExp(`^Tab: ${name}`), { selector: '[role=tab]' }));

/** In the station search that is open. */
const choose = async (user: User, name: string) => {
  const page = await screen.findByRole('dialog');
  await user.type(within(page).getByRole('textbox'), name.slice(0, 4));
  // A station chosen before stands there too until the search is answered.
  await waitFor(() => expect(within(page).queryByText('Nearest stations')).toBeNull());
  await user.click(await within(page).findByRole('button', { name: new RegExp(`^${name}, `) }));
  await waitFor(() => expect(page.isConnected).toBe(false));
};
const giveStations = () => {
  store.dispatch(planner.setStationFrom(guildford));
  store.dispatch(planner.setStationTo(york));
};

beforeEach(async () => {
  backend = await startBackend({ quiet: true });
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  store = createAppStore();
  connectApp();
});
afterEach(async () => {
  // What the screen asks whenever it opens is answered first.
  await act(() => new Promise((done) => setTimeout(done, 100)));
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
  jest.restoreAllMocks();
  await backend.close();
});

it('searches once both stations are there and differ', async () => {
  const user = await open();
  await search(user);
  const missing = 'Please enter both origin and destination stations';
  expect(screen.getByRole('alert').textContent).toBe(missing);

  await user.click(from());
  await choose(user, 'Guildford');
  expect(screen.queryByText(missing)).toBeNull();
  await user.click(to());
  await choose(user, 'Guildford');
  expect(screen.getByRole('alert').textContent).toMatch(/must be different/);
  await search(user);
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);

  await user.click(to());
  await choose(user, 'York');
  expect(screen.queryByRole('alert')).toBeNull();
  await search(user);
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('swaps the stations and takes a station to avoid', async () => {
  giveStations();
  const user = await open();
  await user.click(screen.getByRole('button', { name: 'Tap to swap Guildford and York' }));
  expect(from().textContent).toBe('York');
  expect(to().textContent).toBe('Guildford');

  await user.click(screen.getByRole('link', { name: /station to travel via or avoid/ }));
  await user.click(screen.getByRole('button', { name: /^Avoid/ }));
  await choose(user, 'Reading');
  expect(screen.getByText('Avoid Reading')).toBeTruthy();
  expect(getPlanner().stations.viaAvoid).toMatchObject({ crs: 'RDG', avoid: true });
  await user.click(screen.getByRole('button', { name: 'Tap to remove the station to avoid' }));
  expect(getPlanner().stations.viaAvoid).toBeUndefined();
});

it('does not search for nobody, nor with more railcards than passengers', async () => {
  giveStations();
  store.dispatch(planner.setAdultQuantity(0));
  const user = await open();
  await search(user);
  expect(screen.getByText('Please add a passenger')).toBeTruthy();
  act(() => {
    store.dispatch(planner.setAdultQuantity(1));
    for (const code of ['YNG', 'SRN']) {
      store.dispatch(planner.setRailcard({ code, label: code, quantity: 1 }));
    }
  });
  await search(user);
  expect(screen.getByText('You cannot have more railcards than passengers')).toBeTruthy();
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);

  await openTab(user, 'Season');
  await user.click(screen.getByRole('button', { name: 'Find season tickets' }));
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('searches from now on when the time chosen has passed', async () => {
  giveStations();
  const record = jest.spyOn(useAnalytics(), 'logFBEventJourneySearch').mockResolvedValue();
  const user = await open();
  const now = getNowDate();
  act(() => {
    const selectedDate = addMinutes(now, -24 * 60);
    store.dispatch(planner.setOutboundDate({ selectedDate, isArriveBy: true }));
    store.dispatch(planner.setInboundDate({ selectedDate: addMinutes(selectedDate, 30) }));
  });
  expect(screen.getByText('Today, now')).toBeTruthy();
  await search(user);
  const { outboundDate, inboundDate } = getPlanner().generalTicket;
  expect(outboundDate.isArriveBy).toBe(false);
  expect(outboundDate.selectedDate.getTime()).toBeGreaterThanOrEqual(now.getTime());
  expect(inboundDate.selectedDate).toEqual(addMinutes(outboundDate.selectedDate, 15));
  expect(getScreen()).toBe(PLAN_RESULTS);
  const [{ departureDate }] = record.mock.lastCall as [{ departureDate: string }];
  expect(departureDate < new Date().toISOString().slice(0, 10)).toBe(true);
});

it('opens on the Single tab and keeps what was chosen when the tab changes', async () => {
  store.dispatch(planner.setTicketType(TicketTypes.RETURN));
  store.dispatch(planner.setChildQuantity(2));
  const user = await open();
  expect(getPlanner().ticketType).toBe(TicketTypes.SINGLE);

  await openTab(user, 'Return');
  await user.click(screen.getByRole('link', { name: /^Tap to pick return/ }));
  await user.click(await screen.findByText('Return within 1 month'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(getPlanner().ticketType).toBe(TicketTypes.OPEN_RETURN);
  expect(screen.getByText('Return within 1 month')).toBeTruthy();

  await user.click(screen.getByRole('link', { name: /^Tap to pick return/ }));
  await user.click(await screen.findByText('Confirm'));
  expect(getPlanner().ticketType).toBe(TicketTypes.RETURN);
  expect(getPlanner().generalTicket.children).toBe(2);

  await openTab(user, 'Favourites');
  expect(screen.queryByLabelText(/^Leaving from station/)).toBeNull();
});

it('searches for trains from their tab after a link to seasons, which have none here', async () => {
  giveStations();
  backend.world.appConfig.kelvora.features.enableSeasonTickets = false;
  const user = await open();
  await waitFor(() => expect(screen.queryByText('Season & Flexi')).toBeNull());
  act(() => {
    store.dispatch(planner.setTicketType(TicketTypes.SEASON_FLEXI));
  });
  await search(user);
  expect(getPlanner().ticketType).toBe(TicketTypes.SINGLE);
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('asks for one railcard of the one adult on a season ticket', async () => {
  const user = await open();
  await openTab(user, 'Season');
  await user.click(screen.getByRole('link', { name: 'Add a railcard' }));
  await user.click(await screen.findByText(/Jobcentre Plus/));
  const chosen = { name: /Jobcentre Plus Travel Discount Card added/ };
  await waitFor(() => expect(screen.getByRole('button', chosen)).toBeTruthy());

  await user.click(screen.getByRole('button', { name: /^Passengers/ }));
  await user.click(await screen.findByText('Child (5-15)'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(screen.queryByRole('button', chosen)).toBeNull();
  expect(getPlanner().seasonFlexiTicket).toMatchObject({
    demographic: 'Child',
    railcard: { code: 'JCP', isSeason: true },
  });
});

it('takes over a journey from elsewhere once', async () => {
  store.dispatch(planner.setStationViaAvoid({ name: 'Reading', via: true }));
  const section = Routes.HOME_COMMON_JOURNEY_DETAILS;
  const user = await open({ origin: 'GLD', destination: 'YRK', section });
  await waitFor(() => expect(to().textContent).toBe('York'));
  expect(from().textContent).toBe('Guildford');
  expect(getPlanner().stations.viaAvoid).toBeUndefined();

  await user.click(screen.getByRole('button', { name: /^Tap to swap/ }));
  await search(user);
  await act(async () => navigationReference.goBack());
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);
  expect(from().textContent).toBe('York');
});

it.each<[string, PlannerParameters, string]>([
  ['to results', { origin: 'GLD', destination: 'YRK', isJourneySearch: true }, PLAN_RESULTS],
  ['with nonsense', { origin: '../orders', destination: 'YRK' }, PLAN_JOURNEY_PLANNER],
])('opens a link %s', async (_what, params, expected) => {
  await open({ ...params, ticketType: 'Open return', triggerDate: 1 });
  await waitFor(() => expect(getPlanner().stations.to?.name).toBe('York'));
  await waitFor(() => expect(getScreen()).toBe(expected));
  expect(getPlanner().ticketType).toBe(TicketTypes.OPEN_RETURN);
});

it('keeps a journey that could not be looked up for the next visit', async () => {
  const get = jest.spyOn(apiGateway, 'get').mockRejectedValue(new Error('Network Error'));
  await open({ origin: 'GLD', destination: 'YRK' });
  expect(get).toHaveBeenCalledWith('data/stations/GLD');
  expect(getPlanner().stations).toEqual({});
  get.mockRestore();
  await act(async () => navigationReference.navigate(PLAN_RESULTS));
  await act(async () => navigationReference.goBack());
  await waitFor(() => expect(from().textContent).toBe('Guildford'));
});

it('asks for the other station after the one that the customer came to choose', async () => {
  store.dispatch(planner.setTicketType(TicketTypes.FAVOURITES));
  const user = await open({ journeyPlannerStationType: 'Destination' });
  expect(await screen.findByRole('dialog', { name: 'Arrival station' })).toBeTruthy();
  await choose(user, 'York');
  const next = { name: 'Departure station' };
  expect(await screen.findByRole('dialog', next, { timeout: 3000 })).toBeTruthy();
});

it('leads to the basket only when there is one', async () => {
  const user = await open();
  const basket = screen.getByRole('link', { name: 'View your basket' });
  expect(basket.textContent).toBe('£0');
  await user.click(basket);
  expect(screen.getByRole('alertdialog', { name: 'Your basket is empty' })).toBeTruthy();
  act(() => {
    store.dispatch(setOrder({ ...anOrder(), totalPrice: 4599 }));
  });
  expect(basket.textContent).toBe('£45.99');
  await user.click(basket);
  expect(getScreen()).toBe(Routes.PLAN_BASKET);
});

it('offers an update of the app, but not again and again', async () => {
  backend.faults.add({ path: '/outside/updates', body: { isAvailable: true } });
  await open();
  await waitFor(() => expect(getScreen()).toBe(Routes.EAS_UPDATE));
  await act(async () => {
    store.dispatch(increment());
    navigationReference.goBack();
  });
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);
});
