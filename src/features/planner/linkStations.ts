import type { StationRecord } from '@/model/Station';
import { getStation } from '@/services/stations';
import { dispatch, store } from '@/store/handle';
import { setStationFrom, setStationTo } from './journeyPlannerOperations';
import type { LinkValues } from './journeyPlanParams';

/** A CRS or NLC code. */
const stationCode = /^[A-Z0-9]{3,4}$/i;

const readStationCode = (value: unknown) =>
  typeof value === 'string' && stationCode.test(value) ? value : undefined;

const findStation = async (value: unknown) => {
  const station: StationRecord = await getStation(readStationCode(value));
  return station.name ? station : undefined;
};

const findAndSet = async ({ origin, destination }: LinkValues) => {
  const before = store.getState().journeyPlanner.stations;
  const from = await findStation(origin);
  const to = await findStation(destination);
  if (store.getState().journeyPlanner.stations !== before) {
    // The customer has chosen other stations in the meantime, which take precedence.
    return false;
  }
  if (to) {
    dispatch(setStationTo(to));
  }
  if (from) {
    dispatch(setStationFrom(from));
  }
  return Boolean((from || !origin) && (to || !destination));
};

let running: { readonly codes: string; readonly isDone: Promise<boolean> } | undefined;

/**
 * Loads the stations of a link and sets them in the planner. Resolves with whether all of them were
 * found; invalid codes are ignored. When a request fails, it rejects and sets nothing. Simultaneous
 * calls for the same stations share one request.
 */
export const setLinkStations = ({ origin, destination }: LinkValues) => {
  const codes = JSON.stringify([origin, destination]);
  if (running?.codes !== codes) {
    const isDone = findAndSet({ origin, destination }).finally(() => {
      if (running?.isDone === isDone) {
        running = undefined;
      }
    });
    running = { codes, isDone };
  }
  return running.isDone;
};
