/*
 * Lists the text tables of the Kelvora tenant, which needs no rewording because the shared texts
 * that name a brand already say Kelvora.
 */
import type { Dictionary } from '../dictionary';
import { ownBrandMessages } from './brand';

/**
 * 'homeScreen.sr.welcome' is also in ownBrandMessages with other words, so the order of these two
 * entries matters.
 */
export const tables: readonly Dictionary[] = [
  { 'homeScreen.sr.welcome': 'Welcome to the kelvora norvella app' },
  ownBrandMessages('Kelvora'),
];
