import { plainTexts } from '@/platform/storage/plainStore';
import { shallowEqual } from '@/store/hooks';
import type { Migrations, SavedRecord } from './migrations';

/** Changes an entry before it is saved, and back. */
export interface Transform {
  readonly in: (entry: unknown, name: string) => unknown;
  readonly out: (saved: unknown, name: string) => unknown;
}

/** How a state outlives the run: entry by entry, in a record of its own. */
export interface RecordOptions<State> {
  readonly key: string;
  readonly version: number;
  /** Entries that start afresh in every run. */
  readonly leftOut: readonly (keyof State & string)[];
  readonly transforms?: readonly Transform[];
  /** Asked for when the record is an older app's. */
  readonly createMigrations?: () => Migrations;
  /** Changes an entry each time it is restored; `first` is its value in a new app. */
  readonly refresh?: (name: string, entry: unknown, first: unknown) => unknown;
}

interface VersionedRecord extends SavedRecord {
  readonly _persist?: { readonly version?: number };
}

/** A step that an entry does not suit changes nothing: the other entries must not be lost with it. */
const runStep = (change: Migrations[number], record: SavedRecord) => {
  try {
    return change(record);
  } catch {
    return record;
  }
};

/** Nothing when the record is a newer app's: how to read it is unknown. */
export const migrate = (record: VersionedRecord, version: number, migrations: Migrations) => {
  const savedVersion = record._persist?.version ?? -1;
  if (savedVersion > version) {
    return undefined;
  }
  // Numbers as keys come in ascending order.
  return Object.entries(migrations)
    .filter(([step]) => Number(step) > savedVersion && Number(step) <= version)
    .reduce<SavedRecord>((migrated, [, change]) => runStep(change, migrated), record);
};

const getPlace = (key: string) => `persist:${key}`;

const omit = (record: object, names: readonly string[]): SavedRecord =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));

/** The entries that can be read: each of the others is lost alone. */
const readEntries = (
  record: object,
  read: (name: string, entry: unknown) => unknown,
): SavedRecord =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, entry]) => {
      try {
        const value = read(name, entry);
        // No entry is null while the app runs: one that comes back so would stop it at every start.
        return value === null ? [] : [[name, value]];
      } catch {
        return [];
      }
    }),
  );

const readRecord = (text: string, transforms: readonly Transform[]): VersionedRecord =>
  readEntries(JSON.parse(text), (name, entry) =>
    transforms.reduceRight<unknown>((value, { out }) => out(value, name), JSON.parse(`${entry}`)),
  );

/** The state with its saved entries in place; as it is when there are none that can be read. */
export const restore = <State extends object>(
  {
    key,
    version,
    leftOut,
    transforms = [],
    createMigrations = () => ({}),
    refresh = (_name, entry) => entry,
  }: RecordOptions<State>,
  state: State,
): State => {
  const text = plainTexts.getString(getPlace(key));
  if (!text) {
    return state;
  }
  try {
    const record = readRecord(text, transforms);
    const isCurrent = record._persist?.version === version;
    const migrated = isCurrent ? record : migrate(record, version, createMigrations());
    const kept = omit(migrated ?? {}, ['_persist', ...leftOut]);
    return {
      ...state,
      ...readEntries(kept, (name, entry) => refresh(name, entry, Reflect.get(state, name))),
    };
  } catch {
    return state;
  }
};

/** Saves the state it is given when an entry has changed since the last time. */
export const createSaver = <State extends object>(
  { key, version, leftOut, transforms = [] }: RecordOptions<State>,
  state: State,
) => {
  const written = new Map<string, { readonly entry: unknown; readonly text: string }>();
  const write = (name: string, entry: unknown) => {
    const last = written.get(name);
    if (last && last.entry === entry) {
      return last.text;
    }
    const text = JSON.stringify(
      transforms.reduce((value, transform) => transform.in(value, name), entry),
    );
    written.set(name, { entry, text });
    return text;
  };

  const versionMark = { version };
  let saved = omit(state, leftOut);
  return (changed: State) => {
    const entries = omit(changed, leftOut);
    if (shallowEqual(entries, saved)) {
      return;
    }
    saved = entries;
    try {
      const texts = Object.entries({ ...entries, _persist: versionMark }).map(([name, entry]) => [
        name,
        write(name, entry),
      ]);
      plainTexts.set(getPlace(key), JSON.stringify(Object.fromEntries(texts)));
    } catch {
      // An entry cannot be written, or no room is left. The next change tries again.
    }
  };
};
