import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { format } from 'date-fns';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SWRConfig } from 'swr';
import { createAppStore } from '@/app/store';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { getNowDate } from '@/model/londonTime';
import type { TripOrder } from '@/model/order/TripOrder';
import { apiGateway } from '@/services/gateway/apiGateway';
import { connectGateway } from '@/services/gateway/connections';
import { navigationReference } from '@/services/navigation';
import { logout } from '@/services/session/logout';
import { setSession } from '@/services/session/sessionSlice';
import { type Backend, startBackend } from '../../../../backend/server';
import { fareRecord } from '../../../../backend/world/fares/offers';
import { seasonOffers } from '../../../../backend/world/fares/seasonFares';
import { requireStation } from '../../../../backend/world/stations';
import { setStationViaAvoid } from '../journeyPlannerOperations';
import { PlanAndBuy } from '../PlanAndBuy';
import type { FareRecord } from './fareRecord';

/** The customer with past orders, and the one without. */
const CUSTOMER = 100002;
const NEW_CUSTOMER = 100001;
const Stack = createNativeStackNavigator();
const Named = () => <Text>{useRoute().name}</Text>;

let backend: Backend;
let post: jest.SpyInstance;
beforeAll(async () => {
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  post = jest.spyOn(apiGateway, 'post');
  configure({ defaultHidden: true });
});
beforeEach(() => post.mockClear());
afterEach(() => {
  backend.faults.clear();
  for (const { id } of backend.world.favourites.of(CUSTOMER)) {
    backend.world.favourites.remove(CUSTOMER, id);
  }
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});
afterAll(() => backend.close());

const open = (id = CUSTOMER) => {
  const { accessToken } = backend.world.tokens.issue(id);
  connectGateway({ getAccessToken: async () => accessToken });
  const store = createAppStore();
  store.dispatch(setSession({ id, email: 'somebody@passenger.example' }));
  render(
    <SWRConfig value={{ provider: () => new Map(), dedupingInterval: 0 }}>
      <Provider store={store}>
        <NavigationContainer ref={navigationReference}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen
              name={Routes.PLAN_JOURNEY_PLANNER}
              component={PlanAndBuy as () => React.ReactNode}
            />
            <Stack.Screen name={Routes.PLAN_RESULTS} component={Named} />
            <Stack.Screen name={Routes.PLAN_DELIVERY} component={Named} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SWRConfig>,
  );
  const user = userEvent.setup({ delay: null });
  return {
    store,
    user,
    openFavourites: async () => user.click(await screen.findByRole('tab', { name: /Favourites/ })),
    /** The ticket is the first, counted from 0, unless told. */
    buyAgain: async (position = 0) => {
      const buttons = await screen.findAllByRole('button', { name: 'Buy Again' });
      await user.click(buttons[position] as HTMLElement);
      await user.click(await screen.findByText('Confirm'));
    },
  };
};
const isOn = (route: Routes) =>
  waitFor(() => expect(navigationReference.getCurrentRoute()?.name).toBe(route));
const hearts = (name: string) => screen.findAllByRole('button', { name });
const orders = () => post.mock.calls.filter(([path]) => path.startsWith('/orders'));

const favourite: FareRecord = {
  origin: requireStation('AFK').nlc,
  destination: requireStation('TON').nlc,
  via: null,
  avoid: null,
  adults: 1,
  children: 0,
  route: '00000',
  ticketType: 'SDS',
  railcards: [],
  isSmartcard: true,
  isFlexi: false,
  isSeason: false,
  isOpenReturn: false,
  fareClass: 'standard',
  duration: ['P1D'],
  photocard: null,
  delivery: {},
};

