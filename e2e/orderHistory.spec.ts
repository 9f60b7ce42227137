import { expect, test } from './journey';

test('an old order is found, opened and bought again', async ({ app }) => {
  const { page, backend } = app;
  await app.signIn();
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText('Order History', { exact: true }).click();

  const orders = page.getByTestId(/^ORDER_/);
  const old = orders.filter({ hasText: 'Brighton' });
  await expect(orders.first()).toBeVisible();
  await app.checkAccessibility();
  await expect(async () => {
    await orders.last().hover();
    await page.mouse.wheel(0, 3000);
    await expect(old).toBeVisible({ timeout: 500 });
  }).toPass();
  await old.getByRole('button', { name: 'Order details' }).click();
  await expect(page.getByText('Payment details')).toBeVisible();
  await page.getByRole('button', { name: /Ashford International to Brighton/ }).click();
  await expect(
    page.getByRole('heading', { name: 'Journey details, from Ashford International to Brighton' }),
  ).toBeVisible();
  await app.screenshot('journey');
  await app.checkAccessibility();
  await page.waitForTimeout(400);
  await page.getByRole('button', { name: 'Navigate back' }).last().click();

  await page.getByRole('button', { name: 'More options' }).click();
  await app.checkAccessibility();
  await app.screenshot('options');
  const buyAgain = async () => {
    await page.getByRole('button', { name: 'Re-order' }).click();
    await page.getByRole('button', { name: 'Confirm' }).click();
  };
  backend.faults.add({ method: 'POST', path: '/orders', status: 500, times: 1 });
  await buyAgain();
  const alert = page.getByRole('alertdialog', { name: 'Error' });
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Payment details')).toBeVisible();

  await buyAgain();
  await expect(page.getByRole('heading', { name: 'Ticket options' })).toBeVisible();
  await app.screenshot('delivery');
});
