import { expect, test } from './journey';

test('the first start asks for consent, shows the welcome screen and opens the tabs', async ({
  app,
}) => {
  const { page } = app;
  await app.open();
  await expect(page.getByRole('button', { name: 'Refuse all' })).toBeVisible();
  await app.checkAccessibility();
  await page.getByRole('button', { name: 'Refuse all' }).click();
  await expect(page.getByText('Log in', { exact: true })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('welcome');

  await page.getByText('Continue without logging in').click();
  await page.reload();
  await expect(page.getByRole('menuitem', { name: /Home/ })).toBeVisible();
  await expect(page.getByText('Continue without logging in')).toBeHidden();
});

test('a signed-in customer opens the app while the back end is down, and stays signed in', async ({
  app,
}) => {
  const { page, backend } = app;
  await app.signIn();
  backend.faults.add({ path: /./, status: 503 });
  await page.reload();
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await expect(page.getByRole('button', { name: 'Tap to log out of your account' })).toBeVisible();

  backend.faults.add({ path: /./, drop: true });
  await page.reload();
  await expect(page.getByRole('menuitem', { name: /Home/ })).toBeVisible();
  await app.screenshot('without-back-end');
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await expect(page.getByRole('button', { name: 'Tap to log out of your account' })).toBeVisible();
});

test('a link opens the planner with its journey filled in', async ({ app }) => {
  const { page } = app;
  await app.signIn();
  const journey = JSON.stringify({ origin: 'TON', destination: 'CHX', adults: 2 });
  await app.open(`/?link=journey-plan&$custom_meta_tags=${encodeURIComponent(journey)}`);
  await expect(page.getByRole('link', { name: /^Leaving from station: Tonbridge/ })).toBeVisible();
  await expect(
    page.getByRole('link', { name: /^Going to station: London Charing Cross/ }),
  ).toBeVisible();
  await expect(page.getByText('2 x Adults')).toBeVisible();
  await app.screenshot('planner-from-link');
});
