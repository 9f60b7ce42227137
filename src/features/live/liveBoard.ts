import type { LiveNotice } from '@/components/bulletins/bulletinRules';
import type { LiveTimeRow } from '@/components/journeys/journeyStatus';
import type { LiveCoach } from '@/model/live/records';

export interface BoardStation {
  readonly crs?: string;
  readonly locationName?: string;
}

type Arrival = Pick<LiveTimeRow, 'sta' | 'eta' | 'ata' | 'isCancelled'>;

/** A train on a live board. */
export interface LiveBoardService extends LiveTimeRow {
  /** Rows of one train have the same. */
  readonly id: string;
  readonly origin: BoardStation;
  readonly destination: BoardStation & Arrival & { readonly via?: string };
  /** The train's stop at the second station of a departures board. */
  readonly to?: Arrival | null;
  /** "BUS" for a road service. */
  readonly platform?: string | null;
  readonly category?: string;
  /** The percentage of seats usually taken. */
  readonly avgLoading?: number | null;
  /** The number of coaches. */
  readonly length?: number | null;
  readonly coaches?: readonly LiveCoach[];
  /** Where another part of the train ends or starts. */
  readonly destinationAdditional?: BoardStation;
  readonly originAdditional?: BoardStation;
}

export interface LiveBoard {
  /** The services of an arrivals board as well. */
  readonly departures: readonly LiveBoardService[];
  readonly bulletins?: readonly (string | LiveNotice)[];
}

const isRepeat = (a: LiveBoardService, b: LiveBoardService) =>
  a.id === b.id &&
  a.origin.crs === b.origin.crs &&
  a.destination.crs === b.destination.crs &&
  a.std === b.std &&
  a.sta === b.sta;

const withoutRepeats = (services: readonly LiveBoardService[]) =>
  services.filter(
    (service, place) => services.findIndex((other) => isRepeat(other, service)) === place,
  );

/** Makes one row of each train; `add` notes on it what a later row of the same train tells. */
const mergeTrains = (
  services: readonly LiveBoardService[],
  add: (shown: LiveBoardService, other: LiveBoardService) => LiveBoardService,
) => {
  const trains = new Map<string, LiveBoardService>();
  for (const service of withoutRepeats(services)) {
    const shown = trains.get(service.id);
    trains.set(service.id, shown ? add(shown, service) : service);
  }
  return [...trains.values()];
};

export const mergeDepartures = (services: readonly LiveBoardService[]) =>
  mergeTrains(services, (shown, other) =>
    shown.destination.crs !== other.destination.crs || shown.sta !== other.sta
      ? { ...shown, destinationAdditional: other.destination }
      : shown,
  );

export const mergeArrivals = (services: readonly LiveBoardService[]) =>
  mergeTrains(services, (shown, other) =>
    shown.origin.crs !== other.origin.crs || shown.std !== other.std
      ? { ...shown, originAdditional: other.origin }
      : shown,
  );
