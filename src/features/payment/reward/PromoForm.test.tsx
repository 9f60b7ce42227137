import { screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { PromoForm } from './PromoForm';

const backend = startBackend();

const params = { isJourneyAlertAdded: true };

const open = async () => {
  await signIn('tickets@passenger.example');
  const { id } = await orderToPay();
  await showElement(<PromoForm route={{ params }} />);
  return backend.world.orders.byId(Number(id));
};

const getField = () => screen.getByLabelText<HTMLInputElement>(/^Enter reward code/);

test('a guest signs in first, and comes back', async () => {
  await showElement(<PromoForm route={{ params }} />);
  await press('log in', 'link');
  expect(await waitForScreen(Routes.LOGIN)).toEqual({
    redirectData: [Routes.PLAN, { screen: Routes.PLAN_PAYMENT, params }],
  });
});

test('a reward code is added to the order, and removed again', async () => {
  const order = await open();
  expect(screen.getByTestId('APPLY_CODE_BTN').getAttribute('aria-disabled')).toBe('true');
  await fillIn(/^Enter reward code/, 'COFFEE');
  await press('Apply code', 'link');
  await screen.findByRole('link', { name: 'Remove code' });
  expect(order?.rewardName).toBe('A free coffee on board');

  backend.faults.add({ path: /unlink-code/, status: 500, times: 1 });
  await press('Remove code', 'link');
  await waitFor(() => expect(backend.received(/unlink-code/)).toHaveLength(1));
  expect((await screen.findByRole('link', { name: 'Remove code' })) && getField().value).toBe(
    'COFFEE',
  );

  await press('Remove code', 'link');
  await screen.findByRole('link', { name: 'Apply code' });
  expect(getField().value).toBe('');
  expect(order?.rewardName).toBeUndefined();
});

test('a code whose answer was lost can be removed, and so can one typed over', async () => {
  const order = await open();
  backend.faults.add({ path: /validate$/, loseAnswer: true });
  await fillIn(/^Enter reward code/, 'COFFEE');
  await press('Apply code', 'link');
  await press('Remove code', 'link');
  await screen.findByRole('link', { name: 'Apply code' });
  expect(order?.rewardName).toBeUndefined();

  backend.faults.clear();
  await fillIn(/^Enter reward code/, 'COFFEE');
  await press('Apply code', 'link');
  await screen.findByRole('link', { name: 'Remove code' });
  await user.type(getField(), 'S');
  await press('Apply code', 'link');
  await screen.findByText('This reward code is not valid.');
  expect(order?.rewardName).toBeUndefined();
});

test.each([
  ['is not valid', {}, 'This reward code is not valid.'],
  ['cannot be sent', { drop: true }, 'There was an error with the network'],
  ['meets an error', { status: 500 }, 'There was an unknown error'],
])('a code that %s can be changed', async (_, fault, text) => {
  await open();
  if (text !== 'This reward code is not valid.') {
    backend.faults.add({ path: /^\/rewards/, ...fault });
  }
  await fillIn(/^Enter reward code/, 'TEA');
  await press('Apply code', 'link');
  await screen.findByText(text);
  await user.type(getField(), 'S');
  expect(screen.queryByText(text)).toBeNull();
  await screen.findByRole('link', { name: 'Apply code' });
});
