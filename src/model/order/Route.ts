/*
 * Builds a route from a plain record, with its name, code and description as optional strings.
 */
import { construct, fields, Model } from '../build';

export class Route extends Model {
  readonly name?: string;
  readonly code?: string;
  readonly description?: string;

  constructor(record?: object) {
    super();
    construct<Route>(this, record, {
      name: fields.string,
      code: fields.string,
      description: fields.string,
    });
  }
}
