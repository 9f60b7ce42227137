import { expect, type RunningApp, test } from './journey';

/** Opens the refund of an order from the order history. */
const openRefund = async ({ page }: RunningApp, orderId = 0) => {
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText('Order history').click();
  const card = page.getByTestId(`ORDER_${orderId}`);
  // The history loads its pages as they come into view.
  await expect(async () => {
    await page
      .getByTestId(/^ORDER_/)
      .last()
      .scrollIntoViewIfNeeded();
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass();
  await card.getByText('Refund options').click();
  return card;
};

const findBought = ({ backend }: RunningApp, customerId: number, code: string) => {
  const bought = backend.world.orders.boughtBy(customerId);
  return bought.find(({ trips }) => trips[0]?.fares[0]?.offer.kind.code === code);
};

test('day returns are refunded to a card and an eVoucher', async ({ app }) => {
  const { page } = app;
  await app.signIn('claims@passenger.example');
  const order = findBought(app, 100003, 'SDR');
  const card = await openRefund(app, order?.id);
  await page.getByTestId('REFUND_DAY_SELECT_REASON').click();
  await page.getByText('I have not used my tickets').click();
  for (const box of await page.getByTestId('DAY_TICKET_CHECKBOX').all()) {
    await box.click();
  }
  await app.checkAccessibility();
  await page.getByRole('button', { name: 'Apply for refund' }).click();
  await expect(page.getByTestId('REFUNDS_DAY_SUMMARY_VOUCHERS_AMOUNT')).toBeVisible();
  await expect(page.getByTestId('REFUNDS_DAY_SUMMARY_CARD_AMOUNT')).toBeVisible();
  await app.screenshot('confirmation');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Refund successful!')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  // Nothing is left to refund.
  await expect(card.getByText('Order details')).toBeVisible();
  await expect(card.getByText('Refund options')).toBeHidden();
  expect(app.backend.world.vouchers.of(100003)).toHaveLength(1);
});

test('a season is refunded once, although the answer is lost', async ({ app }) => {
  const { page } = app;
  await app.signIn();
  const order = findBought(app, 100002, 'PSS');
  await openRefund(app, order?.id);
  await page.getByRole('checkbox').click();
  await app.checkAccessibility();
  await page.getByRole('button', { name: 'Apply for refund' }).click();
  app.backend.faults.add({ method: 'POST', path: /^\/refunds/, delayMs: 500, loseAnswer: true });
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await expect(page.getByText('Your request for refund successfully submitted')).toBeVisible();
  await app.screenshot('success');
  expect(order?.refunds).toHaveLength(1);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId(`ORDER_${order?.id}`)).toBeVisible();
});
