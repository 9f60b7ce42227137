import { totalOf } from '../backend/world/orders/order';
import { expect, test } from './journey';
import { planJourney } from './planner';

test('a customer with a railcard buys a single', async ({ app }) => {
  const { page, backend } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  const trains = page.getByRole('button', { name: /pounds/ });

  await app.signIn('new@passenger.example');
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await press(/^Tap to add a railcard/);
  await press('Press to add 16-25 Railcard');
  await press('Confirm');
  await press(/^Find times/);
  await expect(trains).toHaveCount(5);
  await app.checkAccessibility();
  await app.screenshot('trains');

  const last = await trains.last().getAttribute('aria-label');
  await press('Later');
  const [departure = ''] = /\d\d:\d\d/.exec(last ?? '') ?? [];
  await expect(trains.first()).toHaveAccessibleName(RegExp(departure));

  const answer = page.waitForResponse((response) => response.url().endsWith('/orders'));
  await trains.nth(1).click();
  const { result } = await (await answer).json();
  await expect(page).toHaveURL(/plan-delivery/);
  const order = backend.world.orders.byId(result.id);
  expect(order?.trips[0]?.fares[0]?.tickets).toMatchObject([{ railcard: { code: 'YNG' } }]);

  const basket = page.getByRole('link', { name: 'View your basket' });
  const getTotal = () => `£${((order ? totalOf(order) : 0) / 100).toFixed(2)}`;
  await page.goBack();
  await expect(trains.first()).toBeVisible();
  await expect(basket).toHaveText(getTotal());

  // The second ticket is added, but the app does not hear of it.
  await page.route(
    /trips$/,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await trains.nth(2).click();
  await expect(page).toHaveURL(/plan-delivery/);
  expect(order?.trips).toHaveLength(2);
  await page.goBack();
  await expect(basket).toHaveText(getTotal());

  await page.reload();
  await page.getByRole('menuitem', { name: /Plan a journey/ }).click();
  await expect(basket).toHaveText(getTotal());
});
