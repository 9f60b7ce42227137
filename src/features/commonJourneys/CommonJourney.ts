import type { AppTenants } from '@/config/tenants';
import type { StationRecord } from '@/model/Station';

type OwnOperatorFlag = `${Exclude<AppTenants, 'quindle'>}Only`;

/** A journey that the customer has pinned to Home. */
export type CommonJourney = {
  /** Show only the tenant's own trains. Each build knows only its own flag. */
  readonly [Flag in OwnOperatorFlag]?: boolean;
} & {
  readonly from: StationRecord;
  readonly to: StationRecord;
  readonly via?: StationRecord;
  readonly avoid?: StationRecord;
  readonly directOnly?: boolean;
  /** Toggled each time the customer swaps the stations. */
  readonly swapped?: boolean;
};

export type CommonJourneyStations = Pick<CommonJourney, 'from' | 'to' | 'via'>;

const isSameDirection = (a: CommonJourneyStations, b: CommonJourneyStations) =>
  a.from.crs === b.from.crs && a.to.crs === b.to.crs;

const isSameRoute = (a: CommonJourneyStations, b: CommonJourneyStations) =>
  isSameDirection(a, b) && a.via?.crs === b.via?.crs;

/** Compares the stations in both directions, and ignores the options. */
const isDuplicate = (a: CommonJourneyStations, b: CommonJourneyStations) =>
  isSameRoute(a, b) || isSameRoute(a, { ...b, from: b.to, to: b.from });

export interface PinnedAndDuplicateJourneys {
  readonly pinnedCommonJourneys: readonly CommonJourney[];
  /** The pinned journeys that the last added one duplicates. */
  readonly duplicateJourneys: readonly CommonJourneyStations[];
}

/** Pins the journey unless it is already pinned in either direction. */
export const getNewPinnedAndDuplicateJourneys = (
  { pinnedCommonJourneys }: PinnedAndDuplicateJourneys,
  journey: CommonJourney,
): PinnedAndDuplicateJourneys => {
  const duplicateJourneys = pinnedCommonJourneys.filter((pinned) => isDuplicate(pinned, journey));
  if (duplicateJourneys.length > 0) {
    return { pinnedCommonJourneys, duplicateJourneys };
  }
  // Preferences from another device may contain a route twice.
  const eachOnce = pinnedCommonJourneys.filter(
    (pinned, index, all) => all.findIndex((other) => isSameRoute(other, pinned)) === index,
  );
  return { pinnedCommonJourneys: [...eachOnce, journey], duplicateJourneys };
};

export const isFirstDuplicate = (
  duplicates: readonly CommonJourneyStations[],
  journey: CommonJourneyStations,
) => duplicates[0] !== undefined && isSameDirection(duplicates[0], journey);
