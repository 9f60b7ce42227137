import type { ReactNode } from 'react';
import { JPResultsType } from '@/config/seasonTickets';
import { SeasonGroupCard } from './SeasonGroupCard';
import type { SeasonTicket } from './SeasonTicket';
import { getCheapest, groupSeasonTickets } from './seasonGroups';

interface SeasonGroupsProps {
  fares: readonly SeasonTicket[];
  /** Children get none, and are not told of them. */
  isFlexiOffered: boolean;
  onSelect: (name: string, fares: readonly SeasonTicket[]) => void;
  /** The card of the length that the customer chooses. */
  children: ReactNode;
}

/** One card for each kind of season ticket. */
export const SeasonGroups = ({ fares, isFlexiOffered, onSelect, children }: SeasonGroupsProps) => {
  const groups = groupSeasonTickets(fares);
  const shownNames = Object.values(JPResultsType).filter(
    (name) => groups.has(name) && (isFlexiOffered || name !== JPResultsType.FS),
  );
  return (
    <>
      {shownNames.map((name) => {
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
