import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/platform/animation';

/** Animates from 0 (closed) to 1 (open). */
export const useOpenness = (isOpen: boolean, duration: number) => {
  const [openness] = useState(() => new Animated.Value(isOpen ? 1 : 0));

  useEffect(() => {
    Animated.timing(openness, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing: Easing.linear,
      useNativeDriver,
    }).start();
  }, [openness, isOpen, duration]);

  return openness;
};
