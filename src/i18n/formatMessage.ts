import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { createIntl } from 'react-intl';
import type { Dictionary, MessageId } from './dictionary';

type Value = string | number | boolean | null | undefined;
export type MessageValues = Readonly<Record<string, Value>>;

/**
 * The text of a message id. `fallback` is shown in place of an id that has no text; without one,
 * the id itself is.
 */
export type FormatMessage = {
  (id: MessageId, values?: MessageValues, fallback?: string): string;
  (
    id: MessageId,
    values: Readonly<Record<string, Value | ReactElement>>,
    fallback?: string,
  ): ReactNode;
};

/**
 * For an id that ends in something only known while the app runs, say a code from the back end.
 * Such an id may have no text: think of a fallback. Where the ending is one of a few known words,
 * a plain template does, and is checked.
 */
export const asMessageId = (id: string) => id as MessageId;

// The phones' script engine knows no plural rules, and the formatter insists on them.
if (!Intl.PluralRules) {
  const EnglishPluralRules = class {
    select(count: number) {
      return count === 1 ? 'one' : 'other';
    }
  };
  Object.assign(Intl, { PluralRules: EnglishPluralRules });
}

const LOCALE = 'en';
// Given a locale, it would first have the phone list all it knows, which takes as long as a screen.
const { getMessageFormat } = createIntl({
  locale: '',
  defaultLocale: LOCALE,
  onError: () => {},
}).formatters;
type Pattern = ReturnType<typeof getMessageFormat>;

const patterns = new Map<string, Pattern>();

const patternOf = (text: string) => {
  const known = patterns.get(text);
  if (known) return known;
  // A doubled apostrophe is an apostrophe; a single one could begin a quotation.
  const pattern = getMessageFormat(text.replaceAll("'", "''"), LOCALE, undefined, {
    ignoreTag: true,
  });
  patterns.set(text, pattern);
  return pattern;
};

export const createFormatMessage = (dictionary: Dictionary) =>
  ((id, values, fallback) => {
    const text = dictionary[id] || (fallback ?? id);
    if (!values || text === id) return text;
    const parts = patternOf(text)
      .formatToParts<ReactElement>(values)
      .map(({ value }) => value);
    return parts.some(isValidElement)
      ? Children.toArray(parts)
      : parts.filter((part) => typeof part === 'string').join('');
  }) as FormatMessage;
