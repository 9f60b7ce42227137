import type { RunningApp } from './journey';

/** A working day: London time on the phone and behind it, which goes on from there. */
export const startClock = async ({ page, backend }: RunningApp, time: string) => {
  backend.world.clock.set(time);
  await page.clock.install({ time: `${time}+01:00` });
};

/** From any tab to the planner, with both stations chosen. */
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
