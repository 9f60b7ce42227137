/*
 * Reads live boards from the gateway. getDepartures and getArrivals build the path from the
 * station codes, and getBoard fetches it and brings the answer into the shape of a LiveBoard.
 * Departures then pass through addArrival, so that their arrival times sit where the row code
 * looks for them. A failed request rejects and is left to the caller.
 */
import { Config } from '@/config/Config';
import { Timeouts } from '@/config/timeouts';
import { fields, toId } from '@/model/build';
import type { StationRecord } from '@/model/Station';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { LiveBoard, LiveBoardService } from './liveBoard';

const DETAILS = '?withServiceDetails=true';

const getBoard = async (path: string): Promise<LiveBoard> => {
  const { data } = await apiGateway.get(`/departure-boards/${path}`, {
    baseURL: Config.liveDeparturesArrivalsURL,
    timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT,
  });
  const board = withoutNulls(data);
  const departures = fields.records<LiveBoardService>(board.departures);
  // The id is brought into one form here because the merging of rows later compares it.
  return { ...board, departures: departures.map((train) => ({ ...train, id: toId(train.id) })) };
};

/** Adds when the train arrives at the second station or, without one, at its end. */
const addArrival = (service: LiveBoardService): LiveBoardService => {
  // All three times come from the same stop. One that is missing there becomes null and overwrites
  // the train's own value, so times of two stations never mix.
  const { sta = null, eta = null, ata = null } = service.to ?? service.destination;
  return { ...service, sta, eta, ata };
};

/** With a destination, only the trains that call there. */
export const getDepartures = async (
  origin?: StationRecord,
  destination?: StationRecord,
): Promise<LiveBoard> => {
  const path = `departures/from/${toPathSegment(origin?.crs ?? '')}`;
  const board = await getBoard(
    destination?.crs ? `${path}/to/${toPathSegment(destination.crs)}${DETAILS}` : path,
  );
  return { ...board, departures: board.departures.map(addArrival) };
};

/** With an origin, only the trains that come from there. */
export const getArrivals = (destination?: StationRecord, origin?: StationRecord) => {
  const path = `arrivals/to/${toPathSegment(destination?.crs ?? '')}`;
  // Arrivals ask for the service details in both cases, departures only with a second station.
  return getBoard(
    origin?.crs ? `${path}/from/${toPathSegment(origin.crs)}${DETAILS}` : `${path}${DETAILS}`,
  );
};
