import type { Page } from '@playwright/test';
import { expect, type RunningApp, test } from './journey';
import { chooseTrain, planJourney } from './planner';

const press = (page: Page, name: RegExp | string) =>
  page.getByRole('button', { name, exact: true }).click();

/** Buys a single up to the payment. */
const goToPayment = async (app: RunningApp) => {
  const { page } = app;
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await press(page, /^Find times/);
  await chooseTrain(page);
};

const openAsGuest = async (app: RunningApp) => {
  await app.open();
  await press(app.page, 'Refuse all');
  await app.page.getByText('Continue', { exact: false }).click();
};

const fillInCard = async (page: Page, cardNumber: string) => {
  const fill = (label: string, text: string) =>
    page.getByRole('textbox', { name: `Enter ${label}` }).fill(text);
  await fill('Card holder name', 'Gina Guest');
  await fill('Card number', cardNumber);
  await fill('Expiry', '12/30');
  await fill('CVV', '123');
  await page.getByText('Or enter address manually').click();
  await fill('Address line 1', '1 Station Road');
  await fill('Town', 'Ashford');
  await fill('Postcode', 'TN23 1PP');
  await fill('Email address', 'gina@passenger.example');
};

const countCharges = ({ backend }: RunningApp) => backend.world.payments.charges.length;

test('a guest pays with a new card, and is asked before the same trips are bought again', async ({
  app,
}) => {
  test.slow();
  const { page } = app;
  await openAsGuest(app);
  await goToPayment(app);
  await fillInCard(page, '4000000000000606');
  await app.checkAccessibility();
  await app.screenshot('payment');
  app.backend.faults.add({ method: 'POST', path: /./, delayMs: 1000 });
  await press(page, /^Pay £/);
  await expect(page.getByText('Please wait...')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/plan-payment$/);
  await expect(page.getByText('Please wait...')).toBeVisible();
  app.backend.faults.clear();
  await expect(page.getByText("You're off to London Charing Cross!")).toBeVisible();
  await expect(page.getByText('gina@passenger.example')).toBeVisible();
  await press(page, /^Payment details/);
  await expect(page.getByText('**** **** **** 0606')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('confirmation');
  expect(countCharges(app)).toBe(1);

  await page.goBack();
  await expect(page).toHaveURL(/plan-journey-planner/);
  await goToPayment(app);
  await fillInCard(page, '4000000000000606');
  await press(page, /^Pay £/);
  await expect(page.getByText('Are you sure you want to buy this order?')).toBeVisible();
  await app.screenshot('duplicate');
  expect(countCharges(app)).toBe(1);
  await press(page, 'Proceed with payment');
  await expect(page).toHaveURL(/plan-payment-confirmation/);
  expect(countCharges(app)).toBe(2);
});

test('a customer pays with eVouchers and a saved card', async ({ app }) => {
  const { page, backend } = app;
  await app.signIn('tickets@passenger.example');
  await goToPayment(app);
  await expect(page.getByRole('button', { name: /^Pay with eVouchers £/ })).toBeVisible();
  await press(page, /Press here to make a change/);
  await page.getByRole('textbox', { name: /Amount paid by eVouchers/ }).fill('5');
  await press(page, 'Update');
  await page.getByRole('textbox', { name: /CVV, Everyday card/ }).fill('123');
  await app.checkAccessibility();
  await app.screenshot('split');
  await press(page, /^Pay £/);
  await expect(page.getByRole('button', { name: /^View eTicket/ })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('tickets');
  const customer = backend.world.customers.byEmail('tickets@passenger.example');
  const [order] = backend.world.orders.boughtBy(customer?.id ?? 0);
  expect(order?.payments).toMatchObject({
    hostedCards: [{ cardPan: '0606' }],
    warrants: [{ amount: 500 }],
  });
});

test('a card that was charged without an answer still leads to the tickets', async ({ app }) => {
  const { page } = app;
  await openAsGuest(app);
  await goToPayment(app);
  await fillInCard(page, '4000000000000200');
  await press(page, /^Pay £/);
  await expect.poll(() => countCharges(app)).toBe(1);
  await page.reload();
  await expect(page.getByText("You're off to London Charing Cross!")).toBeVisible();
  expect(countCharges(app)).toBe(1);
});
