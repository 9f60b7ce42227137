import { expect, test } from './journey';
import { pressBy, waysToPress } from './pressBy';

for (const means of waysToPress) {
  test(`an accessibility profile is made, changed and deleted, by ${means}`, async ({ app }) => {
    test.slow(means === 'keyboard', 'Each control is reached with the Tab key.');
    const { page, backend } = app;
    const press = pressBy(means, page);
    const getProfile = () => {
      const { id = 0 } = backend.world.customers.byEmail('new@passenger.example') ?? {};
      return backend.world.assistance.profileOf(id);
    };
    const fillIn = (label: string, text: string) =>
      page.getByRole('textbox', { name: `Enter ${label}` }).fill(text);
    const question = (name: RegExp) => page.getByRole('radiogroup', { name }).last();

    await app.signIn('new@passenger.example');
    await page.getByRole('menuitem', { name: /Menu/ }).click();
    await press(/^Passenger Assist/);
    await press('Create an accessibility profile');

    await fillIn('Phone number', '07700900123');
    await press('Or enter address manually');
    await fillIn('Address line 1', '1 Mill Lane');
    await fillIn('Town', 'Lewes');
    await fillIn('Postcode', 'BN7 1AA');
    await press('Phone');
    await app.checkAccessibility();
    await app.screenshot('details');
    await press('Next');
    await press('Departure station');
    await app.checkAccessibility();
    await press('Next');
    await press('Hearing Impaired');
    await press('Wheelchair User');
    await press('Mobility Impaired');
    await app.checkAccessibility();
    await app.screenshot('reasons');
    await press('Next');
    await press(/throughout the journey/);
    await app.checkAccessibility();
    await press('Next');
    await press('Yes', question(/ramp/));
    for (const name of [/reminded/, /regulators/, /after your journey/]) {
      await press('No', question(name));
    }
    await app.checkAccessibility();
    await app.screenshot('contact');
    await press('Next');
    await app.checkAccessibility();
    await press('Edit At which points of the journey do you need assistance?');
    await press('Arrival station');
    await press('Save');
    await press('Press to save accessibility profile');
    await press('Tap to view you accessibility profile');
    expect(getProfile()).toMatchObject({
      contactMethod: 'phone',
      assistanceLocation: 'arrival_station_only',
      reasonForAssistance: [
        'Hearing Impaired',
        'Permanent Wheelchair User',
        'Mobility Impaired - ramp needed',
      ],
    });

    await app.checkAccessibility();
    await app.screenshot('profile');
    await press('Edit accessibility profile');
    await press('Edit Reason for assistance');
    await press('Wheelchair User');
    await press('Mobility Impaired');
    await press('Save reason for assistance');
    await expect(page.getByText('Permanent Wheelchair User').last()).toBeHidden();
    await app.checkAccessibility();
    expect(getProfile()?.reasonForAssistance).toEqual(['Hearing Impaired']);
    await press('Navigate back');

    await press('Delete accessibility profile');
    await press('Yes, delete');
    await expect(
      page.getByRole('button', { name: 'Create an accessibility profile' }),
    ).toBeVisible();
    expect(getProfile()).toBeUndefined();
  });
}
