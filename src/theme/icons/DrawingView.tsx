import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { Drawing } from './drawing';

/** In pixels, or a share of the container such as "55%". */
export type Size = number | `${number}%`;

export type DrawingProps = Omit<ViewProps, 'children' | 'style'> & {
  color?: string;
  /** For the parts without a fill of their own, in place of the colour. */
  fill?: string;
  width?: Size;
  height?: Size;
  style?: StyleProp<ViewStyle & { color?: string }>;
};

/** Draws at its own size unless told, and is silent for screen readers unless it has a label. */
export const DrawingView = ({
  drawing,
  color: given,
  fill,
  width = drawing.width,
  height = drawing.height,
  style,
  ...rest
}: DrawingProps & { drawing: Drawing }) => {
  const { color = given, ...box } = StyleSheet.flatten([{ width, height }, style]);
  const isLabelled = rest['aria-label'] ?? rest.accessibilityLabel;
  const reading = isLabelled
    ? ({ accessible: true, role: 'img' } as const)
    : { 'aria-hidden': true };

  return (
    <View {...reading} {...rest} style={box}>
      <drawing.Content width="100%" height="100%" color={color} fill={fill ?? color} />
    </View>
  );
};
