/*
 * Tests the planner screen through what a customer sees and does, with the real store and
 * navigation stack behind it. A test usually fills the store by dispatching planner operations,
 * mounts the screen with open(), presses controls found by their labels, and then checks the text
 * shown, the planner state or the current route. Operations dispatched before open() act as the
 * state left by earlier use; those dispatched later stand inside act(), because the mounted screen
 * renders again in response. The backend started here serves the whole file, and some tests change
 * its configuration or its answers before the screen opens.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import { addDays, addMinutes, format, isSameDay } from 'date-fns';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { user } from '@/app/testing/user';
import { TicketTypes } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { setOrder } from '@/features/order/orderSlice';
import { increment } from '@/features/versioning/easUpdateSlice';
import { getNowDate } from '@/model/londonTime';
import { anOrder } from '@/model/order/orderFixtures';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigationReference } from '@/services/navigation';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { dispatch, store } from '@/store/handle';
import * as planner from './journeyPlannerOperations';
import { PlanAndBuy } from './PlanAndBuy';
import type { PlannerParameters } from './planParameters';

const { PLAN_JOURNEY_PLANNER, PLAN_RESULTS } = Routes;
const guildford = { name: 'Guildford', crs: 'GLD', nlc: '5631' };
const york = { name: 'York', crs: 'YRK', nlc: '8263' };

const backend = startBackend();

/**
 * Resolves once the Single tab is on the page, so a test can query the form straight away. The
 * parameters are those that another screen or a link would pass to the route.
 */
const open = async (params?: PlannerParameters) => {
  await openScreen(PLAN_JOURNEY_PLANNER, PlanAndBuy, params, { below: [], around: PlanStack });
  await screen.findByLabelText(/^Tab: Single/);
};

/**
 * Reads the route from the navigation container, so it tells whether a search really left the
 * planner.
 */
const getScreen = () => navigationReference.getCurrentRoute()?.name;
const getPlanner = () => store.getState().journeyPlanner;
// `getByRole` is slow here, as it checks the styles of the whole page.
const from = () => screen.getByLabelText(/^Leaving from station/, { selector: '[role=link]' });
const to = () => screen.getByLabelText(/^Going to station/, { selector: '[role=link]' });
const search = () => user.click(screen.getByText('Find times & tickets'));
/**
 * The name is matched as the start of the label, so "Season" is enough to find the "Season &
 * Flexi" tab.
 */
const openTab = (name: string) =>
  user.click(screen.getByLabelText(new RegExp(`^Tab: ${name}`), { selector: '[role=tab]' }));

/** Chooses a station in the open station search. */
const choose = async (name: string) => {
  // The dialog element is kept so that the later steps stay within it; the planner behind it may
  // show the same station names.
  const page = await screen.findByRole('dialog');
  // Types at most four letters, such as "Guil" for Guildford, so the station still has to be
  // picked from the results.
  await user.type(within(page).getByRole('textbox'), name.slice(0, 4));
  // The page also lists stations chosen earlier until the search has its results.
  await waitFor(() => expect(within(page).queryByText('Nearest stations')).toBeNull());
  // The comma and space in the pattern end the name, so a longer name that merely starts with the
  // same letters does not match.
  await user.click(await within(page).findByRole('button', { name: new RegExp(`^${name}, `) }));
  // Watches this one element rather than the dialog role, so another dialog that opens afterwards
  // cannot keep the helper waiting.
  await waitFor(() => expect(page.isConnected).toBe(false));
};
const giveStations = () => {
  dispatch(planner.setStationFrom(guildford));
  dispatch(planner.setStationTo(york));
};

