import { ChangeoverCommonError } from '@/config/changeovers';

/** Nothing was charged, and the ticket stays as it was. */
export const unexpected = { errorType: ChangeoverCommonError.UNEXPECTED };

/** The customer has closed the wallet. */
export const cancelled = { errorType: ChangeoverCommonError.CANCELLED };

/** Whoever sees it is not told that the ticket stays as it was: nobody knows. */
export const unknownOutcome = { errorType: ChangeoverCommonError.TIMEOUT };
