import { screen, waitFor } from '@testing-library/react';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { BannersWidget } from './BannersWidget';
import { Messages } from './Messages';

const backend = startBackend();
const list = '/banner-messages';
const banners = () => screen.queryAllByRole('link', { name: /notification: / });
const names = () =>
  banners().map((link) => /: (.*), tap/.exec(link.getAttribute('aria-label') ?? '')?.[1]);

test('Home shows the three most serious messages until all are hidden, and those that change later', async () => {
  await showElement(<BannersWidget />);
  await screen.findByText('View all(4)');
  expect(names()).toEqual([
    'Lifts out of order at Ashford International',
    'Changes to trains on Sunday',
    'Children travel for £2 at the weekend',
  ]);

  await press(/Changes to trains on Sunday/, 'link');
  await screen.findByText(/buses replace some trains/);
  await press(/^This message is shown on your dashboard/, 'switch');
  await waitFor(() => expect(screen.queryByText(/buses replace some trains/)).toBeNull());
  expect(names()).toHaveLength(3);

  await press('Hide visible messages');
  expect(banners()).toHaveLength(0);
  backend.world.serviceMessages.publish({ id: 3, title: 'Children travel free' });
  await showElement(<BannersWidget />);
  await waitFor(() => expect(names()).toEqual(['Children travel free']));
});

test('the list of all messages claims a good service only when it is known', async () => {
  backend.faults.add({ path: list, status: 500 });
  await openScreen(Routes.MESSAGES, Messages);
  await screen.findByText(/We can’t show this now/);
  expect(screen.queryByText('Good service on all lines')).toBeNull();

  backend.faults.clear();
  backend.faults.add({ path: list, body: { messages: [] } });
  await openScreen(Routes.MESSAGES, Messages, { goBackScreen: Routes.MENU_MAIN });
  await screen.findByText('Good service on all lines');
  await press('Tap to go back to your dashboard.');
  await waitForScreen(Routes.MENU_MAIN);
});