test('recent purchases are bought again, the second into the open order', async () => {
  const { store, buyAgain } = open();
  // Seven were made. One was for a single train, and no more than five are shown.
  expect(await hearts('Favourite this ticket')).toHaveLength(5);

  await buyAgain();
  await isOn(Routes.PLAN_DELIVERY);
  const { orderId, trips } = store.getState().order;
  expect(trips.map((trip: TripOrder) => trip.isFareOnly())).toEqual([true]);
  expect(store.getState().basket.hasJustAddedToBasket).toBe(true);

  navigationReference.goBack();
  await buyAgain(3);
  await waitFor(() => expect(store.getState().order.trips).toHaveLength(2));
  expect(store.getState().order.orderId).toBe(orderId);
  expect(orders().map(([path]) => path)).toEqual(['/orders', `/orders/${orderId}/trips`]);
});

test('a first-class season without a companion is ordered as itself', async () => {
  const sale = {
    origin: requireStation('TON'),
    destination: requireStation('LON'),
    start: format(getNowDate(), 'yyyy-MM-dd'),
    isAdult: true,
    daysPerWeek: 5,
  };
  const season = seasonOffers(sale, 'P1M').find(({ kind }) => kind.isFirstClass);
  if (!season) throw new Error('No first-class season is sold.');
  const { offers, orders: bought } = backend.world;
  offers.keep(season);
  const journey = { reserve: false, legs: [] };
  const { id } = bought.create(
    { fares: { season: season.id }, outwardJourney: journey, returnJourney: journey },
    { customerId: NEW_CUSTOMER, email: null, tenant: 'kelvora' },
  );
  bought.pay(id);
  backend.faults.add({
    path: '/jp/season-tickets/fare-only',
    body: { result: [fareRecord(season)] },
  });

  const { buyAgain } = open(NEW_CUSTOMER);
  await buyAgain();
  await isOn(Routes.PLAN_DELIVERY);
  expect(orders()[0]?.[1].trip.fares).toMatchObject({ season: season.id, fareOnly: null });
});

test.each(['recent purchase', 'favourite'])(
  'a %s that cannot be ordered is not taken for bought',
  async (list) => {
    backend.world.favourites.add(CUSTOMER, { ...favourite });
    backend.faults.add({ path: '/orders', status: 500, times: 1 });
    const { store, buyAgain, openFavourites, user } = open();
    if (list === 'favourite') await openFavourites();
    await buyAgain();
    const alert = within(await screen.findByRole('alertdialog', { name: 'Error' }));
    alert.getByText('There was an unknown error');
    await isOn(Routes.PLAN_JOURNEY_PLANNER);
    expect(store.getState().order.orderId).toBeNull();
    expect(store.getState().basket.hasJustAddedToBasket).toBe(false);

    await user.click(alert.getByRole('button', { name: 'OK' }));
    await buyAgain();
    await isOn(Routes.PLAN_DELIVERY);
  },
);

test('what a customer was buying is gone when they sign out meanwhile', async () => {
  const { store, buyAgain } = open();
  backend.faults.add({ path: '/orders', delayMs: 200 });
  await buyAgain();
  await waitFor(() => expect(orders()).toHaveLength(1));
  store.dispatch(logout());
  await act(() => post.mock.results.at(-1)?.value);
  await waitFor(() => expect(screen.queryByText('Buy Again')).toBeNull());
  expect(navigationReference.getCurrentRoute()?.name).toBe(Routes.PLAN_JOURNEY_PLANNER);
  expect(store.getState().order.orderId).toBeNull();
});

const familyCard = { code: 'FAM', label: 'Family & Friends Railcard' };
const saver = { code: 'TSU', label: '16-17 Saver Railcard' };

