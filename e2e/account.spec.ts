import { developmentPassword } from '../backend/world/readyCustomers';
import { expect, type RunningApp, test } from './journey';

const openInMenu = async ({ page }: RunningApp, row: string) => {
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText(row, { exact: true }).click();
};

test('a newcomer registers although the connection is lost', async ({ app }) => {
  const { page, backend } = app;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();

  await app.open();
  await press('Refuse all');
  await press('Register');
  await page.getByRole('radiogroup', { name: /Title/ }).click();
  await page.getByRole('radio', { name: 'Ms' }).click();
  await page.getByLabel(/First Name/).fill('Ann');
  await page.getByLabel(/Surname/).fill("O'Brien");
  await page.getByLabel(/Email Address/).fill('ann@passenger.example');
  await page.getByLabel(/^Enter your password/).fill(developmentPassword);
  await app.checkAccessibility();
  await press('Continue');

  await page.getByRole('link', { name: 'Or enter address manually' }).click();
  await page.getByLabel(/Address line 1/).fill('1 Mill Lane');
  await page.getByLabel(/Town/).fill('York');
  await page.getByLabel(/Enter Postcode/).fill('YO24 1AB');
  await page.getByRole('link', { name: /date of birth/ }).click();
  await page.getByRole('listbox', { name: 'Year' }).getByText('1990').click();
  await press('Confirm');
  await press('Get the Vexo Smartcard');
  await app.checkAccessibility();

  // The account is made; then the connection breaks.
  backend.faults.add({ method: 'POST', path: /smartcard$/, drop: true });
  await press('Create account');
  await expect(page.getByText('There was an error with the network')).toBeVisible();
  await press('OK');
  backend.faults.clear();
  // Newcomers are invited to One Click Delay Repay: in the menu at once, on Home after a while.
  const invitation = page.getByRole('dialog', { name: /^Sign up to One Click/ });
  await page.addLocatorHandler(invitation, () => invitation.getByRole('link').click());
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await expect(page.getByText('ann@passenger.example')).toBeVisible();
});

test('the password is checked with a new e-mail address', async ({ app }) => {
  const { page } = app;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const confirmWithPassword = async () => {
    await page.getByLabel(/^Enter your password/).fill(developmentPassword);
    await press('Confirm');
  };

  await app.signIn('new@passenger.example');
  await openInMenu(app, 'Account details');
  await press('Edit Email');
  await page.getByLabel(/^Enter Email/).fill('nora@passenger.example');
  await page.getByLabel(/^Confirm Email/).fill('nora@passenger.example');
  await app.checkAccessibility();
  await press('Save');
  await confirmWithPassword();
  await expect(page.getByRole('button', { name: 'Save' })).toBeHidden();

  await press('Press to Delete my account');
  await confirmWithPassword();
  await expect(page.getByText(/^You have asked us to delete your account/)).toBeVisible();
  await press(/^Press to cancel/);
  await confirmWithPassword();
  await expect(page.getByText(/^You have asked us to delete your account/)).toBeHidden();
});

test('two switches in quick succession are both stored', async ({ app }) => {
  const { page, backend } = app;
  const travel = page.getByRole('switch', { name: 'Travel updates' });
  const offers = page.getByRole('switch', { name: /^Promotions/ });
  const customer = backend.world.customers.byEmail('new@passenger.example');

  await app.signIn(customer?.email);
  await openInMenu(app, 'My Preferences');
  backend.faults.add({ path: /preferences$/, delayMs: 500 });
  await travel.click();
  await offers.click();
  await app.checkAccessibility();
  await expect
    .poll(() => customer?.preferences)
    .toMatchObject({ emailServiceUpdates: true, emailProducts: true, emailPromotions: true });
  await page.getByRole('button', { name: 'Navigate back' }).click();
  await page.getByText('My Preferences', { exact: true }).click();
  await expect(travel).toBeChecked();
  await expect(offers).toBeChecked();
});
