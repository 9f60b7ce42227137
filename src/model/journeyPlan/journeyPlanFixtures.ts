import { guildford, waterloo } from '../order/orderFixtures';
import { Fare } from './Fare';
import { Journey } from './Journey';
import { Service } from './Service';

/** Any of a model's fields, as raw back-end values or as built models. */
type FieldsOf<Built> = { readonly [Field in keyof Built]?: unknown };

/** London times. */
interface Times {
  readonly departure?: string;
  readonly expectedDeparture?: string;
  readonly arrival?: string;
  readonly expectedArrival?: string;
}

/** A stop as the back end sends it. */
export const aStop = (
  station: object,
  scheduledTime?: string,
  adjustedTime: string | undefined = scheduledTime,
) => ({ station, time: { scheduledTime, adjustedTime }, cancelled: false });

/** A train leg as the back end sends it. */
export const aLeg = (fields: object = {}) => ({
  id: '1',
  origin: [aStop(guildford)],
  destination: [aStop(waterloo)],
  serviceDetails: { mode: 'Train' },
  ...fields,
});

export const aJourney = ({
  departure = '2026-07-01T10:00:00',
  expectedDeparture = departure,
  arrival = '2026-07-01T10:38:00',
  expectedArrival = arrival,
  ...fields
}: FieldsOf<Journey> & Times = {}) =>
  new Journey({
    id: 'journey',
    status: 'successful',
    isCancelled: false,
    callingPoints: '/jp/journeys/journey/calling-points',
    origin: aStop(guildford, departure, expectedDeparture),
    destination: aStop(waterloo, arrival, expectedArrival),
    legs: [aLeg()],
    ...fields,
  });

export const aFare = (fields: FieldsOf<Fare> = {}) =>
  new Fare({
    id: 'fare',
    origin: guildford,
    destination: waterloo,
    ticketType: { code: 'SDS', name: 'Anytime Day Single' },
    tickets: [{ adults: 1, children: 0 }],
    totalPrice: 1250,
    ...fields,
  });

export const aReturnFare = (fields: FieldsOf<Fare> = {}) =>
  aFare({
    id: 'return',
    ticketType: { code: 'SDR', name: 'Anytime Day Return', isReturn: true },
    totalPrice: 2200,
    ...fields,
  });

/** A direct train with one fare, which is also its cheapest. */
export const aService = (fields: FieldsOf<Service> = {}) =>
  new Service({
    journey: aJourney(),
    fares: { singles: [aFare()], cheapest: { outwardSingle: aFare(), totalPrice: 1250 } },
    ...fields,
  });
