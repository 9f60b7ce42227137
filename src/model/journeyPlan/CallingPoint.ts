import { construct, Model, resolveAllWith, toId } from '../build';
import type { Leg } from './Leg';
import { StationStop } from './StationStop';

type CallingLeg = Pick<Leg, 'id' | 'origin' | 'destination'>;

/** The stops of every train of a journey. */
export class CallingPoint extends Model {
  /** All stops of each train, from its first to its last, by the leg's id. */
  readonly route: Readonly<Record<string, readonly StationStop[]>> = {};

  /** The back end sends the stops of a leg as one list or as several. */
  constructor(result?: object | null) {
    super();
    const legs = Object.entries(result ?? {}).map(([id, stops]) => [
      toId(id),
      resolveAllWith(StationStop)([stops].flat(2)),
    ]);
    construct<CallingPoint>(this, result, { route: Object.fromEntries(legs) });
  }

  getRoute({ id = '' }: Pick<CallingLeg, 'id'>) {
    return this.route[toId(id)] ?? [];
  }

  /**
   * The stops between boarding and leaving the train; empty when the train does not stop at both.
   */
  getLegUnfiltered(leg: CallingLeg) {
    const route = this.getRoute(leg);
    const callsAt = (end: CallingLeg['origin']) => (stop: StationStop) =>
      stop.station?.nlc === end[0]?.station?.nlc;
    const boarding = route.findIndex(callsAt(leg.origin));
    const alighting = route.findLastIndex(callsAt(leg.destination));
    return boarding < 0 ? [] : route.slice(boarding, alighting + 1);
  }

  getLegOrigin(leg: CallingLeg) {
    return this.getLegUnfiltered(leg)[0]?.station;
  }

  getLegDestination(leg: CallingLeg) {
    return this.getLegUnfiltered(leg).at(-1)?.station;
  }

  getTrainOrigin(leg: CallingLeg) {
    return this.getRoute(leg)[0];
  }

  getTrainDestination(leg: CallingLeg) {
    return this.getRoute(leg).at(-1);
  }

  getTrainOriginStation(leg: CallingLeg) {
    return this.getTrainOrigin(leg)?.station;
  }

  getTrainDestinationStation(leg: CallingLeg) {
    return this.getTrainDestination(leg)?.station;
  }
}
