import type { RealTimeClassification } from '@/config/journeys';
import type { Leg } from '../journeyPlan/Leg';

/** A date-time as the back end sends it: London time without an offset. */
export type TimeText = string | null | undefined;

export type JourneyEnd = 'departure' | 'arrival';

export type StepFreeAccessCoverage = 'wholeStation' | 'partialStation' | 'noPartOfStation';

/** Anything with a departure and an arrival, scheduled and actual. */
export interface TimePair {
  readonly scheduledTime?: { readonly [End in JourneyEnd]?: TimeText } | null;
  readonly realTime?: { readonly [End in JourneyEnd]?: TimeText } | null;
}

export interface LiveLegStation {
  readonly crs?: string;
  readonly stepFreeAccessCoverage?: StepFreeAccessCoverage;
  readonly stepFreeAccessNote?: string;
}

export interface LiveLeg extends TimePair {
  readonly id?: string | number;
  readonly mode: string;
  readonly operator?: { readonly name?: string; readonly code?: string };
  readonly realtimeClassification?: RealTimeClassification;
  readonly board?: LiveLegStation;
  readonly alight?: LiveLegStation;
  readonly originPlatform?: string | null;
  readonly destinationPlatform?: string | null;
  readonly undergroundTravelInformation?: readonly string[];
}

export interface LiveBulletin {
  readonly title?: string;
  readonly description?: string;
  readonly url?: string;
  readonly disruption?: boolean;
  readonly alert?: boolean;
}

export interface LiveService extends TimePair {
  readonly id?: string | number;
  readonly origin?: string;
  readonly destination?: string;
  readonly realtimeClassification?: RealTimeClassification;
  readonly journeySequence: {
    readonly legs: readonly LiveLeg[];
    readonly serviceBulletins?: readonly LiveBulletin[];
  };
}

export interface LiveCallingPoint {
  readonly crs?: string;
  readonly locationName?: string;
  readonly platform?: string | null;
  readonly sta?: TimeText;
  readonly std?: TimeText;
  readonly eta?: TimeText;
  readonly etd?: TimeText;
  readonly ata?: TimeText;
  readonly atd?: TimeText;
  readonly isCancelled?: boolean;
  /** Late by an unknown amount. */
  readonly isDelayed?: boolean;
  readonly avgLoading?: number | null;
  readonly stepFreeAccessCoverage?: StepFreeAccessCoverage;
  readonly stepFreeAccessNote?: string;
  /** Trains that leave or join this one here; only the first counts. */
  readonly associations?: readonly {
    readonly category?: string;
    readonly serviceId?: string;
  }[];
}

export interface LiveCoach {
  readonly toilet?: { readonly type?: string; readonly status?: string } | null;
}

/** A leg of a journey plan, as raw data or as a `Leg`. */
export type PlannedLeg = Partial<
  Pick<Leg, 'id' | 'origin' | 'destination' | 'serviceDetails' | 'transferTime'>
>;
