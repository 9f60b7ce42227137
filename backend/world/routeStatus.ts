import { RoutesStatus } from '@/config/home';
import { OperatorCodesByBrands } from '@/config/operators';
import type { AppTenants } from '@/config/tenants';
import { dateText, timeText } from './clock';
import { getLines, type Line } from './timetable/lines';
import { dayKindOf, minutesAt, numberFrom } from './timetable/serviceDay';
import { departuresOf, identify } from './timetable/trains';
import type { World } from './world';

const LISTED = 8;
/** Minutes: the trains that left since, or will leave by then, make the status. */
const BEHIND = 60;
const AHEAD = 120;
const LATE = 15;

const colours = [
  '#1F78B4',
  '#E6550D',
  '#31A354',
  '#756BB1',
  '#D6336C',
  '#B8860B',
  '#0B7285',
  '#5C4033',
];

const { GOOD_SERVICE, MINOR_DISRUPTION, MAJOR_DISRUPTION, NO_SERVICE } = RoutesStatus;

const summaries: Readonly<Record<number, string>> = {
  [GOOD_SERVICE]: 'Good service',
  [MINOR_DISRUPTION]: 'Minor delays',
  [MAJOR_DISRUPTION]: 'Major delays',
  [NO_SERVICE]: 'No service',
};

/** How the trains of a line run around now. At night, when there are none, nothing is wrong. */
const stateOf = (line: number, { clock, running }: Pick<World, 'clock' | 'running'>) => {
  const date = dateText(clock.now());
  const now = minutesAt(date, timeText(clock.now()));
  const trains = ([0, 1] as const).flatMap((direction) =>
    departuresOf(line, direction, dayKindOf(date)).flatMap((departure, number) =>
      departure > now - BEHIND && departure < now + AHEAD
        ? [running.of(identify(date, { line, direction, number }))]
        : [],
    ),
  );
  const cancelled = trains.filter((train) => train.cancelled === 'all').length;
  const troubled = trains.filter(
    (train) => train.cancelled !== 'none' || train.isHeld || train.delay >= LATE,
  ).length;
  if (trains.length > 0 && cancelled === trains.length) {
    return NO_SERVICE;
  }
  const share = troubled / Math.max(trains.length, 1);
  return share > 0.5 ? MAJOR_DISRUPTION : share > 0.2 ? MINOR_DISRUPTION : GOOD_SERVICE;
};

const nameOf = ({ calls }: Line) =>
  [calls[0], calls.at(-1)].map((end) => end?.name.replace(/^London /, '')).join(' - ');

/** The operator's own lines, as its trains run now. */
export const routeStatuses = (tenant: AppTenants, world: World) =>
  getLines()
    .map((line, index) => ({ operator: line.operator, name: nameOf(line), index }))
    .filter(({ operator }) => operator === OperatorCodesByBrands[tenant])
    // Two lines may have the same ends.
    .filter((one, place, all) => all.findIndex(({ name }) => name === one.name) === place)
    .slice(0, LISTED)
    .map(({ name, index }, place) => {
      const state = stateOf(index, world);
      return {
        id: numberFrom(name),
        name,
        color: colours[place],
        state,
        summary: summaries[state],
      };
    });
