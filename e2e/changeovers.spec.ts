import type { Page } from '@playwright/test';
import { expect, type RunningApp, test } from './journey';
import { restartOffline } from './showing';

test.slow();

const press = (page: Page, name: RegExp | string) =>
  page.getByRole('button', { name, exact: true }).click();

const chooseDeparture = async (page: Page, station: string) => {
  await page.getByRole('link', { name: /^Departure station/ }).click();
  await page.getByRole('textbox').last().fill(station);
  await page
    .getByRole('button', { name: new RegExp(station) })
    .first()
    .click();
  await expect(page.getByRole('link', { name: new RegExp(`${station} selected`) })).toBeVisible();
};

const findTickets = async (page: Page) => {
  await press(page, 'Find tickets');
  await expect(page.getByText('ANY PERMITTED')).toBeVisible();
};

const countCharges = ({ backend }: RunningApp) => backend.world.payments.charges.length;

const openWallet = async (page: Page) => {
  await page.getByRole('menuitem', { name: /tickets/i }).click();
  await press(page, 'Tap to Load More');
};

const success = 'Your new season ticket is now ready';

test('a dearer ticket is paid for once, though the app closes after the charge', async ({
  app,
}) => {
  const { page, backend } = app;
  await app.signIn('tickets@passenger.example');
  await openWallet(page);
  const monthly = page.getByTestId(/^QORB_/).filter({ hasText: 'Monthly Season' });
  const card = monthly.filter({ hasText: 'London Terminals' }).first();
  await card.getByRole('button', { name: 'Download ticket' }).click();
  await press(page, 'Yes');
  await expect(card.getByRole('button', { name: /^Tap to view .* qorb/ })).toBeVisible();
  await card.getByRole('button', { name: 'Tap to show options' }).click();
  await page.getByText('Amend qorb').click();
  await chooseDeparture(page, 'Dover Priory');
  await app.checkAccessibility();
  await findTickets(page);
  await app.checkAccessibility();
  await press(page, /^Standart class ticket/);
  await expect(page.getByText('No booking fees!')).toBeVisible();
  await press(page, /Press here to make a change/);
  await page.getByRole('textbox', { name: /Amount paid by eVouchers/ }).fill('5');
  await press(page, 'Update');
  await page.getByRole('textbox', { name: /CVV, Everyday card/ }).fill('123');
  await app.checkAccessibility();
  await app.screenshot('payment');

  backend.world.payments.plan('chargeSilently', 1);
  await press(page, /^Pay £/);
  await expect.poll(() => countCharges(app)).toBe(1);
  await page.reload();
  await expect(page.getByText(success)).toBeVisible();
  await app.checkAccessibility();
  expect(countCharges(app)).toBe(1);
  await press(page, 'Return to My ticket');

  await restartOffline(app);
  await page.getByRole('menuitem', { name: /tickets/i }).click();
  await expect(page.getByText('Dover Priory').first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Tap to view .* qorb/ })).toHaveCount(0);
});

test('a cheaper ticket is refunded though the answer is lost, and changed once more', async ({
  app,
}) => {
  const { page, backend } = app;
  await app.signIn('claims@passenger.example');
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText('Order History', { exact: true }).click();
  const order = page
    .getByTestId(/^ORDER_/)
    .filter({ hasText: 'Season' })
    .first();
  await order.getByRole('button', { name: 'Order details' }).click();
  await press(page, 'More options');
  await page.getByText('Amend qorb').click();
  await chooseDeparture(page, 'Sevenoaks');
  await findTickets(page);
  await press(page, /^Standart class ticket, Refund/);
  await expect(page.getByText('Total Refund Amount', { exact: true })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('refund');
  backend.faults.add({ path: /checkout\/refund$/, loseAnswer: true, times: 1 });
  await press(page, 'Confirm Refund');
  await expect(page.getByText(success)).toBeVisible();
  await press(page, 'Return to My ticket');

  await expect(page.getByText('Payment details')).toBeVisible();
  await page.getByText('Amend qorb').click();
  await expect(
    page.getByRole('group', { name: /^Monthly Season ticket. Sevenoaks/ }),
  ).toBeVisible();
  await findTickets(page);
  await press(page, /^First class ticket/);
  await press(page, 'Pay with PayPal');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(page.getByText(success)).toBeVisible();
  await press(page, 'Return to My ticket');
  await expect(page.getByText('Payment details')).toBeVisible();
  expect(countCharges(app)).toBe(1);
});
