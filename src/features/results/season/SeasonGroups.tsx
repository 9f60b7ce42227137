/*
 * Shows a card for each kind of season ticket found among the fares, then the card for a custom
 * length. If flexi seasons are offered but none was found, a card without a fare follows at the
 * end.
 */
import type { ReactNode } from 'react';
import { JPResultsType } from '@/config/seasonTickets';
import { SeasonGroupCard } from './SeasonGroupCard';
import type { SeasonTicket } from './SeasonTicket';
import { getCheapest, groupSeasonTickets } from './seasonGroups';

interface SeasonGroupsProps {
  fares: readonly SeasonTicket[];
  /** False for children, for whom there are no flexi season tickets. */
  isFlexiOffered: boolean;
  onSelect: (name: string, fares: readonly SeasonTicket[]) => void;
  /** The card for a custom length. */
  children: ReactNode;
}

export const SeasonGroups = ({ fares, isFlexiOffered, onSelect, children }: SeasonGroupsProps) => {
  const groups = groupSeasonTickets(fares);
  // The order of JPResultsType decides the order of the cards, whatever order the fares came in.
  const shownNames = Object.values(JPResultsType).filter(
    (name) => groups.has(name) && (isFlexiOffered || name !== JPResultsType.FS),
  );
  return (
    <>
      {shownNames.map((name) => {
        // The filter has kept only names that the map holds, so the fallback merely satisfies the
        // type checker.
        const group = groups.get(name) ?? [];
        return (
          <SeasonGroupCard
            key={name}
            ticketType={name}
            fare={getCheapest(group)}
            onSelect={() => onSelect(name, group)}
          />
        );
      })}
      {children}
      {isFlexiOffered && !groups.has(JPResultsType.FS) && (
        <SeasonGroupCard ticketType={JPResultsType.FS} />
      )}
    </>
  );
};
