import useSWR from 'swr';
import { ServiceTime } from '@/model/ServiceTime';
import { getPassengerAssistServices, type TrainSearch } from './getPassengerAssistServices';
import { getDeparture } from './journeyTimes';

/** A holiday without trains should not keep anybody from choosing theirs. */
const searchAlsoWeekLater = async (search: TrainSearch) => {
  const found = await getPassengerAssistServices(search);
  const time = new ServiceTime(search.time).plus({ weeks: 1 }).formatISOForAPI();
  return found.length > 0 ? found : getPassengerAssistServices({ ...search, time });
};

/**
 * The journeys of a search, earliest first. Unless the search is for one date only, it also looks a week
 * later when nothing runs.
 */
export const useServices = (search: TrainSearch | undefined, isForOneDate = false) => {
  const { data, error, isLoading, mutate } = useSWR(
    search ? (['services/search', search, isForOneDate] as const) : null,
    async ([, asked]) => {
      const found = await (isForOneDate ? getPassengerAssistServices : searchAlsoWeekLater)(asked);
      return [...found].sort((a, b) => getDeparture(a).localeCompare(getDeparture(b)));
    },
    { revalidateOnFocus: false },
  );
  return { services: data, isLoading: isLoading && !error, error, searchAgain: () => mutate() };
};
