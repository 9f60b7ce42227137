/*
 * Compares with the colours of the generated theme instead of fixed values, so a new palette does
 * not break the test while a changed mapping does.
 */
import { ColorSchemas } from '@/config/appearance';
import { getTextColorBySeverity } from './getTextColorBySeverity';
import { generateTheme } from './theme';

test('colours of the times', () => {
  const theme = generateTheme('kelvora', ColorSchemas.LIGHT);
  const { primary, positive, notice, negative } = theme.semantic.text;
  expect(getTextColorBySeverity(theme, 'default')).toBe(primary);
  expect(getTextColorBySeverity(theme, 'normal')).toBe(positive);
  expect(getTextColorBySeverity(theme, 'minor')).toBe(notice);
  expect(getTextColorBySeverity(theme, 'major')).toBe(negative);
  expect(getTextColorBySeverity(theme, undefined)).toBe(primary);
  // Being cancelled outranks the severity: `normal` alone would give the positive colour.
  expect(getTextColorBySeverity(theme, 'normal', true)).toBe(negative);
});
