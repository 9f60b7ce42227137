import type { Locator } from '@playwright/test';
import {
  AztecCodeReader,
  BinaryBitmap,
  HybridBinarizer,
  type LuminanceSource,
  RGBLuminanceSource,
} from '@zxing/library';
import type { RunningApp } from './journey';

/** Reads a code on the screen as a ticket gate would, which has it in the middle of its picture. */
export const readCode = async (code: Locator) => {
  const picture = (await code.screenshot()).toString('base64');
  const { width, height, pixels } = await code.page().evaluate(async (data) => {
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
  const read = (picture: LuminanceSource) =>
    new AztecCodeReader().decode(new BinaryBitmap(new HybridBinarizer(picture))).getText();
  try {
    return read(source);
  } catch {
    // Gates also read light codes on a dark ground.
    return read(source.invert());
  }
};

/** Starts the app again without a network. Only the app itself still comes: phones have it with them. */
export const restartOffline = async ({ page, url }: RunningApp) => {
  await page.route(`${url}/**`, async (route) => {
    const file = await fetch(route.request().url());
    await route.fulfill({
      contentType: file.headers.get('content-type') ?? undefined,
      body: Buffer.from(await file.arrayBuffer()),
    });
  });
  await page.context().setOffline(true);
  // Chromium calls a page that is loaded now online all the same.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await page.reload();
  await page.getByRole('button', { name: 'OK', exact: true }).first().click();
};
