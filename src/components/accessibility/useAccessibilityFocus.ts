import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { whenIdle } from '@/platform/idle';
import { focusScreenReader } from '@/platform/screenReader';

/**
 * For the control that opens a modal: it takes `ref`, and `setFocus` moves the screen reader back
 * to it when the modal has closed.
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
