import { construct, fields, Model } from '../build';

/** The railcard selected for a fare or a journey search. */
export class Railcard extends Model {
  readonly code: string = '';
  readonly isSeason: boolean = false;
  readonly label?: string;
  readonly quantity: number = 0;
  /** Of a digital railcard. */
  readonly saverDetails?: { readonly railcardNumber?: string };

  constructor(record?: object) {
    super();
    construct<Railcard>(this, record, {
      code: fields.string,
      isSeason: fields.boolean,
      label: fields.string,
      quantity: fields.number,
      saverDetails: fields.identity,
    });
  }
}
