import { useMemo } from 'react';
import useSWR from 'swr';
import { getDigitalRailcards } from './requests';
import { sortDRCsToBuy } from './sortRailcards';

/** The railcards on sale, in the order in which they are offered. */
export const useDRCFromAPI = () => {
  const { data, error, isLoading, mutate } = useSWR('get-digital-railcards', getDigitalRailcards);
  const drcFromAPI = useMemo(() => sortDRCsToBuy(data ?? []), [data]);
  return { drcFromAPI, isLoading, isError: error, fetchDRC: () => mutate() };
};
