/*
 * Opens the e-ticket screen on a test backend and checks what its pages show, where the buttons
 * lead, what changes with a screen reader and how the brightness behaves. The shared fixture is
 * one return fare with two e-tickets, one for each direction; open signs in and shows it. Platform
 * calls are spied on before open, so that the screen meets the spies when it mounts. The table of
 * start pages needs no screen and calls findStartPage directly.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import * as appState from '@/platform/appState';
import { brightness } from '@/platform/brightness';
import * as screenReader from '@/platform/screenReader';
import * as system from '@/platform/system';
import { TicketWallet } from '../TicketWallet';
import { findStartPage } from './describeETicket';
import { ETicketPresentation } from './ETicketPresentation';

const backend = startBackend();

const tonbridge = { name: 'Tonbridge', crs: 'TON', nlc: '5230' };
const ashford = { name: 'Ashford', crs: 'AFK', nlc: '5004' };
const leg = { seats: [{ coach: 'B', seat: '12' }], departure: '2026-07-01T10:00:00' };
const eTicket = {
  barcode: '06KV1',
  fareId: 1,
  ticketId: 11,
  utn: 'KVE1',
  origin: tonbridge,
  destination: ashford,
  coach: 'B',
  seat: '12',
  gpassLink: 'https://wallet.example/1',
};
/**
 * The outward journey has one seated leg and the return two, which makes one page show a coach and
 * the other refer to the itinerary. The two e-tickets share fare, ticket and seat; just the number
 * and the reversed stations differ.
 */
const ticket = new TicketWallet({
  id: '1',
  orderId: '200',
  fares: [
    {
      fareId: 1,
      origin: tonbridge,
      destination: ashford,
      ticketTypeCode: { code: 'SVR', name: 'Off-Peak Return', isReturn: true },
      outwardJourney: { validTo: '2026-07-01T23:59:00', legs: [leg] },
      returnJourney: { validTo: '2026-07-31T23:59:00', legs: [leg, leg] },
      tickets: [{ id: 11, adults: 1, price: 2350, railcard: { code: 'NEW', name: 'Network' } }],
    },
  ],
  eticketData: [eTicket, { ...eTicket, utn: 'KVE2', origin: ashford, destination: tonbridge }],
});

const open = async () => {
  await signIn('tickets@passenger.example');
  await openScreen(Routes.E_TICKET_PRESENTATION, ETicketPresentation, { ticket });
};

// With isReturn the page is that of returnFareId, and without it the first one of another fare:
// returnFareId 1 alone skips fare 1 and begins at page 1. An id that matches nothing, such as 9,
// falls back to page 0.
test.each([
  [{}, 0],
  [{ isReturn: true }, 0],
  [{ isReturn: true, returnFareId: 2 }, 1],
  [{ returnFareId: 2 }, 0],
  [{ returnFareId: 1 }, 1],
  [{ isReturn: true, returnFareId: 9 }, 0],
])('opened with %p it begins at page %p', (parameters, page) => {
  const eticketData = [{ fareId: 1 }, { fareId: 2 }];
  expect(findStartPage({ ticket: new TicketWallet({ eticketData }), ...parameters })).toBe(page);
});

test('each direction has its own validity and seats, and leads to its information', async () => {
  await open();
  for (const text of ['Out: TON - AFK', '1 Jul 2026', 'Ret: AFK - TON', '31 Jul 2026']) {
    expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  }
  expect(screen.getAllByText('COACH')).toHaveLength(1);
  expect(screen.getAllByText('See Itinerary')).toHaveLength(1);

  await press('Add to Google Wallet');
  await findAlert('Pass was successfully added to your wallet.');
  await press('OK');

  // The list renders more than one page at a time, so several such buttons can be found; the first
  // belongs to the outward ticket, KVE1.
  const [information] = screen.getAllByRole('button', { name: 'Tap to view more information.' });
  act(() => information?.click());
  expect(await waitForScreen(Routes.TICKET_DETAILS)).toEqual({
    ticket: { ticketNumber: 'KVE1', price: 2350, orderId: '200', extra: undefined },
    eTicket: true,
  });
});

test('the railcard of the fare is put on this phone and shown', async () => {
  await open();
  await press('Show Digital Railcard');
  await waitForScreen(Routes.DRC_PRESENTATION);
  expect(backend.received(/^PUT .*railcards\/7001\/device$/)).toHaveLength(1);
});

test('a screen reader gets buttons in place of swiping', async () => {
  jest.spyOn(screenReader, 'isScreenReaderOn').mockResolvedValue(true);
  await open();
  // Two pages draw four buttons, but those that would lead past an end are aria-hidden and left
  // out by role queries, so one of each remains.
  expect(await screen.findAllByRole('button', { name: 'Next ticket' })).toHaveLength(1);
  expect(screen.getAllByRole('button', { name: 'Previous ticket' })).toHaveLength(1);
});

test('on iOS the screen is bright as long as the ticket is in front', async () => {
  jest.spyOn(system, 'isIOS').mockReturnValue(true);
  const listen = jest.spyOn(appState, 'onAppStateChange');
  // Set before opening, because this is the level that has to return when the app goes to the
  // background or the user leaves the screen.
  await brightness.setLevel(0.3);
  const expectLevel = (level: number) =>
    waitFor(async () => expect(await brightness.getLevel()).toBe(level));
  const changeAppState = (state: 'active' | 'background') => {
    for (const [listener] of listen.mock.calls) {
      listener(state);
    }
  };

  await open();
  await expectLevel(0.7);
  changeAppState('background');
  await expectLevel(0.3);
  changeAppState('active');
  await expectLevel(0.7);
  await goBack();
  await expectLevel(0.3);
});
