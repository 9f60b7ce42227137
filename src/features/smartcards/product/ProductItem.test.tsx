/*
 * Opens the results screen with a single product in the store and checks what its card shows,
 * hides and does. The table covers the states of season and flexi tickets; the tests after it
 * follow a card through a change of day, a press on a disabled button, an activation and a missing
 * station. Dates are counted from today, so the cases do not age.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { addDays, format } from 'date-fns';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press, user, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import * as appState from '@/platform/appState';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import { ViewAndLoadSmartCardResults } from '../results/ViewAndLoadSmartCardResults';

const backend = startBackend();
const activationPath = '/outside/smartcard-activation/rtd-activation/activate';
const RESULTS = Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS;

// Outside calls gather in a shared record, which has to be emptied or the last test could count
// earlier reports. The activation service is pointed at the test backend, so that its requests can
// be read there.
beforeEach(() => {
  forgetOutsideCalls();
  jest.replaceProperty(Config, 'rtdSecretHmac', 'a secret');
  jest.replaceProperty(Config, 'rtdApiUrl', `${backend.url}/outside/smartcard-activation`);
});

/**
 * The date a number of days from today, in the format the products use: day(1) is tomorrow.
 */
const day = (days: number) => format(addDays(new Date(), days), 'dd/MM/yyyy');

const season: SmartcardProduct = {
  isamId: '07B0F353',
  isamSeqNum: '041423',
  oid: 246,
  originNlc: '5238',
  destinationNlc: '8263',
  ticketType: 'Season',
  validityText: '',
  validUntilText: 'Valid until May',
  validityStartDTS: day(0),
};
const flexi: SmartcardProduct = { ...season, isFlexi: true, remainingPasses: 3 };
/**
 * Activated today at 07:15 and over at midnight, when tomorrow begins.
 */
const activePass = {
  flexiActivation: `${day(0)} 07:15`,
  flexiPassExpiry: `${day(1)} 00:00`,
  expiryTime: 269,
};

const open = (product: SmartcardProduct) => {
  startStore({ smartcard: { isrn: '633597012345678901', products: [product] } });
  // Chooses the tab for the product: 1 if it is cancelled, expired or used up, otherwise 0. Passes
  // are compared with 0 itself, because a season ticket has no count and belongs to tab 0.
  return openScreen(RESULTS, ViewAndLoadSmartCardResults as never, {
    tab: product.isCancelled || product.isExpired || product.remainingPasses === 0 ? 1 : 0,
  });
};

/** Only a button that can be used asks before it activates. */
const ASKS = 'Do you want to activate Flexi?';

test.each<{ what: string; product: SmartcardProduct; shows: string[]; hides: string[] }>([
  {
    what: 'a season ticket',
    product: season,
    shows: ['Valid until May', 'York'],
    hides: ['Activate pass', 'Not active yet'],
  },
  {
    what: 'a cancelled and expired ticket',
    product: { ...season, isCancelled: true, isExpired: true },
    shows: ['Cancelled'],
    hides: ['Expired'],
  },
  {
    what: 'a flexi ticket from tomorrow',
    product: { ...flexi, remainingPasses: 8, validityStartDTS: day(1) },
    shows: ['Not active yet', '8/8', 'You can activate in 1 day', 'Activate pass'],
    hides: [ASKS],
  },
  {
    what: 'a flexi ticket that can be used',
    product: flexi,
    shows: ['3/8', 'Using a ticket today?', 'Activate pass', ASKS],
    hides: ['Pass currently active'],
  },
  {
    what: 'a cancelled flexi ticket with passes',
    product: { ...flexi, isCancelled: true },
    shows: ['Using a ticket today?', 'Activate pass'],
    hides: [ASKS],
  },
  {
    what: 'a flexi ticket without passes',
    product: { ...flexi, remainingPasses: 0 },
    shows: ['You have no remaining tickets left', 'Activate pass'],
    hides: [ASKS],
  },
  {
    what: 'a pass in use',
    product: { ...flexi, ...activePass },
    shows: ['Pass currently active', '07:15', '3/8'],
    hides: ['Activate pass', 'Using a ticket today?'],
  },
])('$what', async ({ product, shows, hides }) => {
  await open(product);
  // A text counts as shown if it stands on the screen or names a button. The question in ASKS is
  // the accessible name of the control that opens the dialog, so it needs the second way.
  const isShown = (text: string) =>
    screen.queryByText(text) !== null || screen.queryByRole('button', { name: text }) !== null;
  // Keeps just the texts that break the expectation, so a failure names them.
  expect(shows.filter((text) => !isShown(text))).toEqual([]);
  expect(hides.filter(isShown)).toEqual([]);
});

test('the morning after, the list that was left open offers the next pass', async () => {
  // Set before the screen opens, or the listeners registered on opening would be missed.
  const listen = jest.spyOn(appState, 'onReturnToForeground');
  await open({ ...flexi, ...activePass });
  screen.getByText('Pass currently active');
  // A day on, past the midnight at which the pass ends.
  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  // Calls the listeners as if the app had come back to the foreground; act finishes the renders
  // they cause before the check below.
  act(() => {
    for (const [listener] of listen.mock.calls) {
      listener();
    }
  });
  screen.getByRole('button', { name: ASKS });
});

test('a button that cannot be used counts as the card around it', async () => {
  // No passes are left, so the button is the disabled one without a dialog, and a click on its
  // text has to open the product's information.
  const product = { ...flexi, remainingPasses: 0 };
  await open(product);
  await user.click(screen.getByText('Activate pass'));
  expect(await waitForScreen(Routes.PRODUCT_INFO)).toEqual({ product });
});

test('one agreement sends one activation, whose end leads to the card reader', async () => {
  // The delay keeps the request running long enough to see the waiting text; the status shows that
  // a failed answer leads on as well.
  backend.faults.add({ path: activationPath, status: 500, delayMs: 400 });
  await open(flexi);
  await press(ASKS);
  // Going back must send nothing: the single request expected below belongs to the later
  // agreement.
  await press('No, go back', 'link');
  await press(ASKS);
  await press('Activate');
  await screen.findByText('Please wait...');
  expect(screen.queryByRole('button', { name: ASKS })).toBeNull();
  await waitForScreen(Routes.FLEXI_ACTIVATION);
  // The identifier joins isamId and isamSeqNum with a hyphen.
  expect(backend.received(`POST ${activationPath}`).map(({ body }) => body)).toEqual([
    { isrn: '633597012345678901', oid: 246, productIdentifier: '07B0F353-041423' },
  ]);
});

test('a ticket without a station still shows the other, and is reported', async () => {
  await open({ ...season, originNlc: '' });
  screen.getByText('York');
  // The joining word has to go along with the missing name, or the route would begin with " to ".
  expect(screen.queryByText(/^ to /)).toBeNull();
  // The report leaves in an effect after rendering, hence the wait; further renders of the same
  // product must not add another.
  await waitFor(() =>
    expect(
      getOutsideCalls('crashReporting').filter(({ operation }) =>
        operation.startsWith('captureMessage'),
      ),
    ).toHaveLength(1),
  );
});
