/*
 * Derives the store's types from the reducer and the store factory. The imports are type-only and
 * vanish at run time, so they cannot close an import cycle.
 */
import type { rootReducer } from '@/app/rootReducer';
import type { createAppStore } from '@/app/store';

export type RootState = ReturnType<typeof rootReducer>;
export type AppStore = ReturnType<typeof createAppStore>;
export type AppDispatch = AppStore['dispatch'];
