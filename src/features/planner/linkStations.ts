import type { StationRecord } from '@/model/Station';
import { getStation } from '@/services/stations';
import { dispatch, store } from '@/store/handle';
import { setStationFrom, setStationTo } from './journeyPlannerOperations';
import type { LinkValues } from './journeyPlanParams';

/** CRS or NLC. */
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
    // The customer has chosen stations meanwhile; theirs count.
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
 * Looks up the stations that a link names and sets them. Answers whether every named one was found; what
 * is no station code is ignored. Fails, and sets nothing, when a lookup does. Asked for the same stations
 * again meanwhile, it looks them up once.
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
