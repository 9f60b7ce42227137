import { expect, test } from './journey';
import { startClock } from './planner';
import { pressBy, waysToPress } from './pressBy';

for (const means of waysToPress) {
  test(`a guest books help for a return journey, by ${means}`, async ({ app }) => {
    test.slow(means === 'keyboard', 'Each control is reached with the Tab key.');
    const { page, backend } = app;
    const press = pressBy(means, page);
    const question = (name: RegExp) => page.getByRole('radiogroup', { name }).last();
    const chooseStation = async (field: RegExp, station: string) => {
      await press(field);
      await page.getByRole('textbox').last().fill(station);
      await press(RegExp(`^${station},`));
    };

    await startClock(app, '2026-07-01T07:30:00');
    await app.open();
    await press('Refuse all');
    await press('Tap to continue without logging in');
    await page.getByRole('menuitem', { name: /Menu/ }).click();
    await press(/^Passenger Assist/);
    await press('Book Passenger Assist');

    await press('Next');
    await expect(page.getByRole('alertdialog')).toContainText('Title, First Name, Surname, Email');
    await press('OK');
    await press(/^Title/);
    await press('Ms');
    for (const [label, text] of [
      ['First Name', 'Ann'],
      ['Surname', 'Lee'],
      ['Email Address', 'ann@passenger.example'],
      ['Phone number', '07700900123'],
      ['Address line 1', '1 Mill Lane'],
      ['Town', 'Lewes'],
      ['Postcode', 'BN7 1AA'],
    ] as const) {
      await page.getByRole('textbox', { name: `Enter ${label}` }).fill(text);
    }
    await press('Email');
    await press('Next');
    await press(/^All points/);
    await press('Next');
    await press('Visually Impaired');
    await press('Next');

    await press(/^Tomorrow/);
    await chooseStation(/departure station/, 'Tonbridge');
    await chooseStation(/arrival station/, 'London Bridge');
    await press('Tap to pick a time');
    await press('Confirm');
    await press(/to London Bridge/);
    await press('Next');
    await press('Yes');
    await press(/^Tomorrow/);
    await press('Tap to pick a time');
    await press('Confirm');
    await press(/to Tonbridge/);
    await press('Next');
    await press('No', question(/reminded/));
    await press('No', question(/regulators/));
    await press('Yes', question(/after your journey/));
    await press('Next');
    await app.checkAccessibility();
    await app.screenshot('offer');
    await press('No');
    await app.checkAccessibility();
    await app.screenshot('review');

    backend.faults.add({ path: /create$/, loseAnswer: true });
    await press('Submit passenger assist request');
    await expect(page.getByRole('alertdialog')).toContainText('may have arrived');
    await press('OK');
    backend.faults.clear();
    await press('Submit passenger assist request');
    await press('Send again');
    await expect(page.getByText('Passenger Assist request submitted')).toBeVisible();
    await app.checkAccessibility();
    await app.screenshot('submitted');
  });
}
