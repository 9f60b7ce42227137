import { useReadInFront } from '@/features/account/useReadInFront';
import { getOCDRFavoriteJourneys } from './requests';

/** The customer's regular journeys, read each time the caller's screen comes to the front. */
export const useOCDRFavoriteJourneys = (
  customerId: number | null | undefined,
  isFocused: boolean,
) => {
  const { data, error, isLoading, mutate } = useReadInFront(
    'favorite-journeys',
    customerId,
    isFocused,
    getOCDRFavoriteJourneys,
  );
  return { favoriteJourneys: data, isLoading, isError: error, readAgain: () => mutate() };
};
