import { type Position, type PositionError, positionService } from '@/platform/position';

const FIX_TIMEOUT = 60_000;

/** Central London, for whoever needs coordinates in any case. */
const FALLBACK_POINT = {
  latitude: 51.493184,
  longitude: -0.117678,
  accuracy: 10,
  isGranted: true,
};

export interface GeoLocation extends Pick<Position, 'latitude' | 'longitude' | 'accuracy'> {
  readonly isGranted: boolean;
  readonly isError?: boolean;
  readonly error?: PositionError;
}

export type GeoLocationUpdate = GeoLocation & Partial<Pick<Position, 'speed' | 'heading'>>;

const createOperations = (withGrantedError: boolean) => {
  const fallback: GeoLocation = { ...FALLBACK_POINT, isGranted: !withGrantedError };

  return {
    getLocation: async (): Promise<GeoLocation> => {
      if (!(await positionService.requestPermission())) {
        return fallback;
      }
      try {
        const { latitude, longitude, accuracy } = await positionService.getPosition(FIX_TIMEOUT);
        return { latitude, longitude, accuracy, isGranted: true };
      } catch (error) {
        return { ...fallback, isError: true, error: error as PositionError };
      }
    },

    /** Resolves with the id of the watch, which its owner must clear; null when refused. */
    watchLocation: async (onUpdate: (update: GeoLocationUpdate) => void) => {
      if (!(await positionService.requestPermission())) {
        onUpdate(FALLBACK_POINT);
        return null;
      }
      return positionService.watchPosition(
        (position) => onUpdate({ ...position, isGranted: true }),
        () => onUpdate(FALLBACK_POINT),
      );
    },

    clearWatchLocation: (id: unknown) => {
      if (typeof id === 'number') {
        try {
          positionService.stopWatching(id);
        } catch {
          // The watch is gone.
        }
      }
    },
  };
};

const operations = createOperations(false);
const operationsWithGrantedError = createOperations(true);

/**
 * The phone's position. Where it cannot be had, the answer is a point in central London, which counts
 * as granted unless the caller asks `withGrantedError`. The operations are the same on every draw.
 */
export const useGeoLocation = ({ withGrantedError = false } = {}) =>
  withGrantedError ? operationsWithGrantedError : operations;
