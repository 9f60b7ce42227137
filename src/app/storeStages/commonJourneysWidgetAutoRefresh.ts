import { isAnyOf, type Middleware, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import {
  type CommonJourneyQuery,
  fetchCommonJourney,
  isSameQuery,
} from '@/features/commonJourneys/fetchCommonJourney';
import { isJourneyShown, listenForShownJourneys } from '@/features/commonJourneys/shownJourneys';
import { getAppState, onReturnToForeground } from '@/platform/appState';
import { subscribeToNetworkState } from '@/platform/networkState';
import { getConfigCommonJourneyRefreshInterval } from '@/services/settings/settingsSlice';
import type { RootState } from '@/store/state';

const isFetchEnded = isAnyOf(fetchCommonJourney.fulfilled, fetchCommonJourney.rejected);

/** The answers of one refresh wait this long for each other, so that the screen changes once. */
const LONGEST_WAIT_MS = 2000;

/**
 * Fetches all common journeys on the screen again, one interval after the last answer or failure, and
 * at once when the connection is back. Drops an answer once its journey was asked for with another time.
 */
export const createCommonJourneysWidgetAutoRefreshMiddleware = (): Middleware<
  unknown,
  RootState,
  ThunkDispatch<RootState, undefined, UnknownAction>
> => {
  /** The last query of each journey. */
  const queries = new Map<string, CommonJourneyQuery>();
  let refreshTimer: ReturnType<typeof setTimeout> | undefined;
  /**
   * When to refresh, by the clock: timers stand still while a phone sleeps. It stays in the past while no journey is
   * on the screen.
   */
  let dueAt = Number.POSITIVE_INFINITY;
  let refreshing = 0;
  let answers: (() => void)[] = [];
  let answersTimer: ReturnType<typeof setTimeout> | undefined;

  const showAnswers = () => {
    clearTimeout(answersTimer);
    const ready = answers;
    answers = [];
    for (const show of ready) {
      show();
    }
  };

  return ({ dispatch, getState }) => {
    const refresh = () => {
      const shown = [...queries.values()].filter(({ uniqueKey }) => isJourneyShown(uniqueKey));
      if (shown.length > 0 && getAppState() !== 'background') {
        for (const query of shown) {
          dispatch(fetchCommonJourney({ ...query, isRefreshing: true }));
        }
      }
    };
    const refreshIn = (milliseconds: number) => {
      clearTimeout(refreshTimer);
      dueAt = Date.now() + milliseconds;
      refreshTimer = setTimeout(refresh, milliseconds);
    };
    const catchUp = () => {
      if (Date.now() >= dueAt) {
        refreshIn(0);
      }
    };
    listenForShownJourneys(catchUp);
    onReturnToForeground(catchUp);
    let isOffline = false;
    subscribeToNetworkState(({ isConnected }) => {
      const wasOffline = isOffline;
      isOffline = isConnected === false;
      if (wasOffline && !isOffline) {
        refreshIn(0);
      }
    });

    return (next) => (action) => {
      if (fetchCommonJourney.pending.match(action)) {
        const { arg } = action.meta;
        queries.set(arg.uniqueKey, arg);
        // The answer may be lost while the phone sleeps.
        dueAt = Date.now() + getConfigCommonJourneyRefreshInterval(getState());
        refreshing += arg.isRefreshing ? 1 : 0;
        return next(action);
      }
      if (!isFetchEnded(action)) {
        return next(action);
      }

      const { arg } = action.meta;
      const showAnswer = () => {
        const latest = queries.get(arg.uniqueKey);
        if (!latest || isSameQuery(latest, arg)) {
          next(action);
        }
      };
      refreshIn(getConfigCommonJourneyRefreshInterval(getState()));
      if (!arg.isRefreshing) {
        showAnswer();
        return action;
      }
      refreshing -= 1;
      answers.push(showAnswer);
      if (refreshing === 0) {
        showAnswers();
      } else if (answers.length === 1) {
        answersTimer = setTimeout(showAnswers, LONGEST_WAIT_MS);
      }
      return action;
    };
  };
};
