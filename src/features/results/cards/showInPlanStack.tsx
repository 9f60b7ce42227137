import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createActor, fromPromise } from 'xstate';
import { createAppStore } from '@/app/store';
import { Routes } from '@/config/routes';
import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { SearchInput, SearchResult } from '@/features/results/search/journeySearch';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { pointToPointMachine } from '@/features/results/search/pointToPointMachine';
import { Search } from '@/model/journeyPlan/Search';
import { Services } from '@/model/journeyPlan/Services';
import { navigationReference } from '@/services/navigation';

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;
const findNothing = fromPromise<SearchResult, SearchInput>(async () => ({
  services: new Services(),
  noEarlierResults: false,
}));
/** Until the cards have come in. */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 5)));

interface Situation {
  readonly isReturn?: boolean;
  /** Chosen for the way out. */
  readonly outboundService?: ServiceSelection;
}

/** For tests: a part of the Plan tab after a search, with orders that go on for as long as the test runs. */
export const showInPlanStack = async (
  content: ReactNode,
  { isReturn = false, outboundService }: Situation = {},
) => {
  const order = jest.fn(() => new Promise<void>(() => {}));
  const search = createActor(
    pointToPointMachine.provide({
      actors: {
        fetchServices: findNothing,
        refreshServices: findNothing,
        invokeOrder: fromPromise(order),
      },
    }),
  ).start();
  search.send({
    type: isReturn ? 'RETURN_SERVICES_REQUESTED' : 'SINGLE_SERVICES_REQUESTED',
    search: new Search(),
  });
  await settle();
  if (outboundService) {
    search.send({ type: 'OUTBOUND_SERVICE_SELECTED', outboundService });
  }

  render(
    <Provider store={createAppStore()}>
      <PointToPointContext value={{ pointToPointService: search }}>
        <NavigationContainer ref={navigationReference}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Routes.PLAN_RESULTS}>{() => content}</Stack.Screen>
            <Stack.Screen name={Routes.FARE_MORE_INFO} component={Elsewhere} />
            <Stack.Screen name={Routes.PLAN_OTHER_FARES} component={Elsewhere} />
            <Stack.Screen name={Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS} component={Elsewhere} />
          </Stack.Navigator>
        </NavigationContainer>
      </PointToPointContext>
    </Provider>,
  );
  await settle();
  const user = userEvent.setup({ delay: null, pointerEventsCheck: 0 });
  return {
    order,
    chosen: () => search.getSnapshot().context,
    state: () => search.getSnapshot().value,
    press: (name: string | RegExp) => user.click(screen.getByRole('button', { name })),
    route: () => navigationReference.getCurrentRoute(),
    goBack: () => act(async () => navigationReference.goBack()),
  };
};
