import { timeText } from '../clock';
import { bulletinOf } from '../plans/bulletins';
import type { Station } from '../stations';
import { associationOf } from '../timetable/associations';
import { formationOf } from '../timetable/formation';
import { getLines, type Line } from '../timetable/lines';
import { dayKindOf, serviceDays, timeAt } from '../timetable/serviceDay';
import {
  type Call,
  departuresOf,
  findTrain,
  linesAt,
  stationAt,
  type Train,
  timesAt,
} from '../timetable/trains';
import type { World } from '../world';
import { stopRecord } from './trainRecord';

type Live = Pick<World, 'running' | 'clock'>;
type End = 'departure' | 'arrival';

/** Minutes. Late trains stay on the board, gone ones a little longer. */
const LATEST_DELAY = 90;
const AHEAD = 120;
const GONE = 2;
const LISTED = 30;

/** The trains that call at a station between two times by the timetable. */
const findCalls = (station: Station, end: End, from: string, to: string) => {
  const found: { train: Train; call: Call; time: string }[] = [];
  for (const date of serviceDays(from, to)) {
    for (const index of linesAt(station)) {
      const line = getLines()[index] as Line;
      for (const direction of [0, 1] as const) {
        const place = line.calls.findIndex((_, at) => stationAt(line, direction, at) === station);
        const minutes = timesAt(line, direction, place)[end];
        for (const [number, start] of departuresOf(index, direction, dayKindOf(date)).entries()) {
          const time = timeAt(date, start + minutes);
          if (time < from || time > to) continue;
          const train = findTrain(date, { line: index, direction, number });
          const call = train?.calls[place];
          if (train && call?.[end] !== undefined) {
            found.push({ train, call, time });
          }
        }
      }
    }
  }
  return found.sort((a, b) => a.time.localeCompare(b.time));
};

const boardRecord = (train: Train, call: Call, end: End, other: Call | undefined, live: Live) => {
  const [first, last] = [train.calls[0], train.calls.at(-1)] as [Call, Call];
  const record = stopRecord(train, call, live);
  const name = ({ crs, locationName }: ReturnType<typeof stopRecord>) => ({ crs, locationName });
  const timesOfArrival = (at: Call) => {
    const { sta = null, eta = null, ata = null, isCancelled } = stopRecord(train, at, live);
    return { sta, eta, ata, isCancelled };
  };
  return {
    id: train.rid,
    origin: name(stopRecord(train, first, live)),
    destination: { ...name(stopRecord(train, last, live)), via: '', ...timesOfArrival(last) },
    to: end === 'departure' && other ? timesOfArrival(other) : undefined,
    std: record.std ?? null,
    etd: record.etd ?? null,
    atd: record.atd ?? null,
    sta: record.sta ?? null,
    eta: record.eta ?? null,
    ata: record.ata ?? null,
    platform: call.platform,
    category: 'OO',
    ...formationOf(train),
    isCancelled: record.isCancelled,
    isDelayed: record.isDelayed,
    isDeparted: (end === 'departure' ? record.atd : record.ata) !== undefined,
  };
};

/** The half that leaves a train later on, or that it has taken on before: both are one train here. */
const findHalf = (train: Train, call: Call, end: End) => {
  const { category, station, train: half } = associationOf(train) ?? {};
  const { calls } = train;
  const place = calls.findIndex((one) => one.station === station);
  const here = calls.indexOf(call);
  const isTogether =
    end === 'departure'
      ? category === 'Divide' && here < place
      : category === 'Join' && here > place;
  return isTogether && place > 0 ? half : undefined;
};

/**
 * The next trains at a station. With `other`, only those that call there as well: later for a board of
 * departures, before for one of arrivals.
 */
export const stationBoard = (
  station: Station,
  end: End,
  other: Station | undefined,
  live: Live,
) => {
  const now = timeText(live.clock.now());
  const rows = findCalls(station, end, timeAt(now, -LATEST_DELAY), timeAt(now, AHEAD))
    .map(({ train, call, time }) => ({
      train,
      call,
      expected: live.running.timesOf(train, call).expected[end] ?? time,
      otherCall: train.calls.find((at) => at.station === other),
    }))
    .filter(({ train, call, expected, otherCall }) => {
      const calls = train.calls;
      const isOnTheWay =
        otherCall &&
        (end === 'departure'
          ? calls.indexOf(otherCall) > calls.indexOf(call)
          : calls.indexOf(otherCall) < calls.indexOf(call));
      const isThere = expected >= timeAt(now, -GONE) || live.running.of(train).isHeld;
      return isThere && (!other || isOnTheWay);
    })
    .slice(0, LISTED);
  const bulletins = rows.flatMap(({ train }) => bulletinOf(train, live.running) ?? []);
  return {
    departures: rows.flatMap(({ train, call, otherCall }) => {
      const row = boardRecord(train, call, end, otherCall, live);
      const half = findHalf(train, call, end);
      if (!half) {
        return [row];
      }
      const { origin, destination } = boardRecord(
        half,
        half.calls[0] as Call,
        end,
        undefined,
        live,
      );
      return [row, { ...row, ...(end === 'departure' ? { destination } : { origin }) }];
    }),
    bulletins: bulletins.slice(0, 3).map(({ description, disruption }) => ({
      message: description,
      severity: disruption ? 'major' : 'minor',
    })),
  };
};
