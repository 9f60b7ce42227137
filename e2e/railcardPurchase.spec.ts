import { expect, type RunningApp, test } from './journey';
import { readCode, restartOffline } from './showing';

// It starts the app twice.
test.slow();

const press = ({ page }: RunningApp, name: RegExp | string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
const goOn = (app: RunningApp) => press(app, 'Tap to go next');

const openRailcardsOnSale = async (app: RunningApp) => {
  await app.open();
  await press(app, 'Refuse all');
  await app.page.getByText('Continue without logging in').click();
  await app.page.getByRole('menuitem', { name: /Menu/ }).click();
  await app.page.getByText('Digital Railcards', { exact: true }).filter({ visible: true }).click();
  await press(app, 'Buy a Digital Railcard');
};

const tellHolder = async (app: RunningApp) => {
  const { page } = app;
  await page.getByRole('radiogroup', { name: /Title/ }).click();
  await page.getByRole('radio', { name: 'Ms' }).click();
  await page.getByLabel(/^Enter First Name/).fill('Yara');
  await page.getByLabel(/^Enter Surname/).fill('Young');
  await page.getByLabel(/^Date of birth not selected/).click();
  await page.getByRole('listbox', { name: 'Year' }).getByText('2006').click();
  await press(app, 'Confirm');
};

const addPhoto = async (app: RunningApp) => {
  await press(app, 'Tap to add your photo');
  const chooser = app.page.waitForEvent('filechooser');
  await press(app, 'Use photo library');
  await (await chooser).setFiles('src/theme/pictures/light/photocard_example.png');
};

test('a guest buys a 16-25 Railcard, signs in for it and shows it without a network', async ({
  app,
}) => {
  const { page, backend } = app;
  await openRailcardsOnSale(app);
  await page.getByLabel(/^Enter a discount code/).fill('rail10');
  await press(app, 'Tap to apply your entered discount code');
  await expect(page.getByText('Your discount code has been accepted')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('railcards');
  await press(app, /^Tap to buy 16-25 Railcard. 1 year for £31.50/);

  await tellHolder(app);
  await app.checkAccessibility();
  await app.screenshot('holder');
  await goOn(app);
  await page.getByRole('radio', { name: /^Passport/ }).click();
  await app.checkAccessibility();
  await goOn(app);
  await page.getByTestId('DOCUMENT_NUMBER_INPUT').fill('123456789 0 GBR 060701 8');
  await app.checkAccessibility();
  await app.screenshot('document');
  await goOn(app);

  await addPhoto(app);
  const photo = page.getByLabel(/press to remove/);
  await expect(photo).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('photo');
  await goOn(app);
  await app.enterPassword('tickets@passenger.example');
  await expect(photo).toBeVisible();
  await goOn(app);

  await page.getByRole('textbox', { name: /CVV, Everyday card/ }).fill('123');
  await press(app, /^Pay.* £31.50/);
  await expect(page.getByText('Order complete')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('confirmation');
  expect(backend.world.payments.charges).toHaveLength(1);
  await press(app, 'Tap to go to a screen that lists your Digital Railcards');
  const railcard = page.getByTestId(/^DRC_PREVIEW/).filter({ hasText: 'Yara Young' });
  await railcard.getByRole('button', { name: 'View Railcard' }).click();
  await expect(page.getByRole('img', { name: 'Yara Young' })).toBeVisible();

  await restartOffline(app);
  await press(app, '16-25 Railcard');
  await expect(page.getByRole('img', { name: 'Yara Young' })).toBeVisible();
  expect(await readCode(page.getByRole('button', { name: 'Tap to enlarge the barcode' }))).toMatch(
    /^KVD\d+\/YNG\//,
  );
  await app.screenshot('railcard');
});
