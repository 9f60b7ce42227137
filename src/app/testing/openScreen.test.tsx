import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Routes } from '@/config/routes';
import { PlanAndBuy } from '@/features/planner/PlanAndBuy';
import { navigate } from '@/services/navigation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { openApp } from './openApp';
import { openScreen, showElement } from './openScreen';
import { signIn } from './signIn';
import { startBackend } from './startBackend';
import { startStore } from './startStore';
import { goBack, press, waitForScreen } from './user';

const backend = startBackend();

test('favourites that cannot be loaded can be asked for again', async () => {
  await signIn('tickets@passenger.example');
  await openScreen(Routes.PLAN_JOURNEY_PLANNER, PlanAndBuy);
  backend.faults.add({ path: /one-click$/, drop: true, times: 1 });
  await press(/^Tab: Favourites/, 'tab');
  await press('Try again');
  await screen.findByText("You haven't got any favourite tickets!");
  expect(backend.received(/^GET .*one-click$/)).toHaveLength(2);
});

test('other screens are placeholders, and the back button leads to the one below', async () => {
  await openScreen(Routes.PLAN_BASKET, () => <Text>Basket</Text>, undefined, {
    below: [Routes.PLAN_RESULTS],
  });
  const params = { email: 'new@passenger.example' };
  await act(async () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params }));
  expect(await waitForScreen(Routes.LOGIN)).toEqual(params);
  screen.getByText('login {"email":"new@passenger.example"}');
  await goBack();
  screen.getByText('Basket');
  await goBack();
  await waitForScreen(Routes.PLAN_RESULTS);
});

const State = () => {
  const { enableMyTicketsTab } = useFeatureFlags();
  const ticketType = useSelector((state) => state.journeyPlanner.ticketType);
  return <Text>{`${ticketType} ${enableMyTicketsTab}`}</Text>;
};

test('the store has the chosen state', async () => {
  await showElement(<State />);
  screen.getByText('Single true');
  startStore({ journeyPlanner: { ticketType: 'Return' } }, { enableMyTicketsTab: false });
  await showElement(<State />);
  screen.getByText('Return false');
});

test('the real app opens where it is told', async () => {
  await openApp(Routes.PLAN, { screen: Routes.PLAN_RESULTS, params: { adults: 2 } });
  expect(await waitForScreen(Routes.PLAN_RESULTS)).toEqual({ adults: 2 });
  await goBack();
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
  await openApp(Routes.AUTH_NAVIGATION);
  await waitForScreen(Routes.LOGIN);
  await goBack();
  await waitForScreen(Routes.HOME_MAIN);
});
