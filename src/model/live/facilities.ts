/*
 * Condenses raw train and station data into the icons and text keys that describe facilities.
 * Toilets take two steps: getServiceToilets counts them by kind and status, then
 * calculateFacilities reduces each kind to a state and looks the pair up in a table. Loadings are
 * matched against ordered bands, and step-free coverage is mapped directly or first reduced to the
 * worst of several stations. Missing data leads to an empty or lowest result, not to an exception.
 */
import { TsaInfoKey } from '@/config/liveBoards';
import { StepFreeInfoKey } from '@/config/stations';
import type { LiveCoach, StepFreeAccessCoverage } from './records';

const ToiletType = { ACCESSIBLE: 'Accessible', STANDARD: 'Standard' } as const;
const ToiletStatus = { IN_SERVICE: 'InService', NOT_IN_SERVICE: 'NotInService' } as const;

export const getServiceToilets = (coaches?: readonly LiveCoach[] | null) => {
  // Without a status it counts all toilets of the type, also those whose status is unknown. The
  // total can therefore be higher than working and broken together, and getToiletState relies on
  // that gap. If the coach list is missing, the optional chain makes the count undefined instead
  // of 0.
  const count = (type: string, status?: string) =>
    coaches?.filter(({ toilet }) => toilet?.type === type && (!status || toilet.status === status))
      .length;
  return {
    standard: count(ToiletType.STANDARD),
    accessible: count(ToiletType.ACCESSIBLE),
    standardInService: count(ToiletType.STANDARD, ToiletStatus.IN_SERVICE),
    accessibleInService: count(ToiletType.ACCESSIBLE, ToiletStatus.IN_SERVICE),
    standardNotInService: count(ToiletType.STANDARD, ToiletStatus.NOT_IN_SERVICE),
    accessibleNotInService: count(ToiletType.ACCESSIBLE, ToiletStatus.NOT_IN_SERVICE),
  };
};

/**
 * The type parameters keep the literal strings, so the table below has exact icon and key types
 * rather than plain strings.
 */
const reassure = <Icon extends string, Key extends string>(toiletIcon: Icon, infoKey: Key) => ({
  toiletIcon,
  infoKey,
  statusAlert: undefined,
});

const warn = <Icon extends string, Key extends string>(toiletIcon: Icon, infoKey: Key) =>
  ({ toiletIcon, infoKey, statusAlert: true }) as const;

/**
 * Serves both for a train without toilets and for one whose toilets are too uncertain to describe.
 */
const nothing = { toiletIcon: undefined, infoKey: undefined, statusAlert: undefined };

/** First key: state of the standard toilets; second key: state of the accessible ones. */
const toiletSummaries = {
  none: {
    none: nothing,
    working: reassure('AccessibleToiletsAvailable', 'accessibleToiletsWorking'),
    broken: warn('NoWorkingToilets', 'accessibleToiletsNotWorking'),
    partial: warn('AccessibleToiletsAvailable', 'accessibleToiletsPartial'),
  },
  working: {
    none: warn('StandardToiletsAvailable', 'standardToiletsWorking'),
    working: reassure('AccessibleToiletsAvailable', 'allToiletsWorking'),
    broken: warn(
      'StandardToiletsAvailableAccessibleToiletsNotAvailable',
      'standardToiletsWorkingAccessibleToiletsNotWorking',
    ),
    partial: warn('AccessibleToiletsAvailable', 'standardWorkingAccessibleToiletsPartial'),
  },
  broken: {
    none: warn('NoWorkingStandardToilets', 'standardToiletsNotWorking'),
    working: warn(
      'AccessibleToiletsAvailableStandardToiletsNotAvailable',
      'accessibleToiletsWorkingStandardToiletsNotWorking',
    ),
    broken: warn('NoWorkingToilets', 'allToiletsNotWorking'),
    partial: warn(
      'AccessibleToiletsAvailableStandardToiletsNotAvailable',
      'accessibleToiletsPartialStandardToiletsNotWorking',
    ),
  },
  partial: {
    none: warn('StandardToiletsAvailable', 'standardToiletsPartial'),
    working: warn('AccessibleToiletsAvailable', 'accessibleToiletsWorkingStandardToiletsPartial'),
    broken: warn('StandardToiletsAvailable', 'standardToiletsPartialAccessibleToiletsNotWorking'),
    partial: warn('AccessibleToiletsAvailable', 'allToiletsPartialWorking'),
  },
};

