/*
 * Builds the id and message that a Journey keeps as its cancellation reason from a plain record.
 */
import { construct, fields, Model } from '../build';

export class CancellationReason extends Model {
  readonly id?: string;
  readonly message?: string;

  constructor(record?: object) {
    super();
    construct<CancellationReason>(this, record, { id: fields.string, message: fields.string });
  }
}
