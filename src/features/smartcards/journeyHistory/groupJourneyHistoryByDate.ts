import { formatOrdinals } from '@/components/layout/formatOrdinals';
import { ServiceTime } from '@/model/ServiceTime';
import type { SmartcardJourneyHistoryEvent } from './useSmartcardJourneyHistory';

export interface JourneyHistoryDateSection {
  /** Such as "5th March 2024". */
  readonly date: string;
  readonly items: readonly SmartcardJourneyHistoryEvent[];
}

const getLabel = (time: ServiceTime) =>
  `${formatOrdinals(Number(time.format('d')))} ${time.format('LLLL yyyy')}`;

/** Turns the order within each day, so that the latest touch of all can come first and each day run forward. */
export const groupJourneyHistoryByDate = (
  events: readonly SmartcardJourneyHistoryEvent[],
): readonly JourneyHistoryDateSection[] => {
  const days = new Map<string, SmartcardJourneyHistoryEvent[]>();
  for (const event of events) {
    const time = new ServiceTime(event.dateTime);
    if (time.isValid) {
      const label = getLabel(time);
      days.set(label, [event, ...(days.get(label) ?? [])]);
    }
  }
  return Array.from(days, ([date, items]) => ({ date, items }));
};
