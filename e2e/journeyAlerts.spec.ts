import { addAlert, getTrain } from '@/features/journeyAlerts/alertFixtures';
import { pinJourney } from './commonJourneys';
import { expect, type RunningApp, test } from './journey';
import { startClock } from './planner';

const EMAIL = 'new@passenger.example';

const getCustomerId = ({ backend: { world } }: RunningApp) =>
  world.customers.byEmail(EMAIL)?.id ?? 0;
const readAlerts = (app: RunningApp) =>
  app.backend.world.journeyAlerts.of(getCustomerId(app)).disruption;
const delay = ({ backend }: RunningApp, rid: string, minutes: number) =>
  fetch(`${backend.url}/__control/trains/${rid}`, {
    method: 'POST',
    body: JSON.stringify({ delay: minutes }),
  });
const press = ({ page }: RunningApp, name: string | RegExp) =>
  page.getByRole('button', { name }).click();
const choose = ({ page }: RunningApp, name: string | RegExp) =>
  page.getByRole('radio', { name }).click();

test('an alert for Saturdays, from a pinned journey on a Wednesday', async ({ app }) => {
  const { page } = app;
  await startClock(app, '2026-07-01T10:36:00');
  await app.signIn(EMAIL);
  await pinJourney(page, 'Tonbridge', 'London Bridge');
  await press(app, 'Done');
  await page.getByRole('link', { name: /^Service 1of5.* departs at 11:00/ }).click();
  await press(app, 'Create journey alert');

  await choose(app, 'Saturday');
  await press(app, /^Next/);
  await expect(page.getByRole('checkbox', { name: /^Service, 11:00/ })).toBeChecked();
  await app.checkAccessibility();
  await app.screenshot('trains');
  await press(app, /^Next/);
  await choose(app, /^App notifications$/);
  await press(app, /^Next/);
  await choose(app, /journey only$/);
  await press(app, /^Next/);
  await press(app, 'Press here to create alert');
  await expect(page.getByText('Journey alert created')).toBeVisible();
  const [alert] = readAlerts(app);
  expect(alert).toMatchObject({ daysOfWeek: ['SATURDAY'], departureDate: '2026-07-04' });

  const uid = alert?.legs[0]?.trainUid ?? '';
  await delay(app, `20260704${uid.charCodeAt(0)}${uid.slice(1)}`, 25);
  await page.getByRole('alert').getByText('is 25 minutes late').click();
  await expect(page.getByRole('link', { name: /^Delayed. Tonbridge 11:25/ })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('received');
  await press(app, 'Pause all alerts on this journey today');
  await press(app, 'Yes, mute');
  await expect(page.getByText('This alert is muted today')).toBeVisible();
});

test('an alert is silent between two dates', async ({ app }) => {
  const { page, backend } = app;
  await startClock(app, '2026-07-01T10:36:00');
  addAlert(backend.world, getCustomerId(app));
  const { rid } = getTrain(backend.world);
  await delay(app, rid, 25);
  await app.signIn(EMAIL);

  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText('Journey Alerts', { exact: true }).click();
  await expect(page.getByText('1 notification today')).toBeVisible();
  await press(app, 'Tap to manage your journey alerts');
  await press(app, /^Alert for Tonbridge to London Bridge/);
  await app.checkAccessibility();
  await press(app, 'Tap to pause this alert');
  await choose(app, 'Select a date manually');
  await page.getByRole('link', { name: /date/i }).click();
  await page.getByRole('listbox', { name: 'Day' }).getByText('5', { exact: true }).click();
  await press(app, 'Confirm');
  await press(app, 'Pause alert');
  await expect(page.getByText('Paused until\nSun 05 Jul 2026')).toBeVisible();
  await app.screenshot('paused');
  expect(readAlerts(app)[0]?.mutes).toMatchObject([
    { muteFrom: '2026-07-01', muteUntil: '2026-07-05' },
  ]);

  await delay(app, rid, 40);
  expect(backend.world.journeyAlerts.of(getCustomerId(app)).sent).toHaveLength(1);
});
