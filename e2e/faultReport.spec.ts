import { expect, type RunningApp, test } from './journey';

const createPress =
  ({ page }: RunningApp) =>
  (name: string | RegExp, role: 'button' | 'link' | 'radio' = 'button') =>
    page.getByRole(role, { name }).last().click();

const picture = 'src/theme/pictures/light/welcome-tickets.png';

test('a fault on a train, reported without a signal and then with one', async ({ app }) => {
  const { page, backend } = app;
  const press = createPress(app);
  const chooseStation = async (field: string, name: string) => {
    await press(field, 'link');
    await page.getByRole('dialog').getByRole('textbox').fill(name);
    await press(new RegExp(`^${name}`));
    await expect(page.getByRole('dialog')).toBeHidden();
  };

  await app.signIn();
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await press('Fault reporting', 'link');
  await app.checkAccessibility();
  await press('Tap to report a fault');
  await app.checkAccessibility();
  await press('Report a fault on a train');
  await chooseStation('Tap to search for departure station', 'Tonbridge');
  await chooseStation('Tap to search for arrival station', 'Sevenoaks');
  await press(/^Departure date/, 'link');
  await press('Confirm');
  await press(/^Departure time/, 'link');
  await press('Confirm');
  await page.getByRole('radio').first().click();
  await app.checkAccessibility();
  await press(/^Next/);
  await page.getByRole('textbox').fill('61234');
  await press('Tap to see where to find the coach number');
  await expect(page.getByText(/look above the doors/)).toBeVisible();
  await app.checkAccessibility();
  await press('Navigate back');
  await press(/^Next/);
  await page.getByRole('textbox').fill('The table by the second door is very dirty.');
  await press(/^Next/);
  for (const count of [1, 2]) {
    await press(/^Upload/);
    const chooser = page.waitForEvent('filechooser');
    await press('Use photo library');
    await (await chooser).setFiles(picture);
    await expect(page.getByRole('button', { name: /press to remove/ })).toHaveCount(count);
  }
  await page.goBack();
  await expect(page.getByRole('textbox')).toBeVisible();
  await press(/^Next/);
  await expect(page.getByRole('button', { name: /press to remove/ })).toHaveCount(2);
  await app.checkAccessibility();
  await press(/^Next/);
  await press('Next');
  await expect(page.getByText('61234')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('review');

  await press('Edit Train details');
  await expect(page.getByRole('radio', { checked: true })).toBeVisible();
  await page.goBack();
  await press('Edit Description');
  await page.getByRole('textbox').last().fill('The table by the second door is broken, too.');
  await press('Save description of the fault');
  await expect(page.getByText('61234')).toBeVisible();

  await page.context().setOffline(true);
  await press('Submit fault report');
  await expect(page.getByText('There was an error with the network')).toBeVisible();
  await press('OK');
  await page.context().setOffline(false);
  backend.faults.add({ path: /upload-attachment/, drop: true, times: 1 });
  await press('Submit fault report');
  await expect(page.getByText('Thank you for reporting this fault')).toBeVisible();
  await app.checkAccessibility();
  await expect.poll(() => backend.world.cases.all[0]?.files.length).toBe(2);
  expect(backend.world.cases.all.map(({ details }) => details)).toMatchObject([
    {
      origin: 'Tonbridge',
      destination: 'Sevenoaks',
      coachNumber: '61234',
      faultDescription: expect.stringContaining('broken'),
    },
  ]);

  await page.goBack();
  await expect(page.getByRole('button', { name: 'Tap to report a fault' })).toBeVisible();
});
