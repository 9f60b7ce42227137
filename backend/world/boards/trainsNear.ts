import { timeText } from '../clock';
import { getLines, kilometres, type Line, type Place } from '../timetable/lines';
import { dayKindOf, minutesAt, serviceDays, timeAt } from '../timetable/serviceDay';
import { type Call, departuresOf, findTrain, type Train } from '../timetable/trains';
import type { World } from '../world';

/** In kilometres: from the phone to the line, and along it to the train. */
const FROM_LINE = 2;
const FROM_TRAIN = 12;
/** Trains wait at their first stop for so many minutes. */
const WAITING = 10;
const LONGEST_RUN = 12 * 60;

const between = (one: Place, other: Place, share: number): Place => ({
  latitude: one.latitude + (other.latitude - one.latitude) * share,
  longitude: one.longitude + (other.longitude - one.longitude) * share,
});

/** Good enough on the way between two stops. */
const isOnWay = (place: Place, start: Place, end: Place) =>
  kilometres(start, place) + kilometres(place, end) < kilometres(start, end) + FROM_LINE;

const passes = ({ calls }: Line, place: Place) =>
  calls.some((call, index) => isOnWay(place, call, calls[index + 1] ?? call));

/** Undefined before the train stands at its first stop, and from its arrival at the last one. */
const placeOf = ({ calls }: Train, minutes: number): Place | undefined => {
  const next = calls.findIndex(({ arrival }) => arrival !== undefined && arrival > minutes);
  const [from, to] = [calls[next - 1], calls[next]] as [Call?, Call?];
  const start = from?.departure;
  if (!from || !to || start === undefined || minutes < start - WAITING) {
    return undefined;
  }
  const share = (minutes - start) / ((to.arrival ?? start) - start);
  return between(from.station, to.station, Math.max(share, 0));
};

/** The trains that run near a place at this moment, the nearest first. */
export const trainsNear = (place: Place, { running, clock }: Pick<World, 'running' | 'clock'>) => {
  const now = timeText(clock.now());
  const days = serviceDays(timeAt(now, -LONGEST_RUN), now);
  const found: { rid: string; away: number }[] = [];
  for (const [index, line] of getLines().entries()) {
    if (!passes(line, place)) continue;
    for (const date of days) {
      for (const direction of [0, 1] as const) {
        for (const number of departuresOf(index, direction, dayKindOf(date)).keys()) {
          const train = findTrain(date, { line: index, direction, number });
          if (!train) continue;
          const { delay, cancelled, isHeld } = running.of(train);
          const at = placeOf(train, minutesAt(date, now) - delay);
          const away = at ? kilometres(at, place) : Number.NaN;
          if (away < FROM_TRAIN && cancelled === 'none' && !isHeld) {
            found.push({ rid: train.rid, away });
          }
        }
      }
    }
  }
  return found.sort((one, other) => one.away - other.away);
};
