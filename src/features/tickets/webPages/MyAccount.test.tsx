import { act, fireEvent, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { MyAccount, type MyAccountParameters } from './MyAccount';

startBackend();
beforeEach(() => {
  // jsdom reports an error because its frames load no pages.
  jest.spyOn(console, 'error').mockImplementation();
});

test.each<[string, MyAccountParameters, string, Routes]>([
  ['the main page', undefined, '', Routes.MENU_MAIN],
  [
    "an order's refund",
    { section: 'account/refunds/7', navigateBack: true },
    '/in-app/redirect/account/refunds/7',
    Routes.TICKETS_MAIN,
  ],
])('shows %s and leads back', async (_page, parameters, path, previous) => {
  await openScreen(Routes.MY_ACCOUNT, MyAccount, parameters, { below: [Routes.TICKETS_MAIN] });
  const { bookingEngineUrl, myAccountUrl, myAccountQueryParams = '' } = Config;
  const frame = screen.getByTitle('Web page');
  expect(frame.getAttribute('src')).toBe(
    `${path ? bookingEngineUrl : myAccountUrl}${path}${myAccountQueryParams}`,
  );
  await act(async () => void fireEvent.load(frame));
  await press('Navigate back');
  await waitForScreen(previous);
});
