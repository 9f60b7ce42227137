import { ServiceMode } from '@/config/journeys';
import type { LiveLeg, PlannedLeg } from './records';

/** A list for screen readers: "and" stands as an entry of its own before the last one. */
export const toSpokenList = (names: readonly string[]) =>
  JSON.stringify(names.length > 1 ? [...names.slice(0, -1), 'and', ...names.slice(-1)] : names);

const describeChanges = (rides: number) => {
  const changes = rides - 1;
  return {
    changesCopy: changes > 0 ? ` ${changes} ${changes === 1 ? 'change' : 'changes'}` : ' direct',
    changesNumber: rides,
  };
};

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
      return name || code || [];
    }),
  );

/** The bulletins without repeats. */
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

/** Where a bus leaves from or arrives at is no platform. */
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

/** Names a common journey among the pinned ones and in the store of live answers. */
export const getRealTimeJourneyUniqueKey = ({
  from,
  to,
  via,
}: {
  readonly from?: StationCode | null;
  readonly to?: StationCode | null;
  readonly via?: StationCode | null;
}) => [from, to, via].map((station) => station?.nlc || 'none').join('-');

export const isNumeric = (value: unknown) =>
  !Number.isNaN(Number.parseFloat(String(value))) && Number.isFinite(Number(value));

type Empty = null | undefined | false | 0 | '';

export const filterEmptyArrayItems = <Item>(items?: readonly Item[] | null) =>
  items?.filter((item): item is Exclude<Item, Empty> => Boolean(item));
