import { expect, type RunningApp, test } from './journey';
import { startClock } from './planner';

/** Begins a claim without an account, up to the kind of ticket. */
const claimAsGuest = async (app: RunningApp) => {
  const { page } = app;
  await startClock(app, '2026-07-01T09:30:00');
  await app.open();
  await page.getByRole('button', { name: 'Refuse all' }).click();
  await page.getByText('Continue without logging in').click();
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await page.getByText('Make a claim').click();
  await page.getByLabel(/First Name/).fill('Ada');
  await page.getByLabel(/Surname/).fill('Adams');
  await page.getByLabel(/^Enter Email/).fill('ada@passenger.example');
  await page.getByLabel(/Contact phone number/).fill('07700900123');
  await page.getByRole('radiogroup', { name: /Title/ }).click();
  await page.getByRole('radio', { name: 'Dr' }).click();
  await page.getByText('Enter address manually').click();
  await page.getByLabel(/Address line 1/).fill('1 Mill Lane');
  await page.getByLabel(/Town/).fill('Lewes');
  await page.getByLabel(/^Enter Postcode/).fill('BN7 1AA');
  await page.getByRole('button', { name: 'Continue without an account' }).click();
  await page.getByRole('button', { name: /^1 Mill Lane/ }).click();
  await page.getByRole('button', { name: /^Yesterday/ }).click();
};

const chooseStation = async ({ page }: RunningApp, field: RegExp, station: string) => {
  await page.getByRole('link', { name: field }).click();
  await page.getByPlaceholder(/^Type station/).fill(station);
  await page.getByRole('button', { name: RegExp(`^${station},`) }).click();
};

test('a guest claims for a paper ticket with a photo', async ({ app }) => {
  const { page } = app;
  const next = page.getByRole('button', { name: 'Next' });
  await claimAsGuest(app);
  await page.getByRole('button', { name: 'Single/Return' }).click();
  await app.checkAccessibility();
  await page.getByRole('button', { name: 'Paper ticket' }).click();

  await page.getByLabel(/enter Cost of ticket/).fill('12,50');
  await page.getByLabel(/enter 5-digit ticket number/).fill('12345');
  await chooseStation(app, /search for Ticket origin/, 'Tonbridge');
  await chooseStation(app, /search for Ticket destination/, 'Hastings');
  await page.getByText('Ticket issue date').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('radio', { name: 'Return journey' }).click();
  await app.checkAccessibility();
  await next.click();

  await expect(next).toBeDisabled();
  await page.getByText('Upload photo of ticket').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Use photo library' }).click();
  await (await chooser).setFiles('src/theme/pictures/light/paper_ticket_number_example.png');
  await expect(page.getByLabel(/press to remove/)).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('photo');
  await next.click();

  await chooseStation(app, /search for Journey origin/, 'Tonbridge');
  await chooseStation(app, /search for Journey departure/, 'Hastings');
  await page.getByRole('link', { name: /Departing around/ }).click();
  await page.getByRole('button', { name: 'Confirm', exact: true }).click();
  await page.getByRole('radio', { name: /^09:48 to Hastings/ }).click();
  await app.checkAccessibility();
  await app.screenshot('journey');
  await page.getByRole('button', { name: 'Confirm journey' }).click();

  await page.getByRole('button', { name: 'Train Delayed' }).click();
  await page.getByRole('button', { name: '30to59 minutes' }).click();
  await page.getByLabel(/enter sort code/).fill('123456');
  await page.getByLabel(/enter account number/).fill('12345678');
  await app.checkAccessibility();
  await next.click();

  await expect(page.getByText('Confirm your claim')).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('review');
  const sent = page.waitForRequest(/\/v2\/claims$/);
  await page.getByRole('button', { name: 'Submit your claim' }).click();
  await expect(page.getByText(/^Delay Repay claim\s+submitted/)).toBeVisible();
  await app.checkAccessibility();
  await app.screenshot('submitted');
  expect((await sent).postDataJSON()).toMatchObject({
    claims: [
      {
        ticket: { number: '12345', price: 1250, ticketImageId: expect.any(String) },
        journey: { departureDate: '2026-06-30', departureTime: '09:48:00', originStation: 'TON' },
        delay: { reason: 'Delayed on Route', length: '30-59' },
      },
    ],
    customer: { surname: 'Adams', email: 'ada@passenger.example' },
    reimbursement: { method: 'bacs', sortCode: '123456', accountNumber: '12345678' },
  });
});
