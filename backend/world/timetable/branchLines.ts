import { operatorOf } from '../stationOperators';
import type { Station } from '../stations';

/**
 * Makes up lines to the stations that no main line serves: each is linked to the nearest station
 * that already has trains, and trains run from the main line to the end of each branch.
 */
export const findBranchLines = (served: readonly Station[], others: readonly Station[]) => {
  const placed = (station: Station) => ({
    station,
    x: station.longitude * 0.6,
    y: station.latitude,
    away: Number.POSITIVE_INFINITY,
    from: station,
  });
  let waiting = others.map(placed);
  let nearest = waiting[0];
  const joinTo = (reached: ReturnType<typeof placed>) => {
    nearest = waiting[0];
    for (const entry of waiting) {
      const away = (entry.x - reached.x) ** 2 + (entry.y - reached.y) ** 2;
      if (away < entry.away) {
        entry.away = away;
        entry.from = reached.station;
      }
      if (!nearest || entry.away < nearest.away) {
        nearest = entry;
      }
    }
  };
  served.map(placed).forEach(joinTo);

  const cameFrom = new Map<Station, Station>();
  while (nearest) {
    const joined = nearest;
    cameFrom.set(joined.station, joined.from);
    waiting = waiting.filter((entry) => entry !== joined);
    joinTo(joined);
  }

  const passed = new Set(cameFrom.values());
  return [...cameFrom.keys()]
    .filter((station) => !passed.has(station))
    .map((terminus) => {
      const calls = [terminus];
      for (let next = cameFrom.get(terminus); next; next = cameFrom.get(next)) {
        calls.unshift(next);
      }
      return { operator: operatorOf(terminus), every: 30, calls };
    });
};
