import { isFulfilled, isPending, isRejected, type Middleware } from '@reduxjs/toolkit';
import type { RootState } from '@/store/state';

/** Adds to the answer of each operation the session in which it was asked for. */
export const createAskedInMiddleware = (): Middleware<unknown, RootState> => {
  const sessions = new Map<string, RootState['session']>();

  return ({ getState }) =>
    (next) =>
    (action) => {
      if (isPending(action)) {
        sessions.set(action.meta.requestId, getState().session);
      }
      if (!isFulfilled(action) && !isRejected(action)) {
        return next(action);
      }
      const { requestId } = action.meta;
      const askedIn = sessions.get(requestId);
      sessions.delete(requestId);
      return next(askedIn ? { ...action, meta: { ...action.meta, askedIn } } : action);
    };
};
