import type { Locator, Page } from '@playwright/test';

export const chooseStation = async (page: Page, opener: Locator, station: string) => {
  await opener.click();
  await page.getByRole('textbox').fill(station);
  await page.getByRole('button', { name: RegExp(`^${station},`) }).click();
};

/** Opens the next train of a departure board that goes to the destination. */
export const openLiveTrain = async (page: Page, from: string, destination: string) => {
  await page.getByRole('menuitem', { name: /Live/ }).click();
  await chooseStation(page, page.getByRole('link', { name: /Leaving from/ }), from);
  await page
    .getByRole('button', { name: RegExp(destination) })
    .first()
    .click();
};
