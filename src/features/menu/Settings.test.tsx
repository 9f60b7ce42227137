import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { localNotifications } from '@/platform/notifications/localNotifications';
import * as system from '@/platform/system';
import { useTheme } from '@/theme/ThemeProvider';
import { Settings } from './Settings';

startBackend();

const SettingsAndScheme = () => (
  <>
    <Settings />
    <Text testID="scheme">{useTheme().colorSchema}</Text>
  </>
);
const openSettings = () => openScreen(Routes.SETTINGS, SettingsAndScheme);
const getScheme = () => screen.getByTestId('scheme').textContent;
const getChosen = () => screen.getByRole('radio', { checked: true }).textContent;

test('the colour scheme changes at once and stays chosen', async () => {
  await openSettings();
  expect([getChosen(), getScheme()]).toEqual(['Use device settings', 'light']);
  await press('Dark mode on, tap to select', 'radio');
  expect([getChosen(), getScheme()]).toEqual(['On', 'dark']);
  await openSettings();
  expect([getChosen(), getScheme()]).toEqual(['On', 'dark']);
  await press('Dark mode off, tap to select', 'radio');
  expect(getScheme()).toBe('light');
});

/** Leaves the app, and comes back to it. */
const visitPhoneSettings = async () => {
  for (const state of ['hidden', 'visible'] as const) {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    await act(async () => {
      document.dispatchEvent(new Event('visibilitychange'));
    });
  }
};

test('notifications that the phone forbids can be allowed in its settings', async () => {
  const openAppSettings = jest.spyOn(system, 'openAppSettings').mockResolvedValue();
  const isAllowed = jest.spyOn(localNotifications, 'isAllowed').mockResolvedValue(false);
  await openSettings();
  await press(/^Push notifications are disabled/);
  expect(openAppSettings).toHaveBeenCalledTimes(1);

  isAllowed.mockRejectedValue(new Error('No answer'));
  await visitPhoneSettings();
  screen.getByText('Push notifications');
  isAllowed.mockResolvedValue(true);
  await visitPhoneSettings();
  await waitFor(() => expect(screen.queryByText('Push notifications')).toBeNull());
});

test.each([
  ['DEV', 1],
  ['PROD', 0],
])('the tools for developers in a %s build', async (type, count) => {
  jest.replaceProperty(Config, 'environmentType', type);
  await openSettings();
  expect(screen.queryAllByText('Token inspector')).toHaveLength(count);
});
