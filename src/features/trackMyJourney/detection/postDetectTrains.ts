/*
 * Sends a position to the train-location service, then looks up the trains it names at the back
 * end and merges both answers. Lookups run side by side, and one success is enough for a result.
 * An error is thrown if detection fails, if it names no trains, or if no lookup succeeds.
 */
import { AxiosError } from 'axios';
import { Config } from '@/config/Config';
import { Timeouts } from '@/config/timeouts';
import type { LiveTrain } from '@/features/commonJourneys/useDeparturesService';
import { isRecord } from '@/model/build';
import { httpClient } from '@/platform/httpClient';
import { GetTrainRIDError, SignalBoxEmptyResponse, SignalBoxError } from './errors';
import { getTrainRID } from './getTrainRID';

/** A train that runs near the phone. */
interface Candidate {
  readonly rid: string;
  readonly probability: number;
}

export type DetectedTrain = Candidate & LiveTrain;

const MOST_LOOKUPS = 5;
const DEFAULT_ACCURACY = 10;
const DEFAULT_SPEED = 10;

/**
 * An accuracy of 0 is replaced by the default, but a speed of 0 is kept, since a train may be
 * standing still.
 */
export const createDetectTrainsPayload = (
  lat: number,
  lon: number,
  accuracy?: number | null,
  speed?: number | null,
  bearing?: number | null,
) => ({
  accuracy: accuracy || DEFAULT_ACCURACY,
  ts: new Date(),
  lat,
  lon,
  speed: speed ?? DEFAULT_SPEED,
  bearing: bearing ?? null,
  include_on_network_probability: true,
  include_nearby_stops: true,
  include_rsid: true,
});

/** An outside service: it gets the position, and nothing about the customer. */
const detect = async (payload: ReturnType<typeof createDetectTrainsPayload>) => {
  const { data, request } = await httpClient
    .post('/detect', payload, {
      baseURL: Config.signalBoxApiUrl,
      timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT,
      timeoutErrorMessage: 'Network Timeout Error',
      headers: { Authorization: `Bearer ${Config.signalBoxApiKey}` },
    })
    .catch((error) => {
      throw new SignalBoxError(error);
    });
  // An answer of another shape counts as no trains, not as a service error.
  const trains = isRecord(data) && Array.isArray(data.trains) ? data.trains : [];
  if (trains.length === 0) {
    throw new SignalBoxEmptyResponse(request);
  }
  return trains as readonly Candidate[];
};

/** The trains near a position, the most probable one first. */
export const postDetectTrains = async (
  ...position: Parameters<typeof createDetectTrainsPayload>
): Promise<readonly DetectedTrain[]> => {
  const found = await detect(createDetectTrainsPayload(...position));
  const candidates = found.slice(0, MOST_LOOKUPS);
  const lookups = await Promise.allSettled(candidates.map(({ rid }) => getTrainRID(rid)));
  // `allSettled` keeps the order of its input, so the index leads back to the candidate. Where
  // both have a field, the looked-up value wins.
  const trains = lookups.flatMap((lookup, index) =>
    lookup.status === 'fulfilled' ? [{ ...(candidates[index] as Candidate), ...lookup.value }] : [],
  );
  if (trains.length > 0) {
    return trains.sort((one, other) => other.probability - one.probability);
  }
  const failures = lookups.flatMap((lookup) =>
    lookup.status === 'rejected' ? [lookup.reason] : [],
  );
  // There is at least one failure here, because `detect` throws on an empty list. If all lookups
  // timed out, the first timeout is passed on as it is; a single other failure gives the general
  // error.
  throw failures.every(({ code }) => code === AxiosError.ECONNABORTED)
    ? failures[0]
    : new GetTrainRIDError(lookups.length);
};
