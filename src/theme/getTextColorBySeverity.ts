/*
 * Turns a delay severity into a text colour of the given theme, going through the name of a
 * semantic colour so that each theme supplies its own shade.
 */
import { DelaySeverity } from '@/config/journeys';
import type { Theme } from './theme';

/**
 * `as const` keeps the values as exact names, which lets them index `theme.semantic.text`.
 */
const textColours = {
  [DelaySeverity.DEFAULT]: 'primary',
  [DelaySeverity.NORMAL]: 'positive',
  [DelaySeverity.MINOR]: 'notice',
  [DelaySeverity.MAJOR]: 'negative',
} as const;

/**
 * A cancelled service is negative whatever its severity. Without a severity the default one
 * applies, and a value that the table lacks still ends at `primary`, so the lookup never uses an
 * undefined name.
 */
export const getTextColorBySeverity = (
  theme: Theme,
  severity: DelaySeverity | undefined,
  isCancelled = false,
) =>
  theme.semantic.text[
    isCancelled ? 'negative' : (textColours[severity ?? DelaySeverity.DEFAULT] ?? 'primary')
  ];
