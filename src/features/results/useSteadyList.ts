import { useState } from 'react';
import type { Service } from '@/model/journeyPlan/Service';

const hasLeft = ({ journey }: Service) =>
  (journey.getDepartureDateTime(false)?.getTimestamp() ?? 0) < Date.now();

const update = (shown: readonly Service[], latest: readonly Service[]) => {
  const known = new Map(latest.map((service) => [service.journey.id, service]));
  const kept = shown.flatMap((service) => {
    const updated = known.get(service.journey.id);
    known.delete(service.journey.id);
    return updated ?? (hasLeft(service) ? service : []);
  });
  return [...kept, ...known.values()];
};

/**
 * Lets a refresh update the services in place. Trains that have left since stay in the list, though
 * a return search no longer finds them: otherwise the next one would move up under the customer's
 * finger.
 */
export const useSteadyList = (latest: readonly Service[]) => {
  const [list, setList] = useState({ latest, shown: latest });
  if (list.latest !== latest) {
    setList({ latest, shown: update(list.shown, latest) });
  }
  return list.shown;
};
