/**
 * The kit for screen tests. A complete test file:
 *
 *   import { screen } from '@testing-library/react';
 *   import { openScreen } from '@/app/testing/openScreen';
 *   import { signIn } from '@/app/testing/signIn';
 *   import { startBackend } from '@/app/testing/startBackend';
 *   import { press } from '@/app/testing/user';
 *   import { Routes } from '@/config/routes';
 *   import { PlanAndBuy } from './PlanAndBuy';
 *
 *   const backend = startBackend();
 *
 *   test('favourites that cannot be loaded can be asked for again', async () => {
 *     await signIn('tickets@passenger.example');
 *     await openScreen(Routes.PLAN_JOURNEY_PLANNER, PlanAndBuy);
 *     backend.faults.add({ path: /one-click$/, drop: true, times: 1 });
 *     await press(/^Tab: Favourites/, 'tab');
 *     await press('Try again');
 *     await screen.findByText("You haven't got any favourite tickets!");
 *     expect(backend.received(/^GET .*one-click$/)).toHaveLength(2);
 *   });
 *
 * Each test starts with a new app, store and back end, and without the spies of the test before. Change the
 * state with `dispatch` of `@/store/handle`, or choose it with `startStore`. `waitForScreen` tells where a
 * press has led, `openApp` runs the real stacks and tabs.
 */
import { NavigationContainer, type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, render } from '@testing-library/react';
import { type ComponentType, Fragment, type PropsWithChildren, type ReactNode } from 'react';
import { Text } from 'react-native';
import { MenuRoutes, Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { AppProviders } from './AppProviders';
import { getInnermostRoute, type RouteName } from './user';

const { Navigator, Screen } = createNativeStackNavigator<ParamListBase>();
const routeNames = new Set([...Object.values(Routes), ...Object.values(MenuRoutes)]);

/** Shows which screen would be open, and with which parameters: `plan-delivery {"orderId":"7"}`. */
export const Placeholder = () => {
  const { name, params } = getInnermostRoute(useRoute());
  return <Text>{params ? `${name} ${JSON.stringify(params)}` : name}</Text>;
};

type ParametersOf<Props> = Props extends { route: { params?: infer Parameters } }
  ? Parameters
  : object;

interface Surroundings {
  /** The screens below, in the order in which they were opened. */
  readonly below?: readonly RouteName[];
  /** Other routes that show their real screen. */
  readonly screens?: Readonly<Partial<Record<RouteName, ComponentType<never>>>>;
  /** What the real stack has around its screens, for example `PlanStack`. */
  readonly around?: ComponentType<PropsWithChildren>;
}

/** Opens the app anew at one screen. Every other route is a `Placeholder`. */
export const openScreen = async <Props,>(
  name: RouteName,
  component: ComponentType<Props>,
  params?: ParametersOf<Props>,
  { below = [Routes.TABS_NAVIGATION], screens, around: Around = Fragment }: Surroundings = {},
) => {
  const components: Readonly<Record<string, ComponentType<never> | undefined>> = {
    ...screens,
    [name]: component as ComponentType<never>,
  };
  const routes = [...below.map((route) => ({ name: route })), { name, params: params as object }];
  cleanup();
  await act(async () => {
    render(
      <AppProviders>
        <NavigationContainer ref={navigationReference} initialState={{ routes }}>
          <Around>
            <Navigator screenOptions={{ headerShown: false }}>
              {Array.from(routeNames, (route) => (
                <Screen
                  key={route}
                  name={route}
                  component={(components[route] ?? Placeholder) as ComponentType}
                />
              ))}
            </Navigator>
          </Around>
        </NavigationContainer>
      </AppProviders>,
    );
  });
};

/** Renders a part of a screen in the same way. */
export const showElement = (element: ReactNode, surroundings?: Surroundings) =>
  openScreen(Routes.TABS_NAVIGATION, () => element, undefined, { below: [], ...surroundings });
