import type { Page } from '@playwright/test';
import { requireStation } from '../backend/world/stations';
import { associationOf } from '../backend/world/timetable/associations';
import { getLines } from '../backend/world/timetable/lines';
import { timeAt } from '../backend/world/timetable/serviceDay';
import { departuresOf, findTrain } from '../backend/world/timetable/trains';
import { expect, test } from './journey';
import { openLiveTrain } from './liveBoards';
import { goTo, startClock } from './planner';

const DAY = '2026-07-01';

/** A train from Victoria to Eastbourne that takes a half for Seaford along, in the morning. */
const findDividingTrain = () => {
  const [start, end] = [requireStation('VIC'), requireStation('EBN')];
  const line = getLines().findIndex(({ calls }) => calls[0] === start && calls.at(-1) === end);
  const trains = [...departuresOf(line, 0, 'weekday').keys()].map((number) =>
    findTrain(DAY, { line, direction: 0, number }),
  );
  const train = trains.find(
    (one) => one && (one.calls[0]?.departure ?? 0) > 600 && associationOf(one),
  );
  if (!train) {
    throw new Error('No train divides.');
  }
  return train;
};

const stop = (page: Page, name: string) => page.getByRole('listitem', { name: `station ${name}` });

test('finds the train by the phone’s position, and follows it on Home until it arrives', async ({
  app,
}) => {
  const { page, backend } = app;
  const train = findDividingTrain();
  backend.world.running.set(train.rid, {});
  const departure = train.calls[0]?.departure ?? 0;
  const arrival = train.calls.at(-1)?.arrival ?? 0;
  await startClock(app, timeAt(DAY, departure + 45));
  const { latitude, longitude } = requireStation('PMP');
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude, longitude, accuracy: 15 });
  await app.signIn('new@passenger.example');

  await page.getByRole('button', { name: 'Track my journey widget' }).click();
  const candidates = page.getByRole('button', { name: /train to/ });
  await expect(candidates.nth(1)).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('trains');
  await page.getByRole('button', { name: /train to Eastbourne/ }).click();
  await app.screenshot('destinations');
  await page.getByRole('button', { name: /^Eastbourne/ }).click();
  await expect(stop(page, 'Eastbourne')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('stops');

  await page.getByRole('button', { name: 'Pin to Home' }).click();
  await expect(page.getByText('Arriving at Eastbourne')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('pinned');
  backend.world.running.set(train.rid, { delay: 7 });
  await page.clock.runFor(31_000);
  await expect(
    page.getByText(`at ${timeAt(DAY, arrival + 7).slice(11, 16)}, Delayed`),
  ).toBeVisible();
  await app.screenshot('late');
  await goTo(app, timeAt(DAY, arrival + 8));
  await expect(page.getByText('Arrived at Eastbourne')).toBeVisible();
  await app.screenshot('arrived');
  await goTo(app, timeAt(DAY, arrival + 13));
  await expect(page.getByRole('button', { name: 'Track my journey widget' })).toBeVisible();
});

test('follows a train that divides to its other half, and shares it', async ({ app, browser }) => {
  const { page, backend } = app;
  const train = findDividingTrain();
  backend.world.running.set(train.rid, {});
  await startClock(app, timeAt(DAY, (train.calls[0]?.departure ?? 0) - 5));
  await app.signIn('new@passenger.example');
  await openLiveTrain(page, 'London Victoria', 'Eastbourne');

  await page.getByRole('button', { name: 'Train splits to Seaford' }).click();
  await expect(stop(page, 'Seaford')).toBeVisible();
  await expect(stop(page, 'London Victoria')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Train splits to Eastbourne' })).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('other-half');

  await page.getByRole('button', { name: 'Share this journey' }).click();
  const message = await page.getByRole('alertdialog').innerText();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  const friend = await browser.newPage();
  await friend.goto(/http\S+/.exec(message)?.[0] ?? '');
  await friend.getByRole('button', { name: 'Refuse all' }).click();
  await expect(stop(friend, 'Seaford')).toBeVisible();
  await expect(friend.getByRole('button', { name: 'Pin to Home' })).toBeHidden();
  await friend.close();

  await page.getByRole('button', { name: 'Pin to Home' }).click();
  await expect(page.getByText('Arriving at Seaford')).toBeVisible();
});
