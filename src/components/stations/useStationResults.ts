import { useMemo, useState } from 'react';
import type { StationTypes } from '@/config/stations';
import { createStationSearch } from './createStationSearch';
import type { StationCodes } from './selectStations';
import type { ListedStation } from './stationRequests';
import { MIN_SEARCH_LENGTH, useStations } from './useStations';

/** Which stations a selector offers. */
export interface StationFilter {
  /** Leaves groups of stations out, but for those of the given NLCs. */
  readonly excludeGroupStations?: boolean;
  readonly includeSomeGroupStationNlcs?: StationCodes;
  /** Offers the tenant's own stations only. */
  readonly excludeOtherTOCs?: boolean;
  readonly type?: StationTypes;
  /** Searched in place of the back end's stations. */
  readonly hardcodedStations?: readonly ListedStation[];
  /** Shows that list whole, without a search. */
  readonly previewHardcodedStations?: boolean;
}

/** Those of the last answer that fit a text which goes on from its own. */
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
 * The stations that a text finds; no `results` while nothing is searched for. Each key press is
 * answered at once: while `isSearching` for a longer text, the stations found so far are narrowed down.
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
