import { act, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import * as links from '@/services/links';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch } from '@/store/handle';
import type { ReceivedAlert } from '../records';
import { TimetableChangeHelp } from './TimetableChangeHelp';

const booking = 'update your booking';
const open = async (inApp: boolean, anywhere: boolean, information: boolean) => {
  const features = {
    enableNativePassengerAssist: inApp,
    enablePassengerAssist: anywhere,
    enablePassengerAssistInfo: information,
  };
  await act(async () => dispatch(setFeatureFlags({ features })));
  await openScreen(Routes.JOURNEY_ALERT, () => <TimetableChangeHelp alert={{} as ReceivedAlert} />);
};

test.each([
  ['the bookings', true, true, false, Routes.ASSIST_BOOKING_REQUESTS],
  ['the page that says where help is booked', false, false, true, Routes.PASSENGER_ASSIST_INFO],
])('help for a changed train leads to %s', async (_what, inApp, anywhere, information, page) => {
  await open(inApp, anywhere, information);
  await press(booking, 'link');
  await waitForScreen(page);
});

test('help that is booked elsewhere leads there, or nowhere', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
  await open(false, true, false);
  await press(booking, 'link');
  expect(openUrl).toHaveBeenCalledWith(Config.assistedTravelUrl);
  await open(false, false, false);
  expect(screen.queryByRole('link', { name: booking })).toBeNull();
  expect(document.body.textContent).toContain(booking);
});
