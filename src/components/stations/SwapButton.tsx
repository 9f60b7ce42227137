/*
 * Draws a square button that turns its icon and calls `onPress` at each press. The direction
 * depends only on the button's own `isTurned` state, not on what the parent does with the press.
 */
import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getSizeWithFontScaleApplied } from '@/components/text/screenScale';
import { useNativeDriver } from '@/platform/animation';
import { SwapNoBg } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const TURN_MS = 600;
/** The font scale from which the button grows. */
const LARGE_FONT = 2;

interface SwapButtonProps {
  label: string;
  onPress: () => void;
}

/** Over the right end of two stations, between them. Its icon turns half a circle, back and forth. */
export const SwapButton = ({ label, onPress }: SwapButtonProps) => {
  const { white } = useTheme().semantic.icon;
  const [isTurned, setIsTurned] = useState(false);
  // The initializer runs once, so one animated value lasts through all renders; a new one at each
  // render would lose the running turn. It starts at 1, which is 180 degrees and goes with
  // `isTurned` being false.
  const [rotation] = useState(() => new Animated.Value(1));
  const iconSize = getSizeWithFontScaleApplied(27, LARGE_FONT);

  const animateSwap = () => {
    setIsTurned(!isTurned);
    // `isTurned` still has its value from before the press here, despite the setter above. The
    // first press therefore aims at 0 and turns the icon from 180 to 0 degrees; the second aims at
    // 1 and turns it back.
    Animated.timing(rotation, {
      toValue: isTurned ? 1 : 0,
      duration: TURN_MS,
      easing: Easing.bounce,
      useNativeDriver,
    }).start();
  };
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <Square
      role="button"
      aria-label={label}
      hitSlop={6}
      onPress={() => {
        animateSwap();
        onPress();
      }}
      $size={getSizeWithFontScaleApplied(38, LARGE_FONT)}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <SwapNoBg width={iconSize} height={iconSize} color={white} />
      </Animated.View>
    </Square>
  );
};

/**
 * `top` puts the upper edge at half the container's height, and the negative margin lifts the
 * button by half its own size: at 38, by 19. Its centre thus stays in the middle when it grows.
 */
const Square = styled.Pressable<{ $size: number }>(({ theme, $size }) => ({
  position: 'absolute',
  top: '50%',
  right: theme.margins.sm2,
  alignItems: 'center',
  justifyContent: 'center',
  width: $size,
  height: $size,
  marginTop: -$size / 2,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.primary,
}));
