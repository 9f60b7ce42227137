import type { ReservableStates, TransitModes } from '@/config/journeys';
import { construct, fields, Model } from '../build';

/** A stop as the back end sends it; its times may be missing. */
export interface LegStop {
  readonly station?: {
    readonly id?: string;
    readonly nlc?: string;
    readonly crs?: string;
    readonly name?: string;
    readonly accessibilityData?: {
      readonly stepFreeAccessCoverage?: string;
      readonly stepFreeAccessNote?: string;
    };
  };
  readonly time?: { readonly scheduledTime?: string; readonly adjustedTime?: string };
  readonly platform?: string;
  readonly cancelled?: boolean;
}

/** The train, bus or walk of a leg, as the back end sends it. */
export interface ServiceDetails {
  readonly id?: string;
  readonly mode?: TransitModes;
  readonly toc?: { readonly id?: string; readonly code?: string; readonly name?: string };
  readonly reservable?: ReservableStates;
  readonly facilities?: unknown;
  readonly retailServiceId?: string;
  readonly trainRid?: string;
  readonly trainUid?: string;
  readonly isTemporaryTrain?: boolean;
  readonly isCountedPlace?: boolean;
  readonly transferTime?: number;
}

const isCancelled = (stop: LegStop) => stop.cancelled === true;

export class Leg extends Model {
  /** The key of this leg's stops in `CallingPoint.route`. */
  readonly id?: string;
  /** The first entry is where the passenger boards. */
  readonly origin: readonly LegStop[] = [];
  /** The first entry is where the passenger gets off. */
  readonly destination: readonly LegStop[] = [];
  readonly serviceDetails?: ServiceDetails;
  /** Minutes. */
  readonly transferTime?: number;
  readonly undergroundTravelInformation?: readonly string[];

  constructor(record?: object) {
    super();
    construct<Leg>(this, record, {
      id: fields.string,
      origin: fields.identity,
      destination: fields.identity,
      serviceDetails: fields.identity,
      transferTime: fields.number,
      undergroundTravelInformation: fields.identity,
    });
  }

  isFullyCancelledAtOrigin() {
    return this.origin.every(isCancelled);
  }

  isFullyCancelledAtDestination() {
    return this.destination.every(isCancelled);
  }

  isFullyCancelled() {
    return this.isFullyCancelledAtOrigin() && this.isFullyCancelledAtDestination();
  }

  isPartiallyCancelled() {
    return this.origin.some(isCancelled) || this.destination.some(isCancelled);
  }
}
