import useSWR from 'swr';
import {
  getSeasonRailcards,
  postRailcards,
  postValidateRailcards,
  type TypedSaver,
} from './seasonRailcards';

/**
 * The saved railcards for season tickets, and functions to save another or, for a guest, check it.
 */
export const useSeasonRailcards = (
  customerId: string | number | null | undefined,
  isSeason: boolean,
) => {
  const { data, error, mutate } = useSWR(
    customerId ? (['getSeasonRailcards', customerId] as const) : null,
    ([, id]) => getSeasonRailcards(id),
  );

  const saveSeasonSaverRailCard = async (railcard?: TypedSaver) => {
    if (!customerId || !railcard) return undefined;
    const { firstNames, surname, railcardNumber, expiryDate } = railcard.saverDetails;
    return postRailcards({
      customerId,
      railcards: [railcard],
      firstName: firstNames,
      lastName: surname,
      railcardNumber,
      expiryDate,
      isSeason,
    });
  };

  const validateSeasonSaverRailcard = async (
    holder: Parameters<typeof postValidateRailcards>[0],
  ) => {
    const { result } = await postValidateRailcards(holder);
    return result;
  };

  return {
    savedSeasonRailcards: data,
    fetchSavedSeasonRailcards: () => mutate(),
    saveSeasonSaverRailCard,
    validateSeasonSaverRailcard,
    error,
  };
};
