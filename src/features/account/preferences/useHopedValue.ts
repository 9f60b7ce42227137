import { useRef, useState } from 'react';

/**
 * Shows a change at once, and what is stored as soon as the change has ended, well or not. `store` resolves
 * when `stored` is up to date.
 */
export const useHopedValue = <Value>(stored: Value, store: (value: Value) => unknown) => {
  const [hope, setHope] = useState<{ readonly value: Value }>();
  const changes = useRef(0);

  const change = async (value: Value) => {
    changes.current += 1;
    const own = changes.current;
    setHope({ value });
    try {
      await store(value);
    } finally {
      if (own === changes.current) {
        setHope(undefined);
      }
    }
  };

  return [hope ? hope.value : stored, change] as const;
};
