import { useEffect } from 'react';
import useSWR, { unstable_serialize, useSWRConfig } from 'swr';
import type { DateTimePickerValue } from '@/components/forms/DateTimePicker';
import { createPerfTracer } from '@/services/telemetry/performanceTracer';
import { getSeasonTickets, type SeasonSearch } from './getSeasonTickets';

/** The custom end date that the customer has chosen. */
export type CustomDate = Required<DateTimePickerValue> & {
  /** In milliseconds. Makes choosing the same date again start a new search. */
  readonly chosenAt: number;
};

type Search = Omit<SeasonSearch, 'isCustom'>;

/** Searches for all durations. The results are deleted when the screen closes. */
export const useSeasonTickets = (search: Search) => {
  const { cache } = useSWRConfig();
  const key = ['season-tickets/search', search] as const;
  const { data, error, isValidating } = useSWR(
    key,
    ([, asked]) => getSeasonTickets({ ...asked, isCustom: false }),
    { revalidateOnFocus: false, shouldRetryOnError: false },
  );

  const entry = unstable_serialize(key);
  useEffect(() => () => cache.delete(entry), [cache, entry]);

  return { services: data, loading: isValidating, error, searchId: entry };
};

const getTimedSeasonTickets = async (search: SeasonSearch) => {
  const tracer = createPerfTracer('jp_search_results');
  const { origin = '', destination = '' } = search;
  tracer.start({ origin, destination, season: 'true', return: 'false' });
  try {
    const found = await getSeasonTickets(search);
    tracer.stop();
    return found;
  } catch (failure) {
    tracer.stop('error');
    throw failure;
  }
};

/** Searches for a season ticket with the chosen end date, once there is one. */
export const useCustomSeasonTickets = (search: Search, selectedCustomDate?: CustomDate) => {
  const { data, error, isValidating } = useSWR(
    selectedCustomDate && (['custom-season/search', search, selectedCustomDate] as const),
    ([, asked]) => getTimedSeasonTickets({ ...asked, isCustom: true }),
    { shouldRetryOnError: false },
  );
  return { services: data, loading: isValidating, error };
};
