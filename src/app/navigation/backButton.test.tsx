import { act, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { FormStep } from '@/components/forms/FormStep';
import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { AppProviders } from '../testing/AppProviders';
import { startStore } from '../testing/startStore';
import { press } from '../testing/user';
import { NavigationContainer } from './NavigationContainer';

const { TABS_NAVIGATION, REPORT_FAULT_NAVIGATION, REPORT_FAULT_PHOTO } = Routes;

const Tabs = () => <Text>Tabs</Text>;
const Photos = () => <FormStep title="Photos" asksBeforeBack />;
const Form = createStack<{ [REPORT_FAULT_PHOTO]: undefined }>({ [REPORT_FAULT_PHOTO]: Photos });
const App = createStack<{ [TABS_NAVIGATION]: undefined; [REPORT_FAULT_NAVIGATION]: undefined }>({
  [TABS_NAVIGATION]: Tabs,
  [REPORT_FAULT_NAVIGATION]: Form,
});

const waitForAddress = (name: string) =>
  waitFor(() => expect(window.location.search).toBe(`?screen=${name}`));
const hasQuestion = () => screen.queryByRole('button', { name: 'Yes, leave' }) !== null;

test("the browser's back button asks first, as the phone's does, and closes the question", async () => {
  startStore();
  render(
    <AppProviders>
      <NavigationContainer>
        <App />
      </NavigationContainer>
    </AppProviders>,
  );
  await act(async () => navigationReference.navigate(REPORT_FAULT_NAVIGATION));
  await waitForAddress(REPORT_FAULT_PHOTO);

  for (const isAsked of [true, false, true]) {
    await act(async () => window.history.back());
    await waitFor(() => expect(hasQuestion()).toBe(isAsked));
    await waitForAddress(REPORT_FAULT_PHOTO);
  }
  await press('Yes, leave');
  await waitForAddress(TABS_NAVIGATION);
  expect(navigationReference.getCurrentRoute()?.name).toBe(TABS_NAVIGATION);
});
