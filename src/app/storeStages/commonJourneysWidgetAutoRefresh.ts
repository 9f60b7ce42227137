import { isAnyOf, type Middleware, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import { fetchCommonJourney } from '@/features/commonJourneys/fetchCommonJourney';
import { getConfigCommonJourneyRefreshInterval } from '@/services/settings/settingsSlice';
import type { RootState } from '@/store/state';

const isFetchEnded = isAnyOf(fetchCommonJourney.fulfilled, fetchCommonJourney.rejected);

/** Fetches every common journey again, one interval after each of its answers or failures. */
export const createCommonJourneysWidgetAutoRefreshMiddleware = (): Middleware<
  unknown,
  RootState,
  ThunkDispatch<RootState, undefined, UnknownAction>
> => {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  return ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      if (isFetchEnded(action)) {
        const { arg } = action.meta;
        const refetch = () => dispatch(fetchCommonJourney({ ...arg, isRefreshing: true }));
        clearTimeout(timers.get(arg.uniqueKey));
        timers.set(
          arg.uniqueKey,
          setTimeout(refetch, getConfigCommonJourneyRefreshInterval(getState())),
        );
      }
      return next(action);
    };
};
