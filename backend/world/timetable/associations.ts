import { requireStation, type Station } from '../stations';
import { getLines, type Line } from './lines';
import { dayKindOf } from './serviceDay';
import { departuresOf, findTrain, stationAt, type Train, timesAt, trainKeyOf } from './trains';

/** Trains that divide on the way out and join on the way back. */
const portions = [
  { whole: ['VIC', 'EBN'], part: ['LWS', 'SEF'] },
  { whole: ['ABD', 'GLQ'], part: ['DEE', 'EDB'] },
] as const;

/** How long one half may wait for the other, in minutes. */
const LONGEST_WAIT = 15;

export type Association = {
  category: 'Divide' | 'Join';
  /** Where both halves are together for the last or for the first time. */
  station: Station;
  train: Train;
};

type Way = { line: number; direction: 0 | 1 };

/** The way along the line from one end to the other. */
const findWay = ([from, to]: readonly [string, string]): Way => {
  const [start, end] = [requireStation(from), requireStation(to)];
  const line = getLines().findIndex(
    ({ calls }) =>
      [calls[0], calls.at(-1)].includes(start) && [calls[0], calls.at(-1)].includes(end),
  );
  return { line, direction: getLines()[line]?.calls[0] === start ? 0 : 1 };
};

const turn = ({ line, direction }: Way): Way => ({ line, direction: direction ? 0 : 1 });

const findPairs = () =>
  portions.flatMap(({ whole, part }) => {
    const station = requireStation(part[0]);
    const [out, branch] = [findWay(whole), findWay(part)];
    return [
      { category: 'Divide' as const, station, first: out, second: branch },
      { category: 'Join' as const, station, first: turn(branch), second: turn(out) },
    ];
  });

let pairs: ReturnType<typeof findPairs> | undefined;

const timesOfWay = ({ line, direction }: Way, station: Station, date: string) => {
  const record = getLines()[line] as Line;
  const place = record.calls.findIndex((_, at) => stationAt(record, direction, at) === station);
  const { arrival, departure } = timesAt(record, direction, place);
  return departuresOf(line, direction, dayKindOf(date)).map((start) => ({
    arrival: start + arrival,
    departure: start + departure,
  }));
};

/** The other half of a train, if it has one that day. */
export const associationOf = (train: Train): Association | undefined => {
  pairs ??= findPairs();
  const key = trainKeyOf(train.rid);
  for (const { category, station, first, second } of pairs) {
    const isFirst = key?.line === first.line && key.direction === first.direction;
    const isSecond = key?.line === second.line && key.direction === second.direction;
    if (!key || !(isFirst || isSecond)) continue;
    const comings = timesOfWay(first, station, train.date);
    const goings = timesOfWay(second, station, train.date);
    // The second half leaves next after the first has come.
    const partnerOf = (coming: number) => {
      const { arrival } = comings[coming] ?? { arrival: Number.NaN };
      const going = goings.findIndex(({ departure }) => departure >= arrival);
      return (goings[going]?.departure ?? Number.NaN) <= arrival + LONGEST_WAIT ? going : -1;
    };
    const number = isFirst
      ? partnerOf(key.number)
      : comings.findIndex((_, coming) => partnerOf(coming) === key.number);
    const other = findTrain(train.date, { ...(isFirst ? second : first), number });
    if (number >= 0 && other) {
      return { category, station, train: other };
    }
  }
  return undefined;
};
