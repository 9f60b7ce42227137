import { useMemo, useState } from 'react';
import type { StationTypes } from '@/config/stations';
import { createStationSearch } from './createStationSearch';
import type { StationCodes } from './selectStations';
import type { ListedStation } from './stationRequests';
import { MIN_SEARCH_LENGTH, useStations } from './useStations';

export interface StationFilter {
  /** Leaves out groups of stations, except those with the given NLCs. */
  readonly excludeGroupStations?: boolean;
  readonly includeSomeGroupStationNlcs?: StationCodes;
  /** Offers the tenant's own stations only. */
  readonly excludeOtherTOCs?: boolean;
  readonly type?: StationTypes;
  /** Searched instead of the back end's stations. */
  readonly hardcodedStations?: readonly ListedStation[];
  /** Shows all of `hardcodedStations`, without a search. */
  readonly previewHardcodedStations?: boolean;
}

/** Filters the last answer while the customer types on, until the next one arrives. */
const useNarrowedAnswer = (text: string, stations?: readonly ListedStation[]) => {
  const [answer, setAnswer] = useState({ text, stations });
  if (stations && stations !== answer.stations) {
    setAnswer({ text, stations });
  }
  return useMemo(
    () =>
      answer.stations && text.startsWith(answer.text)
        ? createStationSearch(answer.stations)(text, Number.POSITIVE_INFINITY)
        : undefined,
    [text, answer],
  );
};

/**
 * The stations that match a text; `results` is undefined while nothing is searched for. While
 * `isSearching`, the results are the previous ones that still match.
 */
export const useStationResults = (text: string, filter: StationFilter) => {
  const { hardcodedStations, previewHardcodedStations } = filter;
  const { stations, isLoading, error } = useStations(
    hardcodedStations ? '' : text,
    filter.excludeGroupStations,
    filter.excludeOtherTOCs,
    filter.type,
    false,
    false,
    filter.includeSomeGroupStationNlcs,
  );
  const narrowed = useNarrowedAnswer(text, stations);
  const search = useMemo(
    () => hardcodedStations && createStationSearch(hardcodedStations),
    [hardcodedStations],
  );
  const matches = useMemo(() => search?.(text), [search, text]);

  if (hardcodedStations) {
    const results = previewHardcodedStations ? hardcodedStations : matches;
    return { results, isSearching: false, error: undefined };
  }
  const isSearching = isLoading && text.length >= MIN_SEARCH_LENGTH;
  return { results: isSearching ? narrowed : stations, isSearching, error };
};
