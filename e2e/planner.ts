import type { RunningApp } from './journey';

/** Sets the app's and the back end's clock to a London time, from which they run on. */
export const startClock = async ({ page, backend }: RunningApp, time: string) => {
  backend.world.clock.set(time);
  await page.clock.install({ time: `${time}+01:00` });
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
