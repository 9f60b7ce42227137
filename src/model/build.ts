import { immerable } from 'immer';
import { ServiceTime } from './ServiceTime';

/** A record as it came from the back end. */
export type BackEndRecord = Readonly<Record<string, unknown>>;

export type Converter<Value> = (value: unknown) => Value;

/** Per field either how the record's value becomes the field, or the field's value itself. */
export type FieldSpec<Target> = {
  [Key in keyof Target]?: Converter<Target[Key] | undefined> | Target[Key];
};

type ModelClass<Model> = new (record?: BackEndRecord) => Model;

const isMissing = (value: unknown): value is null | undefined =>
  value === undefined || value === null;

export const isRecord = (value: unknown): value is BackEndRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Base of the model classes: immutable values of which `produce` can make changed copies. */
export abstract class Model {
  get [immerable]() {
    return true;
  }
}

/**
 * Fills the target's fields that are named; what the record lacks keeps its default.
 * Constructors name their class, `construct<Station>(this, ...)`, so that the names are checked against it.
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

/** Reads a switch as the back end may write it. */
const toBoolean = (value: unknown) => (value === 'false' ? false : Boolean(value));

export const fields = {
  string: (value: unknown) => String(value),
  number: (value: unknown) => Number(value),
  boolean: toBoolean,
  // biome-ignore lint/suspicious/noExplicitAny: the value is kept raw and its reader knows its form
  identity: (value: unknown): any => value,
  strings: (value: unknown) => asList(value).map(String),
  /** An unreadable time counts as missing: an invalid one would fail wherever it is shown. */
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

/** For lists whose items may be missing: each missing item becomes an empty instance. */
export const resolveAllWithOptionalValues = resolveAllWith;

export const resolveAs =
  <Value>(convert: Converter<Value>) =>
  (value: unknown): Value | undefined =>
    isMissing(value) ? undefined : convert(value);

/**
 * Puts linked records in place, to any depth. A record `{ link: key }` stands for the entry `key` of `links`;
 * a link that leads back into itself stays as it is.
 */
export const assemble = (
  result: unknown,
  links: unknown,
  open: readonly string[] = [],
): unknown => {
  if (Array.isArray(result)) {
    return result.map((item) => assemble(item, links, open));
  }
  if (!isRecord(result)) {
    return result;
  }
  const { link } = result;
  if (typeof link === 'string' && Object.keys(result).length === 1 && isRecord(links)) {
    const linked = links[link];
    return linked === undefined || open.includes(link)
      ? result
      : assemble(linked, links, [...open, link]);
  }
  return Object.fromEntries(
    Object.entries(result).map(([key, value]) => [key, assemble(value, links, open)]),
  );
};
