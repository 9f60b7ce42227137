import { useEffect, useReducer } from 'react';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { useConfig } from '@/config/Config';
import type { Service } from '@/model/journeyPlan/Service';

const MINUTE = 60_000;
/** `setTimeout` overflows with trains that leave in months. */
const LONGEST_WAIT = 24 * 60 * MINUTE;

/**
 * Whether the train has left, and whether there is still time to collect a ticket. The component
 * renders again when that changes.
 */
export const useDeparture = (service: Service) => {
  const { minTodOffset } = useConfig();
  const collectionMinutes = Number(/(\d+)M/.exec(minTodOffset)?.[1]);
  const departure = service.journey.getDepartureDateTime()?.getTimestamp();
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  // A timer that should have ended while the phone slept ends too late.
  useRedrawAfterAMinute();

  useEffect(() => {
    if (departure === undefined) return;
    const timers = [departure - collectionMinutes * MINUTE, departure + 1]
      .map((moment) => moment - Date.now())
      .filter((wait) => wait >= 0 && wait < LONGEST_WAIT)
      .map((wait) => setTimeout(rerender, wait));
    return () => timers.forEach(clearTimeout);
  }, [departure, collectionMinutes]);

  const isHistoric = service.isHistoric();
  return {
    isHistoric,
    isTooLateToCollect: !isHistoric && !service.isCollectable(minTodOffset),
    collectionMinutes,
  };
};
