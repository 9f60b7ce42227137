import type { Page } from '@playwright/test';
import { expect, type RunningApp, test } from './journey';

const activation = '/outside/smartcard-activation/rtd-activation/activate';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();

const openSmartcard = async ({ page }: RunningApp) => {
  await page.getByRole('menuitem', { name: /tickets/i }).click();
  await page.getByRole('link', { name: 'Vexo Smartcard' }).click();
};

const holdCard = async (app: RunningApp) => {
  await openSmartcard(app);
  await press(app.page, 'View and Load tickets');
  await press(app.page, 'Hold to phone');
};

const activatePass = async ({ page }: RunningApp) => {
  await press(page, 'Do you want to activate Flexi?');
  await press(page, 'Activate');
  await press(page, 'Hold to phone');
};

test('bought tickets are loaded onto the smartcard, and a pass activated at the second try', async ({
  app,
}) => {
  const { page, backend } = app;
  await app.signIn();
  await holdCard(app);
  await expect(page.getByText(/^The following tickets have been loaded/)).toBeVisible();
  const flexiTickets = page.getByText('Passes remaining: 8/8').filter({ visible: true });
  // Among the new tickets and among all.
  await expect(flexiTickets).toHaveCount(2);
  await app.checkAccessibility();
  await app.screenshot('loaded');

  backend.faults.add({ path: activation, status: 503, times: 1 });
  await activatePass(app);
  await expect(page.getByText(/^We could not activate your pass\. Please wait/)).toBeVisible();
  await press(page, 'Go back');

  await holdCard(app);
  await expect(page.getByText(/^We couldn’t find any tickets to add/)).toBeVisible();
  await activatePass(app);
  await expect(page.getByText('Pass currently active')).toBeVisible();
  await expect(page.getByText('Passes remaining: 7/8')).toBeVisible();
  await app.screenshot('activated');
});

test('a child’s smartcard is replaced after its photo was refused', async ({ app }) => {
  const { page, backend } = app;
  const card = backend.world.smartcards.of(100002);
  Object.assign(card ?? {}, { passengerType: 'CHILD' });
  backend.faults.add({ path: /child\/photo$/, status: 415, times: 1 });
  await app.signIn();
  await openSmartcard(app);
  await app.checkAccessibility();
  await press(page, 'Request a New Vexo Smartcard');

  const submit = page.getByRole('button', { name: 'Request a new Vexo card', exact: true });
  await expect(submit).toBeDisabled();
  await page.getByText('Upload photo').click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Use photo library');
  await (await chooser).setFiles('src/theme/pictures/light/welcome-tickets.png');
  await app.checkAccessibility();
  await submit.click();
  await expect(page.getByText(/^This file cannot be used/)).toBeVisible();
  await press(page, 'OK');
  await app.screenshot('photo');
  await submit.click();
  await expect(page.getByText('Application status')).toBeVisible();
  expect(card?.replacementInProgress).toBe(true);
  await app.screenshot('replaced');
});
