/*
 * Passes the library's provider, context and hook on unchanged, typed so that they must fit the
 * browser's versions.
 */
import * as library from 'react-native-safe-area-context';
import type * as browser from './safeArea';

export const SafeAreaProvider: browser.SafeAreaProvider = library.SafeAreaProvider;
export const SafeAreaInsetsContext: browser.SafeAreaInsetsContext = library.SafeAreaInsetsContext;
export const useSafeAreaInsets: browser.UseSafeAreaInsets = library.useSafeAreaInsets;
