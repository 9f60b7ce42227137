import { useMemo, useRef } from 'react';
import { Animated } from 'react-native';
import { useFontScale } from '@/components/text/useFontScale';

const TITLE_HEIGHT = 60;
/** The part of the header that always stays visible. */
const LOWER_HEIGHT = 40;
/** How far the list scrolls before the title starts to shrink. */
const SLACK = 60;

/** A header whose title shrinks away when the list below is scrolled. */
export const useCollapsingHeader = () => {
  const offset = useRef(new Animated.Value(0)).current;
  const { fontScale } = useFontScale();

  return useMemo(() => {
    const titleHeight = Math.round(TITLE_HEIGHT * Math.max(fontScale, 1));
    const remaining = offset.interpolate({
      inputRange: [SLACK, SLACK + titleHeight],
      outputRange: [1, 0],
      extrapolate: 'clamp',
    });
    return {
      headerHeight: titleHeight + LOWER_HEIGHT,
      titleStyle: { height: Animated.multiply(remaining, titleHeight), opacity: remaining },
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        // The native driver cannot animate heights.
        useNativeDriver: false,
      }),
      expand: () => offset.setValue(0),
    };
  }, [offset, fontScale]);
};
