import type { Page } from '@playwright/test';
import { expect, type RunningApp, test } from './journey';
import { chooseTrain, planJourney } from './planner';
import { readCode, restartOffline } from './showing';

// Each starts the app twice.
test.slow();

const press = (page: Page, name: RegExp | string) =>
  page.getByRole('button', { name, exact: true }).first().click();

const readTicket = (page: Page) => readCode(page.getByText(/^KV[EQ]\d+/).locator('..'));

const openTickets = ({ page }: RunningApp) =>
  page.getByRole('menuitem', { name: /tickets/i }).click();

test('a customer buys a ticket and shows it again without a network', async ({ app }) => {
  const { page, backend } = app;
  await app.signIn('tickets@passenger.example');
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await press(page, /^Find times/);
  await chooseTrain(page);
  await press(page, /^Pay with eVouchers £/);
  await expect(page).toHaveURL(/plan-payment-confirmation/);

  const customer = backend.world.customers.byEmail('tickets@passenger.example');
  const [order] = backend.world.orders.boughtBy(customer?.id ?? 0);
  const ticketId = order?.trips[0]?.fares[0]?.tickets[0]?.id;
  await press(page, 'View eTicket');
  const text = await readTicket(page);
  expect(text).toContain(`${ticketId}`);
  await app.checkAccessibility();
  await app.screenshot('e-ticket');
  await press(page, 'Tap to close eTicket.');
  await openTickets(app);
  await expect(page.getByRole('button', { name: 'View eTicket', exact: true })).toBeVisible();

  await restartOffline(app);
  await openTickets(app);
  await press(page, 'View eTicket');
  expect(await readTicket(page)).toBe(text);
});

test('a flexi pass is activated for today and shown again without a network', async ({ app }) => {
  const { page } = app;
  await app.signIn('tickets@passenger.example');
  await openTickets(app);
  await press(page, /^Download ticket/);
  await press(page, 'Yes');
  await press(page, 'Tap to activate a pass for today');
  await press(page, 'Confirm');
  await expect(page.getByText('COUPON CREATED')).toBeVisible();
  const text = await readTicket(page);
  expect(text).toContain('KVQ');
  await app.checkAccessibility();
  await app.screenshot('coupon');

  await restartOffline(app);
  await openTickets(app);
  await press(page, /^Tap to view .* qorb/);
  await expect(page.getByText('COUPON CREATED')).toBeVisible();
  expect(await readTicket(page)).toBe(text);
});