/** Undefined when too little is known about the toilets. */
const getToiletState = (total: number, inService: number, notInService: number) => {
  // This must come first: with no toilets all three numbers are 0, and the next test would report
  // them as broken.
  if (total === 0) {
    return 'none';
  }
  if (total === notInService) {
    return 'broken';
  }
  if (total === inService) {
    return 'working';
  }
  // Reached when neither the working nor the broken toilets make up the total. Of three toilets
  // with one working, one broken and one unknown, the state is partial; of two with one working
  // and one unknown, it is undefined, as nothing is known to be broken.
  return notInService > 0 ? 'partial' : undefined;
};

export const calculateFacilities = (
  standard = 0,
  standardInService = 0,
  standardNotInService = 0,
  accessible = 0,
  accessibleInService = 0,
  accessibleNotInService = 0,
) => {
  const standardState = getToiletState(standard, standardInService, standardNotInService);
  const accessibleState = getToiletState(accessible, accessibleInService, accessibleNotInService);
  // A partial state only proves that something is broken. With two toilets, one broken and one
  // unknown, it is partial though none is known to work, and the table would announce available
  // toilets. That is held back when the train has no toilets of the other kind.
  const isOnlyKindUnsure =
    (standardState === 'none' && accessibleState === 'partial' && accessibleInService === 0) ||
    (accessibleState === 'none' && standardState === 'partial' && standardInService === 0);
  return standardState && accessibleState && !isOnlyKindUnsure
    ? toiletSummaries[standardState][accessibleState]
    : nothing;
};

/**
 * The limits are exclusive and must stay in ascending order, because getTsa takes the first band
 * whose limit lies above the loading: 41 fails the first limit and lands in the second band.
 */
const loadingBands = [
  { below: 41, tsaIcon: 'TsaGreenDark', tsaInfoKey: TsaInfoKey.GREEN_DARK },
  { below: 61, tsaIcon: 'TsaGreenLight', tsaInfoKey: TsaInfoKey.GREEN_LIGHT },
  { below: 81, tsaIcon: 'TsaYellow', tsaInfoKey: TsaInfoKey.YELLOW },
  { below: 91, tsaIcon: 'TsaOrange', tsaInfoKey: TsaInfoKey.ORANGE },
  { below: 101, tsaIcon: 'TsaRed', tsaInfoKey: TsaInfoKey.RED },
] as const;

/** How full the train usually is, by the percentage of seats taken. */
export const getTsa = (loading?: number | null) => {
  const load = loading ?? 0;
  // Loadings under 1, missing ones included, get no band, and from 101 upwards the search finds
  // none.
  const band = load >= 1 ? loadingBands.find(({ below }) => load < below) : undefined;
  return {
    tsaIcon: band?.tsaIcon ?? null,
    tsa: loading,
    tsaInfoKey: band?.tsaInfoKey ?? ('' as const),
  };
};

export const hasTsaData = (points?: readonly { readonly avgLoading?: number | null }[]) =>
  Boolean(points?.some(({ avgLoading }) => avgLoading));

/**
 * Missing coverage takes the default branch and is shown like a station without step-free access.
 */
export const getStepFree = (coverage?: StepFreeAccessCoverage | null) => {
  switch (coverage) {
    case 'wholeStation':
      return { stepFreeKey: StepFreeInfoKey.GREEN, stepFreeIcon: 'StepFreeGreen' } as const;
    case 'partialStation':
      return { stepFreeKey: StepFreeInfoKey.ORANGE, stepFreeIcon: 'StepFreeOrange' } as const;
    default:
      return { stepFreeKey: StepFreeInfoKey.RED, stepFreeIcon: 'StepFreeRed' } as const;
  }
};

/**
 * The order decides the result of getLowestStepFree, which returns the first entry that at least
 * one station has.
 */
const worstCoverageFirst = ['noPartOfStation', 'partialStation', 'wholeStation'] as const;

/** A journey is only as step-free as its worst station. */
export const getLowestStepFree = (
  stations?: readonly (
    | { readonly stepFreeAccessCoverage?: StepFreeAccessCoverage }
    | null
    | undefined
  )[],
): StepFreeAccessCoverage =>
  worstCoverageFirst.find((coverage) =>
    stations?.some((station) => station?.stepFreeAccessCoverage === coverage),
  ) ?? 'noPartOfStation';
