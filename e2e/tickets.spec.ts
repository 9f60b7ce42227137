import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const openTickets = (page: Page) => page.getByRole('menuitem', { name: /ickets/ }).click();
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

test('a flexi season is downloaded to the phone, and a pass activated for today', async ({
  app,
}) => {
  const { page } = app;
  await app.signIn();
  await openTickets(page);
  const card = page.getByTestId(/^QORB_/).filter({ hasText: 'Passes remaining: 8/8' });
  await card.getByRole('button', { name: 'Download ticket' }).click();
  await press(page, 'Yes');
  await card.getByRole('button', { name: 'Tap to activate a pass for today' }).click();
  await press(page, 'Confirm');
  await expect(page).toHaveURL(/qorb-coupon-presentation/);
  await app.screenshot('coupon');

  await page.goBack();
  await expect(page.getByText('Passes remaining: 7/8')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Tap to view Ashford/ })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('activated');
});

test('expired tickets are bought again, the second into the same basket', async ({ app }) => {
  const { page } = app;
  await app.signIn();
  await openTickets(page);
  await press(page, /^Expired tickets/);
  const reorder = async (position: number) => {
    await page.getByRole('button', { name: 'Re-order' }).nth(position).click();
    await press(page, 'Confirm');
    await expect(page).toHaveURL(/plan-delivery/);
  };
  await app.checkAccessibility();
  await reorder(0);
  await openTickets(page);
  await reorder(1);
  await page.getByRole('link', { name: 'View your basket' }).click();
  await expect(page).toHaveURL(/plan-basket/);
  for (const station of ['Tonbridge', 'Canterbury West']) {
    await expect(page.getByText(station).filter({ visible: true }).first()).toBeVisible();
  }
  await app.screenshot('basket');
});
