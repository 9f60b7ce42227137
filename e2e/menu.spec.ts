import { expect, type RunningApp, test } from './journey';

const forEveryone = ['Journey Alerts', 'Digital Railcards', 'Contact Us', 'Settings'];
const forCustomers = [
  'Account details',
  'My Preferences',
  'Payment and eVouchers',
  'Order History',
  'The Vexo',
];
const more = ['Messages', 'Make a claim', 'Claim history', 'Assistance Schemes'];
const accessibility = ['Accessible Travel Policy', 'Passenger Assist', 'Fault reporting'];

interface Brand {
  readonly brand: string;
  readonly features: Record<string, boolean>;
  readonly rows: readonly string[];
}

const brands: readonly Brand[] = [
  {
    brand: 'all features',
    features: {},
    rows: [...forEveryone, 'Legal Notices', ...more, ...accessibility],
  },
  {
    brand: 'few features',
    features: {
      enableAccessibilityMenuSection: false,
      enableDelayRepay: false,
      enableDelayRepayInfo: true,
      enableFaultReporting: false,
      enableMessages: false,
      enablePassengerAssistInfo: true,
    },
    rows: [...forEveryone, 'Legal Notices', 'How to claim Delay Repay', 'Passenger Assist'],
  },
];

const openMenu = ({ page }: RunningApp) => page.getByRole('menuitem', { name: /Menu/ }).click();

for (const { brand, features, rows } of brands) {
  for (const who of ['customer', 'guest']) {
    test(`a ${who} opens and leaves each row of a menu with ${brand}`, async ({ app }) => {
      const { page, backend } = app;
      const title = page.getByRole('heading', { name: 'Menu screen' });
      const back = page.getByRole('button', { name: /^(Navigate|Tap to go) back/ });
      backend.world.appConfig.kelvora.features = features;
      if (who === 'customer') {
        await app.signIn();
      } else {
        await app.open();
        await page.getByRole('button', { name: 'Refuse all' }).click();
        await page.getByRole('link', { name: /continue without logging in/ }).click();
      }
      await openMenu(app);
      await expect(title).toBeVisible();
      await app.checkAccessibility();

      const rest = ['Ratings and Reviews (TEST)', 'Privacy settings'];
      const own = who === 'customer' ? forCustomers : [];
      const oneClick = who === 'customer' && !('enableDelayRepay' in features);
      const expected = [...rows, ...own, ...(oneClick ? ['One Click Delay Repay'] : [])];
      const links = page.getByRole('link').filter({ hasNotText: 'Register' });
      await expect(links).toHaveCount(expected.length + rest.length);

      for (const row of expected) {
        await page.getByRole('link', { name: row, exact: true }).click();
        await expect(title).toBeHidden();
        // A guest's claim begins over the menu, so it has a cross alone.
        if (row === 'Make a claim' && who === 'guest') {
          await page.getByRole('button', { name: 'Close' }).click();
          await page.getByRole('button', { name: 'Yes, leave' }).click();
        } else {
          await back.click();
        }
        await expect(title).toBeVisible();
      }

      await page.getByRole('link', { name: 'Privacy settings' }).click();
      await page.getByRole('button', { name: 'Save my choices' }).click();
      await page.getByRole('button', { name: 'OK' }).click();
      await expect(title).toBeVisible();
    });
  }
}

test('the colour scheme changes at once, and is the same after a restart', async ({ app }) => {
  const { page } = app;
  const dark = page.getByRole('radio', { name: /^Dark mode on/ });
  await app.signIn();
  await openMenu(app);
  await page.getByRole('link', { name: 'Settings', exact: true }).click();
  await app.checkAccessibility();
  await app.screenshot('light');
  await dark.click();
  await expect(dark).toBeChecked();
  await app.screenshot('dark');
  await page.reload();
  await openMenu(app);
  await app.screenshot('dark-menu');
  await page.getByRole('link', { name: 'Settings', exact: true }).click();
  await expect(dark).toBeChecked();
});
