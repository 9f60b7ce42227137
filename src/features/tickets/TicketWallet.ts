import type { WalletTicketStatus } from '@/config/orders';
import { construct, fields, Model, resolveAllWith, resolveWith } from '@/model/build';
import { FareOrder } from '@/model/order/FareOrder';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { ServiceTime } from '@/model/ServiceTime';
import { Station } from '@/model/Station';
import { ETicket } from './ETicket';

/** One bought product in the customer's wallet. */
export class TicketWallet extends Model {
  readonly id: string = '';
  readonly orderId: string = '';
  /** Only for tickets to be collected at a station. */
  readonly todCollectionReference?: string;
  readonly todCollectionLocation?: Station;
  readonly ticketState?: WalletTicketStatus;
  readonly ticketExpiryDate?: ServiceTime;
  readonly qorbFlexiPassRemaining?: number;
  readonly smartTicketFlexiPassRemaining?: number;
  readonly fares: readonly FareOrder[] = [];
  /** Empty until the back end has issued the e-tickets. */
  readonly eticketData: readonly ETicket[] = [];
  readonly qorbData?: QorbRecord;

  constructor(record?: object) {
    super();
    construct<TicketWallet>(this, record, {
      id: fields.string,
      orderId: fields.string,
      todCollectionReference: fields.string,
      todCollectionLocation: resolveWith(Station),
      ticketState: fields.identity,
      ticketExpiryDate: fields.serviceTime,
      qorbFlexiPassRemaining: fields.number,
      smartTicketFlexiPassRemaining: fields.number,
      fares: resolveAllWith(FareOrder),
      eticketData: resolveAllWith(ETicket),
      qorbData: fields.identity,
    });
  }

  /** A return counts twice, once for each direction. */
  getTotalTicketsCount() {
    return this.fares.reduce(
      (count, fare) => count + fare.tickets.length * (fare.isReturn() ? 2 : 1),
      0,
    );
  }
}
