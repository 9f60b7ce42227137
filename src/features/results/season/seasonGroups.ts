import { produce } from 'immer';
import { JPResultsType } from '@/config/seasonTickets';
import type { SeasonTicket } from './SeasonTicket';

/** Maps durations to the group that shows them. */
const foldedNames: Readonly<Record<string, JPResultsType>> = {
  [JPResultsType.MS1]: JPResultsType.MS,
  [JPResultsType.AS1]: JPResultsType.AS,
};

const knownGroups: readonly string[] = Object.values(JPResultsType);

/** Groups the fares by name, and keeps the order of both. */
export const groupSeasonTickets = (fares: readonly SeasonTicket[] = []) => {
  const groups = new Map<string, SeasonTicket[]>();
  for (const fare of fares) {
    const name = fare.ticketType?.name ?? '';
    const folded = foldedNames[name];
    const shown = folded
      ? produce(fare, (copy) =>
          Object.assign(copy, { ticketType: { ...copy.ticketType, name: folded } }),
        )
      : fare;
    groups.set(folded ?? name, [...(groups.get(folded ?? name) ?? []), shown]);
  }
  return groups;
};

export const getCustomGroup = (fares?: readonly SeasonTicket[]) =>
  [...groupSeasonTickets(fares)].find(([name]) => !knownGroups.includes(name))?.[1] ?? [];

export const getCheapest = (fares: readonly SeasonTicket[] = []) =>
  fares.reduce<SeasonTicket | undefined>(
    (cheapest, fare) => (cheapest && cheapest.getPrice() <= fare.getPrice() ? cheapest : fare),
    undefined,
  );

/** Whether a contactless card may cost no more than a weekly ticket. */
export const isWeeklyCapAvailable = (fares: readonly SeasonTicket[]) =>
  fares.some(
    ({ origin, destination }) => origin?.weeklyCapAvailable && destination?.weeklyCapAvailable,
  );
