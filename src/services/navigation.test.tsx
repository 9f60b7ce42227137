import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Routes } from '@/config/routes';
import { navigate, navigationReference } from './navigation';

const Screen = () => null;
const MenuStack = createNativeStackNavigator();
const Menu = () => (
  <MenuStack.Navigator>
    <MenuStack.Screen name={Routes.MENU_MAIN} component={Screen} />
    <MenuStack.Screen name={Routes.JOURNEY_ALERT} component={Screen} />
  </MenuStack.Navigator>
);
const Tab = createBottomTabNavigator();
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name={Routes.HOME} component={Screen} />
    <Tab.Screen name={Routes.MENU} component={Menu} />
  </Tab.Navigator>
);
const Root = createNativeStackNavigator();

type State = NonNullable<ReturnType<typeof navigationReference.getRootState>>;
/** Returns the names of the open screens, outermost first. */
const readOpen = ({ routes, index, type }: State): unknown[] =>
  (type === 'tab' ? routes.slice(index, index + 1) : routes).map(({ name, state }) =>
    state ? [name, ...readOpen(state as State)] : name,
  );
const getOpen = () => readOpen(navigationReference.getRootState() as State);

it('opens a tab from any screen, as soon as there are screens', async () => {
  const openAlert = (id: number) =>
    navigate(Routes.MENU, { screen: Routes.JOURNEY_ALERT, params: { id } });
  openAlert(1);
  await act(async () => {
    render(
      <NavigationContainer ref={navigationReference}>
        <Root.Navigator>
          <Root.Screen name={Routes.TABS_NAVIGATION} component={Tabs} />
          <Root.Screen name={Routes.FEEDBACK_MODAL} component={Screen} />
        </Root.Navigator>
      </NavigationContainer>,
    );
  });
  const alertInMenu = [
    [Routes.TABS_NAVIGATION, [Routes.MENU, Routes.MENU_MAIN, Routes.JOURNEY_ALERT]],
  ];
  expect(getOpen()).toEqual(alertInMenu);

  await act(async () => navigate(Routes.FEEDBACK_MODAL));
  expect(getOpen()).toEqual([...alertInMenu, Routes.FEEDBACK_MODAL]);

  await act(async () => openAlert(2));
  expect(getOpen()).toEqual(alertInMenu);
  expect(navigationReference.getCurrentRoute()?.params).toEqual({ id: 2 });
});
