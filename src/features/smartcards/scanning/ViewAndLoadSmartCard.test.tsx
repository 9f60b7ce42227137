/*
 * Runs the scan screen against a simulated card reader and backend, from holding the card to the
 * phone until the next screen is open. The tests check three results: the route parameters handed
 * on, the stack left behind and the smartcard slice. Buttons such as "Hold to phone" and a choice
 * of cards play the customer's part, while tellNfcEvent sends events directly where no button is
 * used.
 */
import { act, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { tellNfcEvent } from '@/platform/nfc';
import { navigate, navigationReference } from '@/services/navigation';
import { store } from '@/store/handle';
import { getSmartcard } from '../smartcardSlice';
import { ViewAndLoadSmartCard } from './ViewAndLoadSmartCard';

const backend = startBackend();

const { TICKETS_MAIN, VEXO_TICKETS, VIEW_AND_LOAD_SMART_CARD_TICKETS } = Routes;
const RESULTS = Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS;

/**
 * Without a fallback screen the stack holds just the tickets below the scan; with one, the
 * fallback lies between the two, as if the scan had been started there.
 */
const openScan = (fallbackScreen?: typeof VEXO_TICKETS | typeof RESULTS) =>
  openScreen(
    VIEW_AND_LOAD_SMART_CARD_TICKETS,
    ViewAndLoadSmartCard,
    { fallbackScreen },
    { below: fallbackScreen ? [TICKETS_MAIN, fallbackScreen] : [TICKETS_MAIN] },
  );

const getStack = () => navigationReference.getRootState()?.routes.map(({ name }) => name);

const chooseCard = async (name: string) =>
  user.selectOptions(await screen.findByRole('combobox', { name: 'Card' }), name);

test('a waiting ticket is loaded once, and everything on the card is read', async () => {
  await openScan(RESULTS);
  screen.getByText(/^Hold your Vexo Smartcard on to the\s+back of your phone/);
  await press('Hold to phone');
  await screen.findByText('Loading Smartcard...');
  await waitForScreen(RESULTS);
  // The old results screen and the scan are both gone, and one new results screen takes their
  // place.
  expect(getStack()).toEqual([TICKETS_MAIN, RESULTS]);
  const { isrn, isBlocked, products, loadedProducts } = getSmartcard(store.getState());
  expect({ isrn, isBlocked }).toEqual({ isrn: '633597012345678901', isBlocked: false });
  expect(products.map(({ ticketType }) => ticketType)).toEqual(['Season Ticket', 'Flexi Season']);
  expect(loadedProducts).toEqual(products);

  // The second scan finds the same tickets on the card but has nothing left to load, so
  // loadedProducts is emptied rather than kept from the first.
  await openScan(RESULTS);
  await press('Hold to phone');
  await waitForScreen(RESULTS);
  expect(getSmartcard(store.getState())).toMatchObject({ products, loadedProducts: [] });
});

test('a card taken away too early loads nothing, and leads back with an error', async () => {
  await openScan(VEXO_TICKETS);
  await press('Hold to phone');
  await press('Take away');
  expect(await waitForScreen(VEXO_TICKETS)).toEqual({ scanError: 'ERROR_CM_IO' });
  // VEXO_TICKETS is not one of the scan screens, so the earlier one stays and a second one with
  // the error goes on top.
  expect(getStack()).toEqual([TICKETS_MAIN, VEXO_TICKETS, VEXO_TICKETS]);
  expect(backend.received(/card-reader/)).toEqual([]);
});

test.each([
  ['Bank card', 'ERROR_CM_UNSUPPORTED', false],
  ['Blocked smartcard', 'ERROR_RTD_CARD_BLOCKED', true],
])('a %s is not read', async (card, scanError, isBlocked) => {
  await openScan(RESULTS);
  await chooseCard(card);
  await press('Hold to phone');
  await screen.findByText(`${RESULTS} ${JSON.stringify({ scanError })}`);
  expect(getSmartcard(store.getState())).toMatchObject({ isBlocked, products: [] });
});

test('a cancelled scan leads back without an error', async () => {
  await openScan(RESULTS);
  act(() => tellNfcEvent({ name: 'ON_CANCEL' }));
  // A cancelled scan passes no parameters, so the results screen opens without its error dialog.
  expect(await waitForScreen(RESULTS)).toBeUndefined();
  expect(getStack()).toEqual([TICKETS_MAIN, RESULTS]);
});

test('a scan that breaks off behind another screen begins again on the way back', async () => {
  await openScan(RESULTS);
  act(() => navigate(Routes.AUTH_NAVIGATION));
  // The scan screen is mounted but not in front here, so it must ignore the error and stay in the
  // stack for the way back.
  act(() => tellNfcEvent({ name: 'ON_READ_ERROR', error: 'ERROR_CM_IO' }));
  await goBack();
  await press('Hold to phone');
  await waitForScreen(RESULTS);
});

test('without a card the scan ends after a while, at the tickets if it knows no other screen', async () => {
  // Has to come before the screen opens, so that the scan's time limit runs on the fake clock.
  jest.useFakeTimers();
  await openScan();
  // 29.9 seconds are still within the limit; another 0.2 make 30.1 and go past its 30 seconds.
  await act(() => jest.advanceTimersByTimeAsync(29_900));
  expect(getStack()).toContain(VIEW_AND_LOAD_SMART_CARD_TICKETS);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(getStack()).toEqual([TICKETS_MAIN]);
});
