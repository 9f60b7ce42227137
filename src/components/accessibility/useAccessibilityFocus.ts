import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { whenIdle } from '@/platform/idle';
import { focusScreenReader } from '@/platform/screenReader';

/**
 * Returns the screen reader to the control that opened a modal: attach `ref` to the control and
 * call `setFocus` after the modal has closed.
 */
export const useAccessibilityFocus = (delay = 200) => {
  const ref = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const setFocus = useCallback(() => {
    whenIdle(() => {
      const element = ref.current;
      if (!element) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => focusScreenReader(element), delay);
    });
  }, [delay]);

  return { ref, setFocus };
};
