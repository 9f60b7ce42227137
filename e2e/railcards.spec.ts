import { expect, type RunningApp, test } from './journey';
import { readCode, restartOffline } from './showing';

// It starts the app twice.
test.slow();

const SAVER = '16-17 SAVER Railcard';

const press = ({ page }: RunningApp, name: string) =>
  page.getByRole('button', { name, exact: true }).first().click();

/** The railcard on the screen, as an inspector sees it. */
const inspect = async ({ page }: RunningApp) => {
  await expect(page.getByText('ISSUED TO')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Robin Railton' })).toBeVisible();
  return readCode(page.getByRole('button', { name: 'Tap to enlarge the barcode' }));
};

test('a railcard is put on this phone and shown again without a network', async ({ app }) => {
  const { page } = app;
  await app.signIn('railcards@passenger.example');
  await press(app, SAVER);
  expect(await inspect(app)).toBe('KVD7103/TSU/100006');
  await app.checkAccessibility();
  await app.screenshot('railcard');
  await press(app, 'Close');

  // Two other devices hold this one.
  await press(app, 'Two Together Railcard');
  await page.getByText('Replace', { exact: true }).first().click();
  const card = page.getByTestId('DRC_PREVIEW_7102');
  await expect(card.getByText('Renew now')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('railcards');
  await card.getByRole('checkbox', { name: 'Favourite railcard' }).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);

  await restartOffline(app);
  await press(app, 'Two Together Railcard');
  expect(await inspect(app)).toBe('KVD7102/2TR/100006');
  await expect(page.getByRole('img', { name: 'Ada Archer' })).toBeVisible();
});
