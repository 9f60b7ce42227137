/*
 * Drives the list of trains as a customer would, from the planner's state to the ticket in the
 * order, against a simulated backend. `open` fills the planner and opens the screen, `departures`
 * and `choose` read and press the cards, and `getOpenOrder` looks up what the backend holds. Tests
 * make the network fail through `backend.faults` and count searches by the requests received.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import { nextWednesday } from 'date-fns';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, user, waitForScreen } from '@/app/testing/user';
import { DRC_STATE } from '@/config/digitalRailcards';
import { TicketTypes } from '@/config/journeyPlanner';
import { JOURNEYS_UPDATE_DELAY_MS } from '@/config/journeys';
import { Routes } from '@/config/routes';
import { setCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { getOrderState } from '@/features/order/orderSlice';
import * as planner from '@/features/planner/journeyPlannerOperations';
import { addDaysToDate, getNowDate, setHrsMinsSecsMills } from '@/model/londonTime';
import { getFormattedPrice } from '@/model/price';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigationReference } from '@/services/navigation';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../backend/world/stations';
import { PlanResults } from './PlanResults';

const backend = startBackend();
// One test installs fake timers; restoring them here keeps them out of the next test even if that
// one fails.
afterEach(() => {
  jest.useRealTimers();
});

/** A weekday, when peak trains need dearer tickets. */
const day = nextWednesday(addDaysToDate(getNowDate(), 1));
/**
 * Times fall on `day`, which is two to eight days ahead because `nextWednesday` never returns the
 * day it is given. So `at(15, 40)` is 15:40 on that Wednesday.
 */
const at = (hours: number, minutes = 0) => ({
  selectedDate: setHrsMinsSecsMills(day, hours, minutes, 0, 0),
});

/**
 * The planner is filled before the screen opens, because the first search is made from it. The
 * planner's screen lies below, so going back has somewhere to lead.
 */
const open = (
  ticketType: string,
  { from = 'TON', to = 'CHX', out = at(10), back = at(17) } = {},
) => {
  dispatch(planner.setTicketType(ticketType));
  dispatch(planner.setStationFrom(requireStation(from)));
  dispatch(planner.setStationTo(requireStation(to)));
  dispatch(planner.setOutboundDate(out));
  dispatch(planner.setInboundDate(back));
  return openScreen(Routes.PLAN_RESULTS, PlanResults, undefined, {
    below: [Routes.PLAN_JOURNEY_PLANNER],
    around: PlanStack,
  });
};

// By label, as `getByRole` is slow: it checks the styles of the whole list.
const cards = () => screen.findAllByLabelText(/pounds/);
/**
 * Takes the first time in each card's label, such as '10:05', or an empty string if there is none.
 * Zero-padded times sort correctly as strings, which the comparisons in the tests rely on.
 */
const departures = async () =>
  (await cards()).map((card) => /\d\d:\d\d/.exec(card.getAttribute('aria-label') ?? '')?.[0] ?? '');
/**
 * Presses the first card whose departure is wanted, or simply the first card. The cards are
 * fetched again for the click; if none matches, the index is -1 and the click fails.
 */
const choose = async (isWanted = (_departure: string) => true) => {
  const index = (await departures()).findIndex(isWanted);
  await user.click((await cards())[index] as HTMLElement);
};
/**
 * The store knows only the order's id; the order itself is read from the backend, so the checks
 * see what was really booked.
 */
const getOpenOrder = () => {
  const { orderId } = getOrderState(store.getState());
  return orderId ? backend.world.orders.byId(orderId) : undefined;
};
/**
 * One inner list for each trip: `[['SDS', 'SDS']]` is one trip with two singles, `[['SDR']]` one
 * trip with a return.
 */
const getFareCodes = () =>
  getOpenOrder()?.trips.map(({ fares }) => fares.map(({ offer }) => offer.kind.code));

