import { expect, test } from './journey';

test('a wide window shows the app as a phone, with the address, back button and reload of a page', async ({
  app,
}) => {
  const { page } = app;
  await page.setViewportSize({ width: 1200, height: 950 });
  await page.emulateMedia({ colorScheme: 'dark' });
  await app.open('/?link=journey-plan');
  const phone = page.frameLocator('iframe[title="Phone"]');
  await phone.getByRole('button', { name: 'Refuse all' }).click();
  await expect(phone.getByRole('link', { name: /^Leaving from/ })).toBeVisible();

  const look = `[innerWidth, innerHeight, matchMedia('(prefers-color-scheme: dark)').matches]`;
  expect(await page.frames()[1]?.evaluate(look)).toEqual([414, 896, true]);
  await phone.getByRole('menuitem', { name: /Home/ }).click();
  await phone.getByRole('menuitem', { name: /Menu/ }).click();
  await expect(page).toHaveURL(/screen=menu/);
  await app.screenshot('phone-in-wide-window');

  await page.goBack();
  await expect(phone.getByRole('heading', { name: 'Common journeys' })).toBeVisible();
  await expect(page).toHaveURL(/screen=home/);
  await page.reload();
  await expect(phone.getByText('Continue without logging in')).toBeVisible();

  await page.setViewportSize({ width: 1200, height: 700 });
  expect(await page.frames()[1]?.evaluate(look)).toEqual([414, 700, true]);
});
