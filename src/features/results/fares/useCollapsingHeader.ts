import { useMemo, useRef } from 'react';
import { Animated } from 'react-native';
import { useFontScale } from '@/components/text/useFontScale';

const TITLE_HEIGHT = 60;
/** What stays in place: the lower part of the header. */
const LOWER_HEIGHT = 40;
/** How far the list moves before the title begins to go. */
const SLACK = 60;

/** A screen's header whose title makes room for the list below once that is scrolled. */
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
        // The phones' own driver does not animate heights.
        useNativeDriver: false,
      }),
      expand: () => offset.setValue(0),
    };
  }, [offset, fontScale]);
};
