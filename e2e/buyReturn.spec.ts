import { expect, test } from './journey';
import { planJourney, startClock } from './planner';

test('a guest chooses both trains of a return and takes the cheaper ticket', async ({ app }) => {
  const { page, backend } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  const turnTo = (wheel: string, text: string) =>
    page.getByLabel(wheel, { exact: true }).getByText(text, { exact: true }).click();
  const trains = page.getByRole('button', { name: /pounds/ });

  await startClock(app, '2026-07-01T07:30:00');
  await app.open();
  await press('Refuse all');
  await page.getByText('Continue', { exact: false }).click();
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await page.getByRole('tab', { name: /Return/ }).click();
  await page.getByRole('link', { name: /^Tap to pick return date/ }).click();
  await turnTo('Hour', '15');
  await turnTo('Minutes', '40');
  await press('Confirm');
  await expect(page.getByRole('link', { name: /return date.* 15:40/ })).toBeVisible();
  await press(/^Find times/);

  await trains.nth(1).click();
  await expect(page.getByRole('heading', { name: 'Select return' })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('ways-back');
  // Trains in the evening peak need a dearer single.
  await page
    .getByRole('button', { name: /16:\d\d.*pounds/ })
    .last()
    .click();
  await expect(page.getByText("There's a cheaper ticket available")).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('cheaper-ticket');

  const answer = page.waitForResponse((response) => response.url().endsWith('/orders'));
  await press(/^Purchase/);
  const { result } = await (await answer).json();
  await expect(page).toHaveURL(/plan-delivery/);
  const order = backend.world.orders.byId(`${result.id}`);
  expect(order?.trips[0]?.fares.map(({ offer }) => offer.kind.name)).toEqual([
    'Anytime Day Return',
  ]);

  await planJourney(app, 'Tonbridge', 'Ashford International');
  await page.getByRole('tab', { name: /Single/ }).click();
  await press(/^Find times/);
  await trains.first().click();
  await expect(page).toHaveURL(/plan-delivery/);
  await page.getByRole('link', { name: 'View your basket' }).click();
  await expect(page.getByText('Anytime Day Return')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('basket');
  await press(/^Remove return ticket from Tonbridge to London/);
  await press('Yes, clear');
  await expect(page.getByText('Anytime Day Return')).toBeHidden();
  expect(order?.trips.map(({ fares }) => fares[0]?.offer.destination.name)).toEqual([
    'Ashford International',
  ]);
});
