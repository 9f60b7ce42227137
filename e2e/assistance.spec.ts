import { expect, test } from './journey';
import { planJourney, startClock } from './planner';

test('help asked for with a return is booked once, though the app is closed right after the payment', async ({
  app,
}) => {
  const { page, backend } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  const trains = page.getByRole('button', { name: /pounds/ });
  const getBookings = () => backend.world.assistance.bookedBy(100002);

  await startClock(app, '2026-07-01T07:30:00');
  await app.signIn();
  await planJourney(app, 'Tonbridge', 'Ramsgate');
  await page.getByRole('tab', { name: /Return/ }).click();
  await press(/^Find times/);
  await trains.nth(1).click();
  await expect(page.getByRole('heading', { name: 'Select return' })).toBeVisible();
  // A press so soon after the first would count as its double tap.
  await page.waitForTimeout(500);
  const answer = page.waitForResponse((response) => response.url().endsWith('/orders'));
  await trains.last().click();
  const { result } = await (await answer).json();

  await page.getByRole('switch', { name: 'Book Passenger Assist' }).click();
  await expect(page.getByText('2 journeys selected')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('assistance');
  await press(/^Proceed to checkout/);
  await expect(page).toHaveURL(/plan-payment/);

  await press(/^Pay with eVouchers/);
  await expect.poll(() => backend.world.orders.byId(result.id)?.state).toBe('Complete');
  await page.reload();
  await expect.poll(() => getBookings().length).toBe(1);
  const { outwardJourney, returnJourney } = getBookings()[0]?.journeyDetails ?? {};
  expect([outwardJourney?.length, returnJourney?.length]).toEqual([2, 2]);

  await page.reload();
  await page.getByRole('menuitem', { name: /Plan a journey/ }).click();
  await expect(page.getByRole('link', { name: 'View your basket' })).toHaveText('£0');
  expect(getBookings()).toHaveLength(1);
});
