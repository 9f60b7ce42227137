import { type MessageFormatElement, parse } from '@formatjs/icu-messageformat-parser';
import { type Formatters, formatToParts, IntlMessageFormat } from 'intl-messageformat';
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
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

const remember = <Inputs extends unknown[], Made>(make: (...inputs: Inputs) => Made) => {
  const made = new Map<string, Made>();
  return (...inputs: Inputs) => {
    const key = JSON.stringify(inputs);
    const known = made.get(key) ?? make(...inputs);
    made.set(key, known);
    return known;
  };
};

/*
 * Made when a text needs them. The first one has a browser list all the languages it knows, which
 * takes as long as a screen; the library's own `IntlMessageFormat` does so for every text.
 */
const formatters: Formatters = {
  getNumberFormat: remember(
    (locale, options) => new Intl.NumberFormat(locale, options as Intl.NumberFormatOptions),
  ),
  getDateTimeFormat: remember((...inputs) => new Intl.DateTimeFormat(...inputs)),
  getPluralRules: remember((...inputs) => new Intl.PluralRules(...inputs)),
};

const patterns = new Map<string, MessageFormatElement[]>();

const patternOf = (text: string) => {
  const known = patterns.get(text);
  if (known) return known;
  // A doubled apostrophe is an apostrophe; a single one could begin a quotation.
  const pattern = parse(text.replaceAll("'", "''"), { ignoreTag: true });
  patterns.set(text, pattern);
  return pattern;
};

export const createFormatMessage = (dictionary: Dictionary) =>
  ((id, values, fallback) => {
    const text = dictionary[id] || (fallback ?? id);
    if (!values || text === id) return text;
    const parts = formatToParts<ReactElement>(
      patternOf(text),
      LOCALE,
      formatters,
      IntlMessageFormat.formats,
      values,
    ).map(({ value }) => value);
    return parts.some(isValidElement)
      ? Children.toArray(parts)
      : parts.filter((part) => typeof part === 'string').join('');
  }) as FormatMessage;
