import { Config } from '@/config/Config';
import type { CommonJourneysWidgetState } from '@/features/commonJourneys/commonJourneysWidgetSlice';
import { readSetting, readSettings } from '@/features/home/savedSettings';
import type { BasketState } from '@/features/order/basketSlice';
import { restoreBasket, restoreOpenOrder } from '@/features/order/restoredBasket';
import type { PaymentInfoState } from '@/features/payment/saved/paymentInfoSlice';
import { type BackEndRecord, isRecord } from '@/model/build';
import type { SettingsState } from '@/services/settings/settingsSlice';
import type { AppStore, RootState } from '@/store/state';
import { rootReducer } from '../rootReducer';
import { accountAddressesTransform } from './accountAddressesTransform';
import { bankAccountTransform } from './bankAccountTransform';
import { transforms } from './dateTransform';
import { enteredProfileTransform } from './enteredProfileTransform';
import { identityNumbersTransform } from './identityNumbersTransform';
import { createMigrations } from './migrations';
import { createSaver, type RecordOptions, restore } from './persisted';

const homeSlices: readonly string[] = [
  'dashboard',
  'messagesWidget',
  'tflWidget',
  'routesWidget',
  'stationsWidget',
  'unsentPreferences',
] satisfies readonly (keyof RootState)[];

/** What is a list or a record at first always is one: an earlier run may have saved null in its place. */
const fillGaps = (saved: unknown, first: unknown): unknown => {
  if (Array.isArray(first)) {
    return Array.isArray(saved) ? saved : first;
  }
  if (!isRecord(first)) {
    return saved;
  }
  if (!isRecord(saved)) {
    return first;
  }
  const filled = Object.entries(first)
    .map(([name, value]) => [name, fillGaps(saved[name], value)] as const)
    .filter(([name, value]) => value !== saved[name]);
  return filled.length > 0 ? { ...saved, ...Object.fromEntries(filled) } : saved;
};

/** Phones hold slices of earlier versions, which lack the fields that have been added since. */
const refresh = (name: string, saved: unknown, first: unknown) => {
  if (!isRecord(saved) || !isRecord(first)) {
    throw new Error(`What was saved as "${name}" is no slice.`);
  }
  const known = homeSlices.includes(name) ? readSettings(saved) : saved;
  const slice = fillGaps({ ...first, ...known }, first) as BackEndRecord;
  switch (name) {
    case 'basket':
      return restoreBasket(slice as unknown as BasketState);
    case 'delayRepayDetails':
      // What was being loaded when the app was closed will not arrive any more.
      return {
        ...slice,
        customerTicketsLoading: false,
        lastUsedCustomerClaimAddressLoading: false,
      };
    default:
      return slice;
  }
};

/** Three of the slices that are left out here have records of their own. */
const main: RecordOptions<RootState> = {
  key: 'quv_root',
  version: 8,
  leftOut: [
    'order',
    'device',
    'easUpdate',
    'commonJourneysWidget',
    'orderHistory',
    'refunds',
    'changeovers',
    'paymentInfo',
    'settings',
  ],
  transforms: [
    enteredProfileTransform,
    accountAddressesTransform,
    identityNumbersTransform,
    bankAccountTransform,
    ...transforms,
  ],
  createMigrations: () => createMigrations(Config),
  refresh,
};

const settings: RecordOptions<SettingsState> = {
  key: 'settings',
  version: 1,
  leftOut: ['isConcentReady'],
};

const commonJourneysWidget: RecordOptions<CommonJourneysWidgetState> = {
  key: 'commonJourneysWidget',
  version: 1,
  leftOut: ['journeys', 'loading', 'error'],
  refresh: (name, entry, first) => readSetting(name, entry) ?? first,
};

/** Cards and vouchers are asked for anew in every run. */
const paymentInfo: RecordOptions<PaymentInfoState> = {
  key: 'paymentInfo',
  version: 1,
  leftOut: ['vouchers', 'savedCards', 'selectedSavedCardId', 'draftCard', 'loading', 'error'],
};

export const persistor = {
  /** The state to start with: what was saved, and the rest as it is at first. */
  restore: (): RootState => {
    const state = restore(main, rootReducer(undefined, { type: 'restore' }));
    return {
      ...state,
      order: restoreOpenOrder(state),
      settings: restore(settings, state.settings),
      commonJourneysWidget: restore(commonJourneysWidget, state.commonJourneysWidget),
      paymentInfo: restore(paymentInfo, state.paymentInfo),
    };
  },

  /** Saves what changes from now on. */
  follow: ({ getState, subscribe }: AppStore) => {
    const state = getState();
    const saveMain = createSaver(main, state);
    const saveSettings = createSaver(settings, state.settings);
    const saveCommonJourneys = createSaver(commonJourneysWidget, state.commonJourneysWidget);
    const savePaymentInfo = createSaver(paymentInfo, state.paymentInfo);
    let isWaiting = false;

    const save = () => {
      isWaiting = false;
      const changed = getState();
      saveMain(changed);
      saveSettings(changed.settings);
      saveCommonJourneys(changed.commonJourneysWidget);
      savePaymentInfo(changed.paymentInfo);
    };
    // Changes often come several at a time.
    subscribe(() => {
      if (!isWaiting) {
        isWaiting = true;
        setTimeout(save);
      }
    });
  },
};
