import { isAndroid, isIOS } from './system';

/** Phones move elements on their own thread; a browser has no such driver and would complain. */
export const useNativeDriver = isAndroid() || isIOS();
