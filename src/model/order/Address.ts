/*
 * A postal address held as optional fields, each read from an untyped record through the converter
 * named for it.
 */
import { construct, fields, Model } from '../build';

export class Address extends Model {
  readonly id?: string;
  readonly name?: string;
  readonly contactName?: string;
  readonly line1?: string;
  readonly line2?: string;
  readonly line3?: string;
  readonly town?: string;
  readonly postCode?: string;
  readonly country?: string;
  readonly telephoneNumber?: string;
  readonly toSave?: boolean;
  readonly default?: boolean;
  readonly isSmartcard?: boolean;

  constructor(record?: object) {
    super();
    // Runs in this class and not in Model, because a subclass's own fields are initialised once
    // super() returns and could reset values set earlier.
    construct<Address>(this, record, {
      id: fields.string,
      name: fields.string,
      contactName: fields.string,
      line1: fields.string,
      line2: fields.string,
      line3: fields.string,
      town: fields.string,
      postCode: fields.string,
      country: fields.string,
      telephoneNumber: fields.string,
      toSave: fields.boolean,
      default: fields.boolean,
      isSmartcard: fields.boolean,
    });
  }
}
