import { act, screen } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';

const backend = startBackend();
/** Each list once, however many pages it has. */
const readLists = () => [
  ...new Set(backend.received(/^GET .*wallet$/).map(({ query }) => query.expired)),
];

test('the wallet takes the place of the guest page, and reads a tab when it is first shown', async () => {
  await openApp(Routes.TICKETS);
  await screen.findByText('Log in or register to see your tickets here');
  await signIn('tickets@passenger.example');
  await screen.findAllByRole('button', { name: 'View outbound eTicket' });
  expect(readLists()).toEqual(['false']);
  await press(/^Expired tickets/);
  await screen.findAllByRole('button', { name: 'Re-order' });
  expect(readLists()).toEqual(['false', 'true']);

  act(() =>
    navigate(Routes.TICKETS, {
      screen: Routes.TICKETS_MAIN,
      params: { screen: Routes.ACTIVE_TICKETS_TAB },
    }),
  );
  await waitForScreen(Routes.ACTIVE_TICKETS_TAB);
});
