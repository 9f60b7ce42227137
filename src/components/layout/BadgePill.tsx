import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

export type BadgeProps = {
  label?: string;
  /** The minimum height and width. */
  size?: number;
  fontSize?: number;
  marginLeft?: number;
  marginTop?: number;
  style?: StyleProp<ViewStyle>;
};

export const BadgePill = ({
  label = '',
  size = 20,
  fontSize = size,
  marginLeft = 0,
  marginTop = 0,
  backgroundColor,
  color,
  style,
}: BadgeProps & { backgroundColor: string; color: string }) => (
  <Pill
    $size={size}
    $marginLeft={marginLeft}
    $marginTop={marginTop}
    $color={backgroundColor}
    style={style}
  >
    <Label $color={color} $size={fontSize}>
      {label}
    </Label>
  </Pill>
);

const Pill = styled.View<{
  $size: number;
  $marginLeft: number;
  $marginTop: number;
  $color: string;
}>(({ $size, $marginLeft, $marginTop, $color }) => ({
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  minWidth: $size,
  minHeight: $size,
  marginLeft: $marginLeft,
  marginTop: $marginTop,
  paddingHorizontal: $size / 4,
  borderRadius: $size / 2,
  backgroundColor: $color,
}));

const Label = styled(BaseText)<{ $color: string; $size: number }>(({ $color, $size }) => ({
  marginTop: -1,
  color: $color,
  fontSize: $size,
  fontWeight: 700,
}));
