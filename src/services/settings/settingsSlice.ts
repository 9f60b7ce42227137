/*
 * Keeps the settings in force in the store, together with the consent state and a log for
 * developers. An answer of the back end passes through `apply`, which merges it with the tenant's
 * defaults, and is also kept unmerged in `lastAnswer`. The start-up flags replace the merged
 * values but not that answer, so `restoreFeatureFlags` can work out the earlier settings again.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { ColorSchemaOptions } from '@/config/appearance';
import { Config } from '@/config/Config';
import type { RootState } from '@/store/state';
import { type AppConfiguration, defaultConfigState } from './appConfiguration';
import { type FeatureFlags, featureFlags } from './featureFlags';
import { mapDefaultValuesIfOptionalNotExist } from './mapDefaultValues';
import { startUpFlags } from './startUpFlags';

const MAX_DEV_MESSAGES = 50;

export interface DevMessage {
  readonly message: string;
  /** In milliseconds since the epoch. */
  readonly timestamp: number;
}

/** The back end sends only what differs from the defaults, which may be nothing. */
interface FeaturesAndConfig {
  /**
   * Null, undefined and a missing field all mean that the defaults apply.
   */
  readonly features?: object | null;
  readonly config?: object | null;
}

export interface SettingsState {
  readonly colorSchema: ColorSchemaOptions;
  readonly featureFlags: FeatureFlags;
  readonly config: AppConfiguration;
  /** What the back end said last, also while the start-up flags are in force. */
  readonly lastAnswer: FeaturesAndConfig;
  /** True once the customer's consent is known in this run of the app. */
  readonly isConcentReady: boolean;
  /** Newest first. */
  readonly devMessages?: readonly DevMessage[];
}

const defaultConfig = defaultConfigState[Config.appTenant];

/**
 * With an empty `lastAnswer`, a restore before the first answer yields the plain defaults.
 * `devMessages` is left out, so it is undefined until a message is added or the log is emptied.
 */
const initialState: SettingsState = {
  colorSchema: ColorSchemaOptions.DEVICE,
  featureFlags,
  config: defaultConfig,
  lastAnswer: {},
  isConcentReady: false,
};

/**
 * Starts from the fixed defaults, not from the current state, so a change lasts only as long as
 * each new answer repeats it. Names unknown to the defaults are dropped.
 */
const apply = ({ features, config }: FeaturesAndConfig) => ({
  featureFlags: mapDefaultValuesIfOptionalNotExist({
    defaultValues: featureFlags,
    newValues: features,
  }),
  config: mapDefaultValuesIfOptionalNotExist({ defaultValues: defaultConfig, newValues: config }),
});

/**
 * A reducer here either changes the draft it is given or returns a new state. Redux Toolkit does
 * not allow both in one call.
 */
export const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    setColorSchemaAction: (
      state,
      { payload }: PayloadAction<Pick<SettingsState, 'colorSchema'>>,
    ) => {
      state.colorSchema = payload.colorSchema;
    },
    setFeatureFlags: (state, { payload }: PayloadAction<FeaturesAndConfig>) => ({
      ...state,
      ...apply(payload),
      lastAnswer: payload,
    }),
    // Passes no `config`, so the configuration falls back to its defaults as well. `lastAnswer`
    // must stay untouched for the restore.
    setStartUpFlags: (state) => ({ ...state, ...apply({ features: startUpFlags }) }),
    /** For when the back end cannot be asked. */
    restoreFeatureFlags: (state) => ({ ...state, ...apply(state.lastAnswer) }),
    addDevMessage: {
      // The clock is read here, when the action is created, because a reducer must give the same
      // result for the same action.
      prepare: (message: string) => ({ payload: { message, timestamp: Date.now() } }),
      reducer: (state, { payload }: PayloadAction<DevMessage>) => {
        // Cuts after adding: with 50 messages stored, the new one makes 51 and the oldest, at the
        // end, is dropped.
        state.devMessages = [payload, ...(state.devMessages ?? [])].slice(0, MAX_DEV_MESSAGES);
      },
    },
    deleteAllDevMessages: (state) => {
      state.devMessages = [];
    },
    setIsConcentReady: (state, { payload }: PayloadAction<boolean>) => {
      state.isConcentReady = payload;
    },
  },
});

export const {
  setColorSchemaAction,
  setFeatureFlags,
  setStartUpFlags,
  restoreFeatureFlags,
  addDevMessage,
  deleteAllDevMessages,
  setIsConcentReady,
} = settingsSlice.actions;

export const setColorSchema = (colorSchema: ColorSchemaOptions) =>
  setColorSchemaAction({ colorSchema });

export const getSettings = (state: RootState) => state.settings;
/**
 * Each `apply` builds a new object, so the reference changes even if no flag does.
 */
export const getFeatureFlags = (state: RootState) => state.settings.featureFlags;
export const getConfig = (state: RootState) => state.settings.config;
/**
 * Being a number, it compares equal after an answer that leaves it alone, unlike the whole
 * configuration.
 */
export const getConfigCommonJourneyRefreshInterval = (state: RootState) =>
  state.settings.config.commonJourneysWidgetRefreshInterval;
export const getSettingsIsConcentReady = (state: RootState) => state.settings.isConcentReady;
export const getDevMessages = (state: RootState) => state.settings.devMessages;
