import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import * as links from '@/services/links';
import { store } from '@/store/handle';
import { DetailedProductInfo } from './DetailedProductInfo';
import { Part11Help } from './Part11Help';
import { ProductInfoTickets } from './ProductInfoTickets';

const backend = startBackend();

const product: SmartcardProduct = {
  originNlc: '5238',
  destinationNlc: '8263',
  ticketType: 'Season',
  routeCode: '00000',
  passengerText: '1 Adult',
  priceText: '£56.70',
};

const openProduct = (changes: SmartcardProduct = {}) =>
  openScreen(Routes.PRODUCT_INFO, ProductInfoTickets as never, {
    product: { ...product, ...changes },
  });

test('a ticket tells its route and leads to all that the card knows of it', async () => {
  await openProduct({ hasRailcard: true });
  await screen.findByText('ANY PERMITTED');
  screen.getByText('Railcard discount applied');
  await press('more info', 'link');
  expect(await waitForScreen(Routes.DETAILED_PRODUCT_INFO)).toEqual({
    product: { ...product, hasRailcard: true },
  });
});

test('a route without a description is spoken as such, and a card cannot name another path', async () => {
  backend.faults.add({
    path: /^\/data\/routes/,
    status: 200,
    body: { result: { description: '.' } },
  });
  await openProduct({ routeCode: '../../orders' });
  await screen.findByLabelText('No information available about this route');
  expect(backend.received(/^GET/).map(({ path }) => path)).toEqual([
    '/data/routes/..%2F..%2Forders',
  ]);
  await openProduct({ routeCode: '..' });
  await screen.findByText('£56.70');
  expect(backend.received(/^GET/)).toHaveLength(1);
});

test('a claim starts in the app or on the operator’s page, unless it is switched off', async () => {
  jest.replaceProperty(Config, 'enableNativeDR', true);
  const customer = await signIn('tickets@passenger.example');
  await openProduct();
  await press('Delay repay');
  await waitFor(() =>
    expect(store.getState().delayRepayDetails.delayRepayDetails[0]?.customer).toMatchObject({
      quavId: customer.id,
      surname: 'Tickner',
      phoneNumber: '07700900102',
    }),
  );
  await waitForScreen(Routes.DELAY_REPAY_CLAIM_NAVIGATION);

  jest.replaceProperty(Config, 'enableNativeDR', false);
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
  await openProduct();
  await press('Delay repay', 'link');
  await press('Yes, open');
  await waitFor(() => expect(openUrl).toHaveBeenCalledWith(Config.ocdrClaimUrl));

  startStore({}, { enableDelayRepay: false });
  await openProduct();
  expect(screen.queryByText('Delay repay')).toBeNull();
});

const flexi = { isFlexi: true, flexiActivation: 'soon', flexiPassExpiry: '20/05/2021 00:00' };

test.each<{ given: SmartcardProduct; rows: string[] }>([
  {
    given: { issueDate: '05/03/2024', validityStartDTS: '06/03/2024', exp: 'late' },
    rows: [
      'EXP (Expiry date): late',
      'Issue Date: 5th March 2024',
      'Validity Start DTS: 06/03/2024',
    ],
  },
  {
    given: { expiryTime: 270, adults: 1, children: 0 },
    rows: ['Expiry Time: 04:30', 'Party Size Adult: 1', 'Party Size Child: 0'],
  },
  { given: { ...flexi, remainingPasses: 8 }, rows: [] },
  {
    given: { ...flexi, remainingPasses: 0, expiryTime: '269' },
    rows: [
      'Expiry Time: 04:29',
      'Flexi remaining passes: 0',
      'Flexi pass activation: soon',
      'Flexi pass expiry: 20/05/2021 04:29',
    ],
  },
  { given: { originNlc: '8263' }, rows: ['Valid At or From: York'] },
])('the card knows $given', async ({ given, rows }) => {
  await openScreen(Routes.DETAILED_PRODUCT_INFO, DetailedProductInfo, { product: given });
  const labels = screen.queryAllByRole('group').map((row) => row.getAttribute('aria-label'));
  expect(labels).toEqual(rows);
});

test('the help leads to the questions on the web, after asking', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
  await openScreen(Routes.PART_11_HELP, Part11Help);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await press(/FAQs page/, 'link');
  expect(openUrl).not.toHaveBeenCalled();
  await press('Yes, open');
  await waitFor(() => expect(openUrl).toHaveBeenCalledWith(Config.smartcardFaqUrl));
});
