/*
 * Flattens the timetable into one table of rides for each kind of day, which the search reads from
 * the latest departure back to the earliest. Each hop between neighbouring stops fills the same
 * place in several parallel arrays, with stations and trains given by index. The tables and the
 * transfers are made on first use and then shared by all callers, which must not change them.
 */
import { type Station, stations } from '../stations';
import { getLines } from './lines';
import type { DayKind } from './serviceDay';
import { departuresOf, stationAt, type TrainKey, timesAt } from './trains';
import { findTransfers } from './transfers';

/** All rides from one stop to the next on one kind of day, by departure. */
export type Connections = {
  departures: Int16Array;
  arrivals: Int16Array;
  /** Indexes in the station list. */
  from: Int16Array;
  to: Int16Array;
  /** The index in `trains`, and the index of the stop where the ride starts. */
  train: Int32Array;
  /**
   * An Int8Array holds at most 127, so a higher stop index would wrap around to a negative number.
   */
  call: Int8Array;
  trains: readonly TrainKey[];
  /** The index of the first ride that leaves at or after this minute of the day. */
  startOf(minute: number): number;
};

export const indexOfStation = new Map(stations.map((station, index) => [station, index]));
const indexOf = (station: Station) => indexOfStation.get(station) ?? -1;

/**
 * Lies beyond the latest arrival, 25:30 or minute 1530, so each departure minute has its own slot
 * in `starts`.
 */
const MINUTES = 26 * 60;

const makeConnections = (kind: DayKind): Connections => {
  const trains: TrainKey[] = [];
  const rides: [departure: number, arrival: number, from: number, to: number, call: number][] = [];
  const trainOf: number[] = [];
  for (const [line, record] of getLines().entries()) {
    for (const direction of [0, 1] as const) {
      const hops = record.calls.slice(1).map((_, call) => ({
        call,
        from: indexOf(stationAt(record, direction, call)),
        to: indexOf(stationAt(record, direction, call + 1)),
        departure: timesAt(record, direction, call).departure,
        arrival: timesAt(record, direction, call + 1).arrival,
      }));
      for (const [number, start] of departuresOf(line, direction, kind).entries()) {
        for (const { departure, arrival, from, to, call } of hops) {
          rides.push([start + departure, start + arrival, from, to, call]);
          // The train is added only after its rides, so until then the length is its index.
          trainOf.push(trains.length);
        }
        trains.push({ line, direction, number });
      }
    }
  }

  // A counting sort. Rides are counted one slot late, so after the running sum a slot holds the
  // number of rides that leave before its minute: with departures at 300, 300 and 302,
  // `starts[301]` becomes 2 and `starts[303]` becomes 3.
  const starts = new Int32Array(MINUTES + 1);
  for (const [departure] of rides) {
    starts[departure + 1] = (starts[departure + 1] ?? 0) + 1;
  }
  for (let minute = 1; minute <= MINUTES; minute += 1) {
    starts[minute] = (starts[minute] ?? 0) + (starts[minute - 1] ?? 0);
  }
  const columns = {
    departures: new Int16Array(rides.length),
    arrivals: new Int16Array(rides.length),
    from: new Int16Array(rides.length),
    to: new Int16Array(rides.length),
    train: new Int32Array(rides.length),
    call: new Int8Array(rides.length),
  };
  // A copy, because placing the rides moves these positions on, while `startOf` still needs the
  // original ones.
  const free = starts.slice();
  for (const [index, [departure, arrival, from, to, call]] of rides.entries()) {
    const place = free[departure] ?? 0;
    free[departure] = place + 1;
    columns.departures[place] = departure;
    columns.arrivals[place] = arrival;
    columns.from[place] = from;
    columns.to[place] = to;
    columns.train[place] = trainOf[index] ?? 0;
    columns.call[place] = call;
  }
  return {
    ...columns,
    trains,
    // Minutes outside the table are clamped: a negative one gives 0, one past the end gives the
    // number of rides.
    startOf: (minute) => starts[Math.min(Math.max(Math.floor(minute), 0), MINUTES)] ?? 0,
  };
};

const made = new Map<DayKind, Connections>();

export const connectionsOf = (kind: DayKind) => {
  const connections = made.get(kind) ?? makeConnections(kind);
  made.set(kind, connections);
  return connections;
};

let transfers: ReturnType<typeof findTransfers> | undefined;

/** The transfers without a train to a station, given by index. */
export const transfersTo = (station: number) => {
  transfers ??= findTransfers(stations);
  return transfers.get(station) ?? [];
};
