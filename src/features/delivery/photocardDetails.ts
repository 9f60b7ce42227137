import type { LondonClockDate } from '@/model/londonTime';

/** The holder of a photocard, as the customer enters them and as the order takes them. */
export interface PhotocardDetails {
  readonly title: string;
  readonly firstNames: string;
  readonly surname: string;
  readonly addressLine1: string;
  readonly addressLine2: string;
  readonly addressLine3: string;
  readonly town: string;
  /** The country, in spite of its name. */
  readonly county: string;
  readonly postCode: string;
  readonly isOver16: boolean;
  /** Needed if the holder is under 16. */
  readonly birthdate?: LondonClockDate | null;
  readonly photocardNumber?: string;
  /** The id of a photocard that is already saved. */
  readonly id?: number;
  /** Whether to save the photocard in the customer's account. */
  readonly savePhotocard?: boolean;
  readonly nickName?: string;
}

/** Outlives the form, which closes while the delivery is read anew, as after a sign-in. */
export interface TypedPhotocard {
  current?: PhotocardDetails;
}

/** What a form gives in place of its values if a field is invalid. It has told the customer. */
export interface ValidationError {
  readonly isValidationError: true;
}

export const validationError: ValidationError = { isValidationError: true };

export const isValidationError = (answer?: object | null): answer is ValidationError =>
  Boolean(answer && 'isValidationError' in answer);
