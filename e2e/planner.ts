import { expect, type Page } from '@playwright/test';
import type { RunningApp } from './journey';

/**
 * The clock's own `Date` makes plain dates of its subclasses' too, and those with a time zone would lose it.
 */
const useRealDates = () => {
  const { now } = Date;
  globalThis.Date = new Proxy<DateConstructor>(Date.prototype.constructor as DateConstructor, {
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
    apply: () => new Date().toString(),
    construct: (target, parts, subclass) =>
      Reflect.construct(target, parts.length > 0 ? parts : [now()], subclass),
  });
};

/** Sets the app's and the back end's clock to a London time, from which they run on. */
export const startClock = async ({ page, backend }: RunningApp, time: string) => {
  backend.world.clock.set(time);
  await page.clock.install({ time: `${time}+01:00` });
  await page.addInitScript(useRealDates);
};

/** Opens the planner from any tab and selects both stations. */
export const planJourney = async ({ page }: RunningApp, from: string, to: string) => {
  await page.getByRole('menuitem', { name: /Plan a journey/ }).click();
  for (const [field, station] of [
    [/^Leaving from/, from],
    [/^Going to/, to],
  ] as const) {
    await page.getByRole('link', { name: field }).click();
    await page.getByRole('textbox').fill(station);
    await page.getByRole('button', { name: RegExp(`^${station},`) }).click();
  }
};

/** Takes the second train of the results to the payment. */
export const chooseTrain = async (page: Page) => {
  await page
    .getByRole('button', { name: /pounds/ })
    .nth(1)
    .click();
  await page.getByRole('button', { name: /^Proceed to checkout/ }).click();
  await expect(page).toHaveURL(/plan-payment/);
};

/** Lets the clocks of the app and the back end show another time. */
export const goTo = async ({ page, backend }: RunningApp, time: string) => {
  backend.world.clock.set(time);
  await page.clock.setSystemTime(`${time}+01:00`);
  await page.clock.runFor(31_000);
};
