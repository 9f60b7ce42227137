import { configureStore } from '@reduxjs/toolkit';
import { Config } from '@/config/Config';
import { connectStore } from '@/store/handle';
import type { RootState } from '@/store/state';
import { rootReducer } from './rootReducer';
import { createAskedInMiddleware } from './storeStages/askedIn';
import { createCommonJourneysWidgetAutoRefreshMiddleware } from './storeStages/commonJourneysWidgetAutoRefresh';
import { createDelayRepayDetailsAutoAddressFetchMiddleware } from './storeStages/delayRepayAddressReset';
import { createRecentStationsResetMiddleware } from './storeStages/recentStationsReset';

const isDevelopment = Config.environmentType === 'DEV';

/** Makes the store and hands it to the code outside views. */
export const createAppStore = (preloadedState?: RootState) => {
  const store = configureStore({
    reducer: rootReducer,
    preloadedState,
    devTools: isDevelopment,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false, immutableCheck: isDevelopment }).concat(
        createAskedInMiddleware(),
        createCommonJourneysWidgetAutoRefreshMiddleware(),
        createDelayRepayDetailsAutoAddressFetchMiddleware(),
        createRecentStationsResetMiddleware(),
      ),
  });
  connectStore(store);
  return store;
};
