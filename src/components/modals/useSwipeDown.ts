import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useNativeDriver } from '@/platform/animation';

/** Distances in layout units: from `START` on a touch is a swipe, from `CLOSE` on it closes. */
const START = 10;
const CLOSE = 80;
/** Layout units per millisecond: a swipe this fast closes at any distance. */
const FLICK = 0.5;

/**
 * Lets the customer drag a component down and calls `onSwipe` when that was far or fast enough.
 * Returns the distance dragged and the touch handlers; the component springs back unless it is
 * closing.
 */
export const useSwipeDown = (isVisible: boolean, onSwipe?: () => void) => {
  const latest = useRef({ isVisible, onSwipe });
  useLayoutEffect(() => {
    latest.current = { isVisible, onSwipe };
  });

  const [drag] = useState(() => new Animated.Value(0));
  const [handlers] = useState(() => {
    const springBack = () => {
      if (!latest.current.isVisible) return;
      Animated.spring(drag, { toValue: 0, bounciness: 0, useNativeDriver }).start();
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        !!latest.current.onSwipe && dy > START && dy > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => drag.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        if (dy > CLOSE || vy > FLICK) latest.current.onSwipe?.();
        // Wait for the next render, which shows whether the caller closes.
        requestAnimationFrame(springBack);
      },
      onPanResponderTerminate: springBack,
    }).panHandlers;
  });

  return [drag, handlers] as const;
};
