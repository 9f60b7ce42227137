import { expect, type RunningApp, test } from './journey';
import { startClock } from './planner';

const openFromMenu = async ({ page }: RunningApp, row: string) => {
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText(row, { exact: true }).click();
};

/** From the day to the delay, for the customer's season and a journey that was claimed for before. */
const claimFor = async ({ page }: RunningApp, day: RegExp) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await press(day);
  await press(/^Tonbridge to London Terminals/);
  await press(/Tonbridge to Hastings$/);
  await press('Train Delayed');
  await press(/^30/);
};

test('two claims are sent at once, and an automatic one is changed and submitted', async ({
  app,
}) => {
  const { page, backend } = app;
  const submit = page.getByRole('button', { name: 'Submit your claim' });
  const submitted = page.getByText(/^Delay Repay claim\s+submitted/);
  const customer = backend.world.customers.byEmail('claims@passenger.example');
  await startClock(app, '2026-07-02T09:30:00');
  // A claim begins with the address of the last one, once that is known.
  const lastClaim = page.waitForResponse(/claims\/customer\?.*limit=1/);
  await app.signIn('claims@passenger.example');
  await lastClaim;

  await openFromMenu(app, 'Make a claim');
  await claimFor(app, /^Today/);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Add another claim' }).click();
  await claimFor(app, /^Yesterday/);
  await expect(page.getByText('2nd Jul at')).toBeVisible();
  await app.screenshot('review');

  // Without an answer the claims list tells whether they have arrived.
  backend.faults.add({ path: /bypass-captcha$/, loseAnswer: true });
  await submit.click();
  await expect(submitted).toBeVisible();
  await page.getByText('Claim history').last().click();
  await expect(page.getByText(/^Claim ref/).first()).toBeVisible();
  const claims = customer ? backend.world.claims.of(customer) : [];
  expect(claims.filter(({ journey }) => journey.departureDate >= '2026-07-01')).toHaveLength(2);

  await page.getByRole('button', { name: 'Edit claim' }).first().click();
  await page.getByRole('link', { name: /Your delay details/ }).click();
  await page.getByRole('button', { name: 'Train Cancelled' }).click();
  await page.getByRole('button', { name: /^2 hours/ }).click();
  await submit.click();
  await expect(submitted).toBeVisible();
  const changed = claims.find(({ id }) => id === 'DR-7100');
  expect(changed).toMatchObject({ state: 'pending', delay: { reason: 'Train Cancelled' } });
});
