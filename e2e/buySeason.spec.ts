import { expect, test } from './journey';

test('a customer finds a season ticket for the days on which they travel, and orders it', async ({
  app,
}) => {
  const { page, backend } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  const chooseStation = async (trigger: RegExp, name: string) => {
    await page.getByRole('link', { name: trigger }).click();
    await page.getByRole('textbox').fill(name);
    await press(RegExp(name));
  };

  await app.signIn('new@passenger.example');
  await page.getByRole('menuitem', { name: /Plan/ }).click();
  await chooseStation(/^Leaving from/, 'Ashford International');
  await chooseStation(/^Going to/, 'London Terminals');
  await page.getByRole('tab', { name: /Season & Flexi/ }).click();
  await press('Find season tickets');

  await page.getByRole('link', { name: /^Custom Season/ }).click();
  await page.getByText('Confirm').click();
  await expect(page.getByRole('button', { name: /^Custom Season ticket, from £/ })).toBeVisible();
  await press('Update traveling days per week');
  await press(/^Decrease number of travelling days/);
  await press('Save');
  await expect(page.getByText(/traveling 4 days a week/)).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('season-groups');

  await press(/^Monthly Season/);
  const firstClass = page.getByRole('button', { name: /^First class ticket/ });
  const [price = ''] = /£[\d.]+\d/.exec((await firstClass.getAttribute('aria-label')) ?? '') ?? [];
  await app.checkAccessibility();
  await app.screenshot('season-fares');

  const answer = page.waitForResponse((response) => response.url().endsWith('/orders'));
  await firstClass.click();
  const { result } = await (await answer).json();
  await expect(page).toHaveURL(/plan-delivery/);
  expect(backend.world.orders.byId(`${result.id}`)?.trips).toHaveLength(1);

  await page.goBack();
  await expect(page.getByRole('link', { name: 'View your basket' })).toHaveText(price);
});
