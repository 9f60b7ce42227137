import useSWR from 'swr';
import type { PreviousAssistedJourney, UP3Leg } from '../assistanceRecords';
import { getTravelAssistPreviousJourneys } from '../requests';
import { getPreviousClock } from './journeyStart';
import { getEnd, getStart } from './legTimes';

interface PreviousJourneysQuery {
  readonly customerId: number | null;
  /** "yyyy-MM-dd" */
  readonly selectedDay?: string;
  /** For the way back: only journeys that lead there, after its arrival. */
  readonly outwardJourney?: readonly UP3Leg[];
}

/** Whether the journey can be the way back. */
export const isWayBack = (
  journey: PreviousAssistedJourney,
  outwardJourney: readonly UP3Leg[],
  day?: string,
) => {
  const [start, end] = [getStart(outwardJourney), getEnd(outwardJourney)];
  const isOnTime = end.day !== day || !end.clock || getPreviousClock(journey) > end.clock;
  return isOnTime && journey.origin.nlc === end.nlc && journey.destination.nlc === start.nlc;
};

/** The journeys with which the customer was helped before. */
export const useTravelAssistPreviousJourneys = ({
  customerId,
  selectedDay,
  outwardJourney,
}: PreviousJourneysQuery) => {
  const { data, error } = useSWR(
    customerId && selectedDay
      ? (['getTravelAssistPreviousJourneys', customerId, selectedDay] as const)
      : null,
    ([, id, day]) => getTravelAssistPreviousJourneys(id, day),
  );
  const all = data ?? [];
  const previousJourneys = outwardJourney
    ? all.filter((journey) => isWayBack(journey, outwardJourney, selectedDay))
    : all;
  const previousJourneysLoading = data === undefined && !error;
  return {
    previousJourneys,
    previousJourneysLoading,
    /** Whether there is nothing to offer. */
    previousJourneysError: !previousJourneysLoading && previousJourneys.length === 0,
  };
};
