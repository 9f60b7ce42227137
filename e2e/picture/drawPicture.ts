import path from 'node:path';
import type { Page } from '@playwright/test';
import { pinJourney } from '../commonJourneys';
import { expect, test } from '../journey';
import { openLiveTrain } from '../liveBoards';
import { chooseTrain, goTo, planJourney, startClock } from '../planner';

/** The ring around a train comes and goes; here it stays. */
const showRing = `[data-testid=CALLING_POINTS_TRAIN] > :first-child {
  opacity: 1 !important;
  transform: none !important;
}`;

/** Takes a picture of the screen once nothing on it loads or moves any more. */
const photograph = async (page: Page) => {
  const take = () => page.screenshot({ style: showRing });
  let before = await take();
  for (;;) {
    await page.waitForTimeout(1000);
    const picture = await take();
    if (picture.equals(before)) {
      return picture;
    }
    before = picture;
  }
};

/** Nothing lies behind the screens: the README's own ground shows, light or dark. */
const sideBySide = `
  body { display: inline-flex; gap: 32px; margin: 0; padding: 8px; }
  img { width: 414px; border: 2px solid #8888; border-radius: 36px; }
`;

const putSideBySide = async (page: Page, screens: readonly Buffer[], file: string) => {
  const images = screens.map(
    (screen) => `<img src="data:image/png;base64,${screen.toString('base64')}">`,
  );
  await page.setContent(`<style>${sideBySide}</style>${images.join('')}`);
  await page.locator('body').screenshot({ path: file, omitBackground: true });
};

test('draws four screens side by side', async ({ app }, { project }) => {
  test.slow();
  const { page } = app;
  const press = (name: RegExp | string) => page.getByRole('button', { name }).click();
  await startClock(app, '2026-07-01T10:12:00');
  await app.signIn();
  await page.getByText('Hide messages').click();
  await pinJourney(page, 'London Bridge', 'Hastings');
  await press('Done');
  await openLiveTrain(page, 'London Bridge', 'Hastings');
  await press('Pin to Home');
  await expect(page.getByText('Arriving at Hastings')).toBeVisible();
  const home = await photograph(page);

  await planJourney(app, 'London Bridge', 'Hastings');
  await press(/^Find times/);
  await expect(page.getByRole('button', { name: /pounds/ })).toHaveCount(5);
  const results = await photograph(page);

  await chooseTrain(page);
  await press(/^Pay with eVouchers £/);
  await press('View eTicket');
  const ticket = await photograph(page);
  await press('Tap to close eTicket.');

  await page.getByRole('menuitem', { name: /Home/ }).click();
  await goTo(app, '2026-07-01T10:44:00');
  // The train would go on while its picture is taken.
  await page.clock.setFixedTime('2026-07-01T10:45:00+01:00');
  await page.getByText('Arriving at Hastings').click();
  // The screen has scrolled to the customer's station.
  await page.getByRole('listitem', { name: 'station London Bridge' }).hover();
  await page.mouse.wheel(0, -1000);
  const train = await photograph(page);

  await putSideBySide(
    await page.context().newPage(),
    [home, results, ticket, train],
    path.join(__dirname, `${project.name}.webp`),
  );
});
