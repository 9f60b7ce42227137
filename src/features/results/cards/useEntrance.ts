import { useLayoutEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { NUM_JOURNEYS_PER_SCREEN } from '@/config/journeyPlanner';
import type { Service } from '@/model/journeyPlan/Service';
import { useNativeDriver } from '@/platform/animation';

const START = -30;
const DELAY_MS = 75;
const DURATION_MS = 200;
const easing = Easing.elastic(1.1);

/**
 * Slides the first cards in one after the other. Cards further down appear immediately, as nobody
 * should wait for them after scrolling.
 */
export const useEntrance = (service: Service, index: number) => {
  const isOnFirstScreen = index < NUM_JOURNEYS_PER_SCREEN;
  const offset = useRef(new Animated.Value(isOnFirstScreen ? START : 0)).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new service comes in again
  useLayoutEffect(() => {
    if (!isOnFirstScreen) {
      offset.setValue(0);
      return;
    }
    offset.setValue(START);
    const entrance = Animated.timing(offset, {
      toValue: 0,
      delay: index * DELAY_MS,
      duration: DURATION_MS,
      easing,
      useNativeDriver,
    });
    const deferral = setTimeout(() => entrance.start(), 1);
    return () => {
      clearTimeout(deferral);
      entrance.stop();
    };
  }, [service, index, isOnFirstScreen, offset]);

  const opacity = offset.interpolate({ inputRange: [START, 0], outputRange: [0, 1] });
  return { opacity, transform: [{ translateY: offset }] };
};
