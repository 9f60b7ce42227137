import type { Page } from '@playwright/test';
import { pinJourney } from './commonJourneys';
import { expect, type RunningApp, test } from './journey';

/** The first train of the next answer. */
const readFirstTrain = async (page: Page) => {
  const answer = await page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('CHECK_ALTERNATIVES')),
  );
  const { outwardJourney } = await answer.json();
  const [leg] = outwardJourney[0].journeySequence.legs;
  return {
    rid: leg.serviceDetails.trainRid as string,
    departure: leg.scheduledTime.departure as string,
  };
};

const delay = ({ backend }: RunningApp, rid: string, minutes: number) =>
  fetch(`${backend.url}/__control/trains/${rid}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ delay: minutes }),
  });

test('the card of a pinned journey and its details follow the train', async ({ app }) => {
  const { page, backend } = app;
  await app.signIn('new@passenger.example');
  const firstTrain = readFirstTrain(page);
  await pinJourney(page, 'Tonbridge', 'London Charing Cross');
  const { rid, departure } = await firstTrain;
  const card = page.getByRole('link', { name: /^Service 1of5/ });
  await expect(card).toHaveAccessibleName(RegExp(`departs at ${departure.slice(11, 16)}`));
  await page.getByRole('button', { name: 'Done' }).click();
  await app.checkAccessibility();
  await app.screenshot('card');

  await delay(app, rid, 7);
  await page.clock.runFor(46_000);
  await expect(card).toHaveAccessibleName(/was scheduled to depart at .* 7 mins late/);
  await card.click();
  const summary = page.getByLabel(/^Journey from Tonbridge to London Charing Cross, was scheduled/);
  await expect(summary).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('details');

  await delay(app, rid, 12);
  await page.clock.runFor(46_000);
  await expect(page.getByText('12 mins late').last()).toBeVisible();

  await page.getByRole('link', { name: 'Show calling points' }).click();
  const train = page.getByRole('heading', { name: /the train/ });
  await expect(train).toBeAttached();
  const place = await train.getAttribute('aria-label');
  backend.world.clock.set('2026-07-01T10:40:00');
  await page.clock.setSystemTime('2026-07-01T10:40:00+01:00');
  await page.clock.runFor(60_000);
  await expect(train).not.toHaveAccessibleName(place ?? '');
  await app.screenshot('calling-points');
});