test('a customer looks at later and earlier trains and chooses a single', async () => {
  const record = jest.spyOn(useMixpanel(), 'mixpanelTrackEvent');
  await open(TicketTypes.SINGLE);
  const first = await departures();
  expect(first).toHaveLength(5);
  expect((first[0] ?? '') >= '10:00').toBe(true);
  expect(screen.getByText(/1 Adult, Wed, /)).toBeTruthy();

  await press('Later');
  // Later trains start with the last one already shown, so the two lists overlap by one.
  await waitFor(async () => expect((await departures())[0]).toBe(first.at(-1)));
  await press('Earlier');
  await waitFor(async () => expect((await departures())[0]).not.toBe(first.at(-1)));
  // The exact list also proves that neither further search counts as another view of the journeys.
  expect(record.mock.calls.map(([event]) => event)).toEqual([
    'Outbound Journeys Viewed',
    'Searches Later',
    'Searches Earlier',
  ]);

  await choose();
  await waitForScreen(Routes.PLAN_DELIVERY);
  const order = getOpenOrder();
  expect(getFareCodes()).toEqual([['CDS']]);
  expect(navigationReference.getCurrentRoute()?.params).toEqual({
    orderId: `${order?.id}`,
    deviceToken: order?.deviceToken,
  });
});

test.each([
  ['button', /^Purchase\s/, [['SDR']]],
  ['link', /^Continue with\s/, [['SDS', 'SDS']]],
])('offered a cheaper return ticket, a customer presses the %s %s', async (role, name, bought) => {
  // Returning from 15:40 puts trains from before and after 16:00 within reach of the search, so
  // the choice below can pass over the early ones.
  await open(TicketTypes.RETURN, { out: at(8), back: at(15, 40) });
  await choose();
  await screen.findByRole('heading', { name: 'Select return' });
  expect(screen.getByText(/^Wed, /)).toBeTruthy();
  // An earlier press would count as the second tap on the outward journey.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  // The off-peak single is not valid from 16:00 on.
  await choose((departure) => departure >= '16:00');
  const question = await screen.findByRole('dialog', {
    name: "There's a cheaper ticket available",
  });
  // Keeping the singles is found as a link and buying the return as a button, hence the role in
  // the table.
  await user.click(within(question).getByRole(role, { name }));
  await waitForScreen(Routes.PLAN_DELIVERY);
  expect(getFareCodes()).toEqual(bought);
});

test.each(['during', 'after'])('%s a refresh, the trains stay under the finger', async (when) => {
  // `advanceTimers` lets the fake clock run along with real time; otherwise the waits inside the
  // user's actions could hang.
  jest.useFakeTimers({ now: at(10).selectedDate, advanceTimers: true });
  await open(TicketTypes.RETURN);
  const shown = await cards();
  const times = await departures();
  // The scrolling element has no role or label, so it is found by its overflow class.
  const list = shown[0]?.closest('[class*="overflowY"]') as HTMLElement;
  list.scrollTop = 250;

  const request = jest.spyOn(apiGateway, 'post');
  // The first two trains have left, so the search no longer finds them.
  jest.setSystemTime(at(10, 10).selectedDate);
  // Reaches the moment of the automatic refresh; the next line makes sure that exactly one search
  // was sent.
  await act(() => jest.advanceTimersByTimeAsync(JOURNEYS_UPDATE_DELAY_MS));
  expect(request).toHaveBeenCalledTimes(1);
  // In the 'during' case the checks run without waiting for the answer; in the 'after' case the
  // answer has come, and the list must still look the same.
  if (when === 'after') await act(() => request.mock.results[0]?.value);
  expect(await cards()).toEqual(shown);
  expect(await departures()).toEqual(times);
  expect(list.scrollTop).toBe(250);

  // The third card is pressed because the first two trains have left by 10:10.
  await user.click(shown[2] as HTMLElement);
  await screen.findByRole('heading', { name: 'Select return' });
});

