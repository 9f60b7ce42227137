import { useCallback, useEffect, useRef } from 'react';

/** Returns a function that tells whether this very screen is still there, be it below another. */
export const useIsOpen = () => {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
};
