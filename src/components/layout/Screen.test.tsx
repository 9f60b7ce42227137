import { screen, waitFor } from '@testing-library/react';
import { act } from 'react';
import { Text } from 'react-native';
import { openScreen } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { pressBackButton } from '@/platform/backButton';
import { Screen, type ScreenProps } from './Screen';

const open = (props?: Partial<ScreenProps>) => {
  startStore();
  return openScreen(Routes.SETTINGS, () => (
    <Screen title="Settings" foot={<Text>Save</Text>} {...props}>
      <Text>Colours</Text>
    </Screen>
  ));
};

test('a screen speaks its title on arrival, and the arrow leads back', async () => {
  await open();
  await waitFor(() =>
    expect(document.activeElement).toBe(screen.getByRole('heading', { name: 'Settings' })),
  );
  screen.getByText('Save');
  await press('Navigate back');
  await waitForScreen(Routes.TABS_NAVIGATION);
});

test("the arrow and the phone's back button ask the screen, if it has a way of its own", async () => {
  const onGoBack = jest.fn();
  await open({ onGoBack });
  await press('Navigate back');
  await act(async () => pressBackButton());
  expect(onGoBack).toHaveBeenCalledTimes(2);
  await waitForScreen(Routes.SETTINGS);
});
