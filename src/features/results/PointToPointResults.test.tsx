import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { act, cleanup, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addDays, nextWednesday, set, startOfDay } from 'date-fns';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { PlanStack } from '@/app/navigation/PlanStack';
import { createAppStore } from '@/app/store';
import { Config } from '@/config/Config';
import { TicketTypes } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { getOrderState } from '@/features/order/orderSlice';
import * as planner from '@/features/planner/journeyPlannerOperations';
import { getNowDate } from '@/model/londonTime';
import { getFormattedPrice } from '@/model/price';
import { navigationReference } from '@/services/navigation';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { type Backend, startBackend } from '../../../backend/server';
import { requireStation } from '../../../backend/world/stations';
import { PlanResults } from './PlanResults';

const Stack = createNativeStackNavigator();
const Results = PlanResults as ComponentType<NativeStackScreenProps<ParamListBase>>;

let backend: Backend;
let store: ReturnType<typeof createAppStore>;
beforeAll(async () => {
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});
beforeEach(() => {
  store = createAppStore();
});
afterEach(() => {
  cleanup();
  backend.faults.clear();
});
afterAll(() => backend.close());

/** A working day, on which the trains of the peak want dearer tickets. */
const day = nextWednesday(addDays(startOfDay(getNowDate()), 1));
const at = (hours: number, minutes = 0) => ({ selectedDate: set(day, { hours, minutes }) });

const open = (
  ticketType: string,
  { from = 'TON', to = 'CHX', out = at(10), back = at(17) } = {},
) => {
  store.dispatch(planner.setTicketType(ticketType));
  store.dispatch(planner.setStationFrom(requireStation(from)));
  store.dispatch(planner.setStationTo(requireStation(to)));
  store.dispatch(planner.setOutboundDate(out));
  store.dispatch(planner.setInboundDate(back));
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationReference}
        initialState={{
          routes: [{ name: Routes.PLAN_JOURNEY_PLANNER }, { name: Routes.PLAN_RESULTS }],
        }}
      >
        <PlanStack>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Routes.PLAN_JOURNEY_PLANNER}>
              {() => <Text>Form</Text>}
            </Stack.Screen>
            <Stack.Screen name={Routes.PLAN_RESULTS} component={Results} />
            <Stack.Screen name={Routes.PLAN_DELIVERY}>{() => <Text>Delivery</Text>}</Stack.Screen>
            <Stack.Screen name={Routes.PLAN_OYSTER_INFO}>{() => <Text>Oyster</Text>}</Stack.Screen>
          </Stack.Navigator>
        </PlanStack>
      </NavigationContainer>
    </Provider>,
  );
  return userEvent.setup();
};

// By label, as a search by role looks through the styles of the whole list.
const cards = () => screen.findAllByLabelText(/pounds/);
const departures = async () =>
  (await cards()).map((card) => /\d\d:\d\d/.exec(card.getAttribute('aria-label') ?? '')?.[0] ?? '');
type User = ReturnType<typeof open>;
const press = async (user: User, name: string | RegExp) =>
  user.click(await screen.findByRole('button', { name }));
const choose = async (user: User, isWanted = (_departure: string) => true) => {
  const index = (await departures()).findIndex(isWanted);
  await user.click((await cards())[index] as HTMLElement);
};
const getOpenOrder = () => {
  const { orderId } = getOrderState(store.getState());
  return orderId ? backend.world.orders.byId(orderId) : undefined;
};
const getFareCodes = () =>
  getOpenOrder()?.trips.map(({ fares }) => fares.map(({ offer }) => offer.kind.code));

test('a customer looks at later and earlier trains and chooses a single', async () => {
  const record = jest.spyOn(useMixpanel(), 'mixpanelTrackEvent');
  const user = open(TicketTypes.SINGLE);
  const first = await departures();
  expect(first).toHaveLength(5);
  expect((first[0] ?? '') >= '10:00').toBe(true);
  expect(screen.getByText(/1 Adult, Wed, /)).toBeTruthy();

  await press(user, 'Later');
  await waitFor(async () => expect((await departures())[0]).toBe(first.at(-1)));
  await press(user, 'Earlier');
  await waitFor(async () => expect((await departures())[0]).not.toBe(first.at(-1)));
  expect(record.mock.calls.map(([event]) => event)).toEqual([
    'Outbound Journeys Viewed',
    'Searches Later',
    'Searches Earlier',
  ]);

  await choose(user);
  await screen.findByText('Delivery');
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
  const user = open(TicketTypes.RETURN, { out: at(8), back: at(15, 40) });
  await choose(user);
  await screen.findByRole('heading', { name: 'Select return' });
  expect(screen.getByText(/^Wed, /)).toBeTruthy();
  // Sooner, a press would count as the second tap on the way out.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  // From four o'clock on the off-peak single is not valid.
  await choose(user, (departure) => departure >= '16:00');
  const question = await screen.findByRole('dialog', {
    name: "There's a cheaper ticket available",
  });
  await user.click(within(question).getByRole(role, { name }));
  await screen.findByText('Delivery');
  expect(getFareCodes()).toEqual(bought);
});

