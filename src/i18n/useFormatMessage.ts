import { useContext } from 'react';
import { DictionaryContext } from './DictionaryProvider';

/** `formatMessage(id, values?, fallback?)`, the same function on every draw. */
export const useFormatMessage = () => useContext(DictionaryContext);
