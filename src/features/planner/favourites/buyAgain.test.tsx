import { act, screen, waitFor, within } from '@testing-library/react';
import { format } from 'date-fns';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { sendEachPostTwice } from '@/app/testing/sendEachPostTwice';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, user, waitForScreen } from '@/app/testing/user';
import { MenuRoutes, Routes } from '@/config/routes';
import { getNowDate } from '@/model/londonTime';
import type { TripOrder } from '@/model/order/TripOrder';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigate, navigationReference } from '@/services/navigation';
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import { fareRecord } from '../../../../backend/world/fares/offers';
import { seasonOffers } from '../../../../backend/world/fares/seasonFares';
import { requireStation } from '../../../../backend/world/stations';
import {
  setStationFrom,
  setStationTo,
  setStationViaAvoid,
  setTicketType,
} from '../journeyPlannerOperations';
import { PlanAndBuy } from '../PlanAndBuy';
import type { FareRecord } from './fareRecord';
import { addFavourite } from './favouriteChanges';
import { fillPlanner } from './fillPlanner';

const CUSTOMER = 100002;
const backend = startBackend();
let post: jest.SpyInstance;
beforeEach(() => {
  post = jest.spyOn(apiGateway, 'post');
});

/** Unless told otherwise, as the customer with past orders. */
const open = async (email = 'tickets@passenger.example') => {
  await signIn(email);
  await openScreen(Routes.PLAN_JOURNEY_PLANNER, PlanAndBuy, undefined, { below: [] });
};
const openFavourites = () => press(/Favourites/, 'tab');
/** Buys the ticket at the given position, counted from 0. */
const buyAgain = async (position = 0) => {
  const buttons = await screen.findAllByRole('button', { name: 'Buy Again' });
  await user.click(buttons[position] as HTMLElement);
  await user.click(await screen.findByText('Confirm'));
};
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
  await open();
  // The customer has seven orders: one is for a single train only, and at most five are shown.
  expect(await hearts('Favourite this ticket')).toHaveLength(5);

  await buyAgain();
  await waitForScreen(Routes.PLAN_DELIVERY);
  const { orderId, trips } = store.getState().order;
  expect(trips.map((trip: TripOrder) => trip.isFareOnly())).toEqual([true]);
  expect(store.getState().basket.hasJustAddedToBasket).toBe(true);

  await goBack();
  await buyAgain(3);
  await waitFor(() => expect(store.getState().order.trips).toHaveLength(2));
  expect(store.getState().order.orderId).toBe(orderId);
  expect(orders().map(([path]) => path)).toEqual(['/orders', `/orders/${orderId}/trips`]);
});

test('a first-class season without a standard fare is ordered with its own id', async () => {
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
    { customerId: 100001, email: null, tenant: 'kelvora' },
  );
  bought.pay(id);
  backend.faults.add({
    path: '/jp/season-tickets/fare-only',
    body: { result: [fareRecord(season)] },
  });

  await open('new@passenger.example');
  await buyAgain();
  await waitForScreen(Routes.PLAN_DELIVERY);
  expect(orders()[0]?.[1].trip.fares).toMatchObject({ season: season.id, fareOnly: null });
});

const soldOut = { status: 400, body: { errors: [{ code: 12000, message: 'None left.' }] } };

test.each([
  ['recent purchase', { status: 500 }, 'There was an unknown error'],
  ['purchase', { path: /fare-only$/, status: 500 }, 'There was an unknown error'],
  ['favourite', soldOut, /because there are not enough available seats/],
])(
  'a %s that cannot be ordered is not taken for bought, and the customer reads why',
  async (list, fault, text) => {
    backend.world.favourites.add(CUSTOMER, { ...favourite });
    backend.faults.add({ path: '/orders', ...fault, times: 1 });
    await open();
    if (list === 'favourite') await openFavourites();
    await buyAgain();
    const alert = within(await screen.findByRole('alertdialog', { name: 'Error' }));
    alert.getByText(text);
    await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
    expect(store.getState().order.orderId).toBeNull();
    expect(store.getState().basket.hasJustAddedToBasket).toBe(false);

    await user.click(alert.getByRole('button', { name: 'OK' }));
    await buyAgain();
    await waitForScreen(Routes.PLAN_DELIVERY);
  },
);

test('a purchase is dropped when the customer signs out in the meantime', async () => {
  await open();
  backend.faults.add({ path: '/orders', delayMs: 200 });
  await buyAgain();
  await waitFor(() => expect(orders()).toHaveLength(1));
  await act(() => dispatch(logout()));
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
])(
  'a favourite that is no longer sold fills the planner with %s',
  async (_what, ticket, expected) => {
    backend.world.favourites.add(CUSTOMER, { ...favourite, ...ticket });
    backend.faults.add({ path: /fare-only$/, body: { result: [] } });
    await open();
    await openFavourites();
    await buyAgain();
    await waitForScreen(Routes.PLAN_RESULTS);
    const planner = store.getState().journeyPlanner;
    expect(planner).toMatchObject(expected);
    expect(planner.stations).toMatchObject({ from: { crs: 'AFK' }, to: { crs: 'TON' } });
    expect(orders()).toEqual([]);
  },
);

