import { isRecord, resolveWith } from '@/model/build';
import { Order } from '@/model/order/Order';
import { ServiceTime } from '@/model/ServiceTime';
import type { Transform } from './persisted';

const dateTime = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?(Z|[+-]\d\d:?\d\d)?$/;

export const isDate = (value: unknown): value is Date | ServiceTime =>
  value instanceof Date || value instanceof ServiceTime;

/** `value` has been through its own `toJSON`, which may have written a time zone other than UTC. */
function writeValue(this: Readonly<Record<string, unknown>>, key: string, value: unknown) {
  const original = this[key];
  return isDate(original) ? new ServiceTime(original).toJSON() : value;
}

/** Only a whole and real date-time becomes a date: what merely looks like one stays the text it is. */
const readValue = (_key: string, value: unknown) => {
  if (typeof value !== 'string' || !dateTime.test(value)) {
    return value;
  }
  // Without a zone it is the back end's, which means what London's clocks show.
  const time = new ServiceTime(value);
  return time.isValid ? time.toDate() : value;
};

/** A claim also holds texts of the back end that look like dates, and go back to it as they came. */
const readClaimValue = (key: string, value: unknown) =>
  key === 'delayedDate' || key === 'departingTime' ? readValue(key, value) : value;

/** Keeps an entry as JSON text; its times come back as plain dates. */
export const dateTransform = {
  in: (entry: unknown) => JSON.stringify(entry, writeValue),
  out: (text: unknown, name?: string) => {
    const read = name === 'delayRepayDetails' ? readClaimValue : readValue;
    const entry: unknown = JSON.parse(`${text}`, read);
    return isRecord(entry) && entry.stateId === 'Order' ? resolveWith(Order)(entry) : entry;
  },
} satisfies Transform;

export const transforms = [dateTransform];
