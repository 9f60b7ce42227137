import type { Station } from '../stations';
import { kilometres } from './lines';

/** A walk or Underground ride between two stations. */
export type Transfer = { from: Station; to: Station; minutes: number; isUnderground: boolean };

const underground = new Set(
  'BFR CHX CST CTK EUS FST KGX LBG LST MOG MYB PAD STP VIC WAE WAT'.split(' '),
);

const WALKING_KILOMETRES = 0.6;

/** The transfer between two stations, if there is one. */
export const findTransfer = (from: Station, to: Station): Transfer | undefined => {
  const away = kilometres(from, to);
  if (away <= WALKING_KILOMETRES) {
    return { from, to, minutes: 2 + Math.ceil(away * 15), isUnderground: false };
  }
  return underground.has(from.crs) && underground.has(to.crs)
    ? { from, to, minutes: 15 + Math.round(away * 3), isUnderground: true }
    : undefined;
};

/** The transfers to each station, by the station's index in the list. */
export const findTransfers = (stations: readonly Station[]) => {
  const places = stations
    .map((station, index) => ({ station, index }))
    .sort((one, other) => one.station.latitude - other.station.latitude);
  const transfers = new Map<number, Transfer[]>();
  for (const [position, one] of places.entries()) {
    for (let next = position + 1; next < places.length; next += 1) {
      const other = places[next];
      // Stations further apart have no transfer: London's terminals lie within 0.05 degrees.
      if (!other || other.station.latitude - one.station.latitude > 0.05) {
        break;
      }
      for (const [from, to] of [
        [one, other],
        [other, one],
      ] as const) {
        const transfer = findTransfer(from.station, to.station);
        if (transfer) {
          transfers.set(to.index, [...(transfers.get(to.index) ?? []), transfer]);
        }
      }
    }
  }
  return transfers;
};
