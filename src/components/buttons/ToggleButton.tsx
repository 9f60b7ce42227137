import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { styled } from '@/theme/styled';

type ToggleButtonProps = {
  onToggle?: (isRight: boolean) => void;
  /** The side selected at first: false for left, true for right. */
  value?: boolean;
  labelLeft?: string;
  labelRight?: string;
  /** What a screen reader says in place of the labels: a message id or a plain text. */
  accessibilityLabelLeftKey?: string;
  accessibilityLabelRightKey?: string;
  marginHorizontal?: number;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

const SLIDE_MS = 250;

export const ToggleButton = ({
  onToggle,
  value = false,
  labelLeft,
  labelRight,
  accessibilityLabelLeftKey,
  accessibilityLabelRightKey,
  marginHorizontal = 15,
  width,
  height = 35,
  style,
}: ToggleButtonProps) => {
  const formatMessage = useFormatMessage();
  const window = useWindowDimensions();
  const [isRight, setIsRight] = useState(value);
  const position = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    Animated.timing(position, {
      toValue: isRight ? 1 : 0,
      duration: SLIDE_MS,
      easing: Easing.circle,
      useNativeDriver,
    }).start();
  }, [isRight, position]);

  const half = (width ?? window.width) / 2 - marginHorizontal;
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [2, half - 2] });

  // A label may be passed as a key too: `formatMessage` returns an id that has no text as it is.
  const nameOf = (key: string | undefined, defaultKey: MessageId, active: boolean) =>
    key
      ? `${formatMessage(asMessageId(key))}, ${formatMessage('toggleButton.status.sr', { active })}`
      : formatMessage(defaultKey, { active });

  const halves = [
    {
      side: false,
      label: labelLeft || formatMessage('toggleButton.defaultLeftLabel'),
      name: nameOf(
        accessibilityLabelLeftKey || labelLeft,
        'toggleButton.defaultLeftLabel.sr',
        !isRight,
      ),
    },
    {
      side: true,
      label: labelRight || formatMessage('toggleButton.defaultRightLabel'),
      name: nameOf(
        accessibilityLabelRightKey || labelRight,
        'toggleButton.defaultRightLabel.sr',
        isRight,
      ),
    },
  ];

  return (
    <Outer style={style}>
      <Track $width={2 * half} $height={height}>
        <Thumb $width={half} $height={height} style={{ transform: [{ translateX }] }} />
        {halves.map(({ side, label, name }) => (
          <Half
            key={String(side)}
            accessibilityRole="button"
            accessibilityLabel={name}
            onPress={() => {
              onToggle?.(side);
              setIsRight(side);
            }}
          >
            <Label $selected={side === isRight}>{label}</Label>
          </Half>
        ))}
      </Track>
    </Outer>
  );
};

const Outer = styled.View({ alignItems: 'center' });

const Track = styled.View<{ $width: number; $height: number }>(({ theme, $width, $height }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  width: $width,
  height: $height,
  borderRadius: 8,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const Thumb = styled(Animated.View)<{ $width: number; $height: number }>(
  ({ theme, $width, $height }) => ({
    position: 'absolute',
    width: $width,
    height: $height,
    borderRadius: 8,
    borderTopWidth: 3,
    borderBottomWidth: 3,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: theme.semantic.background.picker.primary,
    backgroundColor: theme.semantic.background.component,
  }),
);

const Half = styled.Pressable({
  flex: 1,
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
});

const Label = styled.Text.attrs(() => ({
  maxFontSizeMultiplier: 1.6,
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
}))<{ $selected: boolean }>(({ theme, $selected }) => ({
  color: $selected ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontWeight: $selected ? 600 : 'normal',
}));
