import type { AppDispatch, AppStore, RootState } from '@/store/state';

let connected: AppStore | undefined;

const connectedStore = () => {
  if (!connected) {
    throw new Error('The store was used before it was made.');
  }
  return connected;
};

/** Called once, when the store is created. */
export const connectStore = (made: AppStore) => {
  connected = made;
};

/** The store for code outside components, which use the hooks instead. */
export const store = {
  getState: (): RootState => connectedStore().getState(),
  subscribe: (listener: () => void) => connectedStore().subscribe(listener),
};

export const dispatch = ((action: Parameters<AppDispatch>[0]) =>
  connectedStore().dispatch(action)) as AppDispatch;
