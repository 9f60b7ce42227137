import { expect, test } from './journey';

const pictures = [
  'src/theme/pictures/light/welcome-tickets.png',
  'src/theme/pictures/light/x_logo.png',
];

test('a review with two pictures, which does not arrive at first', async ({ app }) => {
  const { page, backend } = app;
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await app.signIn();
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByRole('link', { name: /^Ratings/ }).click();
  await press('Force showing modal');
  await press('No, send feedback');
  await expect(page.getByRole('heading', { name: 'Help us to improve' })).toBeVisible();

  await press('Send feedback');
  await expect(page.getByText('Required')).toBeVisible();
  await page.getByRole('textbox').fill('Please show the platform in larger letters.');
  for (const [index, picture] of pictures.entries()) {
    await press(/^Add screenshots/);
    const chooser = page.waitForEvent('filechooser');
    await press('Use photo library');
    await (await chooser).setFiles(picture);
    await expect(page.getByRole('button', { name: /press to remove/ })).toHaveCount(index + 1);
  }
  await page.getByRole('checkbox').click();
  await expect(page.getByRole('textbox').last()).toHaveValue('tickets@passenger.example');
  await app.checkAccessibility();
  await app.screenshot('form');

  backend.faults.add({ path: /add-review/, status: 503, times: 1 });
  await press('Send feedback');
  await press('Send again');
  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('thanks');
  expect(backend.world.reviews).toMatchObject([
    { event: 'TICKET_PURCHASED', doNotReply: 'false', images: [{}, {}] },
  ]);
  await page.getByRole('link', { name: 'Close' }).click();
  await press('Force showing our modal');
  await page.getByRole('link', { name: 'Not now' }).click();
  await expect(page.getByRole('button', { name: 'Force showing our modal' })).toBeVisible();
});
