import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { fillIn, press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { DelayRepayInformation } from './DelayRepayInformation';

const getOperators = () =>
  screen.queryAllByRole('link', { name: /^Train operator/ }).map(({ textContent }) => textContent);

test('finds an operator by any part of its name, and leaves the app only with consent', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  await openScreen(Routes.DELAY_REPAY_INFORMATION, DelayRepayInformation);
  expect(getOperators()).toHaveLength(24);
  await fillIn('Search for a train operator', 'VORA');
  expect(getOperators()).toEqual(['Kelvora']);
  await press('Train operator Kelvora', 'link');
  await press('No, go back', 'link');
  expect(open).not.toHaveBeenCalled();
  await fillIn('Search for a train operator', 'nobody');
  expect(getOperators()).toEqual([]);
});

test('shows one answer at a time', async () => {
  await openScreen(Routes.DELAY_REPAY_INFORMATION, DelayRepayInformation);
  await press('Can I get a refund for my ticket?');
  await press('Which tickets can be refunded?');
  const getOpen = () =>
    screen.queryAllByRole('button', { expanded: true }).map(({ textContent }) => textContent);
  expect(getOpen()).toEqual(['Which tickets can be refunded?']);
  await press('Which tickets can be refunded?');
  expect(getOpen()).toEqual([]);
});

test('the answer that names the contact page leads there', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  await openScreen(Routes.DELAY_REPAY_INFORMATION, DelayRepayInformation);
  await press('Do you pay Delay Repay compensation?');
  await press(Config.contactUsFormUrl, 'link');
  await press('Yes, open');
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toBe(Config.contactUsFormUrl));
});
