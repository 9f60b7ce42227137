import { Config } from '@/config/Config';
import { StationTypes } from '@/config/stations';
import { fields } from '@/model/build';
import type { StationRecord } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';

/** A station as the back end lists it; any further fields are kept. */
export interface ListedStation extends StationRecord {
  /** The networks it belongs to, such as "NationalRail". */
  readonly categories?: readonly string[];
  /** The code of the operator that runs it. */
  readonly operator?: string;
  /** Only in the compact list: whether the tenant runs it. */
  readonly operatedByBrand?: boolean;
}

const NEAREST_COUNT = 5;

const readMatches = (matches: unknown) =>
  fields.records<{ station: ListedStation }>(matches).map(({ station }) => station);

const typeToSend = (type: StationTypes) =>
  type === StationTypes.VIA || type === StationTypes.AVOID ? 'origin' : type;

/**
 * The stations that match a text, best match first. With `compact`, an empty text lists them all.
 */
export const getStations = async (
  search: string,
  filterByBrand = false,
  type: StationTypes = StationTypes.ORIGIN,
  compact = false,
  delayrepay?: boolean,
): Promise<readonly ListedStation[]> => {
  const { data } = await apiGateway.get(compact ? 'config/stations/compact' : 'config/stations', {
    params: { search, filterByBrand, type: typeToSend(type), delayrepay },
    timeout: Config.stationRequestTimeout,
  });
  if (compact) {
    // With `delayrepay` the back end sends the list without a `result` around it.
    return fields.records(Array.isArray(data) ? data : data.result);
  }
  return readMatches(data.result);
};

export const getNearestStations = async (
  latitude: number,
  longitude: number,
  filterByBrand = false,
): Promise<readonly ListedStation[]> => {
  const { data } = await apiGateway.get('config/stations', {
    params: {
      latitude,
      longitude,
      num_stations: NEAREST_COUNT,
      filterByBrand,
      type: StationTypes.ORIGIN,
    },
    timeout: Config.stationRequestTimeout,
  });
  return readMatches(data.result);
};