test('going back from the return list reloads the outward list', async () => {
  await open(TicketTypes.RETURN);
  const outward = await departures();
  await choose();
  const title = await screen.findByRole('heading', { name: 'Select return' });
  // Waits until the focus has moved to the new heading, so the press on back comes after the
  // change of list has settled.
  await waitFor(() => expect(document.activeElement).toBe(title));
  await press(/back/i);
  await screen.findByRole('heading', { name: 'Select outbound' });
  expect(await departures()).toEqual(outward);
  await press(/back/i);
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
});

test('a digital railcard that has expired lowers no more prices; whatever else changes in the form waits', async () => {
  const hold = (code: string, others?: object) =>
    dispatch(planner.setRailcard({ code, label: code, quantity: 1, ...others }));
  // The bodies of all searches so far, in order, so both their content and their number can be
  // checked.
  const getSearched = () => backend.received('POST /jp/journey-plan').map(({ body }) => body);
  const railcard = { id: 1, state: 'Active', railcardNumber: 'YNG1' } as unknown as CustomerDRC;
  dispatch(setCustomerDRCs([railcard]));
  dispatch(planner.setAdultQuantity(3));
  // The number matches the customer's digital railcard above, which ties this entry to its state.
  // The entry for SRN has no such number and is to survive the expiry.
  hold('YNG', { saverDetails: { railcardNumber: 'YNG1' } });
  hold('SRN');
  await open(TicketTypes.RETURN);
  await choose();
  await screen.findByRole('heading', { name: 'Select return' });
  await act(async () => hold('VET'));
  // The sign-in has expired.
  await act(async () => dispatch(planner.resetJPToInitialState()));
  // An array in `toMatchObject` must match in length too, so this also proves that neither the
  // added VET nor the reset form led to a search.
  expect(getSearched()).toMatchObject([{ railcards: ['YNG', 'SRN'] }]);

  await act(async () => dispatch(setCustomerDRCs([{ ...railcard, state: DRC_STATE.EXPIRED }])));
  await screen.findByRole('heading', { name: 'Select outbound' });
  await cards();
  const [first, second, ...others] = getSearched();
  // The second search repeats the first but for the expired card. VET is absent, and the reset has
  // not emptied the rest.
  expect(second).toEqual({ ...(first as object), railcards: ['SRN'] });
  expect(others).toEqual([]);
});

test('paying as you go is offered where it is cheaper, and no ticket is then the cheapest', async () => {
  await open(TicketTypes.SINGLE, { from: 'CLJ', to: 'VIC' });
  await cards();
  expect(screen.getAllByText('CHEAPEST')).toHaveLength(1);
  const offer = screen.getByLabelText(/^It is cheaper to use Oyster or Contactless/);
  await user.click(offer);
  await waitForScreen(Routes.PLAN_OYSTER_INFO);
  const prices: { oysterPrice?: number; ticketPrice?: number } =
    navigationReference.getCurrentRoute()?.params ?? {};
  // If both prices are missing, the zeros make the next check fail, as 0 is not less than 0.
  const { oysterPrice = 0, ticketPrice = 0 } = prices;
  expect(oysterPrice).toBeLessThan(ticketPrice);
  expect(offer.getAttribute('aria-label')).toContain(`from ${getFormattedPrice(oysterPrice)}.`);
});

test('without network a search finds nothing, and the next one finds trains again', async () => {
  await open(TicketTypes.SINGLE);
  await cards();
  // The fault stays until it is cleared, so every search in between is dropped.
  backend.faults.add({ path: '/jp/journey-plan', drop: true });
  await press('Later');
  expect(await screen.findByText('No results found')).toBeTruthy();
  const earlier = screen.getByRole('button', { name: 'No earlier results available' });
  expect(earlier.getAttribute('aria-disabled')).toBe('true');
  backend.faults.clear();
  // The later button still works after an empty result, unlike the earlier one, and so offers a
  // way to search again.
  await press('Later');
  expect(await cards()).toHaveLength(5);
});

