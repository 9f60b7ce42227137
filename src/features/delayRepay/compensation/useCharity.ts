import useSWR from 'swr';
import { getCharity } from './requests';

/** The charities that a compensation can go to, in the order to show. */
export const useCharity = (isRead = true) => {
  const { data, error, mutate } = useSWR(isRead ? ['charity'] : null, getCharity);
  return {
    charityArr: data,
    charityLoading: !data && !error,
    charityError: error,
    readAgain: () => mutate(undefined),
  };
};
