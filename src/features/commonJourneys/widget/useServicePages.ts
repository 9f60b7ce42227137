import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { CMJ_SERVICES_LIST_LENGTH } from '@/config/home';
import type { LiveService } from '@/model/live/records';
import { onReturnToForeground } from '@/platform/appState';
import { getDeparture, getEarlierTime, hasLeft, isPastLatestPage } from './pageTimes';

interface Page {
  /** From when services are listed; now, if missing. */
  readonly departureTime?: string;
  /** The first departures of the pages that "Later" left, newest last. */
  readonly before: readonly string[];
  readonly wasLaterPressed: boolean;
}

const present: Page = { before: [], wasLaterPressed: false };

/** Pages through the services of a journey. */
export const useServicePages = (services: readonly LiveService[]) => {
  const navigation = useNavigation();
  const [page, setPage] = useState(present);
  const earlier = getEarlierTime(services);
  const isLimitReached = page.wasLaterPressed && isPastLatestPage(page.departureTime);

  const leavePast = useEffectEvent(() => {
    if (page.departureTime && (services.length === 0 || hasLeft(services.at(-1)))) {
      setPage(present);
    }
  });
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => leavePast()),
      onReturnToForeground(() => leavePast()),
    ];
    return () => {
      for (const stop of stops) {
        stop();
      }
    };
  }, [navigation]);

  return {
    departureTime: page.departureTime,
    isEarlierDisabled: !earlier.isUseful,
    /** Whether later services are for the journey planner. */
    isLimitReached: isLimitReached || services.length < CMJ_SERVICES_LIST_LENGTH,
    showEarlier: () => {
      const last = page.before.at(-1);
      if (last && !hasLeft(services[0])) {
        setPage({ ...page, departureTime: last, before: page.before.slice(0, -1) });
      } else if (earlier.time) {
        setPage({ ...page, departureTime: earlier.time });
      }
    },
    showLater: () =>
      setPage({
        departureTime: getDeparture(services.at(-1)),
        before: [...page.before, getDeparture(services[0])],
        wasLaterPressed: true,
      }),
  };
};
