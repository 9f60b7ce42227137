import { fireEvent, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { DelayRepay } from './DelayRepay';

test('back goes through the pages, then leaves the screen', async () => {
  const goBack = jest.spyOn(window.history, 'back').mockImplementation();
  await openScreen(Routes.DELAY_REPAY, DelayRepay, undefined, { below: [Routes.MENU_MAIN] });
  const page = screen.getByTitle('Web page');
  expect(page.getAttribute('src')).toBe(Config.delayRepayUrl + Config.myAccountQueryParams);

  await press('Navigate back');
  await waitForScreen(Routes.DELAY_REPAY);

  // The first page, then another that the customer opened there.
  fireEvent.load(page);
  fireEvent.load(page);
  await press('Navigate back');
  expect(goBack).toHaveBeenCalledTimes(1);
  await waitForScreen(Routes.DELAY_REPAY);

  fireEvent.load(page);
  await press('Navigate back');
  await waitForScreen(Routes.MENU_MAIN);
});
