import { act, screen, waitFor } from '@testing-library/react';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { orderJourney } from '@/app/testing/orderJourney';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { Delivery } from '@/features/delivery/Delivery';
import { dispatch, store } from '@/store/handle';
import { getNumSelectedJourneys, setCustomA11yProfile } from './passengerAssistSlice';

const backend = startBackend();

const open = (params?: object) =>
  openScreen(Routes.PLAN_DELIVERY, Delivery, params, { around: PlanStack });
const pressSwitch = () => press('Book Passenger Assist', 'switch');
const findSwitch = (checked: boolean) =>
  screen.findByRole('switch', { name: 'Book Passenger Assist', checked });
const checkOut = () => press(/^Proceed to checkout/);
const orderReturn = () => orderJourney({ to: 'RAM', ticket: 'SDR', isReturn: true });

test('the saved needs and all journeys of the newest trip are chosen, and can be changed', async () => {
  await signIn('tickets@passenger.example');
  await orderReturn();
  await open();
  await pressSwitch();
  await screen.findByRole('checkbox', { name: /Use my current/, checked: true });
  screen.getByText('2 journeys selected');
  await press(/^Outbound journey/, 'checkbox');
  screen.getByText('1 journey selected');
  await checkOut();
  expect(await waitForScreen(Routes.PLAN_PAYMENT)).toMatchObject({ isPassengerAssistAdded: true });

  // Seats have given the trip another id meanwhile.
  await open();
  await screen.findByText('1 journey selected');
  expect(store.getState().passengerAssist.selectedJourneys).toMatchObject([
    { outboundJourney: null, returnJourney: { id: expect.anything() } },
  ]);
});

test('a trip without help stays without it, although seats have given it another id', async () => {
  await signIn('tickets@passenger.example');
  await orderJourney();
  await open();
  await pressSwitch();
  await orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true });
  await open();
  await screen.findByText('3 journeys selected');
  await press(/^Outbound journey.*Edinburgh/, 'checkbox');
  await press(/^Return journey/, 'checkbox');
  await checkOut();
  await waitForScreen(Routes.PLAN_PAYMENT);
  await open();
  await screen.findByText('1 journey selected');
});

test('needs entered for the order stay chosen when the customer comes back to it', async () => {
  await signIn('tickets@passenger.example');
  await orderReturn();
  await open();
  await pressSwitch();
  await press(/Use my current/, 'checkbox');
  act(() => {
    dispatch(setCustomA11yProfile({ firstNames: 'Ann', surname: 'Lee' }));
  });
  await open();
  await screen.findByText('Ann Lee');
  await screen.findByRole('checkbox', { name: /Use my current/, checked: false });
});

test('what is missing holds the checkout and is shown', async () => {
  await signIn('new@passenger.example');
  await orderReturn();
  await open();
  await pressSwitch();
  await screen.findByText('Please complete');
  await press(/^Outbound journey/, 'checkbox');
  await press(/^Return journey/, 'checkbox');
  await checkOut();
  await screen.findByText(/Complete your Passenger Assist profile/);
  await screen.findByText(/without choosing the journey/);
  expect(backend.received(/^PUT \/orders/)).toEqual([]);
  await press(/Passenger Assist profile/);
  expect(await waitForScreen(Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS)).toMatchObject({
    isCustomProfile: true,
  });
});

test('a guest signs in and comes back with the help switched on', async () => {
  await orderReturn();
  await open();
  await pressSwitch();
  const login = await waitForScreen(Routes.LOGIN);
  expect(login).toMatchObject({
    redirectData: [Routes.PLAN, { params: { shouldTogglePassengerAssist: true } }],
  });
  await signIn('tickets@passenger.example');
  await open({ shouldTogglePassengerAssist: true });
  await findSwitch(true);
  await waitFor(() => expect(getNumSelectedJourneys(store.getState())).toBe(2));
  await screen.findByText('2 journeys selected');
});

test('help for several passengers is explained, and can always be switched off', async () => {
  await signIn('tickets@passenger.example');
  await orderReturn();
  await open();
  await pressSwitch();
  await findSwitch(true);
  await act(() => orderJourney({ adults: 2 }));
  await open();
  await screen.findByText(/unable to organise assistance for multiple passengers/);
  await pressSwitch();
  await findSwitch(false);
  await pressSwitch();
  await findSwitch(false);
});
