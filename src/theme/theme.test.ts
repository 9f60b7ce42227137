/*
 * Checks the finished themes of all tenants in all schemes, then the steps that lead to them:
 * replacing names of brand colours, merging overlays, and caching. Most tests call
 * `generateTheme`, which builds a new theme on each call, so a test can change its theme without
 * affecting the others. Only the last one uses the shared themes of `getTheme`.
 */
import { ColorSchemas } from '@/config/appearance';
import { AppTenants } from '@/config/tenants';
import { applyColourPalette, type Section } from './applyColourPalette';
import { defaultTheme } from './defaultTheme';
import { KelvoraColourPalette } from './palettes/light/kelvora';
import { generateTheme, getTheme } from './theme';

const { LIGHT, DARK } = ColorSchemas;
const everyTheme = Object.values(AppTenants).flatMap((tenant) =>
  Object.values(ColorSchemas).map((scheme) => ({ tenant, scheme })),
);

/**
 * Flattens a theme into pairs of dotted path and value, so that a failure names the entry: `pill`
 * inside `radius` inside `semantic` becomes 'semantic.radius.pill'.
 */
const leaves = (section: Section, path = ''): [string, unknown][] =>
  Object.entries(section).flatMap(([name, entry]) =>
    typeof entry === 'object' ? leaves(entry, `${path}${name}.`) : [[path + name, entry]],
  );

/**
 * Hex colours need 3, 6 or 8 digits, and the alpha of rgba needs a decimal point: 0.5 passes, a
 * bare 1 does not. A leftover name such as 'PRIMARY' fails too.
 */
const colour =
  /^(#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})|rgba\(\d+, ?\d+, ?\d+, ?[01]\.\d+\)|transparent)$/i;

test.each(everyTheme)('$tenant $scheme: colours and sizes only', ({ tenant, scheme }) => {
  const theme = generateTheme(tenant, scheme);

  const others = leaves(theme).filter(
    ([, value]) => typeof value !== 'number' && !colour.test(String(value)),
  );
  // The order matters, as `leaves` keeps the order of the theme's keys.
  expect(others).toEqual([
    ['colorSchema', scheme],
    ['semantic.radius.pill', '100%'],
  ]);
});

test.each([
  [AppTenants.KELVORA, '#0088CC', '#00AAFF', 240],
  [AppTenants.FENNAVAR, '#e9418b', '#e9418b', 240],
  [AppTenants.QUINDLE, '#E95A0C', '#E95A0C', 194],
  [AppTenants.ORVANE, '#003f2e', '#40816a', 115],
  [AppTenants.VELMOOR, '#43165c', '#05a6e2', 147],
  [AppTenants.PEMBERLO, '#dc0a1e', '#dc0a1e', 76],
])('%s has its own colours and logo', (tenant, primary, darkPrimary, width) => {
  const light = generateTheme(tenant, LIGHT);
  expect(light.colors.link).toBe(primary);
  expect(light.tickets.passesRemainingText).toBe(primary);
  expect(light.logo).toEqual({ width, height: 50 });

  const dark = generateTheme(tenant, DARK);
  expect(dark.colors.link).toBe(darkPrimary);
  // Not checked for the light theme, where the two can differ: Kelvora's link is #0088CC but its
  // action text #007baf.
  expect(dark.colors.actionText).toBe(darkPrimary);
  expect(dark.forms.buttons.option).toBe(darkPrimary);
  expect(dark.logo).toEqual({ width, height: 50 });
  expect(dark.tickets.couponBackground).toBe(light.tickets.couponBackground);
});

test('the dark overlay only changes the entries that it names', () => {
  const light = generateTheme(AppTenants.KELVORA, LIGHT);
  const dark = generateTheme(AppTenants.KELVORA, DARK);

  expect([light.colors.actionText, light.colors.icon]).toEqual(['#007baf', '#1e1d51']);
  expect([dark.colors.actionText, dark.colors.icon]).toEqual(['#00AAFF', '#adb5bd']);
  expect([light.colors.blurGrey, dark.colors.blurGrey]).toEqual(['#ced4daCC', '#212529CC']);
  expect(dark.shadow).toEqual({ ...light.shadow, shadowColor: '#474747' });
  // The changed entry lies two levels below its section, so this fails if `merge` replaces nested
  // objects instead of going into them.
  expect(dark.planScreen.railcardColor).toEqual({
    ...light.planScreen.railcardColor,
    default: '#ffffff',
  });
});

test('without a tenant brand colours are not replaced, and without a scheme there is no overlay', () => {
  expect(generateTheme()).toEqual(defaultTheme);
  const dark = generateTheme(undefined, DARK);
  expect([dark.colorSchema, dark.colors.actionText]).toEqual([DARK, 'PRIMARY']);
  // The overlay with Quindle's logo width of 194 needs a scheme as well as a tenant, so the
  // default 240 stays.
  expect(generateTheme(AppTenants.QUINDLE).logo.width).toBe(240);
});

test('palettes only replace names of brand colours, and never change the scales', () => {
  // 'PRIMARY' stands both where it must be replaced and below `radius` and `shadow`, where it must
  // stay, even when `shadow` is nested.
  const section = {
    name: 'PRIMARY',
    radius: { odd: 'PRIMARY' },
    deep: { shadow: { color: 'PRIMARY' }, fixed: '#ced4daCC', number: 240, text: '100%' },
  };

  const coloured = applyColourPalette(section, KelvoraColourPalette);

  expect(coloured).toEqual({ ...section, name: '#0088CC' });
  // Nothing in `deep` changes, yet it must be a copy, or writing to a theme could alter the
  // defaults.
  expect(coloured.deep).not.toBe(section.deep);
});

test('generateTheme returns a new theme each time, getTheme the same one', () => {
  const [one, other] = [
    generateTheme(AppTenants.ORVANE, DARK),
    generateTheme(AppTenants.ORVANE, DARK),
  ];
  // If the themes shared their logo with each other or with the overlay, this write would show up
  // in `other` or in the theme generated next.
  Object.assign(one.logo, { width: 1 });

  expect([one.logo.width, other.logo.width]).toEqual([1, 115]);
  expect(generateTheme(AppTenants.ORVANE, DARK)).toEqual(other);
  expect(getTheme(AppTenants.ORVANE, DARK)).toBe(getTheme(AppTenants.ORVANE, DARK));
  expect(getTheme(AppTenants.ORVANE, LIGHT)).not.toEqual(getTheme(AppTenants.ORVANE, DARK));
});
