import type { UnknownAction } from '@reduxjs/toolkit';
import { type PersistConfig, persistReducer } from 'redux-persist';
import { plainStore } from '@/platform/plainStore';
import type { Migrations, SavedRecord } from './migrations';

interface RecordOptions<State> {
  readonly key: string;
  readonly version: number;
  /** Entries that start afresh in every run. */
  readonly leftOut: readonly (keyof State & string)[];
  readonly transforms?: PersistConfig<State>['transforms'];
  readonly migrations?: Migrations;
  /** Changes a record each time it is restored. */
  readonly refresh?: (record: SavedRecord) => SavedRecord;
}

interface VersionedRecord extends SavedRecord {
  readonly _persist?: { readonly version?: number };
}

/** Nothing when the record is a newer app's: how to read it is unknown. */
export const migrate = (record: VersionedRecord, version: number, migrations: Migrations) => {
  const savedVersion = record._persist?.version ?? -1;
  if (savedVersion > version) {
    return undefined;
  }
  // Numbers as keys come in ascending order.
  return Object.entries(migrations)
    .filter(([step]) => Number(step) > savedVersion && Number(step) <= version)
    .reduce<SavedRecord>((migrated, [, change]) => change(migrated), record);
};

/**
 * Lets the reducer's state outlive the run, in a record of its own. A record that cannot be read
 * leaves the state as it is at first.
 */
export const persisted = <State extends object>(
  {
    key,
    version,
    leftOut,
    transforms,
    migrations = {},
    refresh = (record) => record,
  }: RecordOptions<State>,
  reducer: (state: NoInfer<State> | undefined, action: UnknownAction) => State,
) =>
  persistReducer<State, UnknownAction>(
    {
      key,
      version,
      storage: plainStore,
      blacklist: [...leftOut],
      transforms,
      // A slow start must not cost the customer what was saved.
      timeout: 0,
      migrate: async (record) => {
        const migrated = record && migrate(record as VersionedRecord, version, migrations);
        return (migrated && refresh(migrated)) as typeof record;
      },
      stateReconciler: ({ _persist, ...saved }: SavedRecord, _before, state) => {
        const entries = Object.entries(saved).filter(
          ([name]) => !(leftOut as readonly string[]).includes(name),
        );
        return { ...state, ...Object.fromEntries(entries) };
      },
    },
    reducer,
  );
