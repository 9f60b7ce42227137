import {
  type ComponentType,
  type Context,
  createContext,
  type PropsWithChildren,
  useContext,
} from 'react';
import { StyleSheet, View } from 'react-native';

/** What the phone's notches and bars cover at each edge of the screen. */
export interface Insets {
  readonly top: number;
  readonly bottom: number;
  readonly left: number;
  readonly right: number;
}
export type Edge = keyof Insets;

/** Stands around all that asks for the insets. */
export type SafeAreaProvider = ComponentType<PropsWithChildren>;
export type SafeAreaInsetsContext = Context<Insets | null>;
export type UseSafeAreaInsets = () => Insets;

/** A browser keeps the whole page clear of them. */
const none: Insets = { top: 0, bottom: 0, left: 0, right: 0 };

export const SafeAreaProvider: SafeAreaProvider = ({ children }) => (
  <View style={styles.page}>{children}</View>
);

export const SafeAreaInsetsContext: SafeAreaInsetsContext = createContext<Insets | null>(none);

export const useSafeAreaInsets: UseSafeAreaInsets = () => useContext(SafeAreaInsetsContext) ?? none;

const styles = StyleSheet.create({ page: { flex: 1 } });
