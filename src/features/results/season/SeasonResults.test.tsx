/*
 * Exercises the season results as a customer would, from the search through the kinds and their
 * fares to the order. Each test fills the planner's form in the store, opens the screen over the
 * form's route and then presses buttons found by their accessible names. Requests run against a
 * test back end, which can be told to fail, delay or answer differently through its faults. A spy
 * on the gateway's post method records what was searched for and ordered, so tests can count
 * requests as well as look at the screen.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { act, screen, waitFor, within } from '@testing-library/react';
import { format, startOfDay } from 'date-fns';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, user } from '@/app/testing/user';
import { DRC_STATE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { setCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { setHasJustAddedToBasket } from '@/features/order/basketSlice';
import * as planner from '@/features/planner/journeyPlannerOperations';
import { createSaver } from '@/features/planner/options/seasonRailcards';
import type { PlanParameters } from '@/features/planner/planParameters';
import { getLondonDateTime } from '@/model/live/railTime';
import { addDaysToDate, getNowDate } from '@/model/londonTime';
import { getFormattedPrice } from '@/model/price';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigationReference } from '@/services/navigation';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../../backend/world/stations';
import { getMaxDateForCustomLength } from './CustomSeasonResults';
import { SeasonResults } from './SeasonResults';

/**
 * The navigation object comes from a hook and therefore needs a component around it. The empty
 * route makes the screen search instead of showing given fares.
 */
const Results = () => (
  <SeasonResults navigation={useNavigation<NavigationProp<PlanParameters>>()} route={{}} />
);

const backend = startBackend();
let post: jest.SpyInstance;
beforeEach(() => {
  // A spy without an implementation of its own still calls the real method, so requests go on to
  // the back end.
  post = jest.spyOn(apiGateway, 'post');
});

const start = startOfDay(addDaysToDate(getNowDate(), 1));

/**
 * The form has to be filled before the screen opens, because the first search is made from it. The
 * planner's route lies below, so that going back has somewhere to lead.
 */
const open = async (from = 'AFK', to = 'LON', demographic = 'Adult', selectedDate = start) => {
  dispatch(planner.setStationFrom(requireStation(from)));
  dispatch(planner.setStationTo(requireStation(to)));
  dispatch(planner.setSeasonFlexiStartDate({ selectedDate }));
  dispatch(planner.setSeasonFlexiDemographic(demographic));
  await openScreen(Routes.PLAN_RESULTS, Results, undefined, {
    below: [Routes.PLAN_JOURNEY_PLANNER],
  });
};

/**
 * Keeps the request bodies in the order of the calls, so that a test can compare one search with
 * the next.
 */
const searches = () =>
  post.mock.calls.filter(([path]) => path === '/jp/season-tickets').map(([, body]) => body);
/**
 * The prefix covers both starting an order and adding to one that is open.
 */
const orders = () => post.mock.calls.filter(([path]) => path.startsWith('/orders'));
const openRoute = () => navigationReference.getCurrentRoute();
/**
 * Reads the names from the labels in screen order, so comparisons check the order of the cards
 * too. "Weekly Season ticket, from £…" becomes "Weekly Season". The custom card is left out until
 * it has a fare, since it has no such button before.
 */
const groups = () =>
  screen
    .getAllByRole('button', { name: /ticket, from £|not available/ })
    .map((card) => card.getAttribute('aria-label')?.split(' ticket')[0]);

it('shows each kind of season ticket with its lowest price, and opens its fares', async () => {
  await open();
  await screen.findByRole('button', { name: /^Weekly Season ticket, from £/ });
  expect(groups()).toEqual(['Weekly Season', 'Flexi Season', 'Monthly Season', 'Annual Season']);
  // A single request asks for all the kinds at once.
  expect(searches()).toMatchObject([
    {
      startDate: format(start, 'yyyy-MM-dd'),
      duration: ['FLEXI', 'P7D', 'P1M', 'P12M', 'P1M1D'],
    },
  ]);

  await press(/^Monthly Season/);
  await screen.findByRole('button', { name: /^Standard ticket\. £/ });
  screen.getByRole('button', { name: /^First class ticket\. £/ });
  screen.getByRole('button', { name: /^Ashford .* to London .*\. Valid from / });

  // The first step back closes the list of fares, and only the second leaves the screen.
  await press('Navigate back');
  await screen.findByRole('button', { name: /^Weekly Season/ });
  await press('Navigate back');
  await waitFor(() => expect(openRoute()?.name).toBe(Routes.PLAN_JOURNEY_PLANNER));
});

