import { expect, test } from './journey';

test('a customer signs in, signs in again when the session has expired, and signs out', async ({
  app,
}) => {
  const { page, backend } = app;
  const openMenu = () => page.getByRole('menuitem', { name: /Menu/ }).click();
  const logOut = page.getByRole('button', { name: 'Tap to log out of your account' });

  await app.signIn();
  await openMenu();
  await expect(logOut).toBeVisible();

  backend.world.tokens.expireSignIns();
  await page.reload();
  await expect(page.getByLabel(/^Enter email address/)).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('sign-in');
  await app.enterPassword();

  const agree = page.getByRole('button', { name: 'Yes, log out' });
  await openMenu();
  await logOut.click();
  await expect(agree).toBeVisible();
  await page.goBack();
  await expect(agree).toBeHidden();
  await openMenu();
  await logOut.click();
  await agree.click();
  await expect(page.getByRole('button', { name: 'Login' })).toBeVisible();
  await expect(logOut).toBeHidden();
});
