import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback } from 'react';
import type { HostInstance } from 'react-native';
import { focusScreenReader, isTyping } from '@/platform/screenReader';

/** Moves the screen reader to a component, usually the screen's header, when the screen opens. */
export const useOnLoadFocus = (ref: RefObject<HostInstance | null>, delay = 200) => {
  useFocusEffect(
    useCallback(() => {
      setTimeout(() => {
        if (ref.current && !isTyping()) focusScreenReader(ref.current);
      }, delay);
    }, [ref, delay]),
  );
};
