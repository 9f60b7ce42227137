import type { ComponentType } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

export interface WalletButtonViewProps {
  /** Called when the customer presses it. The pictures of Google Pay cannot be pressed. */
  readonly onUpdate?: () => void;
  readonly style?: StyleProp<ViewStyle>;
}

type WalletButtonView = ComponentType<WalletButtonViewProps>;

/** The buttons that the wallets draw; a phone has those of its own wallet only. */
export interface WalletButtonViews {
  readonly ApplePayDarkButton?: WalletButtonView;
  readonly ApplePayLightButton?: WalletButtonView;
  readonly GooglePayButtonImage?: WalletButtonView;
  readonly GooglePayLightButtonImage?: WalletButtonView;
}

const styles = StyleSheet.create({
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  dark: { backgroundColor: '#000000' },
  light: { backgroundColor: '#ffffff' },
  text: { fontSize: 18, fontWeight: '500' },
  textOnDark: { color: '#ffffff' },
  textOnLight: { color: '#000000' },
});

const Face = ({ name, isDark }: { name: string; isDark: boolean }) => (
  <View style={[styles.face, isDark ? styles.dark : styles.light]}>
    <Text style={[styles.text, isDark ? styles.textOnDark : styles.textOnLight]}>{name}</Text>
  </View>
);

const createButton =
  (name: string, isDark: boolean): WalletButtonView =>
  ({ onUpdate, style }) => (
    <Pressable role="button" onPress={onUpdate} style={style}>
      <Face name={name} isDark={isDark} />
    </Pressable>
  );

const createPicture =
  (name: string, isDark: boolean): WalletButtonView =>
  ({ style }) => (
    <View style={style}>
      <Face name={name} isDark={isDark} />
    </View>
  );

export const walletButtonViews: WalletButtonViews = {
  ApplePayDarkButton: createButton('Apple Pay', true),
  ApplePayLightButton: createButton('Apple Pay', false),
  GooglePayButtonImage: createPicture('Google Pay', true),
  GooglePayLightButtonImage: createPicture('Google Pay', false),
};
