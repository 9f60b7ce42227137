import { screen, waitFor } from '@testing-library/react';
import { AuthNavigation } from '@/app/navigation/AuthNavigation';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';

const backend = startBackend();
const reset = { path: '/customers/reset-password' };

const open = (name: Routes, email: string) =>
  openScreen(Routes.AUTH_NAVIGATION, AuthNavigation, {
    screen: name,
    params: { email },
    initial: false,
  });

it('reactivates a locked account without asking for its address', async () => {
  await open(Routes.ACCOUNT_LOCKED, 'dormant@passenger.example');
  backend.faults.add({ ...reset, drop: true });
  await press('Reactivate');
  expect((await findAlert('Error')).textContent).toContain('error with the network');
  await press('OK');

  backend.faults.clear();
  await press('Reactivate');
  await waitForScreen(Routes.FORGOT_PASSWORD_SUCCESSFUL);
  expect(backend.world.customers.byEmail('dormant@passenger.example')?.block).toBeUndefined();
  await press('Close');
  await waitForScreen(Routes.LOGIN);
});

it('sends a link to a well-formed address only', async () => {
  await open(Routes.FORGOT_PASSWORD, 'tom@passenger');
  const send = await screen.findByRole<HTMLButtonElement>('button', { name: 'Send' });
  expect(send.disabled).toBe(true);
  await fillIn(/Email Address/, 'new@passenger.example');
  await waitFor(() => expect(send.disabled).toBe(false));
  backend.faults.add({ ...reset, status: 400, times: 1 });
  await press('Send');
  expect((await findAlert('Error')).textContent).toContain('unknown error');
  await press('OK');
  await press('Send');
  await waitForScreen(Routes.FORGOT_PASSWORD_SUCCESSFUL);
});
