import type { Page } from '@playwright/test';

/** Pins a journey to Home, which is open. */
export const pinJourney = async (page: Page, from: string, to: string) => {
  await page.getByRole('link', { name: 'Pin a common journey' }).click();
  for (const [end, station] of [
    ['origin', from],
    ['destination', to],
  ] as const) {
    await page.getByRole('link', { name: `Search for your common journey ${end} station` }).click();
    await page.getByRole('textbox').fill(station);
    await page.getByRole('button', { name: RegExp(`^${station},`) }).click();
  }
  await page.getByRole('button', { name: 'Pin journey' }).click();
};
