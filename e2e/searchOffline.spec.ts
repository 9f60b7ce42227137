import { expect, test } from './journey';
import { planJourney } from './planner';

test('a customer loses the network between two searches and goes on when it is back', async ({
  app,
}) => {
  const { page } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  const trains = page.getByRole('button', { name: /pounds/ });

  await app.signIn('new@passenger.example');
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await press(/^Find times/);
  await expect(trains).toHaveCount(5);

  await page.context().setOffline(true);
  await press('Later');
  await expect(page.getByText('No results found')).toBeVisible();
  await expect(page.getByRole('button', { name: 'No earlier results available' })).toBeDisabled();
  await app.checkAccessibility();
  await app.screenshot('no-network');

  // Without another press.
  await page.context().setOffline(false);
  await expect(trains.first()).toBeVisible();

  await page.context().setOffline(true);
  await trains.first().click();
  await expect(page.getByText('There was an error with the network')).toBeVisible();
  await app.checkAccessibility();
  await page.context().setOffline(false);
  await press('OK');
  await expect(trains.first()).toBeVisible();
});
