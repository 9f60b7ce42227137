import { construct, fields, Model } from '../build';

/**
 * Codes for return journeys that were left out because of the outward journey or the return date.
 */
const earlyReturnCodes = ['IptisRemovedReturnBeforeOutward', 'ReturnJourneyDateOutOfRange'];

/** An error that a journey plan reports beside its services. */
class JourneyPlanError extends Model {
  readonly errorCode?: string;
  readonly failureType?: string;
  readonly message?: string;

  constructor(record?: object) {
    super();
    construct<JourneyPlanError>(this, record, {
      errorCode: fields.string,
      failureType: fields.string,
      message: fields.string,
    });
  }

  isEarlyReturnError() {
    return this.errorCode !== undefined && earlyReturnCodes.includes(this.errorCode);
  }
}

export { JourneyPlanError as Error };
