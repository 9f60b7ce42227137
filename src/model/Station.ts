/*
 * Turns a station record into an immutable model whose fields have settled types. `construct`
 * converts the listed fields and ignores the others; a field missing in the record stays
 * undefined. Codes become texts even when they arrive as numbers, which strict comparisons rely
 * on, as in `CallingPoint`.
 */
import { construct, fields, Model } from './build';

export class Station extends Model {
  readonly id?: string;
  readonly nlc?: string;
  readonly crs?: string;
  readonly name?: string;
  readonly latitude?: number;
  readonly longitude?: number;
  /**
   * Fields typed `unknown` are passed through unconverted, so a reader must check their form.
   */
  readonly validity?: unknown;
  readonly onwardTaxiBookingAvailable?: unknown;
  readonly gazetteer?: { readonly withinGoldcardArea?: boolean };
  readonly facilities?: unknown;
  readonly isGroupStation?: boolean;

  constructor(record?: object) {
    super();
    construct<Station>(this, record, {
      id: fields.string,
      nlc: fields.string,
      crs: fields.string,
      name: fields.string,
      latitude: fields.number,
      longitude: fields.number,
      validity: fields.identity,
      onwardTaxiBookingAvailable: fields.identity,
      gazetteer: fields.identity,
      facilities: fields.identity,
      isGroupStation: fields.boolean,
    });
  }

  getLatLng() {
    // Either coordinate may be undefined, and one that is no number becomes NaN.
    return { lat: this.latitude, lng: this.longitude };
  }

  getNlc() {
    return this.nlc;
  }
}

/** A station as plain data, for pickers and the store; it may have more fields. */
export type StationRecord = Pick<Station, 'id' | 'nlc' | 'crs' | 'name' | 'isGroupStation'>;
