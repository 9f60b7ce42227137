import { distance } from '../stationOperators';
import { requireStation, type Station, stations } from '../stations';
import { findBranchLines } from './branchLines';
import { mainLines } from './mainLines';

export type Line = {
  operator: string;
  /** Minutes between trains on a weekday. */
  every: number;
  calls: readonly Station[];
  /** From the first departure to the arrival at each stop. */
  minutes: readonly number[];
};

export const dwellMinutes = 1;

const KILOMETRES_PER_DEGREE = 111;

export type Place = Pick<Station, 'latitude' | 'longitude'>;

export const kilometres = (one: Place, other: Place) =>
  distance(one, other) * KILOMETRES_PER_DEGREE;

/** Each stop costs a minute and a half, and trains are faster on long distances. */
const runningMinutes = (one: Station, other: Station) => {
  const away = kilometres(one, other);
  const kilometresPerMinute = 2.2 + Math.min(away, 100) / 100;
  return Math.max(2, Math.round(1.5 + (away * 1.15) / kilometresPerMinute));
};

const makeLine = ({ calls, ...line }: Omit<Line, 'minutes'>): Line => {
  const minutes = [0];
  for (const [index, station] of calls.entries()) {
    const next = calls[index + 1];
    if (next) {
      const departure = (minutes[index] ?? 0) + (index > 0 ? dwellMinutes : 0);
      minutes.push(departure + runningMinutes(station, next));
    }
  }
  return { ...line, calls, minutes };
};

const makeLines = () => {
  const main = mainLines.map(([operator, every, calls]) => ({
    operator,
    every,
    calls: calls.split(' ').map(requireStation),
  }));
  const served = new Set(main.flatMap(({ calls }) => calls));
  const others = stations.filter((station) => !station.isGroupStation && !served.has(station));
  return [...main, ...findBranchLines([...served], others)].map(makeLine);
};

let made: readonly Line[] | undefined;

/** All lines. They are made on the first call. */
export const getLines = () => {
  made ??= makeLines();
  return made;
};