// A child gets no flexi card at all. Inside London an adult still gets one, but it comes last
// because it only says that there is none.
it.each([
  ['a child', 'AFK', 'LON', 'Child', ['Weekly Season', 'Monthly Season', 'Annual Season']],
  [
    'a journey inside London',
    'CHX',
    'LBG',
    'Adult',
    ['Weekly Season', 'Monthly Season', 'Annual Season', 'Flexi Season'],
  ],
])('has no flexi season for %s', async (_who, from, to, demographic, expected) => {
  await open(from, to, demographic);
  await screen.findByRole('button', { name: /^Weekly/ });
  expect(groups()).toEqual(expected);
});

it('labels first-class season tickets, also without a standard one', async () => {
  const ticketType = { code: 'PSF', name: 'First', isFirstClass: true };
  const outwardValidity = { until: 'unknown', period: { months: 1 } };
  // The only fare is a first-class one for a month, so the monthly list must do without a standard
  // price. Its total is in pence: 60000 is shown as £600.00.
  const result = [{ id: '1', totalPrice: 60000, ticketType, outwardValidity }];
  backend.faults.add({ path: '/jp/season-tickets', body: { result } });
  await open();
  await press(/^Monthly Season/);
  await screen.findByRole('button', { name: /^First class ticket\. £600\.00/ });
  expect(screen.queryByRole('button', { name: /^Standard/ })).toBeNull();
});

/**
 * Imitates leaving the app and returning. The document's visibility is read-only, so its getter is
 * replaced before each event is sent.
 */
