import { screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, user } from '@/app/testing/user';
import { MenuRoutes } from '@/config/routes';
import { PaymentAndVouchers } from './PaymentAndVouchers';

const backend = startBackend();

const open = async (email: string) => {
  const customer = await signIn(email);
  await openScreen(MenuRoutes.PAYMENTS_AND_VOUCHERS, PaymentAndVouchers);
  return customer;
};

test('a customer sees and removes cards, and sees eVouchers with their total', async () => {
  const { id } = await open('tickets@passenger.example');
  await screen.findByText('Everyday card');
  expect(screen.getAllByTestId('payment_card_expiration_section')).toHaveLength(1);
  const rows = await screen.findAllByTestId('voucher_item');
  expect(rows.map(({ textContent }) => textContent?.slice(8))).toEqual([
    '£5.00',
    '£12.50',
    '£200.00',
  ]);
  screen.getByText('Total £217.50');

  // It pays for travel with the smartcard.
  await press(/^Delete card ending with 0101/);
  await press('Ok');
  await press(/^Delete card ending with 0606/);
  await press('Yes, remove card');
  await waitFor(() => expect(screen.queryByText('Everyday card')).toBeNull());
  expect(backend.world.savedCards.of(id).map(({ nickname }) => nickname)).toEqual([
    'Work',
    'Old card',
  ]);
  expect(backend.received(/^DELETE/)).toHaveLength(1);
});

test('a customer without any is told so', async () => {
  await open('new@passenger.example');
  within(await screen.findByTestId('payment_card_empty_list')).getByText(/ticking the “Save Card”/);
  await screen.findByTestId('vouchers_empty_list');
  expect(screen.queryByTestId('voucher_total')).toBeNull();
});

test('each list can be read again by itself', async () => {
  backend.faults.add({ path: /saved-cards$|vouchers$/, drop: true, times: 2 });
  await open('tickets@passenger.example');
  await screen.findByText(/error loading your vouchers/);
  await user.click(screen.getByTestId('payment_card_error'));
  await screen.findByText('Everyday card');
  screen.getByText(/error loading your vouchers/);
  await press('Try again');
  await screen.findByText('Total £217.50');
});
