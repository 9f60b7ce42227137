import { type Position, type PositionError, positionService } from '@/platform/position';

const FIX_TIMEOUT = 60_000;

/** Central London, for callers that always need coordinates. */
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

/** A phone that cannot show the question has not granted it. */
const requestPermission = () => positionService.requestPermission().catch(() => false);

const createOperations = (withGrantedError: boolean) => {
  const fallback: GeoLocation = { ...FALLBACK_POINT, isGranted: !withGrantedError };

  return {
    getLocation: async (): Promise<GeoLocation> => {
      if (!(await requestPermission())) {
        return fallback;
      }
      try {
        const { latitude, longitude, accuracy } = await positionService.getPosition(FIX_TIMEOUT);
        return { latitude, longitude, accuracy, isGranted: true };
      } catch (error) {
        return { ...fallback, isError: true, error: error as PositionError };
      }
    },

    /**
     * Resolves with the watch's id, which the caller must clear, or null if permission is refused.
     */
    watchLocation: async (onUpdate: (update: GeoLocationUpdate) => void) => {
      if (!(await requestPermission())) {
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
          // The watch has already ended.
        }
      }
    },
  };
};

const operations = createOperations(false);
const operationsWithGrantedError = createOperations(true);

/**
 * The phone's position. If it is not available, the result is a point in central London, which
 * counts as granted unless the caller sets `withGrantedError`. The returned functions are the same
 * on every render.
 */
export const useGeoLocation = ({ withGrantedError = false } = {}) =>
  withGrantedError ? operationsWithGrantedError : operations;
