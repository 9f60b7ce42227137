import { openTexts } from './storage/texts';

/** For what cannot wait: it is read while the app draws. Not encrypted. */
export const fastStore = openTexts('fast');
