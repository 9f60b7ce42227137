/*
 * Binds the react-redux hooks to this store's types, so that components need not annotate state or
 * dispatch themselves.
 */
import {
  shallowEqual,
  useDispatch as useReduxDispatch,
  useSelector as useReduxSelector,
} from 'react-redux';
import type { AppDispatch, RootState } from '@/store/state';

export const useDispatch = useReduxDispatch.withTypes<AppDispatch>();
export const useSelector = useReduxSelector.withTypes<RootState>();
export { shallowEqual };
