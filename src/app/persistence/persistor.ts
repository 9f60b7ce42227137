import { Config } from '@/config/Config';
import type { CommonJourneysWidgetState } from '@/features/commonJourneys/commonJourneysWidgetSlice';
import type { DelayRepayDetailsState } from '@/features/delayRepay/delayRepayDetailsSlice';
import type { BasketState } from '@/features/order/basketSlice';
import { restoreBasket, restoreOpenOrder } from '@/features/order/restoredBasket';
import type { PaymentInfoState } from '@/features/payment/paymentInfoSlice';
import type { SettingsState } from '@/services/settings/settingsSlice';
import type { AppStore, RootState } from '@/store/state';
import { rootReducer } from '../rootReducer';
import { accountAddressesTransform } from './accountAddressesTransform';
import { transforms } from './dateTransform';
import { enteredProfileTransform } from './enteredProfileTransform';
import { createMigrations, type SavedRecord } from './migrations';
import { createSaver, type RecordOptions, restore } from './persisted';

/** What was being loaded when the app was closed will not arrive any more. */
const endLoading = (record: SavedRecord): SavedRecord => {
  const claims = record.delayRepayDetails as DelayRepayDetailsState | undefined;
  return claims
    ? {
        ...record,
        delayRepayDetails: {
          ...claims,
          customerTicketsLoading: false,
          lastUsedCustomerClaimAddressLoading: false,
        },
      }
    : record;
};

const refresh = (record: SavedRecord): SavedRecord => {
  const basket = record.basket as BasketState | undefined;
  return { ...endLoading(record), ...(basket && { basket: restoreBasket(basket) }) };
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
  transforms: [enteredProfileTransform, accountAddressesTransform, ...transforms],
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
