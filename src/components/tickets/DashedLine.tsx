import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type DashedLineProps = {
  axis?: 'horizontal' | 'vertical';
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  /** The style of each dash. */
  dashStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A dashed line as long as the space it gets. */
export const DashedLine = ({
  axis = 'horizontal',
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = '#000',
  dashStyle,
  style,
}: DashedLineProps) => {
  const [length, setLength] = useState(0);
  const isHorizontal = axis === 'horizontal';
  const dash = {
    width: isHorizontal ? dashLength : dashThickness,
    height: isHorizontal ? dashThickness : dashLength,
    [isHorizontal ? 'marginRight' : 'marginBottom']: dashGap,
    backgroundColor: dashColor,
  };
  const dashes = Array.from({ length: Math.ceil(length / (dashGap + dashLength)) }, (_, at) => at);

  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setLength(isHorizontal ? layout.width : layout.height)
      }
      style={[{ flexDirection: isHorizontal ? 'row' : 'column', overflow: 'hidden' }, style]}
    >
      {dashes.map((at) => (
        <View key={at} style={[dash, dashStyle]} />
      ))}
    </View>
  );
};
