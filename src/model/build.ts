import { immerable } from 'immer';
import { ServiceTime } from './ServiceTime';

export type BackEndRecord = Readonly<Record<string, unknown>>;

export type Converter<Value> = (value: unknown) => Value;

/**
 * For each field of the model: a function that converts the record's value, or the final value
 * itself.
 */
export type FieldSpec<Target> = {
  [Key in keyof Target]?: Converter<Target[Key] | undefined> | Target[Key];
};

type ModelClass<Model> = new (record?: BackEndRecord) => Model;

const isMissing = (value: unknown): value is null | undefined =>
  value === undefined || value === null;

export const isRecord = (value: unknown): value is BackEndRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Base class of the immutable models; `produce` makes changed copies of them. */
export abstract class Model {
  get [immerable]() {
    return true;
  }
}

/**
 * Fills the fields of `target` that `spec` names; a field that is missing in the record keeps its
 * default. Name the class in the call, `construct<Station>(this, ...)`, so that the compiler checks
 * the field names.
 */
export const construct = <Target extends object>(
  target: Target,
  record: object | null | undefined,
  spec: FieldSpec<Target>,
) => {
  const source = (record ?? {}) as BackEndRecord;
  for (const key in spec) {
    const entry: unknown = spec[key];
    if (typeof entry !== 'function') {
      target[key] = entry as Target[typeof key];
      continue;
    }
    const value = source[key];
    const built = isMissing(value) ? undefined : entry(value);
    if (built !== undefined) {
      target[key] = built;
    }
  }
  return target;
};

const asList = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** The back end may send "false" as a text. */
const toBoolean = (value: unknown) => (value === 'false' ? false : Boolean(value));

/** The same id may come as number or text, with or without a slash in front. */
export const toId = (value: unknown) => String(value).replace(/^\//, '');

export const isSameId = (one: unknown, other: unknown) =>
  !isMissing(one) && !isMissing(other) && toId(one) === toId(other);

export const fields = {
  string: (value: unknown) => String(value),
  id: toId,
  number: (value: unknown) => Number(value),
  boolean: toBoolean,
  // biome-ignore lint/suspicious/noExplicitAny: the value is kept raw and its reader knows its form
  identity: (value: unknown): any => value,
  strings: (value: unknown) => asList(value).map(String),
  /** Raw records; other entries, such as null, are left out, as they would fail wherever they are read. */
  records: <Item extends object>(value: unknown) =>
    asList(value).filter(isRecord) as readonly object[] as readonly Item[],
  /** An unreadable time counts as missing, as an invalid one would fail wherever it is shown. */
  serviceTime: (value: unknown) => {
    const time = new ServiceTime(
      value instanceof ServiceTime || value instanceof Date ? value : String(value),
    );
    return time.isValid ? time : undefined;
  },
  paymentCards: (value: unknown) => asList(value) as readonly PaymentCard[],
};

export interface PaymentCard {
  readonly amount: number;
  readonly pan?: string;
  readonly cardPan?: string;
}

export const resolveWith =
  <Built>(modelClass: ModelClass<Built>) =>
  (value: unknown): Built | undefined =>
    isRecord(value) ? new modelClass(value) : undefined;

export const resolveAllWith =
  <Built>(modelClass: ModelClass<Built>) =>
  (values: unknown): Built[] | undefined =>
    Array.isArray(values)
      ? values.map((value) => new modelClass(isRecord(value) ? value : {}))
      : undefined;

/** Says at the call that items may be missing; each missing one becomes an empty instance. */
export const resolveAllWithOptionalValues = resolveAllWith;

export const resolveAs =
  <Value>(convert: Converter<Value>) =>
  (value: unknown): Value | undefined =>
    isMissing(value) ? undefined : convert(value);

/** Fields that name a record and never hold it, or that hold the path of a request. */
const isIdField = (name: string) => /^id$|Id$|^callingPoints$/.test(name);

/**
 * Puts the entries of `links` in their places in a result, at any depth: where it holds `{ link: key }`, or the
 * key itself, except in the field of an id. A bare text without a "/" is no key: platform "3" stays. A link that
 * leads back to itself stays as it is.
 */
export const assemble = (result: unknown, links: unknown): unknown => {
  const linked = new Map(
    isRecord(links) ? Object.entries(links).map(([key, record]) => [toId(key), record]) : [],
  );
  const fill = (value: unknown, open: readonly string[]): unknown => {
    if (Array.isArray(value)) {
      return value.map((item) => fill(item, open));
    }
    const isLink = isRecord(value) && Object.keys(value).length === 1 && 'link' in value;
    const link = isLink ? value.link : value;
    if (typeof link === 'string' && (isLink || link.includes('/'))) {
      const key = toId(link);
      return linked.has(key) && !open.includes(key) ? fill(linked.get(key), [...open, key]) : value;
    }
    return isRecord(value)
      ? Object.fromEntries(
          Object.entries(value).map(([name, field]) => [
            name,
            typeof field === 'string' && isIdField(name) ? field : fill(field, open),
          ]),
        )
      : value;
  };
  return fill(result, []);
};
