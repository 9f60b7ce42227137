import { OPERATOR_NAMES_TO_CODES } from '@/config/operators';
import type { Station } from '../stations';
import { dwellMinutes, getLines, type Line } from './lines';
import { type DayKind, dayKindOf, numberFrom } from './serviceDay';

/** A stop of a train. Times are scheduled, in minutes of the day of service. */
export type Call = {
  station: Station;
  /** Undefined at the first stop. */
  arrival?: number;
  /** Undefined at the last stop. */
  departure?: number;
  platform: string;
};

/** A train on one day. */
export type Run = {
  /** A letter and digits; the same on every day. */
  uid: string;
  /** Differs from day to day. */
  rid: string;
  /** The day of service. */
  date: string;
};

export type Train = Run & {
  operator: { code: string; name: string };
  calls: readonly Call[];
};

/** In direction 1 the train runs from the line's last station to its first. */
export type TrainKey = { line: number; direction: 0 | 1; number: number };

const firstDeparture: Readonly<Record<DayKind, number>> = {
  weekday: 5 * 60,
  saturday: 5 * 60 + 30,
  sunday: 7 * 60 + 30,
};
const LAST_DEPARTURE = 23 * 60 + 15;
const LAST_ARRIVAL = 25 * 60 + 30;

/** When the trains of a line leave their first station. */
export const departuresOf = (line: number, direction: 0 | 1, kind: DayKind) => {
  const { every, minutes } = getLines()[line] as Line;
  const step = kind === 'weekday' || every >= 60 ? every : Math.min(every * 2, 60);
  const last = Math.min(LAST_DEPARTURE, LAST_ARRIVAL - (minutes.at(-1) ?? 0));
  const departures: number[] = [];
  const first = firstDeparture[kind] + (numberFrom(`${line}/${direction}`) % Math.min(step, 60));
  for (let time = first; time <= last; time += step) {
    departures.push(time);
  }
  return departures;
};

/** In minutes after the train's first departure. */
export const timesAt = ({ minutes }: Line, direction: 0 | 1, call: number) => {
  const end = minutes.length - 1;
  const dwell = call === 0 || call === end ? 0 : dwellMinutes;
  const arrival = direction
    ? (minutes[end] ?? 0) - (minutes[end - call] ?? 0) - dwell
    : (minutes[call] ?? 0);
  return { arrival, departure: arrival + dwell };
};

export const stationAt = ({ calls }: Line, direction: 0 | 1, call: number) =>
  calls[direction ? calls.length - 1 - call : call] as Station;

const operatorNames = new Map(
  Object.entries(OPERATOR_NAMES_TO_CODES).map(([name, code]) => [code, name]),
);

let linesByStation: Map<Station, number[]> | undefined;

/** The lines that stop at a station, as indexes in `getLines()`. */
export const linesAt = (station: Station) => {
  if (!linesByStation) {
    linesByStation = new Map();
    for (const [index, { calls }] of getLines().entries()) {
      for (const call of calls) {
        linesByStation.set(call, [...(linesByStation.get(call) ?? []), index]);
      }
    }
  }
  return linesByStation.get(station) ?? [];
};

const platformAt = (station: Station, { line, direction }: TrainKey) => {
  const platforms = Math.min(2 * linesAt(station).length, 18);
  return String(1 + (numberFrom(`${station.nlc}/${line}/${direction}`) % platforms));
};

export const identify = (date: string, { line, direction, number }: TrainKey) => {
  const letter = 65 + Math.floor(line / 100);
  const digits =
    String(line % 100).padStart(2, '0') + String(direction * 500 + number).padStart(3, '0');
  return {
    date,
    uid: String.fromCharCode(letter) + digits,
    // The live service writes the letter as a number.
    rid: date.replaceAll('-', '') + letter + digits,
  };
};

/** Returns undefined if the line has no such train on that day. */
export const findTrain = (date: string, key: TrainKey): Train | undefined => {
  const line = getLines()[key.line];
  const start = line && departuresOf(key.line, key.direction, dayKindOf(date))[key.number];
  if (!line || start === undefined) {
    return undefined;
  }
  const end = line.calls.length - 1;
  return {
    ...identify(date, key),
    operator: { code: line.operator, name: operatorNames.get(line.operator) ?? line.operator },
    calls: line.calls.map((_, call) => {
      const station = stationAt(line, key.direction, call);
      const { arrival, departure } = timesAt(line, key.direction, call);
      return {
        station,
        arrival: call > 0 ? start + arrival : undefined,
        departure: call < end ? start + departure : undefined,
        platform: platformAt(station, key),
      };
    }),
  };
};

/** Reads the id in plans, live data and alerts. */
export const trainKeyOf = (rid: string): (TrainKey & { date: string }) | undefined => {
  const [, year, month, day, letter, line, number] =
    /^(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)(\d{3})$/.exec(rid) ?? [];
  const date = `${year}-${month}-${day}`;
  return Number.isNaN(Date.parse(date))
    ? undefined
    : {
        date,
        line: (Number(letter) - 65) * 100 + Number(line),
        direction: Number(number) >= 500 ? 1 : 0,
        number: Number(number) % 500,
      };
};

export const trainByRid = (rid: string) => {
  const key = trainKeyOf(rid);
  return key && findTrain(key.date, key);
};
