/*
 * Derives display texts, spoken lists and lookup keys from the legs and stations of a journey.
 * Live and planned legs store their mode in different places, so each has its own counting
 * function, and both feed the same wording. The remaining helpers clean up lists and values and
 * keep no state.
 */
import { ServiceMode } from '@/config/journeys';
import type { LiveLeg, PlannedLeg } from './records';

/** A list for screen readers, as JSON; "and" is an entry of its own before the last name. */
export const toSpokenList = (names: readonly string[]) =>
  JSON.stringify(names.length > 1 ? [...names.slice(0, -1), 'and', ...names.slice(-1)] : names);

/**
 * The number handed back is that of the rides, not of the changes: three rides give " 2 changes"
 * and 3. No rides at all, as on a walk, still read as direct. The text starts with a space.
 */
const describeChanges = (rides: number) => {
  const changes = rides - 1;
  return {
    changesCopy: changes > 0 ? ` ${changes} ${changes === 1 ? 'change' : 'changes'}` : ' direct',
    changesNumber: rides,
  };
};

/**
 * A missing list leaves the number undefined, whereas an empty list gives 0.
 */
const withoutLegs = { changesCopy: ' direct', changesNumber: undefined };

export const getNumberOfChanges = (legs?: readonly LiveLeg[]) =>
  legs ? describeChanges(legs.filter(({ mode }) => mode !== ServiceMode.WALK).length) : withoutLegs;

export const getNumberOfChangesJPJourney = (legs?: readonly PlannedLeg[]) =>
  legs
    ? describeChanges(
        legs.filter(
          ({ serviceDetails }) => serviceDetails?.mode?.toUpperCase() !== ServiceMode.WALK,
        ).length,
      )
    : withoutLegs;

export const getJPOperatorNames = (legs: readonly PlannedLeg[] = []) =>
  toSpokenList(
    legs.flatMap(({ serviceDetails }) => {
      const { name, code } = serviceDetails?.toc ?? {};
      // The empty array makes flatMap drop a leg that has neither name nor code.
      return name || code || [];
    }),
  );

/**
 * Keeps the first of several bulletins with equal title and description, in the original order.
 * Two missing titles count as equal.
 */
export const getServiceBulletins = <
  Bulletin extends { readonly title?: string; readonly description?: string },
>(
  bulletins: readonly Bulletin[] = [],
) =>
  bulletins.filter(
    ({ title, description }, index) =>
      bulletins.findIndex((other) => other.title === title && other.description === description) ===
      index,
  );

/** For buses the back end sends "BUS" in place of a platform. */
const toPlatform = (platform: string | null | undefined) =>
  platform && platform !== ServiceMode.BUS ? platform : undefined;

export const getStartingPlatform = (legs: readonly LiveLeg[]) => ({
  platform: toPlatform(legs[0]?.originPlatform) ?? '-',
});

export const getDestinationPlatform = (legs: readonly LiveLeg[]) => ({
  destinationPlatform: toPlatform(legs[0]?.destinationPlatform) ?? null,
});

interface StationCode {
  readonly nlc?: string;
}

/** The key of a common journey, in the pinned journeys and in the store of live data. */
export const getRealTimeJourneyUniqueKey = ({
  from,
  to,
  via,
}: {
  readonly from?: StationCode | null;
  readonly to?: StationCode | null;
  /**
   * Even when absent it keeps its place in the key as "none", as in "5631-5598-none".
   */
  readonly via?: StationCode | null;
}) => [from, to, via].map((station) => station?.nlc || 'none').join('-');

/**
 * Both checks are needed: parseFloat would read "7A" as 7, and Number would turn an empty string
 * or null into 0.
 */
export const isNumeric = (value: unknown) =>
  !Number.isNaN(Number.parseFloat(String(value))) && Number.isFinite(Number(value));

/**
 * Lists the falsy values that a type can express; NaN is removed at run time too but remains part
 * of number.
 */
type Empty = null | undefined | false | 0 | '';

export const filterEmptyArrayItems = <Item>(items?: readonly Item[] | null) =>
  items?.filter((item): item is Exclude<Item, Empty> => Boolean(item));
