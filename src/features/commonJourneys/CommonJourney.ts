import type { AppTenants } from '@/config/tenants';
import type { StationRecord } from '@/model/Station';

type OwnOperatorFlag = `${Exclude<AppTenants, 'quindle'>}Only`;

/** A trip that the customer follows on Home. */
export type CommonJourney = {
  /** Only the tenant's own trains; a build knows only its own flag. */
  readonly [Flag in OwnOperatorFlag]?: boolean;
} & {
  readonly from: StationRecord;
  readonly to: StationRecord;
  readonly via?: StationRecord;
  readonly avoid?: StationRecord;
  readonly directOnly?: boolean;
  /** Flipped each time the customer turns the journey round. */
  readonly swapped?: boolean;
};

/** The stations of a journey, where its options do not matter. */
export type CommonJourneyStations = Pick<CommonJourney, 'from' | 'to' | 'via'>;

const isSameDirection = (a: CommonJourneyStations, b: CommonJourneyStations) =>
  a.from.crs === b.from.crs && a.to.crs === b.to.crs;

const isSameRoute = (a: CommonJourneyStations, b: CommonJourneyStations) =>
  isSameDirection(a, b) && a.via?.crs === b.via?.crs;

/** The same stations in either direction; options are not compared. */
const isDuplicate = (a: CommonJourneyStations, b: CommonJourneyStations) =>
  isSameRoute(a, b) || isSameRoute(a, { ...b, from: b.to, to: b.from });

export interface PinnedAndDuplicateJourneys {
  readonly pinnedCommonJourneys: readonly CommonJourney[];
  /** The pinned journeys that stood in the way of the journey added last. */
  readonly duplicateJourneys: readonly CommonJourneyStations[];
}

/** Pins the journey unless it is pinned already, in whichever direction. */
export const getNewPinnedAndDuplicateJourneys = (
  { pinnedCommonJourneys }: PinnedAndDuplicateJourneys,
  journey: CommonJourney,
): PinnedAndDuplicateJourneys => {
  const duplicateJourneys = pinnedCommonJourneys.filter((pinned) => isDuplicate(pinned, journey));
  if (duplicateJourneys.length > 0) {
    return { pinnedCommonJourneys, duplicateJourneys };
  }
  // What came from another device may hold a route twice.
  const eachOnce = pinnedCommonJourneys.filter(
    (pinned, index, all) => all.findIndex((other) => isSameRoute(other, pinned)) === index,
  );
  return { pinnedCommonJourneys: [...eachOnce, journey], duplicateJourneys };
};

/** The journey of the pending prompt, when it has the given stations in this direction. */
export const isFirstDuplicate = (
  duplicates: readonly CommonJourneyStations[],
  journey: CommonJourneyStations,
) => duplicates[0] !== undefined && isSameDirection(duplicates[0], journey);
