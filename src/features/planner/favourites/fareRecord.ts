import { FareClass } from '@/config/journeyPlanner';
import { SeasonTicketsCode } from '@/config/seasonTickets';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';

/** A bought ticket in codes, with all that is needed to buy the same one for another day. */
export interface FareRecord {
  /** An NLC code, like `destination`, `via` and `avoid`. */
  readonly origin?: string;
  readonly destination?: string;
  readonly via: string | null;
  readonly avoid: string | null;
  readonly adults: number;
  readonly children: number;
  readonly route?: string;
  readonly ticketType?: string;
  readonly smartTicketType?: string;
  /** One code for each ticket with a railcard. */
  readonly railcards: readonly string[];
  readonly isSmartcard: boolean;
  readonly isFlexi: boolean;
  readonly isSeason: boolean;
  /** True for returns of any kind. */
  readonly isOpenReturn: boolean;
  readonly fareClass: FareClass;
  /** One ISO 8601 duration, or "FLEXI". */
  readonly duration?: readonly string[] | null;
  readonly photocard: null;
  readonly delivery: object;
}

const describeDelivery = ({ delivery }: Pick<Order, 'delivery'>) => ({
  ...delivery,
  collectionLocation: delivery?.collectionLocation?.nlc ?? null,
  collectionStartDate: null,
});

const describeFare = (fare: FareOrder | Fare) => ({
  origin: fare.origin?.nlc,
  destination: fare.destination?.nlc,
  adults: fare.adults(),
  children: fare.children(),
  route: fare.getRouteCode(),
  ticketType: fare.getTicketTypeCode(),
  railcards: fare.railcardCodes(),
  isFlexi: fare.isFlexi(),
  isSeason: fare.isSeason(),
  isOpenReturn: fare.isReturn(),
  fareClass: fare.isFirstClass() ? FareClass.FIRST_CLASS : FareClass.STANDARD,
  duration: [fare.isFlexi() ? SeasonTicketsCode.FLEXI : fare.duration()],
});

export const prepareFare = (fare: FareOrder, order: Pick<Order, 'delivery'>): FareRecord => ({
  ...describeFare(fare),
  via: fare.via?.nlc ?? null,
  avoid: fare.avoid?.nlc ?? null,
  smartTicketType: fare.smartTicketTypeCode,
  isSmartcard: true,
  photocard: null,
  delivery: describeDelivery(order),
});

type Compared = Omit<
  FareRecord,
  'via' | 'avoid' | 'smartTicketType' | 'isSmartcard' | 'photocard' | 'delivery'
>;

const areEqual = (some: readonly string[], others: readonly string[]) =>
  some.length === others.length && some.every((one, index) => one === others[index]);

/** Whether both are for the same ticket, on any day. */
export const isSameTicket = (one: Compared, other: Compared) =>
  one.origin === other.origin &&
  one.destination === other.destination &&
  one.adults === other.adults &&
  one.children === other.children &&
  one.route === other.route &&
  one.ticketType === other.ticketType &&
  one.isSeason === other.isSeason &&
  one.isOpenReturn === other.isOpenReturn &&
  (one.fareClass === FareClass.FIRST_CLASS) === (other.fareClass === FareClass.FIRST_CLASS) &&
  (!one.duration || !one.isSeason || one.isFlexi || areEqual(one.duration, other.duration ?? [])) &&
  areEqual(one.railcards, other.railcards);

export const matchFare = (record: Compared, fare: FareOrder | Fare) =>
  isSameTicket(record, describeFare(fare));

export const compareFares = (one: FareOrder | Fare, other: FareOrder | Fare) =>
  matchFare(describeFare(one), other);
