import useSWR from 'swr';
import { getJourneyStatus } from '@/components/journeys/journeyStatus';
import { JourneyLiveStatus, LiveTabs } from '@/config/liveBoards';
import type { LiveCallingPoint } from '@/model/live/records';
import { getTrainRID } from '../detection/getTrainRID';

/** The train has been there. */
export const isPassed = ({ ata, atd }: LiveCallingPoint) => Boolean(ata || atd);

const isAhead = (stop: LiveCallingPoint) =>
  getJourneyStatus({ ...stop, isDeparted: isPassed(stop) }, LiveTabs.ARRIVALS) !==
  JourneyLiveStatus.DEPARTED;

/** The stops that a train still has ahead, or all. They are read anew each time the screen opens. */
export const useTrainRID = (trainRID: string, isLoadWholeJourney = false) => {
  const { data, error, isValidating, mutate } = useSWR(
    ['prod-departure-board-service', trainRID] as const,
    ([, rid]) => getTrainRID(rid),
    // The list must not change under the customer's finger.
    { shouldRetryOnError: false, revalidateOnFocus: false, revalidateOnReconnect: false },
  );
  const stops = data?.locations ?? [];
  return {
    futureDepartures: isLoadWholeJourney ? stops : stops.filter(isAhead),
    isLoading: isValidating,
    isError: error !== undefined,
    error,
    refetch: () => mutate(),
  };
};
