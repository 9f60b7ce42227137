import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { SwapNoBg } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { CommonJourney } from '../CommonJourney';

interface SwapButtonProps {
  journey: CommonJourney;
  onPress: () => void;
}

/** Its icon makes half a turn whenever it appears, as a swapped journey appears anew. */
export const SwapButton = ({ journey: { from, to, swapped }, onPress }: SwapButtonProps) => {
  const { white } = useTheme().semantic.icon;
  const [start] = useState(swapped ? '180deg' : '-180deg');
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(turn, {
      toValue: 1,
      duration: 600,
      easing: Easing.bounce,
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: [start, '0deg'] });

  return (
    <Square
      role="button"
      aria-label={useFormatMessage()('commonJourneyItem.sr.swap', {
        origin: from.name,
        destination: to.name,
      })}
      hitSlop={10}
      onPress={onPress}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <SwapNoBg width={22} height={22} color={white} />
      </Animated.View>
    </Square>
  );
};

const Square = styled.Pressable(({ theme }) => ({
  width: 30,
  height: 30,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.primary,
}));
