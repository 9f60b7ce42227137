/**
 * The kit for screen tests. A complete test file:
 *
 *   import { screen } from '@testing-library/react';
 *   import { openScreen } from '@/app/testing/openScreen';
 *   import { waitForScreen } from '@/app/testing/openRoute';
 *   import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
 *   import { fillIn, press } from '@/app/testing/user';
 */
import { NavigationContainer, type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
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
  /** The screens below, the first of the stack first. The back button leads to the last one. */
  readonly below?: readonly RouteName[];
  /** Further screens that are real. */
  readonly screens?: Readonly<Partial<Record<RouteName, ComponentType<never>>>>;
  /** What the screen's own stack has around its screens, `PlanStack` for example. */
  readonly around?: ComponentType<PropsWithChildren>;
}

/** Opens one screen; a `Placeholder` stands for every other route. */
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

/** Shows a part of a screen, with the rest of the app as placeholders. */
export const showElement = (element: ReactNode, surroundings?: Surroundings) =>
  openScreen(Routes.TABS_NAVIGATION, () => element, undefined, { below: [], ...surroundings });