const comeBack = () =>
  act(async () => {
    const visibility = jest.spyOn(document, 'visibilityState', 'get');
    for (const state of ['hidden', 'visible'] as const) {
      visibility.mockReturnValue(state);
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

// The expiry has to be noticed both when the customer merely returns and when the first thing to
// happen is a press on an outdated fare.
it.each([
  ['return', comeBack],
  ['press', () => press(/^Standard ticket\. £/)],
])(
  'sells nothing of yesterday, nor with a Saver that has expired, after a %s',
  async (_how, continueShopping) => {
    const now = getNowDate();
    const today = format(now, 'yyyy-MM-dd');
    // The Saver is valid on the day of the first search and no longer on the next.
    const holder = {
      firstNames: 'Tim',
      surname: 'Tickner',
      railcardNumber: '1',
      expiryDate: today,
    };
    dispatch(planner.setSeasonFlexiRailcard(createSaver(holder)));
    await open('AFK', 'LON', 'Adult', now);
    await press(/^Monthly Season/);
    await screen.findByRole('button', { name: /^Standard ticket\. £/ });

    // Moves the clock on by 24 hours and holds it there. The inner call still reads the real time,
    // as the spy has no fixed value yet.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 60 * 60_000);
    await continueShopping();
    await screen.findByRole('button', { name: /^Monthly Season/ });
    expect(orders()).toEqual([]);
    // The second search starts on the new day and has lost the railcard, while the first had both
    // the old day and the Saver.
    expect(searches()).toMatchObject([
      { startDate: today, railcards: ['TSU'] },
      { startDate: format(getNowDate(), 'yyyy-MM-dd'), railcards: null },
    ]);
  },
);

it('sells nothing with a digital railcard that has expired since, although the form has begun anew', async () => {
  const railcard = { id: 1, state: 'Active', railcardNumber: 'TSU1' } as unknown as CustomerDRC;
  dispatch(setCustomerDRCs([railcard]));
  // The number ties the form's railcard to the customer's digital one, whose state changes below.
  const saverDetails = { railcardNumber: 'TSU1' };
  dispatch(
    planner.setSeasonFlexiRailcard({ code: 'TSU', label: 'Saver', quantity: 1, saverDetails }),
  );
  await open();
  await press(/^Monthly Season/);
  // The form forgets the railcard here, but the open list keeps the choices it was found with. The
  // expiry must be judged by those.
  await act(async () => dispatch(planner.resetJPToInitialState()));
  const fare = await screen.findByRole('button', { name: /^Standard ticket\. £/ });
  await act(async () => dispatch(setCustomerDRCs([{ ...railcard, state: DRC_STATE.EXPIRED }])));
  // Presses the button found before the expiry. The kinds must come back and no order may be sent.
  await user.click(fare);
  await screen.findByRole('button', { name: /^Monthly Season/ });
  expect(orders()).toEqual([]);
});

it('searches again when a discount code comes late, but sells what was chosen before the form began anew', async () => {
  await open();
  await press(/^Monthly Season/);
  // The start date stays the same, so the new code closes the open list, and the kind has to be
  // chosen again.
  await act(async () => dispatch(planner.setDiscount({ promoCode: 'TRAIN10' })));
  await press(/^Monthly Season/);
  expect(searches().map(({ promoCode }) => promoCode)).toEqual([null, 'TRAIN10']);

  // The sign-in has expired.
  await act(async () => dispatch(planner.resetJPToInitialState()));
  // The reset form causes a third search, yet the list opened before it must remain on sale.
  await waitFor(() => expect(searches()).toHaveLength(3));
  await press(/^Standard ticket\. £/);
  await waitFor(() => expect(openRoute()?.name).toBe(Routes.PLAN_DELIVERY));
  const { orderId } = store.getState().order;
  const [trip] = backend.world.orders.byId(`${orderId}`)?.trips ?? [];
  // The ticket sold must start on the day chosen before the reset, not on the day that the new
  // form proposes.
  expect(trip?.fares[0]?.offer.from).toBe(format(start, 'yyyy-MM-dd'));
});

it('searches for a custom length each time it is chosen', async () => {
  await open();
  // Confirms the picker without touching the date, so both rounds choose the same day.
  const choose = async (trigger: RegExp | string) => {
    await user.click(await screen.findByRole('link', { name: trigger }));
    await user.click(screen.getByText('Confirm'));
  };
  await choose(/^Custom Season\. Select an end date/);
  await press(/^Custom Season ticket, from £/);
  await screen.findByText('1 Month 1 Day');
  await press('Navigate back');
  await choose('Change end date');
  // One search for the kinds and two for the custom length, although the date was the same both
  // times.
  await waitFor(() => expect(searches()).toHaveLength(3));
  // One month and one day at five travel days a week: the extra day counts as a seventh of a week
  // times five, about 0.71 travel days.
  expect(searches().slice(1)).toEqual(
    Array(2).fill(
      expect.objectContaining({
        duration: ['P1M1D'],
        travelBehaviour: { daysPerWeek: 5, forMonths: 1, forDays: (1 / 7) * 5, forWeeks: 0 },
      }),
    ),
  );
});

// Ten months after 10 January is 10 November, and eleven days more make it the 21st. Months count
// from zero in the Date constructor, so 10 is November. The ticket ends a day after the date
// picked, which gives the twelfth day.
it('limits custom season tickets to ten months and twelve days', () =>
  expect(getMaxDateForCustomLength(getLondonDateTime('2026-01-10T00:00:00'))).toEqual(
    new Date(2026, 10, 21),
  ));

it('bases the price per day on the chosen number of travel days', async () => {
  await open();
  const openDays = () => press('Update traveling days per week');
  await openDays();
  await press(/^Decrease number of travelling days/);
  // Leaving the dialog without saving must not change the form, which still says five days.
  await press('Return to the form');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(store.getState().journeyPlanner.seasonFlexiTicket.daysPerWeek).toBe(5);

  await openDays();
  // The dialog still holds the 4 from the first visit, so one more press makes it 3.
  await press(/^Decrease number of travelling days .*is 4$/);
  await press('Save');
  await screen.findByText(/traveling 3 days a week/);
  // There is no search for 4, because that number was never saved.
  expect(searches().map(({ travelBehaviour }) => travelBehaviour.daysPerWeek)).toEqual([5, 3]);
});

it('buys once however often it is pressed, then adds to the order that is open', async () => {
  const recordTicket = jest.spyOn(useAnalytics(), 'logFBEventAddTicketToBasket');
  await open();
  await press(/^Annual Season/);
  const first = await screen.findByRole('button', { name: /^First class ticket/ });
  const standard = screen.getByRole('button', { name: /^Standard ticket/ });
  // The delay keeps the first order under way while the second button is pressed.
  backend.faults.add({ path: '/orders', delayMs: 500 });
  await user.click(first);
  await user.click(standard);
  await waitFor(() => expect(openRoute()?.name).toBe(Routes.PLAN_DELIVERY));

  const { orderId, deviceToken, trips, totalPrice } = store.getState().order;
  // Only the first press counts: one order was sent, and its total is the price on the first-class
  // button.
  expect(orders()).toHaveLength(1);
  expect(openRoute()?.params).toEqual({ orderId, deviceToken });
  expect(trips).toHaveLength(1);
  expect(first.getAttribute('aria-label')).toContain(getFormattedPrice(totalPrice));
  expect(store.getState().basket).toMatchObject({ hasJustAddedToBasket: true, orderId });

  const { value, ...record } = recordTicket.mock.calls[0]?.[0] ?? {};
  expect(recordTicket).toHaveBeenCalledTimes(1);
  expect(standard.getAttribute('aria-label')).toContain(getFormattedPrice(Number(value)));
  expect(record).toEqual({
    origin: 'Ashford International',
    destination: 'London Terminals',
    ticketType: 'Annual Season',
    adults: 1,
    children: 0,
    departureDate: format(start, 'yyyy-MM-dd'),
    seasonTicketLength: 'months 12',
  });

  // The list is still open after going back, so the next press adds a second trip to the same
  // order.
  await act(async () => navigationReference.goBack());
  await press(/^Standard ticket/);
  await waitFor(() => expect(store.getState().order.trips).toHaveLength(2));
  expect(store.getState().order.orderId).toBe(orderId);
});

it.each([
  ['there is no network', { drop: true }, 'There was an error with the network'],
  ['the back end fails', { status: 500 }, 'There was an unknown error'],
  ['no order comes back', { body: { result: {} } }, 'There was an unknown error'],
  [
    'the order is full',
    { status: 400, body: { errors: [{ code: 7001, message: 'Too many.' }] } },
    /exceed the max number of tickets/,
  ],
])('stays on the list and keeps the open order when %s', async (_why, fault, text) => {
  // The first purchase succeeds, so that there is an open order for the failure to leave alone.
  await open();
  await press(/^Weekly Season/);
  await press(/^Standard ticket/);
  await waitFor(() => expect(openRoute()?.name).toBe(Routes.PLAN_DELIVERY));
  const { order } = store.getState();
  // Cleared by hand, as the first purchase has set it. Otherwise the last check could not tell
  // whether the failed one had set it again.
  dispatch(setHasJustAddedToBasket(false));
  await act(async () => navigationReference.goBack());

  // The slash after "orders" limits the fault to requests for an existing order.
  backend.faults.add({ path: /^\/orders\//, ...fault });
  await press(/^Standard ticket/);
  const alert = within(await screen.findByTestId('ERROR_MODAL'));
  alert.getByText(text);
  expect(store.getState().order).toEqual(order);
  expect(store.getState().basket.hasJustAddedToBasket).toBe(false);

  // With the fault gone, the same fare can be bought from the same list once the message is
  // dismissed.
  backend.faults.clear();
  await press('OK');
  await press(/^Standard ticket/);
  await waitFor(() => expect(openRoute()?.name).toBe(Routes.PLAN_DELIVERY));
});

it('returns to the form when nothing is found, and searches again once the network is back', async () => {
  backend.faults.add({ path: '/jp/season-tickets', drop: true });
  await open();
  await screen.findByText('No results found');
  // A custom length is not offered either when the main search has found nothing.
  expect(screen.queryByText('Custom Season')).toBeNull();

  backend.faults.clear();
  await act(async () => window.dispatchEvent(new Event('online')));
  await screen.findByRole('button', { name: /^Weekly Season/ });

  // This time the back end answers properly but with an empty list, which must lead to the same
  // page and its way back to the form.
  backend.faults.add({ path: '/jp/season-tickets', body: { result: [] } });
  await act(async () => window.dispatchEvent(new Event('online')));
  await press('Amend search');
  await waitFor(() => expect(openRoute()?.name).toBe(Routes.PLAN_JOURNEY_PLANNER));
});