test("a recent purchase that is no longer sold keeps the planner's ticket type, but no via station", async () => {
  backend.faults.add({ path: /fare-only$/, body: { result: [] } });
  await open();
  await user.click(await screen.findByRole('tab', { name: /Return/ }));
  act(() => void dispatch(setStationViaAvoid({ name: 'York', via: true })));
  await buyAgain(4);
  await waitForScreen(Routes.PLAN_RESULTS);
  const { ticketType, generalTicket, stations } = store.getState().journeyPlanner;
  expect(ticketType).toBe('Return');
  expect(generalTicket.railcards).toEqual([{ ...familyCard, quantity: 4, isSeason: false }]);
  expect(stations).toMatchObject({ from: { crs: 'AFK' }, to: { crs: 'CBW' } });
  expect(stations.viaAvoid).toBeUndefined();
});

test.each([
  ['Return', { isSeason: true }, 'Season & Flexi'],
  ['Season & Flexi', { isOpenReturn: false }, 'Single'],
  ['Favourites', { isOpenReturn: true }, 'Return'],
  ['Return', { isOpenReturn: false }, 'Return'],
])('a planner at %s can search for %j with %s', (chosen, ticket, expected) => {
  dispatch(setTicketType(chosen));
  const stations = { from: requireStation('AFK'), to: requireStation('TON') };
  fillPlanner({ ...favourite, ...ticket }, stations, { selectedDate: getNowDate() });
  expect(store.getState().journeyPlanner.ticketType).toBe(expected);
});

test('a re-ordered ticket that is no longer sold is searched for, whatever results are open', async () => {
  await signIn('tickets@passenger.example');
  const order = backend.world.orders
    .boughtBy(CUSTOMER)
    .find(({ trips }) => trips[0]?.fares[0]?.offer.kind.isSeason === false);
  const offer = order?.trips[0]?.fares[0]?.offer;
  dispatch(setStationFrom(requireStation('YRK')));
  dispatch(setStationTo(requireStation('LDS')));
  await openApp(Routes.PLAN, { screen: Routes.PLAN_RESULTS });
  const getSearches = () => backend.received('POST /jp/journey-plan');
  await waitFor(() => expect(getSearches()).toHaveLength(1));

  const params = { orderId: `${order?.id}` };
  await act(async () => navigate(Routes.MENU, { screen: MenuRoutes.ORDER_DETAILS, params }));
  backend.faults.add({ path: /fare-only$/, body: { result: [] } });
  await press('More options');
  await press('Re-order');
  await press('Confirm');
  await waitFor(() => expect(getSearches()).toHaveLength(2));
  expect(getSearches()[1]?.body).toMatchObject({ origin: offer?.origin.nlc });
  expect(navigationReference.getCurrentRoute()?.name).toBe(Routes.PLAN_RESULTS);
});

test('a ticket is kept as a favourite, listed and removed', async () => {
  await open();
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

test.each([undefined, 504])(
  'a favourite is kept once although its answer was lost (%s)',
  async (status) => {
    backend.faults.add({ method: 'POST', path: /one-click$/, loseAnswer: true, status });
    await open();
    await user.click((await hearts('Favourite this ticket'))[0] as HTMLElement);
    await hearts('Added to favourites');
    expect(backend.world.favourites.of(CUSTOMER)).toHaveLength(1);
  },
);

test('a favourite that a browser has sent twice is there once, also beside an equal one and at the limit', async () => {
  await signIn('tickets@passenger.example');
  const getIds = () => backend.world.favourites.of(CUSTOMER).map(({ id }) => id);
  backend.world.favourites.add(CUSTOMER, { ...favourite });
  const [earlier] = getIds();
  sendEachPostTwice();
  await addFavourite(CUSTOMER, favourite);
  expect(getIds()).toEqual([earlier, expect.any(Number)]);

  while (backend.world.favourites.add(CUSTOMER, { ...favourite }));
  const full = getIds();
  backend.world.favourites.remove(CUSTOMER, Number(full.at(-1)));
  await addFavourite(CUSTOMER, favourite);
  expect(getIds()).toHaveLength(full.length);
});

test('a failed request is not shown as an empty list of favourites', async () => {
  backend.world.favourites.add(CUSTOMER, { ...favourite });
  backend.faults.add({ method: 'GET', path: /one-click$/, drop: true, times: 1 });
  await open();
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
  await open();
  const [heart] = await hearts('Favourite this ticket');
  await user.click(heart as HTMLElement);
  within(await screen.findByRole('alertdialog', { name: 'Error' })).getByText(text);
  expect(await hearts('Favourite this ticket')).toHaveLength(5);
});
