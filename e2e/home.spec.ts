import { expect, RunningApp, test } from './journey';

test('a customer arranges Home and finds it so on a second phone', async ({ app, browser }) => {
  const { page, backend, url } = app;
  await app.signIn('new@passenger.example');
  await page.getByText('Changes to trains on Sunday').waitFor();
  await app.checkAccessibility();
  await app.screenshot('home');

  await page.getByRole('link', { name: /configure which Tube lines/ }).click();
  await page.getByRole('button', { name: /^Victoria line is: unpinned/ }).click();
  await page.getByRole('button', { name: 'Tap to go back to your dashboard.' }).click();

  await page.getByRole('link', { name: 'Tap to edit your dashboard' }).click();
  const entries = page.getByRole('checkbox');
  const find = (name: string) => entries.filter({ hasText: name });
  await find('Magazine').click();
  await page.getByRole('button', { name: 'Move Kelvora updates up' }).click();
  await app.checkAccessibility();

  const from = await find('London Tube updates').boundingBox();
  const to = await entries.first().boundingBox();
  if (!from || !to) throw new Error('The entries are not there.');
  await page.mouse.move(from.x + 40, from.y + 20);
  await page.mouse.down();
  // A long press picks the entry up.
  await page.waitForTimeout(1000);
  await page.mouse.move(from.x + 40, from.y);
  await page.mouse.move(to.x + 40, to.y, { steps: 10 });
  await app.screenshot('dragging');
  await page.mouse.up();
  await expect(entries.first()).toHaveText('London Tube updates');
  const arranged = await entries.allTextContents();
  await expect
    .poll(async () => {
      const documents = await fetch(`${backend.url}/outside/documents/preferences/100001`);
      return JSON.stringify(await documents.json());
    })
    .toMatch(/"widgetsOrder":\["Tube"/);

  const phone = await browser.newContext({ viewport: { width: 414, height: 896 } });
  const second = new RunningApp(await phone.newPage(), backend, url);
  await second.signIn('new@passenger.example');
  await expect(second.page.getByRole('heading').nth(1)).toHaveAccessibleName(
    /^London Tube updates/,
  );
  await expect(second.page.getByLabel(/line. Current status/)).toHaveCount(1);
  await second.screenshot('second-phone');
  await second.page.getByRole('link', { name: 'Tap to edit your dashboard' }).click();
  await expect(second.page.getByRole('checkbox')).toHaveText(arranged);
  await expect(second.page.getByRole('checkbox', { name: /^Magazine is hidden/ })).toBeVisible();
  await phone.close();
});
