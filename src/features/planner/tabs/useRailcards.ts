/*
 * Loads the railcards saved with an account and puts them into the search, unless a favourite
 * takes their place. SWR keys the request by customer id, so another customer starts a new one and
 * no customer starts none. The search is filled inside the fetcher, so each fetch, including one
 * through fetchSavedRailcards, applies the railcards again.
 */
import useSWR from 'swr';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { setRailcard } from '../journeyPlannerOperations';
import { applyFavourite, useFavouriteRailcard } from './favouriteRailcard';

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
    // Encoding keeps the id within one path segment.
    const { data } = await apiGateway.get(`/customers/${encodeURIComponent(customerId)}/railcards`);
    return fields.records<SavedRailcard>(data.result).filter(({ state }) => state !== 'DELETED');
  } catch {
    return undefined;
  }
};

const applySaved = (railcards: readonly SavedRailcard[]) => {
  for (const { isSeason, railcardCode } of railcards) {
    if (!isSeason) {
      const { code, name: label } = railcardCode;
      // isSaved lets applyFavourite tell these from railcards chosen by hand and take them out
      // later.
      dispatch(setRailcard({ code, label, isSeason: false, quantity: 1, isSaved: true }));
    }
  }
};

/** Adds the customer's railcards to the search when the form opens and after each sign-in. */
export const useRailcards = (customerId?: CustomerId | null) => {
  useFavouriteRailcard();
  const { data, error, mutate } = useSWR(
    customerId ? (['getRailcards', customerId] as const) : null,
    async ([, id]) => {
      const saved = await getRailcards(id);
      // The customer may have signed out or changed during the request, so the id is compared with
      // the store again after the wait.
      const isStillSignedIn = getCustomerId(store.getState()) === id;
      // The order matters: applyFavourite changes the search and must run even when saved is
      // undefined.
      if (isStillSignedIn && !applyFavourite() && saved) {
        applySaved(saved);
      }
      if (!saved) {
        // Turns the undefined of a failed request into the error that SWR reports.
        throw new Error('The saved railcards could not be read.');
      }
      return saved;
    },
    // A reload would bring back railcards that the customer has just removed from the search.
    { revalidateOnFocus: false, revalidateOnReconnect: false, shouldRetryOnError: false },
  );
  return { savedRailcards: data, fetchSavedRailcards: mutate, error };
};
