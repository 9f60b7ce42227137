import { expect, test } from './journey';

test('the app opens', async ({ app }) => {
  await app.open();
  await expect(app.page.getByText('Kelvora').first()).toBeVisible();
  await app.screenshot('first-screen');
  await app.checkAccessibility();
});
