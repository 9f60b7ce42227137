/*
 * Runs searches on request and keeps their trains, error and loading flag in one state. Each
 * search takes the next number from a ref, and its outcome is stored only if no later one has
 * begun.
 */
import { useCallback, useRef, useState } from 'react';
import { findStation } from './findStation';
import { type DetectedTrain, postDetectTrains } from './postDetectTrains';

export interface TrainPosition {
  readonly lat: number;
  readonly lon: number;
  readonly accuracy?: number | null;
}

interface Detection {
  readonly data: readonly DetectedTrain[] | null;
  readonly error: unknown;
  readonly isLoading: boolean;
}

/** Finds the trains near a position. Of two searches at a time only the later one counts. */
export const useTrains = () => {
  const [{ data, error, isLoading }, setDetection] = useState<Detection>({
    data: null,
    error: null,
    isLoading: false,
  });
  const latest = useRef(0);

  const getTrains = useCallback(async ({ lat, lon, accuracy }: TrainPosition) => {
    latest.current += 1;
    const search = latest.current;
    const finish = (outcome: Pick<Detection, 'data' | 'error'>) => {
      if (search === latest.current) {
        setDetection({ ...outcome, isLoading: false });
      }
    };
    // The trains found before stay in place during a new search; only the error is cleared.
    setDetection((before) => ({ ...before, error: null, isLoading: true }));
    // Both outcomes are handled here, so a failed search shows up in `error` and does not reject
    // `getTrains`.
    await postDetectTrains(lat, lon, accuracy).then(
      (trains) => finish({ data: trains, error: null }),
      (failure) => finish({ data: null, error: failure }),
    );
  }, []);

  // Before the first search data and error are both null, which counts as loading too.
  return {
    /** Without those that have reached their last stop. */
    trains: (data ?? []).filter(({ locations }) => findStation(locations).next),
    isLoading: isLoading || (data === null && error === null),
    isError: error !== null,
    error,
    getTrains,
  };
};
