import { useEffect, useReducer } from 'react';

const MINUTE = 60_000;

/** For what depends on the present time; it goes on changing while no new answer comes. */
export const useRedrawAfterAMinute = () => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setTimeout(redraw, MINUTE);
    return () => clearTimeout(timer);
  });
};
