/*
 * Scrolls a `ScrollView` step by step during a drag. The scroll view needs `scrollProps`; a drag
 * then calls `start` once, `scrollNear` for each new finger position and `stop` at the end. The
 * handlers and the timer share one mutable `place`, so following the scroll position causes no
 * render.
 */
import { useEffect, useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

const EDGE = 70;
const STEP = 8;
const STEP_MS = 16;

/** Scrolls a list while something is dragged near its upper or lower edge. */
export const useEdgeScroll = () => {
  const scrollView = useRef<ScrollView>(null);
  const place = useRef({ now: 0, atStart: 0, top: 0, height: 0, content: 0 }).current;
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useEffect(() => () => clearInterval(timer.current), []);

  const scrollBy = (step: number) => {
    // With content 1000, height 600 and `now` 396, a step of 8 ends at 400, and the next one moves
    // nothing and returns false. Content shorter than the view gives 0.
    const last = Math.max(place.content - place.height, 0);
    const y = Math.min(Math.max(place.now + step, 0), last);
    const isMoved = y !== place.now;
    // Set at once, because the scroll event comes later and `onScrolled` may already ask
    // `getScrolled` for the new distance.
    place.now = y;
    scrollView.current?.scrollTo({ y, animated: false });
    return isMoved;
  };

  return {
    start: () => {
      place.atStart = place.now;
      scrollView.current?.getNativeScrollRef()?.measureInWindow((_x, y) => {
        place.top = y;
      });
    },
    stop,
    /** How far the list has scrolled since `start`. */
    getScrolled: () => place.now - place.atStart,
    /** Calls `onScrolled` after each step. */
    scrollNear: (pageY: number, onScrolled: () => void) => {
      // Each finger position replaces the former interval, so at most one runs, and leaving the
      // edge ends the scrolling.
      stop();
      const isAbove = pageY < place.top + EDGE;
      if (isAbove || pageY > place.top + place.height - EDGE) {
        timer.current = setInterval(() => {
          if (scrollBy(isAbove ? -STEP : STEP)) {
            onScrolled();
          } else {
            stop();
          }
        }, STEP_MS);
      }
    },
    scrollProps: {
      ref: scrollView,
      scrollEventThrottle: STEP_MS,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        place.now = nativeEvent.contentOffset.y;
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        place.height = nativeEvent.layout.height;
      },
      onContentSizeChange: (_width: number, height: number) => {
        place.content = height;
      },
    },
  };
};