test('a search that failed without a network is repeated when it is back, and so is an old one', async () => {
  // Changes both what `navigator.onLine` reports and the event that tells of it, so code that uses
  // either sees the same state.
  const setOnline = (isOnline: boolean) => {
    jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
    act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
  };
  backend.faults.add({ path: '/jp/journey-plan', drop: true });
  setOnline(false);
  await open(TicketTypes.SINGLE);
  await screen.findByText('No results found');
  backend.faults.clear();
  setOnline(true);
  const [first = ''] = await departures();
  // The repeated search still asks for trains around 10:00, the time first chosen.
  expect(first < '11:00').toBe(true);

  const getSearches = () => backend.received('POST /jp/journey-plan');
  // Counted before the clock moves, so the last check sees only the search caused by coming back
  // online.
  const { length } = getSearches();
  // Makes the shown result as old as the refresh delay. The value is computed once, so the time
  // then stands still.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + JOURNEYS_UPDATE_DELAY_MS);
  setOnline(false);
  setOnline(true);
  await waitFor(() => expect(getSearches()).toHaveLength(length + 1));
});

test('the basket is emptied only when its order can no longer be used', async () => {
  await open(TicketTypes.SINGLE);
  await choose();
  await waitForScreen(Routes.PLAN_DELIVERY);
  const { id } = getOpenOrder() ?? {};
  act(() => navigationReference.goBack());

  // Each fault hits one request to add a trip. After either, the list is usable again and the
  // order is the same, so the next choice can go into it.
  for (const [fault, text] of [
    [{ drop: true }, 'There was an error with the network'],
    [{ status: 400 }, 'There was an unknown error'],
  ] as const) {
    backend.faults.add({ path: /trips$/, ...fault, times: 1 });
    await choose();
    expect(await screen.findByText(text)).toBeTruthy();
    await press('OK');
    expect(await cards()).toHaveLength(5);
    expect(getOpenOrder()?.id).toBe(id);
  }

  // Moves the backend's clock on by 31 minutes, after which the order is refused and the basket
  // has to go.
  backend.world.clock.shift(31 * 60_000);
  await choose();
  expect(await screen.findByText(/^Your basket has been cleared/)).toBeTruthy();
  expect(getOpenOrder()).toBeUndefined();
});

test('a ticket that is added after the customer has gone back does not open the delivery step', async () => {
  await open(TicketTypes.SINGLE);
  // The delay leaves time to go back while the order is still being made.
  backend.faults.add({ path: '/orders', delayMs: 200 });
  await choose();
  await screen.findByText('Please wait...');
  act(() => navigationReference.goBack());
  // Waits until the backend has the trip; checking earlier would pass even if the late answer did
  // open the delivery step.
  await waitFor(() => expect(getOpenOrder()?.trips).toHaveLength(1));

  act(() => navigationReference.navigate(Routes.PLAN_RESULTS));
  expect(await cards()).toHaveLength(5);
  expect(navigationReference.getCurrentRoute()?.name).toBe(Routes.PLAN_RESULTS);
});

test('the strip shows the discount code, or opens the field for one', async () => {
  dispatch(setFeatureFlags({ features: { promoDiscountFeatureEnabled: true } }));
  dispatch(
    planner.setDiscount({ promoCode: 'TRAIN10', limitationsCopy: 'Not in the first class.' }),
  );
  await open(TicketTypes.SINGLE);
  expect(screen.getByText('Discount Applied')).toBeTruthy();
  await press('Tap to get more information about discount');
  expect(await screen.findByText('Not in the first class.')).toBeTruthy();

  // The store changes outside any user action, so `act` is needed for the strip to be drawn again
  // before the next line looks for it.
  act(() => {
    dispatch(planner.setDiscount(null));
  });
  await user.click(screen.getByLabelText('Tap to add Discount code'));
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
  // The planner learns through the store, not through a route parameter, that its discount field
  // should take the focus.
  expect(store.getState().journeyPlanner.generalTicket.discountShouldBeFocused).toBe(true);
});