it('searches only with two different stations', async () => {
  await open();
  // Nothing is chosen yet, and the message about missing stations appears only after such a press.
  await search();
  const missing = 'Please enter both origin and destination stations';
  expect(screen.getByRole('alert').textContent).toBe(missing);

  await user.click(from());
  await choose('Guildford');
  // One choice removes the message although the destination is still empty; it would return with
  // the next search.
  expect(screen.queryByText(missing)).toBeNull();
  await user.click(to());
  await choose('Guildford');
  // Equal stations are reported without a press on the search button, since the screen derives
  // this error from the store.
  expect(screen.getByRole('alert').textContent).toMatch(/must be different/);
  await search();
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);

  await user.click(to());
  await choose('York');
  expect(screen.queryByRole('alert')).toBeNull();
  await search();
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('swaps the stations and takes a station to avoid', async () => {
  giveStations();
  await open();
  // The full label also proves that the swap button names both stations in their order before the
  // swap.
  await user.click(screen.getByRole('button', { name: 'Tap to swap Guildford and York' }));
  expect(from().textContent).toBe('York');
  expect(to().textContent).toBe('Guildford');

  await user.click(screen.getByRole('link', { name: /station to travel via or avoid/ }));
  // Switches the open search from via to avoid, which is what makes the stored station carry
  // avoid: true.
  await user.click(screen.getByRole('button', { name: /^Avoid/ }));
  await choose('Reading');
  expect(screen.getByText('Avoid Reading')).toBeTruthy();
  expect(getPlanner().stations.viaAvoid).toMatchObject({ crs: 'RDG', avoid: true });
  await user.click(screen.getByRole('button', { name: 'Tap to remove the station to avoid' }));
  expect(getPlanner().stations.viaAvoid).toBeUndefined();
});

it('does not search without passengers, or with more railcards than passengers', async () => {
  giveStations();
  dispatch(planner.setAdultQuantity(0));
  await open();
  await search();
  expect(screen.getByText('Please add a passenger')).toBeTruthy();
  // Two railcards against one adult: the passenger check now passes and the railcard check is the
  // one that stops the search.
  act(() => {
    dispatch(planner.setAdultQuantity(1));
    for (const code of ['YNG', 'SRN']) {
      dispatch(planner.setRailcard({ code, label: code, quantity: 1 }));
    }
  });
  await search();
  expect(screen.getByText('You cannot have more railcards than passengers')).toBeTruthy();
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);

  // The adult and both railcards are still in the store, yet the season search goes through, so
  // the limits checked above do not stop it.
  await openTab('Season');
  await user.click(screen.getByRole('button', { name: 'Find season tickets' }));
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('searches from now on when the time chosen has passed', async () => {
  giveStations();
  // The spy has an effect only because the hook hands out the same object here as it does to the
  // screen, and can be called outside a component.
  const record = jest.spyOn(useAnalytics(), 'logFBEventJourneySearch').mockResolvedValue();
  await open();
  const now = getNowDate();
  act(() => {
    // The outbound time lies a full day back and the inbound one 23 and a half hours back, so both
    // have passed.
    const selectedDate = addMinutes(now, -24 * 60);
    dispatch(planner.setOutboundDate({ selectedDate, isArriveBy: true }));
    dispatch(planner.setInboundDate({ selectedDate: addMinutes(selectedDate, 30) }));
  });
  // The form already shows the present before any search, while the store is corrected by the
  // search itself.
  expect(screen.getByText('Today, now')).toBeTruthy();
  expect(
    screen.getByLabelText(/^Tap to pick outbound .* selected date is Today, now$/),
  ).toBeTruthy();
  await search();
  const { outboundDate, inboundDate } = getPlanner().generalTicket;
  // An arrival time makes no sense for leaving now, so the search also turns the choice back into
  // a departure.
  expect(outboundDate.isArriveBy).toBe(false);
  expect(outboundDate.selectedDate.getTime()).toBeGreaterThanOrEqual(now.getTime());
  // The return is moved along, to 15 minutes after the new departure: a search at 10:00 gives
  // 10:00 and 10:15, not the 30 minutes chosen earlier.
  expect(inboundDate.selectedDate).toEqual(addMinutes(outboundDate.selectedDate, 15));
  expect(getScreen()).toBe(PLAN_RESULTS);
  // The analytics event still carries the day the customer chose, not the corrected one. The check
  // compares text, which orders dates correctly when they are written year first.
  const [{ departureDate }] = record.mock.lastCall as [{ departureDate: string }];
  expect(departureDate < new Date().toISOString().slice(0, 10)).toBe(true);
});

it('keeps the time to which the customer turns while the one chosen before passes', async () => {
  const now = getNowDate();
  // Without a mocked value the spy passes calls through, so the clock runs normally until the test
  // moves it.
  const clock = jest.spyOn(Date, 'now');
  await open();
  // Two minutes ahead is still valid when the picker opens, but has passed once the clock jumps by
  // five.
  act(() => void dispatch(planner.setOutboundDate({ selectedDate: addMinutes(now, 2) })));
  await user.click(screen.getByRole('link', { name: /^Tap to pick outbound/ }));
  const day = addDays(now, 3);
  await user.click(screen.getByText(format(day, 'eee d MMM')));
  // The argument is worked out before the mock takes effect, so this is the real time plus five
  // minutes, and the clock then stands still.
  clock.mockReturnValue(Date.now() + 5 * 60_000);
  // A change that has nothing to do with dates; it makes the screen render with the new time while
  // the picker is open. The day turned to must survive that render.
  act(() => void dispatch(planner.setAdultQuantity(2)));
  await user.click(screen.getByText('Confirm'));
  expect(isSameDay(getPlanner().generalTicket.outboundDate.selectedDate, day)).toBe(true);
});

it('opens on the Single tab and keeps what was chosen when the tab changes', async () => {
  // Set before opening to show that the ticket type is replaced on arrival, while the passengers
  // are kept.
  dispatch(planner.setTicketType(TicketTypes.RETURN));
  dispatch(planner.setChildQuantity(2));
  await open();
  expect(getPlanner().ticketType).toBe(TicketTypes.SINGLE);

  await openTab('Return');
  await user.click(screen.getByRole('link', { name: /^Tap to pick return/ }));
  // This one choice changes the ticket type in the store to an open return, although the customer
  // stays on the Return tab.
  await user.click(await screen.findByText('Return within 1 month'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(getPlanner().ticketType).toBe(TicketTypes.OPEN_RETURN);
  expect(screen.getByText('Return within 1 month')).toBeTruthy();

  // A string must match the whole accessible name, so this also checks how an open return is read
  // out.
  const openReturn = 'Tap to pick return date and time. Return within 1 month';
  await user.click(screen.getByRole('link', { name: openReturn }));
  // Confirming a date and time turns the open return back into an ordinary return.
  await user.click(await screen.findByText('Confirm'));
  expect(getPlanner().ticketType).toBe(TicketTypes.RETURN);
  expect(getPlanner().generalTicket.children).toBe(2);

  await openTab('Favourites');
  expect(screen.queryByLabelText(/^Leaving from station/)).toBeNull();
});

it('searches for trains after a link to season tickets, which have no tab here', async () => {
  giveStations();
  // Changed before the screen opens, so that the configuration it loads already lacks season
  // tickets.
  backend.world.appConfig.kelvora.features.enableSeasonTickets = false;
  await open();
  await waitFor(() => expect(screen.queryByText('Season & Flexi')).toBeNull());
  act(() => {
    // Puts the store in the state that a link to season tickets leaves, now that no tab could lead
    // there.
    dispatch(planner.setTicketType(TicketTypes.SEASON_FLEXI));
  });
  await search();
  expect(getPlanner().ticketType).toBe(TicketTypes.SINGLE);
  expect(getScreen()).toBe(PLAN_RESULTS);
});

it('asks for one railcard of the one adult on a season ticket', async () => {
  await open();
  await openTab('Season');
  await user.click(screen.getByRole('link', { name: 'Add a railcard' }));
  await user.click(await screen.findByText(/Jobcentre Plus/));
  const chosen = { name: /Jobcentre Plus Travel Discount Card added/ };
  await waitFor(() => expect(screen.getByRole('button', chosen)).toBeTruthy());

  await user.click(screen.getByRole('button', { name: /^Passengers/ }));
  // The railcard was added for an adult. Changing to a child takes it off the form, but the store
  // still holds it, as the last check shows.
  await user.click(await screen.findByText('Child (5-15)'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(screen.queryByRole('button', chosen)).toBeNull();
  expect(getPlanner().seasonFlexiTicket).toMatchObject({
    demographic: 'Child',
    railcard: { code: 'JCP', isSeason: true },
  });
});

it('applies a journey from another screen once', async () => {
  // A leftover via station from an earlier journey, which the incoming journey must clear.
  dispatch(planner.setStationViaAvoid({ name: 'Reading', via: true }));
  const section = Routes.HOME_COMMON_JOURNEY_DETAILS;
  await open({ origin: 'GLD', destination: 'YRK', section });
  await waitFor(() => expect(to().textContent).toBe('York'));
  expect(from().textContent).toBe('Guildford');
  expect(getPlanner().stations.viaAvoid).toBeUndefined();

  // The swap makes the form differ from the route's parameters. Had they been applied again on the
  // way back, Guildford would be the origin once more.
  await user.click(screen.getByRole('button', { name: /^Tap to swap/ }));
  await search();
  await act(async () => navigationReference.goBack());
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);
  expect(from().textContent).toBe('York');
});

it.each<[string, PlannerParameters, string]>([
  ['to results', { origin: 'GLD', destination: 'YRK', isJourneySearch: true }, PLAN_RESULTS],
  ['with nonsense', { origin: '../orders', destination: 'YRK' }, PLAN_JOURNEY_PLANNER],
])('opens a link %s', async (_what, params, expected) => {
  // Both links also carry the ticket type as text, and it has to arrive as the open return type
  // even when the origin is unusable.
  await open({ ...params, ticketType: 'Open return', triggerDate: 1 });
  // The valid destination is applied in both cases; a bad origin does not discard the rest of the
  // link.
  await waitFor(() => expect(getPlanner().stations.to?.name).toBe('York'));
  await waitFor(() => expect(getScreen()).toBe(expected));
  expect(getPlanner().ticketType).toBe(TicketTypes.OPEN_RETURN);
});

it('keeps a journey that could not be looked up for the next visit', async () => {
  // Rejects all lookups through the gateway, as when the phone is offline.
  const get = jest.spyOn(apiGateway, 'get').mockRejectedValue(new Error('Network Error'));
  await open({ origin: 'GLD', destination: 'YRK' });
  expect(get).toHaveBeenCalledWith('data/stations/GLD');
  expect(getPlanner().stations).toEqual({});
  // Lookups work again from here, so the second visit can succeed with the same parameters.
  get.mockRestore();
  // Leaving and coming back gives the planner focus again, and that is when the journey is
  // retried.
  await act(async () => navigationReference.navigate(PLAN_RESULTS));
  await act(async () => navigationReference.goBack());
  await waitFor(() => expect(from().textContent).toBe('Guildford'));
});

it('opens the search for the other station after the first one is chosen', async () => {
  // The Favourites tab has no station boxes, so the search could not open if the screen stayed on
  // that tab.
  dispatch(planner.setTicketType(TicketTypes.FAVOURITES));
  await open({ journeyPlannerStationType: 'Destination' });
  expect(await screen.findByRole('dialog', { name: 'Arrival station' })).toBeTruthy();
  await choose('York');
  const next = { name: 'Departure station' };
  // The second dialog is opened by a timer that starts when York is chosen, so the query has to
  // wait for it.
  expect(await screen.findByRole('dialog', next)).toBeTruthy();
});

it('opens the basket only when there is one', async () => {
  await open();
  const basket = screen.getByRole('link', { name: 'View your basket' });
  expect(basket.textContent).toBe('£0');
  await user.click(basket);
  expect(screen.getByRole('alertdialog', { name: 'Your basket is empty' })).toBeTruthy();
  // Prices are held in pence: 4599 is shown as £45.99. The same basket element is used before and
  // after, so it has to update in place.
  act(() => {
    dispatch(setOrder({ ...anOrder(), totalPrice: 4599 }));
  });
  expect(basket.textContent).toBe('£45.99');
  await user.click(basket);
  expect(getScreen()).toBe(Routes.PLAN_BASKET);
});

it('offers an update of the app, but not repeatedly', async () => {
  // Replaces the answer to the update check, so that an update is on offer when the planner opens.
  backend.faults.add({ path: '/outside/updates', body: { isAvailable: true } });
  await open();
  await waitFor(() => expect(getScreen()).toBe(Routes.EAS_UPDATE));
  await act(async () => {
    // Counts the offer before going back, so the count is in place when the planner has focus
    // again.
    dispatch(increment());
    navigationReference.goBack();
  });
  // A repeated offer would come a little later, and its absence cannot be awaited, so the test
  // allows 100 ms before it looks.
  await act(() => new Promise((done) => setTimeout(done, 100)));
  expect(getScreen()).toBe(PLAN_JOURNEY_PLANNER);
});
