/*
 * Gives components the formatting function held in `DictionaryContext`, which `useFailureText`
 * also calls.
 */
import { useContext } from 'react';
import { DictionaryContext } from './DictionaryProvider';

export const useFormatMessage = () => useContext(DictionaryContext);
