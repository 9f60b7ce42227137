import { construct, fields, Model, resolveWith } from '@/model/build';
import { Station } from '@/model/Station';

/** An issued e-ticket. A return has one for each direction. */
export class ETicket extends Model {
  /** The content of the Aztec code. */
  readonly barcode?: string;
  readonly fareId?: number;
  readonly ticketId?: number;
  readonly pkpassLink?: string;
  /** Adds the ticket to Google Wallet. */
  readonly gpassLink?: string;
  readonly pdfLink?: string;
  readonly utn?: string;
  readonly origin?: Station;
  readonly destination?: Station;
  readonly route?: string;
  readonly coach?: string;
  readonly seat?: string;
  readonly itinerary?: string;
  /** Shown as it is. */
  readonly departureTime?: string;

  constructor(record?: object) {
    super();
    construct<ETicket>(this, record, {
      barcode: fields.string,
      fareId: fields.number,
      ticketId: fields.number,
      pkpassLink: fields.string,
      gpassLink: fields.string,
      pdfLink: fields.string,
      utn: fields.string,
      origin: resolveWith(Station),
      destination: resolveWith(Station),
      route: fields.string,
      coach: fields.string,
      seat: fields.string,
      itinerary: fields.string,
      departureTime: fields.string,
    });
  }
}
