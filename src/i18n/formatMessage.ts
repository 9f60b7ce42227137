import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { Dictionary, MessageId } from './dictionary';
import { type Message, parseMessage } from './parseMessage';

type Value = string | number | boolean | null | undefined;
export type MessageValues = Readonly<Record<string, Value>>;
type Values = Readonly<Record<string, Value | ReactElement>>;

/**
 * Returns the text of a message id. If there is none, it returns `fallback` or else the id itself.
 */
export type FormatMessage = {
  (id: MessageId, values?: MessageValues, fallback?: string): string;
  (id: MessageId, values: Values, fallback?: string): ReactNode;
};

/**
 * For an id whose end is only known at run time, such as an error code. It may have no text, so
 * pass a fallback too. If the end is one of a few known words, use a template string instead: the
 * compiler checks it.
 */
export const asMessageId = (id: string) => id as MessageId;

const messages = new Map<string, Message>();

const messageOf = (text: string) => {
  const message = messages.get(text) ?? parseMessage(text);
  messages.set(text, message);
  return message;
};

const fill = (message: Message, values: Values): Values[string][] =>
  message.flatMap((part) => {
    if (typeof part === 'string') return part;
    if (!(part.name in values)) throw new Error(`A text needs a value for "${part.name}"`);
    const value = values[part.name];
    if (part.kind === 'value') return typeof value === 'boolean' ? '' : value;
    if (part.kind === 'count') return Number(value).toLocaleString('en');
    if (part.kind === 'select') return fill(part.cases.get(String(value)) ?? part.other, values);
    const form = Math.abs(Number(value)) === 1 ? 'one' : 'other';
    return fill(part.cases.get(`=${value}`) ?? part.cases.get(form) ?? part.other, values);
  });

export const createFormatMessage = (dictionary: Dictionary) =>
  ((id, values, fallback) => {
    const text = dictionary[id] || (fallback ?? id);
    if (!values || text === id) return text;
    const parts = fill(messageOf(text), values);
    return parts.some(isValidElement) ? Children.toArray(parts) : parts.join('');
  }) as FormatMessage;
