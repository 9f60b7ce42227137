import type { Page } from '@playwright/test';
import { AztecCodeReader, BinaryBitmap, HybridBinarizer, RGBLuminanceSource } from '@zxing/library';
import { expect, type RunningApp, test } from './journey';
import { planJourney, startClock } from './planner';

// Each starts the app twice.
test.slow();

const press = (page: Page, name: RegExp | string) =>
  page.getByRole('button', { name, exact: true }).first().click();

/** Reads the code on the screen as a ticket gate would, which has it in the middle of its picture. */
const readCode = async (page: Page) => {
  const code = page.getByText(/^KV[EQ]\d+/).locator('..');
  const picture = (await code.screenshot()).toString('base64');
  const { width, height, pixels } = await page.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), {
      width: image.width,
      height: image.height,
    });
    const context = canvas.getContext('2d');
    context?.drawImage(image, 0, 0);
    const colours = context?.getImageData(0, 0, image.width, image.height).data ?? [];
    const greys = Array.from({ length: colours.length / 4 }, (_, index) => colours[index * 4 + 1]);
    return { width: image.width, height: image.height, pixels: greys as number[] };
  }, picture);
  const source = new RGBLuminanceSource(Uint8ClampedArray.from(pixels), width, height);
  return new AztecCodeReader().decode(new BinaryBitmap(new HybridBinarizer(source))).getText();
};

/** Starts the app again without a network. Only the app itself still comes: phones have it with them. */
const restartOffline = async ({ page, url }: RunningApp) => {
  await page.route(`${url}/**`, async (route) => {
    const file = await fetch(route.request().url());
    await route.fulfill({
      contentType: file.headers.get('content-type') ?? undefined,
      body: Buffer.from(await file.arrayBuffer()),
    });
  });
  await page.context().setOffline(true);
  await page.reload();
  await press(page, 'OK');
};

const openTickets = ({ page }: RunningApp) =>
  page.getByRole('menuitem', { name: /tickets/i }).click();

test('a customer buys a ticket and shows it again without a network', async ({ app }) => {
  const { page, backend } = app;
  await startClock(app, '2026-07-01T10:00:00');
  await app.signIn('tickets@passenger.example');
  await planJourney(app, 'Tonbridge', 'London Charing Cross');
  await press(page, /^Find times/);
  await page
    .getByRole('button', { name: /pounds/ })
    .nth(1)
    .click();
  await press(page, /^Proceed to checkout/);
  await press(page, /^Pay with eVouchers £/);
  await expect(page).toHaveURL(/plan-payment-confirmation/);

  const customer = backend.world.customers.byEmail('tickets@passenger.example');
  const [order] = backend.world.orders.boughtBy(customer?.id ?? 0);
  const ticketId = order?.trips[0]?.fares[0]?.tickets[0]?.id;
  await press(page, 'View eTicket');
  const text = await readCode(page);
  expect(text).toContain(`${ticketId}`);
  await app.checkAccessibility();
  await app.screenshot('e-ticket');
  await press(page, 'Tap to close eTicket.');
  await openTickets(app);
  await expect(page.getByRole('button', { name: 'View eTicket', exact: true })).toBeVisible();

  await restartOffline(app);
  await openTickets(app);
  await press(page, 'View eTicket');
  expect(await readCode(page)).toBe(text);
});

test('a flexi pass is activated for today and shown again without a network', async ({ app }) => {
  const { page } = app;
  await app.signIn('tickets@passenger.example');
  await openTickets(app);
  await press(page, /^Download ticket/);
  await press(page, 'Yes');
  await press(page, 'Tap to activate a pass for today');
  await press(page, 'Confirm');
  await expect(page.getByText('COUPON CREATED')).toBeVisible();
  const text = await readCode(page);
  expect(text).toContain('KVQ');
  await app.checkAccessibility();
  await app.screenshot('coupon');

  await restartOffline(app);
  await openTickets(app);
  await press(page, /^Tap to view .* qorb/);
  await expect(page.getByText('COUPON CREATED')).toBeVisible();
  expect(await readCode(page)).toBe(text);
});
