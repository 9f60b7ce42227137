import useSWR from 'swr';
import { DRC_STATE } from '@/config/digitalRailcards';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { setRailcard, setRailcards, setSeasonFlexiRailcard } from '../journeyPlannerOperations';
import { isValidOnSeasons } from '../options/seasonRailcards';

export interface SavedRailcard {
  readonly state: string;
  readonly isSeason: boolean;
  readonly railcardCode: { readonly code: string; readonly name: string };
}

type CustomerId = string | number;

/** Undefined when the request fails. */
export const getRailcards = async (customerId?: CustomerId | null) => {
  if (!customerId) {
    return undefined;
  }
  try {
    const { data } = await apiGateway.get<{ result: readonly SavedRailcard[] }>(
      `/customers/${encodeURIComponent(customerId)}/railcards`,
    );
    return data.result.filter(({ state }) => state !== 'DELETED');
  } catch {
    return undefined;
  }
};

/** Searches with this railcard only, whatever else the customer has saved. */
const applyFavourite = (railcard: CustomerDRC) => {
  const selection = {
    code: railcard.railcardCode,
    label: railcard.railcardName,
    isSeason: false,
    quantity: 1,
    saverDetails: {
      firstNames: railcard.primaryFirstName,
      surname: railcard.primaryLastName,
      railcardNumber: railcard.railcardNumber,
    },
  };
  dispatch(setRailcards([selection]));
  if (isValidOnSeasons(selection.code)) {
    dispatch(setSeasonFlexiRailcard({ ...selection, isSeason: true }));
  }
};

const applySaved = (railcards: readonly SavedRailcard[]) => {
  for (const { isSeason, railcardCode } of railcards) {
    if (!isSeason) {
      const { code, name: label } = railcardCode;
      dispatch(setRailcard({ code, label, isSeason: false, quantity: 1 }));
    }
  }
};

/** Adds the customer's railcards to the search when the form opens and after each sign-in. */
export const useRailcards = (customerId?: CustomerId | null, favouriteDRC?: CustomerDRC) => {
  const { data, error, mutate } = useSWR(
    customerId ? (['getRailcards', customerId] as const) : null,
    async ([, id]) => {
      const saved = await getRailcards(id);
      const isStillSignedIn = getCustomerId(store.getState()) === id;
      if (isStillSignedIn && favouriteDRC?.state === DRC_STATE.ACTIVE) {
        applyFavourite(favouriteDRC);
      } else if (isStillSignedIn && saved) {
        applySaved(saved);
      }
      if (!saved) {
        throw new Error('The saved railcards could not be read.');
      }
      return saved;
    },
    // A reload would bring back railcards that the customer has just removed from the search.
    { revalidateOnFocus: false, revalidateOnReconnect: false, shouldRetryOnError: false },
  );
  return { savedRailcards: data, fetchSavedRailcards: mutate, error };
};
