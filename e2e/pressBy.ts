import { expect, type Locator, type Page } from '@playwright/test';

export const waysToPress = ['mouse', 'keyboard'] as const;

/** Goes there with the Tab key alone. */
const pressByKeyboard = async (page: Page, target: Locator) => {
  await expect(target).toBeEnabled();
  // A new screen takes the focus to its title first.
  await page.waitForTimeout(300);
  const isReached = () => target.evaluate((element) => element === document.activeElement);
  for (let tabs = 0; !(await isReached()); tabs += 1) {
    expect(tabs, 'The control cannot be reached with the keyboard.').toBeLessThan(60);
    await page.keyboard.press('Tab');
  }
  await page.keyboard.press('Enter');
};

/** Presses whatever has the name, the latest screen's first. */
export const pressBy =
  (means: (typeof waysToPress)[number], page: Page) =>
  async (name: RegExp | string, within: Page | Locator = page) => {
    const target = (['button', 'link', 'radio', 'checkbox', 'radiogroup'] as const)
      .map((role) => within.getByRole(role, { name }))
      .reduce((found, other) => found.or(other))
      .filter({ visible: true })
      .last();
    await (means === 'mouse' ? target.click() : pressByKeyboard(page, target));
  };
