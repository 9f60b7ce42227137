import { useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { NUM_JOURNEYS_PER_SCREEN } from '@/config/journeyPlanner';
import { useNativeDriver } from '@/platform/animation';

const START = -30;
const DELAY_MS = 75;
const DURATION_MS = 200;
const easing = Easing.elastic(1.1);

/**
 * Slides the first cards in one after the other. Cards further down appear immediately, as nobody
 * should wait for them after scrolling. A card comes in once, however often its service is updated.
 */
export const useEntrance = (index: number) => {
  const [delay] = useState(index < NUM_JOURNEYS_PER_SCREEN ? index * DELAY_MS : undefined);
  const [offset] = useState(() => new Animated.Value(delay === undefined ? 0 : START));

  useLayoutEffect(() => {
    if (delay === undefined) {
      return;
    }
    const entrance = Animated.timing(offset, {
      toValue: 0,
      delay,
      duration: DURATION_MS,
      easing,
      useNativeDriver,
    });
    const deferral = setTimeout(() => entrance.start(), 1);
    return () => {
      clearTimeout(deferral);
      entrance.stop();
    };
  }, [delay, offset]);

  const opacity = offset.interpolate({ inputRange: [START, 0], outputRange: [0, 1] });
  return { opacity, transform: [{ translateY: offset }] };
};
