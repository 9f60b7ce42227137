import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import type { Smartcard } from '../../../../backend/world/smartcards';
import { formatExpiryDate, formatISRN } from './cardTexts';
import { VexoTickets } from './VexoTickets';

const backend = startBackend();

const open = () => openScreen(Routes.VEXO_TICKETS, VexoTickets as never);

const loading = 'View and Load tickets';
const ownersRows = ['Journey history', 'Linked accounts', 'Request a New Vexo Smartcard'];

test('a guest can read a card, and is invited to register', async () => {
  await open();
  screen.getByText('Log in to see the tickets in your account');
  expect(ownersRows.filter((row) => screen.queryByText(row))).toEqual([]);
  await press('Log in');
  await waitForScreen(Routes.AUTH_NAVIGATION);
  await open();
  await press('Tap to get the Vexo Smartcard');
  await waitForScreen(Routes.REGISTER_STEP_1);
});

test('a customer without a card is invited to get one, and nothing is read', async () => {
  await signIn('new@passenger.example');
  await open();
  await press('Tap to get the Vexo Smartcard');
  await waitForScreen(Routes.GET_THE_VEXO);
  expect(backend.received(/smartcard/)).toEqual([]);
});

const changeCard = (changes: Partial<Smartcard>) =>
  Object.assign(backend.world.smartcards.of(100002) ?? {}, changes);

test('a card that cannot be read is no reason to apply for another', async () => {
  backend.faults.add({ path: /smartcard/, status: 500, times: 1 });
  await signIn('tickets@passenger.example');
  await open();
  const invitation = 'Tap to get the Vexo Smartcard';
  expect(screen.queryByRole('button', { name: invitation })).toBeNull();
  await screen.findByRole('alert');
  expect(screen.queryByRole('button', { name: invitation })).toBeNull();
  await press('Try again');
  await screen.findByRole('button', { name: 'Journey history' });
});

test('an application can be followed', async () => {
  changeCard({ isrn: undefined, cardStatus: 'REQUESTED' });
  await signIn('tickets@passenger.example');
  await open();
  await press(/status/);
  await waitForScreen(MenuRoutes.REQUEST_NEW_VEXO_CARD);
});

test('a card counts whatever its status, and has its own rows', async () => {
  jest.replaceProperty(Config, 'enableLinkedAccounts', false);
  changeCard({ cardStatus: 'HOTLISTED' });
  await signIn('tickets@passenger.example');
  await open();
  await screen.findByRole('button', { name: 'Journey history' });
  expect(screen.queryByText('Linked accounts')).toBeNull();
  await press(loading);
  expect(await waitForScreen(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS)).toEqual({
    fallbackScreen: Routes.VEXO_TICKETS,
  });
});

test.each([
  [formatISRN('633597012345678901'), '633597 0123 4567 8901'],
  [formatISRN('No. 633597012345678901234'), '633597 0123 4567 8901'],
  [formatISRN('63359701234567890'), ''],
  [formatISRN(undefined), ''],
  [formatExpiryDate('2027-03-31T22:00:00'), '31/03/2027'],
  [formatExpiryDate('soon'), null],
  [formatExpiryDate(undefined), null],
])('the card shows %p', (written, expected) => {
  expect(written).toBe(expected);
});
