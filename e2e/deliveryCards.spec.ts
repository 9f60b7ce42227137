import { expect, type RunningApp, test } from './journey';
import { planJourney } from './planner';

const checkout = /^Proceed to checkout/;

const createHelpers = ({ page }: RunningApp) => ({
  press: (name: RegExp | string) => page.getByRole('button', { name }).click(),
  /** Looks up the postcode and takes the first address. */
  findAddress: async (postcode: RegExp) => {
    await page.getByRole('textbox', { name: postcode }).fill('TN23 1PP');
    await page.getByRole('button', { name: 'Look up entered postcode' }).click();
    await page.getByRole('radio', { name: /^1 Station Road/ }).click();
  },
});

test('a season ticket becomes a mobile ticket, with a photo that the customer adds', async ({
  app,
}) => {
  const { page, backend } = app;
  const { press, findAddress } = createHelpers(app);
  await app.signIn('new@passenger.example');
  await planJourney(app, 'Ashford International', 'London Terminals');
  await page.getByRole('tab', { name: /Season & Flexi/ }).click();
  await press('Find season tickets');
  await press(/^Monthly Season/);
  await page.getByRole('button', { name: /^Standard ticket/ }).click();

  await expect(page.getByRole('radio', { name: 'qorb' })).toBeChecked();
  await app.screenshot('mobile-ticket');
  await press(checkout);
  await expect(page.getByText('Please, upload a photo.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();

  const chooser = page.waitForEvent('filechooser');
  await press(/^Upload/);
  await press('Use photo library');
  await (await chooser).setFiles('src/theme/pictures/light/welcome-tickets.png');
  await expect(page.getByLabel('Image 1', { exact: true })).toBeVisible();
  await page.getByRole('radiogroup', { name: /Title/ }).click();
  await page.getByRole('radio', { name: 'Ms' }).click();
  await findAddress(/look up your address/);
  await app.checkAccessibility();
  await app.screenshot('holder');
  await press(checkout);
  await expect(page).toHaveURL(/plan-payment/);

  const customer = backend.world.customers.byEmail('new@passenger.example');
  const id = customer?.id ?? 0;
  expect(backend.world.holderPhotos.of(id)?.type).toMatch(/^image/);
  expect(backend.world.photocards.find(id, `QUAVKV${id}`)?.cardHolder).toMatchObject({
    lastName: 'Newell',
    address: { line1: '1 Station Road' },
  });
});

test('a customer applies for a smartcard on the way to the payment', async ({ app }) => {
  const { page, backend } = app;
  const { press, findAddress } = createHelpers(app);
  await app.signIn('new@passenger.example');
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await page
    .getByRole('link', { name: /^Tap to pick/ })
    .first()
    .click();
  await page.getByRole('option', { name: 'Wed 15 Jul' }).click();
  await press('Confirm');
  await press(/^Find times/);
  await page
    .getByRole('button', { name: /pounds/ })
    .first()
    .click();

  await page.getByRole('radio', { name: /Vexo Smartcard/ }).click();
  await app.screenshot('smartcard');
  await press(checkout);
  await findAddress(/postcode/);
  await page.getByRole('checkbox', { name: 'I am 16 or over' }).click();
  await app.checkAccessibility();
  await app.screenshot('registration');
  await press(checkout);
  await expect(page).toHaveURL(/plan-payment/);

  const customer = backend.world.customers.byEmail('new@passenger.example');
  expect(customer?.smartcardRegistered).toBe(true);
  await page.goBack();
  await page.goBack();
  await press(checkout);
  await expect(page).toHaveURL(/plan-payment/);
});
