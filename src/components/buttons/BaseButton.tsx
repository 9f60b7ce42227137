import {
  type ComponentPropsWithRef,
  type ComponentType,
  isValidElement,
  type ReactNode,
} from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { isAndroid, isIOS } from '@/platform/system';
import { styled } from '@/theme/styled';

/** An icon of the theme, or any component that takes a colour and a size. */
export type ButtonIcon = ComponentType<{ color?: string; width?: number; height?: number }>;

type PressableProps = ComponentPropsWithRef<typeof Pressable>;
export type BaseButtonProps = Omit<PressableProps, 'children' | 'disabled' | 'style'> & {
  /** A text gets the label's style; an element is rendered as it is. */
  children?: ReactNode | ((pressed: boolean) => ReactNode);
  /**
   * Leave it out when the button is only the visible part of something else that can be pressed.
   */
  onPress?: PressableProps['onPress'];
  style?: ComponentPropsWithRef<typeof View>['style'];
  alignItems?: 'flex-start' | 'center' | 'flex-end';
  disabled?: boolean;
  /** Shows a spinner but still takes presses: set `disabled` as well to refuse them. */
  loading?: boolean;
  backgroundColor?: string;
  backgroundColorPressed?: string;
  backgroundColorDisabled?: string;
  borderColor?: string;
  borderColorDisabled?: string;
  borderWidth?: number;
  borderRadius?: number;
  /** Without side borders the button has no background until it is pressed. */
  showSideBorders?: boolean;
  showBottomBorder?: boolean;
  fullWidth?: boolean;
  labelFontSize?: number;
  labelFontWeight?: 400 | 500 | 600 | 700;
  labelColor?: string;
  labelColorDisabled?: string;
  spaceBetween?: boolean;
  /** The paddings include the border's width. */
  paddingHorizontal?: number;
  paddingVertical?: number;
  /** A minimum: a long or large text makes the button higher. */
  height?: number;
  iconSize?: number;
  icon?: ButtonIcon;
  iconEnd?: ButtonIcon;
  testId?: string;
};

/** The base of the other buttons; it has no colours of its own. */
export const BaseButton = ({
  children,
  onPress,
  style,
  alignItems = 'center',
  disabled = false,
  loading = false,
  backgroundColor,
  backgroundColorPressed,
  backgroundColorDisabled,
  borderColor,
  borderColorDisabled,
  borderWidth = 0,
  borderRadius = 6,
  showSideBorders = true,
  showBottomBorder = true,
  fullWidth = false,
  labelFontSize = 18,
  labelFontWeight = 600,
  labelColor,
  labelColorDisabled,
  spaceBetween = false,
  paddingHorizontal = 15,
  paddingVertical = 10,
  height = 44,
  iconSize = 24,
  icon: Icon,
  iconEnd: IconEnd,
  testId,
  ...others
}: BaseButtonProps) => {
  const color = disabled ? (labelColorDisabled ?? labelColor) : labelColor;
  const iconProps = { color, width: iconSize, height: iconSize };
  const fillAtRest = showSideBorders ? backgroundColor : undefined;

  const renderLabel = (label: ReactNode) =>
    isValidElement(label) || label == null ? (
      label
    ) : (
      <Label $color={color} $size={labelFontSize} $weight={labelFontWeight}>
        {label}
      </Label>
    );

  const renderBody = (pressed: boolean) => (
    <Body
      $alignItems={alignItems}
      $fill={disabled ? backgroundColorDisabled : pressed ? backgroundColorPressed : fillAtRest}
      $borderColor={(disabled && borderColorDisabled) || borderColor}
      $borderWidth={borderWidth}
      $sideBorderWidth={showSideBorders ? borderWidth : 0}
      $bottomBorderWidth={showBottomBorder ? borderWidth : 0}
      $borderRadius={borderRadius}
      $paddingHorizontal={paddingHorizontal - borderWidth}
      $paddingVertical={paddingVertical - borderWidth}
      $height={height}
      $dimmed={pressed}
    >
      <Content $spaceBetween={spaceBetween} $hidden={loading}>
        {Icon && <Icon {...iconProps} />}
        {renderLabel(typeof children === 'function' ? children(pressed) : children)}
        {IconEnd && <IconEnd {...iconProps} />}
      </Content>
      {loading && (
        <ActivityIndicator size="small" color={color} style={styles.spinner} aria-hidden />
      )}
    </Body>
  );

  const outerStyle = [{ borderRadius }, fullWidth && styles.fullWidth, style];
  if (!onPress) {
    return (
      // In a browser the role would nest one button inside another.
      <View
        accessibilityRole={isIOS() || isAndroid() ? 'button' : undefined}
        {...(others as ComponentPropsWithRef<typeof View>)}
        style={outerStyle}
      >
        {renderBody(false)}
      </View>
    );
  }
  return (
    // `role` comes after the caller's props, so that screen readers always announce a button.
    <Pressable
      {...others}
      role="button"
      aria-busy={loading}
      disabled={disabled}
      onPress={disabled ? undefined : onPress}
      testID={testId ?? others.testID}
      style={outerStyle}
    >
      {({ pressed }) => renderBody(pressed)}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  spinner: { position: 'absolute' },
});

const Body = styled.View<{
  $alignItems: ViewStyle['alignItems'];
  $fill?: string;
  $borderColor?: string;
  $borderWidth: number;
  $sideBorderWidth: number;
  $bottomBorderWidth: number;
  $borderRadius: number;
  $paddingHorizontal: number;
  $paddingVertical: number;
  $height: number;
  $dimmed: boolean;
}>((props) => ({
  alignItems: props.$alignItems,
  justifyContent: 'center',
  backgroundColor: props.$fill ?? 'transparent',
  borderColor: props.$borderColor,
  borderTopWidth: props.$borderWidth,
  borderLeftWidth: props.$sideBorderWidth,
  borderRightWidth: props.$sideBorderWidth,
  borderBottomWidth: props.$bottomBorderWidth,
  borderRadius: props.$borderRadius,
  paddingHorizontal: props.$paddingHorizontal,
  paddingVertical: props.$paddingVertical,
  minHeight: props.$height,
  opacity: props.$dimmed ? 0.7 : 1,
}));

const Content = styled.View<{ $spaceBetween: boolean; $hidden: boolean }>(
  ({ $spaceBetween, $hidden }) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: $spaceBetween ? 'space-between' : 'center',
    width: $spaceBetween ? '100%' : undefined,
    maxWidth: '100%',
    gap: 10,
    opacity: $hidden ? 0 : 1,
  }),
);

const Label = styled(BaseText)<{ $color?: string; $size: number; $weight: 400 | 500 | 600 | 700 }>(
  ({ $color, $size, $weight }) => ({
    flexShrink: 1,
    color: $color,
    fontSize: $size,
    fontWeight: $weight,
    textAlign: 'center',
  }),
);
