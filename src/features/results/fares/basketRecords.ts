/*
 * Turns a chosen fare into the records for two telemetry services. The two functions share no
 * state and can be called separately: one takes the journeys as well as the fare, the other needs
 * just the fare and the order's id. Both read names through optional chaining, so a missing
 * station or ticket type leaves a field undefined instead of throwing.
 */
import { Config } from '@/config/Config';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Journey } from '@/model/journeyPlan/Journey';
import { getPriceUtil } from '@/model/price';
import { sendBranchAddToCartEvent } from '@/services/telemetry/attributionEvents';
import { logFBEventAddTicketToBasket } from '@/services/telemetry/socialNetworkEvents';
import { getFareRailcards } from './fareRailcards';

interface TicketRecord {
  readonly fare: Fare;
  readonly outward?: Journey;
  readonly inward?: Journey;
  readonly value: number | string;
}

/** Reports a journey added to the basket to the social network. */
export const recordTicket = ({ fare, outward, inward, value }: TicketRecord) => {
  const departure = outward?.getDepartureDateTime(false);
  // Without a journey back this stays undefined, and the spread below then adds neither returnDate
  // nor returnTime to the record.
  const returnDeparture = inward?.getDepartureDateTime(false);
  // Several ticket lines can carry the same railcard. Collecting the names in a Set reports each
  // once, so two lines with one shared railcard give a single name, and no railcards give an empty
  // string.
  const railcards = new Set(getFareRailcards(fare.tickets).map(({ name }) => name));
  const record = {
    origin: outward?.origin?.station?.name,
    destination: outward?.destination?.station?.name,
    ticketType: fare.ticketType?.name,
    value,
    adults: fare.adults(),
    children: fare.children(),
    departureDate: departure?.formatDate(),
    departureTime: departure?.formatTime(),
    ...(inward && {
      returnDate: returnDeparture?.formatDate(),
      returnTime: returnDeparture?.formatTime(),
    }),
    railcard: [...railcards].join(','),
  };
  logFBEventAddTicketToBasket(record);
};

/** Reports a fare added to the basket to the attribution service. */
export const recordFare = (fare: Fare, orderId?: string | null) => {
  const { origin, destination, route, totalPrice } = fare;
  const ticketType = fare.ticketType?.name;
  const adults = fare.adults();
  const children = fare.children();
  // Variant names just the passenger kinds that are present, as filter removes the false entries:
  // two adults without children give "adult" with a Quantity of 2, and one of each gives
  // "adult,child".
  sendBranchAddToCartEvent({
    transactionID: orderId,
    currency: 'GBP',
    revenue: getPriceUtil(fare.getPrice()),
    description: ticketType,
    searchQuery: `${origin?.name} to ${destination?.name}`,
    customData: {
      Name: [ticketType, origin?.name, destination?.name, route?.description].join(' - '),
      Price: totalPrice,
      Quantity: adults + children,
      Variant: [adults > 0 && 'adult', children > 0 && 'child'].filter(Boolean).join(','),
      Setter: Config.appTenant,
      'Origin CRS': origin?.crs,
      Origin: origin?.name,
      'Destination CRS': destination?.crs,
      Destination: destination?.name,
      Category: ticketType,
    },
  });
};
