import { shallowEqual, useSelector } from '@/store/hooks';
import { getSession } from './sessionSlice';

/** Renders again only when a field of the session changes. */
export const useSession = () => useSelector(getSession, shallowEqual);
