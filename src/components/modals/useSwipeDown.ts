import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useNativeDriver } from '@/platform/animation';

/** Layout units that a finger moves before a touch counts as a swipe, and before it closes. */
const START = 10;
const CLOSE = 80;
/** Layout units per millisecond: a quick flick closes, however short. */
const FLICK = 0.5;

/**
 * Lets a finger pull an element down. Far or fast enough, that runs `onSwipe`; the element springs
 * back unless it is going away then. Answers how far it is pulled and the element's handlers.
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
        // Whether the caller closes is known once it has been drawn again.
        requestAnimationFrame(springBack);
      },
      onPanResponderTerminate: springBack,
    }).panHandlers;
  });

  return [drag, handlers] as const;
};
