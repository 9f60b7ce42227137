import { expect, type RunningApp, test } from './journey';
import { chooseStation } from './liveBoards';

const change = ({ backend }: RunningApp, rid: string, disruption: object) =>
  fetch(`${backend.url}/__control/trains/${rid}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(disruption),
  });

test('a board follows its trains, also without a signal', async ({ app, context }) => {
  const { page } = app;
  await app.signIn('new@passenger.example');
  await page.getByText('Live', { exact: true }).click();
  await chooseStation(page, page.getByRole('link', { name: /search for Leaving/ }), 'Tonbridge');
  const answer = page.waitForResponse(/from\/TON\/to\/CHX/);
  await chooseStation(
    page,
    page.getByRole('link', { name: /search for Going/ }),
    'London Charing Cross',
  );
  const { departures } = await (await answer).json();
  const { id, std } = departures.find(
    (row: Record<string, string | null>) => !row.atd && row.std === row.etd,
  );
  const train = page.getByRole('button', { name: RegExp(`^${std.slice(11, 16)},`) });
  await expect(train).toHaveAccessibleName(/to London Charing Cross, will depart from platform/);
  await app.checkAccessibility();

  await change(app, id, { delay: 7 });
  await page.clock.runFor(31_000);
  await expect(train).toHaveAccessibleName(/expected at/);
  await app.screenshot('delayed');

  await context.setOffline(true);
  await page.clock.runFor(31_000);
  await expect(page.getByText(/you might be offline/)).toBeVisible();
  await page.clock.runFor(120_000);
  await expect(page.getByText(/^Last updated/).filter({ visible: true })).toBeVisible();
  await expect(train).toHaveAccessibleName(/expected at/);
  await app.screenshot('offline');

  await change(app, id, { cancelled: 'all' });
  await context.setOffline(false);
  await page.clock.runFor(31_000);
  await expect(train).toHaveAccessibleName(/is cancelled/);
  await expect(page.getByText(/you might be offline/)).toBeHidden();
  await app.screenshot('cancelled');
});

test('a station tells about itself and shows its departures', async ({ app }) => {
  const { page } = app;
  await app.signIn('new@passenger.example');
  await chooseStation(page, page.getByText('Search for a station', { exact: true }), 'Tonbridge');
  await expect(page.getByText(/The lift to/)).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('station');
  await page.getByRole('button', { name: /^This station is not pinned/ }).click();

  await page.getByRole('tab', { name: /Accessibility/ }).click();
  await page.getByRole('link', { name: 'Step-free access' }).click();
  await expect(page.getByText('At this station: Step-free access')).toBeVisible();
  await page.getByRole('dialog').getByRole('button').click();
  await page.getByRole('tab', { name: /Parking/ }).click();
  await expect(page.getByText('Tonbridge station car park')).toBeVisible();
  await app.checkAccessibility();

  await page.getByRole('link', { name: /live departures from Tonbridge/ }).click();
  await expect(
    page.getByRole('link', { name: /^Leaving from station, Tonbridge selected/ }),
  ).toBeVisible();
  await expect(page.getByText('Show Live Departures')).toBeVisible();
  await expect(page.getByRole('button', { name: /Tap to see more/ }).first()).toBeVisible();

  await page.getByText('Home', { exact: true }).click();
  await page.getByRole('button', { name: /back/i }).first().click();
  await expect(page.getByRole('link', { name: /Tonbridge/ })).toBeVisible();
});
