import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { styled } from '@/theme/styled';

const FADE_MS = 1000;

/** The pulsing dot in front of what leads to live information. */
export const LiveUpdates = () => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // As an interaction, which never ends, it would keep lists from drawing their further rows.
    const isInteraction = false;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE_MS, useNativeDriver, isInteraction });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return <Dot style={{ opacity }} />;
};

const Dot = styled(Animated.View)(({ theme }) => ({
  width: 12,
  height: 12,
  marginRight: theme.margins.sm,
  borderRadius: 6,
  backgroundColor: theme.semantic.text.negativeBold,
}));
