import { useMemo, useRef } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { useNativeDriver } from '@/platform/animation';

export const STRIP_HEIGHT = 40;
const EXPANSION_MS = 500;

/**
 * Collapses the header until only the strip remains, starting once the list has scrolled by
 * `slack`. It animates only transforms and opacity, which the native driver runs smoothly.
 */
export const useCollapse = (blockHeight: number, slack: number) => {
  const { width } = useWindowDimensions();
  const offset = useRef(new Animated.Value(0)).current;

  return useMemo(() => {
    const way = blockHeight - STRIP_HEIGHT;
    const along = (from: number, to: number, begin = 0) =>
      offset.interpolate({
        inputRange: [slack + begin * way, slack + way],
        outputRange: [from, to],
        extrapolate: 'clamp',
      });
    return {
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver,
      }),
      expand: () => offset.setValue(0),
      expandSlowly: () =>
        Animated.timing(offset, {
          toValue: 0,
          duration: EXPANSION_MS,
          useNativeDriver,
        }).start(),
      blockStyle: { transform: [{ translateY: along(0, -way) }] },
      headerStyle: { opacity: along(1, 0) },
      /** The strip grows to the width of the window, and then its rounded corners are filled. */
      stripStyle: { transform: [{ scaleX: along(1 - way / 4 / width, 1) }] },
      cornersStyle: { opacity: along(0, 1, 0.8) },
    };
  }, [offset, blockHeight, slack, width]);
};
