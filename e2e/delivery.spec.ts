import { expect, test } from './journey';
import { planJourney, startClock } from './planner';

test('a return survives a connection that ends while its seats are requested', async ({ app }) => {
  const { page, backend } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  const trains = page.getByRole('button', { name: /pounds/ });
  const checkout = /^Proceed to checkout/;

  await startClock(app, '2026-07-01T07:30:00');
  await app.open();
  await press('Refuse all');
  await page.getByText('Continue', { exact: false }).click();
  await planJourney(app, 'London Kings Cross', 'York');
  await page.getByRole('tab', { name: /Return/ }).click();
  await page.getByRole('link', { name: /^Tap to pick return date/ }).click();
  await page.getByLabel('Hour', { exact: true }).getByText('18', { exact: true }).click();
  await press('Confirm');
  await press(/^Find times/);
  await trains.first().click();
  await expect(page.getByRole('heading', { name: 'Select return' })).toBeVisible();
  // A press so soon after the first would count as its double tap.
  await page.waitForTimeout(500);
  const ordered = page.waitForResponse((response) => response.url().endsWith('/orders'));
  await trains.last().click();
  const { result } = await (await ordered).json();
  const getTrips = () => backend.world.orders.byId(`${result.id}`)?.trips ?? [];

  await page.getByRole('link', { name: /^Choose your seat preferences/ }).click();
  await page.getByRole('radio', { name: /^Window seat/ }).click();
  await press('Save preferences');
  await expect(page.getByText('Window seat', { exact: true })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('ticket-options');

  backend.faults.add({ method: 'POST', path: /\/trips$/, drop: true });
  backend.faults.add({ method: 'GET', path: /^\/orders\//, drop: true });
  await press(checkout);
  await expect(page.getByText(/may no longer be in your basket/)).toBeVisible();
  await app.screenshot('connection-lost');
  expect(getTrips()).toEqual([]);

  backend.faults.clear();
  await press('OK');
  await press(checkout);
  await expect(page).toHaveURL(/plan-payment/);
  expect(getTrips()).toHaveLength(1);
  for (const { outward } of getTrips()[0]?.fares ?? []) {
    expect(outward).toMatchObject({ reservationPreferences: ['NONE', 'WIND', 'NONE'] });
  }

  // The browser sends a request again by itself when the connection breaks.
  await page.goBack();
  const { orders } = backend.world;
  const addTrip = orders.addTrip.bind(orders);
  let additions = 0;
  orders.addTrip = (...trip) => {
    additions += 1;
    addTrip(...trip);
  };
  backend.faults.add({ method: 'POST', path: /\/trips$/, loseAnswer: true, times: 1 });
  await press(checkout);
  await expect(page).toHaveURL(/plan-payment/);
  expect(additions).toBe(2);
  expect(getTrips()).toHaveLength(1);
});
