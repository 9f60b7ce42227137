import type { ComponentType, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Around everything that follows the customer's finger. A browser's gestures need no such frame. */
export type GestureRoot = ComponentType<PropsWithChildren>;

export const GestureRoot: GestureRoot = ({ children }) => (
  <View style={styles.root}>{children}</View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
