import type { Middleware } from '@reduxjs/toolkit';
import { forgetRecentStations } from '@/components/stations/recentStations';
import { getLastCustomerId } from '@/services/session/sessionSlice';
import type { RootState } from '@/store/state';

/** A guest keeps the stations that a customer has searched for, the next customer does not see them. */
export const createRecentStationsResetMiddleware =
  (): Middleware<unknown, RootState> =>
  ({ getState }) =>
  (next) =>
  (action) => {
    const former = getLastCustomerId(getState());
    const answer = next(action);
    if (former !== null && former !== getLastCustomerId(getState())) {
      forgetRecentStations();
    }
    return answer;
  };
