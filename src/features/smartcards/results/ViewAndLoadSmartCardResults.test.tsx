/*
 * Opens the results screen on a prepared store and checks what it shows and where its buttons
 * lead. Each test goes through the open helper, which fills the smartcard slice, switches the
 * scanning warning on and puts two screens below the results. The tests then read the page by its
 * texts and labels, and the navigation by route parameters and the root state.
 */
import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import type { SmartcardState } from '../smartcardSlice';
import { ViewAndLoadSmartCardResults } from './ViewAndLoadSmartCardResults';

startBackend();

const RESULTS = Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS;
const station = { originNlc: '5238', destinationNlc: '8263' };
const fresh = { ...station, isamSeqNum: '1', ticketType: 'Season' };
const old = { ...station, isamSeqNum: '2', ticketType: 'Old season', isExpired: true };

/**
 * Two routes lie below the results, so that going back to the tickets has more than one screen to
 * pop.
 */
const open = (smartcard: Partial<SmartcardState>, params = {}) => {
  startStore({ smartcard }, { warningAtScanning: true });
  return openScreen(RESULTS, ViewAndLoadSmartCardResults as never, params, {
    below: [Routes.TICKETS_MAIN, Routes.VEXO_TICKETS],
  });
};

test('new tickets stand above all tickets, which two tabs share', async () => {
  await open({ isrn: '633597012345678901', products: [fresh, old], loadedProducts: [fresh] });
  screen.getByText('The following tickets have been loaded to your Vexo Smartcard');
  screen.getByText('The Vexo');
  screen.getByLabelText('Your Vexo smartcard number 633597012345678901');
  // One hit is in the list of loaded tickets and one in the active tab; the exact match leaves out
  // "Old season".
  expect(screen.getAllByText('Season')).toHaveLength(2);
  expect(screen.queryByText('Old season')).toBeNull();
  await press(/^Expired 1/);
  screen.getByText('Old season');
  // The expired tab has replaced the active one, while the list of loaded tickets stays.
  expect(screen.getAllByText('Season')).toHaveLength(1);
});

test('an empty card says so, and the error of the last scan can be closed', async () => {
  await open({}, { tab: 1, scanError: 'ERROR_CM_IO' });
  screen.getByText('We couldn’t find any tickets to add to your Vexo Smartcard');
  screen.getByText('You have no expired tickets');
  await press('Close');
  // Closing the error overwrites scanError alone; the tab parameter survives, because setParams
  // merges.
  expect(await waitForScreen(RESULTS)).toEqual({ tab: 1, scanError: null });
  await press('View and Load tickets');
  expect(await waitForScreen(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS)).toEqual({
    fallbackScreen: RESULTS,
  });
  await goBack();
  await press('Navigate back');
  await waitForScreen(Routes.TICKETS_MAIN);
  // A single route shows that VEXO_TICKETS was popped too, and that no second TICKETS_MAIN was
  // pushed.
  expect(navigationReference.getRootState()?.routes).toHaveLength(1);
});

test('technical issues are told with their link, and the card has its owner’s name', async () => {
  await open({});
  await signIn('tickets@passenger.example');
  await screen.findByText('Tom Tickner');
  await press(/^There is currently a technical issue .* dedicated pages here\.$/, 'link');
  await screen.findByText('This will open in your browser. Would you like to continue?');
});