test('going back from the ways back leads to a fresh list of the ways out', async () => {
  const user = open(TicketTypes.RETURN);
  const outward = await departures();
  await choose(user);
  const title = await screen.findByRole('heading', { name: 'Select return' });
  await waitFor(() => expect(document.activeElement).toBe(title));
  await press(user, /back/i);
  await screen.findByRole('heading', { name: 'Select outbound' });
  expect(await departures()).toEqual(outward);
  await press(user, /back/i);
  expect(await screen.findByText('Form')).toBeTruthy();
});

test('paying as you go is offered where it is cheaper, and no ticket is then the cheapest', async () => {
  const user = open(TicketTypes.SINGLE, { from: 'CLJ', to: 'VIC' });
  await cards();
  expect(screen.getAllByText('CHEAPEST')).toHaveLength(1);
  const offer = screen.getByLabelText(/^It is cheaper to use Oyster or Contactless/);
  await user.click(offer);
  await screen.findByText('Oyster');
  const prices: { oysterPrice?: number; ticketPrice?: number } =
    navigationReference.getCurrentRoute()?.params ?? {};
  const { oysterPrice = 0, ticketPrice = 0 } = prices;
  expect(oysterPrice).toBeLessThan(ticketPrice);
  expect(offer.getAttribute('aria-label')).toContain(`from ${getFormattedPrice(oysterPrice)}.`);
});

test('without network a search finds nothing, and the next one finds trains again', async () => {
  const user = open(TicketTypes.SINGLE);
  await cards();
  backend.faults.add({ path: '/jp/journey-plan', drop: true });
  await press(user, 'Later');
  expect(await screen.findByText('No results found')).toBeTruthy();
  const earlier = screen.getByRole('button', { name: 'No earlier results available' });
  expect(earlier.getAttribute('aria-disabled')).toBe('true');
  backend.faults.clear();
  await press(user, 'Later');
  expect(await cards()).toHaveLength(5);
});

test('a second trip that is not answered leaves the basket as it is, a refused one empties it', async () => {
  const user = open(TicketTypes.SINGLE);
  await choose(user);
  await screen.findByText('Delivery');
  const { id } = getOpenOrder() ?? {};
  act(() => navigationReference.goBack());

  backend.faults.add({ path: /trips$/, drop: true, times: 1 });
  await choose(user);
  expect(await screen.findByText('There was an error with the network')).toBeTruthy();
  await press(user, 'OK');
  expect(await cards()).toHaveLength(5);
  expect(getOpenOrder()?.id).toBe(id);

  backend.faults.add({ path: /trips$/, status: 400, times: 1 });
  await choose(user);
  expect(await screen.findByText(/^Your basket has been cleared/)).toBeTruthy();
  await waitFor(() => expect(getOpenOrder()).toBeUndefined());
});

test('the strip tells of a discount code, or leads to the field for one', async () => {
  store.dispatch(setFeatureFlags({ features: { promoDiscountFeatureEnabled: true } }));
  store.dispatch(
    planner.setDiscount({ promoCode: 'TRAIN10', limitationsCopy: 'Not in the first class.' }),
  );
  const user = open(TicketTypes.SINGLE);
  expect(screen.getByText('Discount Applied')).toBeTruthy();
  await press(user, 'Tap to get more information about discount');
  expect(await screen.findByText('Not in the first class.')).toBeTruthy();

  act(() => {
    store.dispatch(planner.setDiscount(null));
  });
  await user.click(screen.getByLabelText('Tap to add Discount code'));
  expect(await screen.findByText('Form')).toBeTruthy();
  expect(store.getState().journeyPlanner.generalTicket.discountShouldBeFocused).toBe(true);
});
