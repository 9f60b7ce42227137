import { persistStore } from 'redux-persist';
import { createAppStore } from './store';

/** The one store of the running app; code outside views reaches it through `@/store/handle`. */
export const appStore = createAppStore();

/** Tells when everything saved has been restored. */
export const persistor = persistStore(appStore);
