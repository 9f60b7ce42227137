import { persistor } from './persistence/persistor';
import { createAppStore } from './store';

/** The one store of the running app; code outside views reaches it through `@/store/handle`. */
export const appStore = createAppStore(persistor.restore());
persistor.follow(appStore);
