/*
 * Describes a saved photocard and its holder as a model that is filled from a plain record.
 */
import { construct, fields, Model } from '@/model/build';

export interface PhotocardHolder {
  readonly title?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  /** A date, with or without a time. */
  readonly dob?: string | null;
  readonly isOver16?: boolean;
  readonly address?: {
    readonly line1?: string;
    readonly line2?: string | null;
    readonly line3?: string | null;
    readonly town?: string;
    readonly postCode?: string;
    readonly country?: string;
  };
}

/** A photocard saved in the customer's account. */
export class Photocard extends Model {
  readonly id?: number;
  readonly nickname?: string;
  readonly number?: string;
  readonly cardHolder?: PhotocardHolder;

  /**
   * The record is read after super(), not inside it: where class fields are defined on the
   * instance, those declared here are reset once super() returns, which would wipe earlier values.
   */
  constructor(record?: object) {
    super();
    construct<Photocard>(this, record, {
      id: fields.number,
      nickname: fields.string,
      number: fields.string,
      cardHolder: fields.identity,
    });
  }
}
