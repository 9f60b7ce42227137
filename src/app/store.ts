import { configureStore } from '@reduxjs/toolkit';
import { Config } from '@/config/Config';
import type { DelayRepayDetailsState } from '@/features/delayRepay/delayRepayDetailsSlice';
import type { BasketState } from '@/features/order/basketSlice';
import { restoreBasket } from '@/features/order/restoredBasket';
import { connectStore } from '@/store/handle';
import { transforms } from './persistence/dateTransform';
import { migrations, type SavedRecord } from './persistence/migrations';
import { persisted } from './persistence/persisted';
import { rootReducer } from './rootReducer';
import { createCommonJourneysWidgetAutoRefreshMiddleware } from './storeStages/commonJourneysWidgetAutoRefresh';
import { createDelayRepayDetailsAutoAddressFetchMiddleware } from './storeStages/delayRepayAddressReset';

const isDevelopment = Config.environmentType === 'DEV';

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

const persistedRootReducer = persisted(
  {
    key: 'quv_root',
    version: 8,
    leftOut: [
      'order',
      'easUpdate',
      'commonJourneysWidget',
      'orderHistory',
      'refunds',
      'changeovers',
      'paymentInfo',
      'settings',
    ],
    transforms,
    migrations,
    refresh,
  },
  rootReducer,
);

/** Makes the store and hands it to the code outside views; `persistStore` then restores what was saved. */
export const createAppStore = () => {
  const store = configureStore({
    reducer: persistedRootReducer,
    devTools: isDevelopment,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false, immutableCheck: isDevelopment }).concat(
        createCommonJourneysWidgetAutoRefreshMiddleware(),
        createDelayRepayDetailsAutoAddressFetchMiddleware(),
      ),
  });
  connectStore(store);
  return store;
};

export type AppStore = ReturnType<typeof createAppStore>;
export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = AppStore['dispatch'];
