import { expect, test } from './journey';
import { startClock } from './planner';

const EMAIL = 'tickets@passenger.example';

test('claims that make themselves: sign-up, a regular journey, another repayment, opt-out', async ({
  app,
}) => {
  const { page, backend } = app;
  const { world } = backend;
  const customerId = world.customers.byEmail(EMAIL)?.id ?? 0;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  const choose = (name: string | RegExp) => page.getByRole('radio', { name }).click();
  await startClock(app, '2026-07-01T10:36:00');
  await app.signIn(EMAIL);

  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText('One Click Delay Repay', { exact: true }).click();
  await press('Press to sign up for one click delay repay');
  await choose(/^Email and app/);
  await press(/^Next/);
  await choose(/^Electronic Bank Transfer/);
  await page.getByLabel(/sort code/i).fill('401276');
  await page.getByLabel(/account number/i).fill('12345678');
  await app.checkAccessibility();
  await press(/^Next/);
  await press(/14 Station Road/);
  await expect(page.getByText('You are opted in to One Click Delay Repay')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('home');
  // The browser's way back leads to the menu, not into the form that was sent.
  await page.goBack();
  await expect(page.getByText('You are opted in to One Click Delay Repay')).toBeHidden();
  await page.getByText('One Click Delay Repay', { exact: true }).click();

  await press('Press to add journey for one click delay repay');
  await choose('Weekday');
  await page.getByRole('checkbox', { name: 'Monday' }).click();
  await page.getByRole('checkbox', { name: 'Friday' }).click();
  await press(/^Next/);
  for (const [field, station] of [
    [/departure station/, 'Tonbridge'],
    [/arrival station/, 'London Bridge'],
  ] as const) {
    await page.getByRole('link', { name: field }).click();
    await page.getByRole('textbox').last().fill(station);
    await page.getByRole('button', { name: RegExp(`^${station}`) }).click();
  }
  await page.getByRole('link', { name: 'Tap to pick a time' }).click();
  await press('Confirm');
  const trains = page.getByRole('checkbox', { name: /^Service/ });
  await trains.nth(0).click();
  await trains.nth(1).click();
  await app.checkAccessibility();
  await app.screenshot('trains');
  await press(/^Next/);
  await page.getByRole('checkbox', { name: 'Set up regular journey alert' }).click();
  await app.screenshot('alerts');
  await press(/^Next/);
  await press('Tap to view and manage your regular journeys');
  await expect(page.getByText('Monday, Friday')).toBeVisible();
  expect(world.regularJourneys.of(customerId)[0]?.serviceTimes).toHaveLength(2);
  await app.checkAccessibility();
  await app.screenshot('journeys');
  await press('Navigate back');

  await press(/^Repayment settings/);
  await choose(/^PayPal/);
  await page.getByLabel(/enter your PayPal/).fill('tom@passenger.example');
  backend.faults.add({ method: 'PUT', path: /reimbursement$/, loseAnswer: true });
  await press('Confirm');
  await expect(page.getByText(/tom@passenger\.example/)).toBeVisible();
  await expect(page.getByText('Error', { exact: true })).toBeHidden();

  await page.getByRole('link', { name: 'Tap to opt out of One Click Delay Repay' }).click();
  await press('Opt out');
  await expect(page.getByRole('button', { name: /^Press to sign up/ })).toBeVisible();
  expect(world.customers.byId(customerId)?.autoDrOptedIn).toBe(false);
});
