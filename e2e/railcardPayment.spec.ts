import { expect, type RunningApp, test } from './journey';

// It starts the app twice.
test.slow();

const press = ({ page }: RunningApp, name: RegExp | string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
const goOn = (app: RunningApp) => press(app, 'Tap to go next');

const openRailcards = async (app: RunningApp) => {
  await app.page.getByRole('menuitem', { name: /Menu/ }).click();
  await app.page.getByText('Digital Railcards', { exact: true }).filter({ visible: true }).click();
};

const tellHolders = async ({ page }: RunningApp) => {
  for (const [index, name] of ['Robin', 'Ada'].entries()) {
    await page.getByRole('radiogroup', { name: /Title/ }).nth(index).click();
    await page.getByRole('radio', { name: 'Ms' }).click();
    // While a sheet closes, it ignores further presses.
    await expect(page.getByRole('radio')).toHaveCount(0);
    await page
      .getByLabel(/First Name/i)
      .nth(index)
      .fill(name);
    await page
      .getByLabel(/Surname/i)
      .nth(index)
      .fill('Railton');
  }
};

const addPhoto = async (app: RunningApp, name: RegExp | string) => {
  await press(app, name);
  const chooser = app.page.waitForEvent('filechooser');
  await press(app, 'Use photo library');
  await (await chooser).setFiles('src/theme/pictures/light/photocard_example.png');
};

test('a railcard for two is issued though the app closes after the charge', async ({ app }) => {
  const { page, backend } = app;
  await app.signIn('tickets@passenger.example');
  await openRailcards(app);
  await press(app, 'Buy a Digital Railcard');
  await press(app, /^Tap to buy Two Together Railcard/);
  await tellHolders(app);
  await goOn(app);
  await addPhoto(app, 'Tap to add your photo');
  await addPhoto(app, /second cardholder/i);
  await goOn(app);

  const code = page.getByRole('textbox', { name: /CVV, Everyday card/ });
  await code.fill('123');
  await expect(page.getByText('Ada', { exact: true })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('payment');
  backend.world.payments.plan('chargeSilently', 1);
  await press(app, /^Pay £35.00/);
  await expect.poll(() => backend.world.payments.charges.length).toBe(1);
  await page.reload();
  await expect(page.getByText('Order complete')).toBeVisible({ timeout: 15_000 });
  await press(app, 'Tap to go to a screen that lists your Digital Railcards');
  const railcard = page.getByTestId(/^DRC_PREVIEW/).filter({ hasText: 'Two Together' });
  await expect(railcard).toHaveCount(1);
  expect(backend.world.payments.charges).toHaveLength(1);
});

test('an expired railcard is renewed', async ({ app }) => {
  const { page, backend } = app;
  await app.signIn('railcards@passenger.example');
  await openRailcards(app);
  const old = page.getByTestId('DRC_PREVIEW_7104');
  await old.getByText('Renew now').click();
  await goOn(app);
  await press(app, 'Pay with PayPal');
  await app.screenshot('payPal');
  await press(app, 'Pay');
  await expect(page.getByText('Order complete')).toBeVisible();
  expect(backend.world.payments.charges).toHaveLength(1);
  await press(app, 'Tap to go to a screen that lists your Digital Railcards');
  await expect(old.getByText('Renew now')).toHaveCount(0);
});
