import { useEffect, useReducer } from 'react';
import { onReturnToForeground } from '@/platform/appState';

const MINUTE = 60_000;

/**
 * For what depends on the present time; it goes on changing while no new answer comes. Also redraws
 * when the customer returns to the app, as timers stand still while a phone sleeps.
 */
export const useRedrawAfterAMinute = () => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setTimeout(redraw, MINUTE);
    return () => clearTimeout(timer);
  });
  useEffect(() => onReturnToForeground(redraw), []);
};
