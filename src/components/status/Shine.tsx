import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { styled } from '@/theme/styled';

const SHINE_MS = 1200;
/** The opacity of each part of the shine, strongest in the middle. */
const SHINE_STRENGTHS = [0.1, 0.2, 0.35, 0.5, 0.35, 0.2, 0.1];
const SHINE_WIDTH = 20 * SHINE_STRENGTHS.length;

/** A light band that sweeps over a placeholder, which has to hide what overflows. */
export const Shine = () => {
  const { width } = useWindowDimensions();
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const shining = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: SHINE_MS,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver,
      }),
    );
    shining.start();
    return () => shining.stop();
  }, [progress]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-SHINE_WIDTH, width],
  });
  return (
    <Band style={{ transform: [{ translateX }] }}>
      {SHINE_STRENGTHS.map((opacity, part) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change
        <BandPart key={part} style={{ opacity }} />
      ))}
    </Band>
  );
};

const Band = styled(Animated.View)({
  ...StyleSheet.absoluteFill,
  flexDirection: 'row',
  width: SHINE_WIDTH,
});

const BandPart = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.disabled,
}));
