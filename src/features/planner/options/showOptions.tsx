import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createAppStore } from '@/app/store';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';

const Stack = createNativeStackNavigator();

/** For tests: options of the search form in a fresh app, and what a customer does with them. */
export const showOptions = (
  options: ReactNode,
  prepare?: (store: ReturnType<typeof createAppStore>) => void,
) => {
  const store = createAppStore();
  prepare?.(store);
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationReference}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={Routes.TABS_NAVIGATION}>{() => options}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const user = userEvent.setup({ delay: null });
  const button = (name: string | RegExp) => screen.getByRole('button', { name });
  return {
    store,
    user,
    button,
    press: (name: string | RegExp) => user.click(button(name)),
    sheet: (name: string) => within(screen.getByRole('dialog', { name })),
    planner: () => store.getState().journeyPlanner,
  };
};
