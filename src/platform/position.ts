export interface Position {
  readonly latitude: number;
  readonly longitude: number;
  /** In metres. */
  readonly accuracy: number | null;
  /** In metres per second. */
  readonly speed: number | null;
  /** In degrees clockwise from north. */
  readonly heading: number | null;
}

export interface PositionError {
  readonly code: 'UNAUTHORIZED' | 'UNAVAILABLE' | 'TIMEOUT';
  readonly message: string;
}

/** Always uses the phone's highest accuracy. */
export interface PositionService {
  /** Asks the customer unless they have already decided. */
  readonly requestPermission: () => Promise<boolean>;
  /** Rejects with a `PositionError`, at the latest after `timeout` milliseconds. */
  readonly getPosition: (timeout: number) => Promise<Position>;
  /** Reports every new position, but no cached one. Resolves with the id for `stopWatching`. */
  readonly watchPosition: (
    onPosition: (position: Position) => void,
    onError: () => void,
  ) => Promise<number>;
  readonly stopWatching: (id: number) => void;
}

const read = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  speed: coords.speed,
  heading: coords.heading,
});

const errorCodes = { 1: 'UNAUTHORIZED', 2: 'UNAVAILABLE', 3: 'TIMEOUT' } as const;

const readError = ({ code, message }: GeolocationPositionError): PositionError => ({
  code: errorCodes[code as keyof typeof errorCodes] ?? 'UNAVAILABLE',
  message,
});

/** Browsers only ask for permission when a position is requested; the time-out starts after the answer. */
const askForPermission = () =>
  new Promise<boolean>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      (error) => resolve(readError(error).code !== 'UNAUTHORIZED'),
      { maximumAge: Number.POSITIVE_INFINITY, timeout: 0 },
    );
  });

export const positionService: PositionService = {
  requestPermission: async () => {
    if (!navigator.geolocation) {
      return false;
    }
    const permission = await navigator.permissions?.query({ name: 'geolocation' });
    // Two requests in a row can make Chromium wait until the position changes.
    return permission?.state === 'granted' || askForPermission();
  },

  getPosition: (timeout) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(read(position)),
        (error) => reject(readError(error)),
        { enableHighAccuracy: true, timeout },
      );
    }),

  watchPosition: async (onPosition, onError) =>
    navigator.geolocation.watchPosition((position) => onPosition(read(position)), onError, {
      enableHighAccuracy: true,
      maximumAge: 0,
    }),

  stopWatching: (id) => navigator.geolocation.clearWatch(id),
};
