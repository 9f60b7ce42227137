import { expect, type RunningApp, test } from './journey';

const pdf = (name: string) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(`%PDF-1.4 ${name}`),
});
const files = [
  ['Use photo library', 'src/theme/pictures/light/welcome-tickets.png'],
  ['PDF document', pdf('Council tax bill.pdf')],
  ['PDF document', pdf('Letter from my doctor.pdf')],
] as const;

type Control = 'button' | 'link' | 'checkbox' | 'radio';

/** Works the app with the keyboard alone, as many of these passengers do. */
const createPress =
  ({ page }: RunningApp) =>
  async (name: string | RegExp, role: Control = 'button') => {
    const control = page.getByRole(role, { name }).last();
    await control.waitFor();
    // A new screen takes the focus to its title first.
    await page.waitForTimeout(300);
    await control.press(role === 'button' || role === 'link' ? 'Enter' : 'Space');
  };

test('an application for a priority seat card, of which one document is refused at first', async ({
  app,
}) => {
  const { page, backend } = app;
  const press = createPress(app);
  await app.signIn();
  await page.getByRole('menuitem', { name: /Menu/ }).click();
  await press('Assistance Schemes', 'link');
  await app.checkAccessibility();
  await press(/Priority Seat Card/, 'link');
  await app.checkAccessibility();
  await press('Apply for a Priority Seat Card');

  await press('Enter address manually', 'link');
  await page.getByLabel(/Address line 1/).fill('1 Mill Lane');
  await page.getByLabel(/Town/).fill('Lewes');
  await page.getByLabel(/^Enter Postcode/).fill('BN7 1AA');
  await app.checkAccessibility();
  await press('Next');
  await press(/disability/, 'checkbox');
  await press(/over 65/, 'checkbox');
  await app.checkAccessibility();
  await press('Next');
  await press('Permanent', 'radio');
  await press('Next');
  await press(/date/i, 'link');
  await press('Confirm');
  await app.checkAccessibility();
  await press('Next');

  const next = page.getByRole('button', { name: 'Next' });
  for (const [source, file] of files) {
    await expect(next).toBeDisabled();
    await press(/^Upload/);
    const chooser = page.waitForEvent('filechooser');
    await press(source);
    await (await chooser).setFiles(file);
    await expect(page.getByRole('button', { name: source })).toBeHidden();
  }
  await app.checkAccessibility();
  await app.screenshot('documents');
  await press('Next');
  await page.getByRole('radio', { name: 'No' }).first().press('Space');
  await page.getByRole('radio', { name: 'No' }).last().press('Space');
  await press('Next');
  await app.checkAccessibility();
  await app.screenshot('summary');

  backend.faults.add({ path: /upload-attachment/, status: 403, times: 1 });
  await press('Submit');
  await expect(page.getByText('Priority Seat Card application submitted')).toBeVisible();
  await expect(page.getByRole('alertdialog', { name: 'A file is missing' })).toBeVisible();
  await app.screenshot('missing');
  await press('Send again');
  const [application] = backend.world.cases.all;
  await expect.poll(() => application?.files.length).toBe(3);
  expect(application?.details).toMatchObject({
    personalDetails: { lastName: 'Tickner', addressLine1: '1 Mill Lane' },
    caseDetails: { medicalCondition: 'permanent', applicationReason: 'medical-condition,over-65' },
  });

  await page.goBack();
  await expect(page.getByRole('button', { name: 'Apply for a Priority Seat Card' })).toBeVisible();
});
