import { ChangeoverCommonError } from '@/config/changeovers';
import type { RootState } from '@/store/state';
import type { ChangeoverFailure } from '../serializeError';

/** The types of an operation that pays for a changeover. */
export interface Operation {
  readonly state: RootState;
  readonly rejectValue: ChangeoverFailure;
}

/** Nothing was charged, and the ticket stays as it was. */
export const unexpected = { errorType: ChangeoverCommonError.UNEXPECTED };

/** The customer has closed the wallet. */
export const cancelled = { errorType: ChangeoverCommonError.CANCELLED };

/** What the state keeps of an `UnknownPaymentOutcome`: nobody is told that the ticket stays as it was. */
export const unknownOutcome = { errorType: ChangeoverCommonError.TIMEOUT };
