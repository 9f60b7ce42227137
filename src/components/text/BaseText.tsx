import type { ComponentPropsWithRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { fontFamily } from '@/platform/fonts';

export type BaseTextProps = ComponentPropsWithRef<typeof Text>;

const { font } = StyleSheet.create({ font: { fontFamily } });

/** The app's font; the phone's font size can at most double the text. */
export const BaseText = ({ style, ...others }: BaseTextProps) => (
  <Text maxFontSizeMultiplier={2} {...others} style={[font, style]} />
);