test.each([
  [
    'each railcard as often as it is held',
    { adults: 2, children: 2, railcards: ['FAM', 'TSU', 'FAM', 'GS3', 'FAM'] },
    {
      ticketType: 'Single',
      generalTicket: {
        adults: 2,
        children: 2,
        railcards: [
          { ...familyCard, quantity: 3, isSeason: false },
          { ...saver, quantity: 1, isSeason: false },
        ],
      },
    },
  ],
  [
    'the station to avoid',
    { avoid: requireStation('CBW').nlc },
    { stations: { viaAvoid: { crs: 'CBW', via: false, avoid: true } } },
  ],
  [
    'the choices of a season search',
    { isSeason: true, ticketType: '7DS', adults: 0, children: 1, railcards: ['TSU'] },
    {
      ticketType: 'Season & Flexi',
      seasonFlexiTicket: {
        demographic: 'Child',
        railcard: { ...saver, quantity: 1, isSeason: true },
      },
    },
  ],
])('a favourite no longer sold leaves the planner %s', async (_what, ticket, expected) => {
  backend.world.favourites.add(CUSTOMER, { ...favourite, ...ticket });
  backend.faults.add({ path: /fare-only$/, body: { result: [] } });
  const { store, buyAgain, openFavourites } = open();
  await openFavourites();
  await buyAgain();
  await isOn(Routes.PLAN_RESULTS);
  const planner = store.getState().journeyPlanner;
  expect(planner).toMatchObject(expected);
  expect(planner.stations).toMatchObject({ from: { crs: 'AFK' }, to: { crs: 'TON' } });
  expect(orders()).toEqual([]);
});

test('a recent purchase no longer sold keeps the kind of search, but no station on the way', async () => {
  backend.faults.add({ path: /fare-only$/, body: { result: [] } });
  const { store, buyAgain, user } = open();
  await user.click(await screen.findByRole('tab', { name: /Return/ }));
  store.dispatch(setStationViaAvoid({ name: 'York', via: true }));
  await buyAgain(4);
  await isOn(Routes.PLAN_RESULTS);
  const { ticketType, generalTicket, stations } = store.getState().journeyPlanner;
  expect(ticketType).toBe('Return');
  expect(generalTicket.railcards).toEqual([{ ...familyCard, quantity: 4, isSeason: false }]);
  expect(stations).toMatchObject({ from: { crs: 'AFK' }, to: { crs: 'CBW' } });
  expect(stations.viaAvoid).toBeUndefined();
});

test('a ticket is kept as a favourite, listed and removed', async () => {
  const { user, openFavourites } = open();
  const [heart] = await hearts('Favourite this ticket');
  await user.click(heart as HTMLElement);
  await hearts('Added to favourites');
  expect(backend.world.favourites.of(CUSTOMER)).toMatchObject([
    { ticketType: 'SDR', isOpenReturn: true, delivery: { collectionLocation: null } },
  ]);

  await openFavourites();
  await screen.findByText('Anytime Day Return');
  const remove = async () => {
    await user.click((await hearts('Added to favourites'))[0] as HTMLElement);
    await user.click(await screen.findByRole('button', { name: 'Yes, remove' }));
  };
  backend.faults.add({ method: 'DELETE', path: /one-click/, drop: true, times: 1 });
  await remove();
  await user.click(await screen.findByRole('button', { name: 'Close' }));
  expect(backend.world.favourites.of(CUSTOMER)).toHaveLength(1);
  await remove();
  await screen.findByText("You haven't got any favourite tickets!");
});

test('favourites that cannot be read are not taken for none', async () => {
  backend.world.favourites.add(CUSTOMER, { ...favourite });
  backend.faults.add({ method: 'GET', path: /one-click$/, drop: true, times: 1 });
  const { user, openFavourites } = open();
  await openFavourites();
  await screen.findByText(/^Unfortunately there was a network error/);
  await user.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Anytime Day Single');
});

test.each([
  ['the list is full', undefined, /^You have reached the maximum number of favourite tickets/],
  ['there is no network', { drop: true }, 'There was an error with the network'],
  ['the back end fails', { status: 500 }, 'There was an unknown error'],
])('the heart stays empty when %s', async (_why, fault, text) => {
  const isFull = !fault;
  while (isFull && backend.world.favourites.add(CUSTOMER, { ...favourite }));
  if (fault) backend.faults.add({ method: 'POST', path: /one-click$/, ...fault });
  const { user } = open();
  const [heart] = await hearts('Favourite this ticket');
  await user.click(heart as HTMLElement);
  within(await screen.findByRole('alertdialog', { name: 'Error' })).getByText(text);
  expect(await hearts('Favourite this ticket')).toHaveLength(5);
});
