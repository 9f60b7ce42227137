import { FareOrder } from './FareOrder';
import { JourneyOrder } from './JourneyOrder';
import { Order } from './Order';
import { TicketOrder } from './TicketOrder';
import { TripOrder } from './TripOrder';

/** Any of a model's fields, as raw back-end values or as built models. */
type FieldsOf<Built> = { readonly [Field in keyof Built]?: unknown };

export const guildford = { id: 'GLD', nlc: '5631', crs: 'GLD', name: 'Guildford' };
export const waterloo = { id: 'WAT', nlc: '5598', crs: 'WAT', name: 'London Waterloo' };

export const aTicket = (fields: FieldsOf<TicketOrder> = {}) =>
  new TicketOrder({ id: 1, adults: 1, children: 0, price: 1250, refunded: false, ...fields });

/** A direct train; times are London time. */
export const aJourney = (departure: string, arrival: string, fields: FieldsOf<JourneyOrder> = {}) =>
  new JourneyOrder({
    validFrom: `${departure.slice(0, 10)}T00:00:00`,
    legs: [{ mode: 'Train', origin: guildford, destination: waterloo, departure, arrival }],
    ...fields,
  });

export const aFare = (fields: FieldsOf<FareOrder> = {}) =>
  new FareOrder({
    id: 'fare',
    origin: guildford,
    destination: waterloo,
    ticketTypeCode: { code: 'SDS', name: 'Anytime Day Single' },
    tickets: [aTicket()],
    ...fields,
  });

export const aTrip = (
  fares: FieldsOf<TripOrder['fares']> = { outwardSingle: aFare() },
  fields: FieldsOf<TripOrder> = {},
) => new TripOrder({ id: 'orders/12/trips/34', fares, ...fields });

/** A basket with one trip. Pass `delivery` as a raw record, not as a built model. */
export const anOrder = (fields: FieldsOf<Order> = {}) =>
  new Order({ id: '12', deviceToken: 'device', totalPrice: 1250, trips: [aTrip()], ...fields });
