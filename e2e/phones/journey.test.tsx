import '@/app/laterCode';
import '@/app/start';
import { configure, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance, ReactTestRendererNode } from 'react-test-renderer';
import { Root } from '@/app/Root';
import { startBackend } from '@/app/testing/startBackend';
import { developmentPassword } from '../../backend/world/readyCustomers';

// Screens answer later while every core is busy; what never comes still fails.
configure({ asyncUtilTimeout: 20_000 });

startBackend();
const user = userEvent.setup();

/** On a phone, a text outside a text element ends the app. */
const findLooseTexts = (node: ReactTestRendererNode, parent?: string): readonly string[] =>
  typeof node === 'string'
    ? [node].filter(() => parent !== 'Text')
    : (node.children ?? []).flatMap((child) => findLooseTexts(child, node.type));

const press = async (name: string | RegExp, role = 'button') => {
  const element = await screen.findByRole(role, { name, disabled: false });
  expect([screen.toJSON() ?? []].flat().flatMap((node) => findLooseTexts(node))).toEqual([]);
  await user.press(element);
};

const fillIn = async (label: RegExp, text: string) =>
  user.type(await screen.findByLabelText(label), text);

const chooseStation = async (field: RegExp, station: string) => {
  await press(field, 'link');
  await user.type(await screen.findByPlaceholderText(/^Type station/), station);
  // The page also lists stations chosen earlier until the search has its results.
  await waitFor(() => expect(screen.queryByText('Nearest stations')).toBeNull());
  await press(RegExp(`^${station},`));
};

/** The main roads through the app, one after the other: a new one takes a step here. */
test('a customer travels with the app', async () => {
  render(<Root />);
  await press('Refuse all');

  await press('Log in');
  await fillIn(/^Enter email address/, 'tickets@passenger.example');
  await fillIn(/^Enter password/, developmentPassword);
  await press('Log in');

  await press('Tap to edit your dashboard', 'link');
  await press(/^Magazine is shown/, 'checkbox');
  await screen.findByRole('checkbox', { name: /^Magazine is hidden/ });
  await press('Tap to go back to your dashboard.');

  await press(/Live train updates/, 'menuitem');
  await chooseStation(/search for Leaving/, 'Tonbridge');
  await chooseStation(/search for Going/, 'London Charing Cross');
  const departures = await screen.findAllByRole('button', { name: /Tap to see more/ });
  await user.press(departures[1] as ReactTestInstance);
  await screen.findByText('Sevenoaks');

  await press(/Plan a journey/, 'menuitem');
  await chooseStation(/^Leaving from/, 'Tonbridge');
  await chooseStation(/^Going to/, 'London Charing Cross');
  await press(/^Find times/);
  const trains = await screen.findAllByRole('button', { name: /pounds/ });
  await user.press(trains[1] as ReactTestInstance);

  await screen.findByRole('header', { name: 'Ticket options' });
  await press('Navigate back');
  const basket = await screen.findByRole('link', { name: 'View your basket' });
  await waitFor(() => expect(basket).toHaveTextContent(/£[1-9]/));

  await user.press(basket);
  await press('Proceed to checkout');
  await press('Proceed to checkout, with eTicket');
  await press(/^Pay with eVouchers £/);
  await press('View eTicket');
  await screen.findByText(/^KVE\d+/);
});
