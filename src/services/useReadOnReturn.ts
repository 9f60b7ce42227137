import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';

/** Reads again when the screen comes back to the front. */
export const useReadOnReturn = (read: () => unknown) => {
  const wasAway = useRef(false);
  const readAgain = useEffectEvent(() => {
    if (wasAway.current) {
      read();
    }
  });
  useFocusEffect(
    useCallback(() => {
      readAgain();
      return () => {
        wasAway.current = true;
      };
    }, []),
  );
};
