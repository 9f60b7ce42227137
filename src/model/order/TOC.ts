/*
 * Builds a train operator from a plain record, with its id, code and name as optional strings.
 */
import { construct, fields, Model } from '../build';

/** A train operating company. */
export class TOC extends Model {
  readonly id?: string;
  readonly code?: string;
  readonly name?: string;

  constructor(record?: object) {
    super();
    construct<TOC>(this, record, {
      id: fields.string,
      code: fields.string,
      name: fields.string,
    });
  }
}
