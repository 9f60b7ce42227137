/*
 * Implements the position service with the phone's location library. Single requests and watches
 * share the same accuracy and pass through `read`, which keeps only the fields of `Position`. The
 * library's subscriptions stay in `watches`, so callers hold just a number, which `stopWatching`
 * turns back into a subscription.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  type LocationObject,
  type LocationSubscription,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import type { Position, PositionError, PositionService } from './position';

const options = { accuracy: Accuracy.High };

const read = ({ coords }: LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  speed: coords.speed,
  heading: coords.heading,
});

const readError = (failure: unknown): PositionError => {
  // A failure without a code counts as UNAVAILABLE, and one without a message is turned into text.
  const { code = '', message = `${failure}` } = failure as { code?: string; message?: string };
  return { code: code.includes('UNAUTHORIZED') ? 'UNAUTHORIZED' : 'UNAVAILABLE', message };
};

const watches = new Map<number, LocationSubscription>();
let lastWatch = 0;

export const positionService: PositionService = {
  requestPermission: async () => {
    const { granted, android } = await requestForegroundPermissionsAsync();
    // An approximate position is not enough on Android. Elsewhere `android` is missing and only
    // `granted` decides.
    return granted && android?.accuracy !== 'coarse';
  },

  getPosition: (timeout) =>
    new Promise((resolve, reject) => {
      // Whichever settles first wins: a position that arrives after the time-out is ignored.
      const timer = setTimeout(
        () => reject({ code: 'TIMEOUT', message: 'No position in time.' } satisfies PositionError),
        timeout,
      );
      getCurrentPositionAsync(options)
        .then(
          (position) => resolve(read(position)),
          (failure) => reject(readError(failure)),
        )
        .finally(() => clearTimeout(timer));
    }),

  watchPosition: async (onPosition, onError) => {
    lastWatch += 1;
    // Kept before the `await`, so that two overlapping calls get ids of their own.
    const id = lastWatch;
    watches.set(
      id,
      await watchPositionAsync(options, (position) => onPosition(read(position)), onError),
    );
    return id;
  },

  stopWatching: (id) => {
    watches.get(id)?.remove();
    watches.delete(id);
  },
};
