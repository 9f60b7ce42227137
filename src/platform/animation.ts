import { isAndroid, isIOS } from './system';

/** Phones animate on their own thread. Browsers have no native driver and would log a warning. */
export const useNativeDriver = isAndroid() || isIOS();
