/*
 * Turns a chosen delivery into the body of the request that sets it on an order. The delivery
 * option decides the shape: a smartcard gives each ticket a card number, a season ticket collected
 * at a station or a ticket held by a named person gives each a photocard, and other deliveries
 * have no passengers. Passengers and the default collection place come from the first trip. The
 * functions share no state and send nothing themselves; the one failure they raise is a missing
 * birth date.
 */
import { format, formatISO } from 'date-fns';
import { COLLECTION_WINDOW_DAYS_DEFAULT, OrderDeliveryType } from '@/config/orders';
import { GROUP_STATION_NLCS } from '@/config/stations';
import type { TripOrder } from '@/model/order/TripOrder';
import type { StationRecord } from '@/model/Station';
import type { GeoLocation } from '@/services/position/useGeoLocation';
import type { DeliveryOption } from './DeliveryOption';
import type { PhotocardDetails } from './photocardDetails';

/** Where and when the tickets are loaded onto a smartcard, or collected. */
export interface CollectionDetails {
  /**
   * Takes precedence over any place worked out from the trip.
   */
  readonly collectionStation?: StationRecord | null;
  /**
   * Used for smartcards; for other deliveries the body has null, even if a day is given.
   */
  readonly collectionStartDate?: Date | null;
  /** A season ticket is collected with a photocard. */
  readonly isSeason?: boolean;
  /**
   * Read when `isSeason` is set and the option is a collection at a station; otherwise it is
   * ignored.
   */
  readonly photocardData?: PhotocardDetails;
}

export interface ChosenDelivery {
  /** The order's trips as the back end returned them last. */
  readonly trips: readonly TripOrder[];
  readonly option: DeliveryOption;
  /**
   * Repeated on each passenger, next to the ticket's id.
   */
  readonly customerId?: number | null;
  readonly email?: string | null;
  readonly collection?: CollectionDetails | null;
  /** The number of the customer's smartcard; null for a card that has yet to be made. */
  readonly smartcardNumber?: string | null;
  /** The holder of the tickets, if they are neither loaded onto a smartcard nor collected. */
  readonly passengerPhotocard?: PhotocardDetails;
  /** Whether tickets from a group of stations are loaded at the first collection point. */
  readonly isHVL?: boolean;
  /**
   * Sent as coordinates once `isGranted` is true; until then the body leaves them out altogether.
   */
  readonly position?: Pick<GeoLocation, 'latitude' | 'longitude' | 'isGranted'>;
}

const getPhotocard = (details: PhotocardDetails) => {
  // Thrown before anything is sent, so callers of `getDeliveryBody` must expect it. Past this
  // point a holder under 16 has a birth date.
  if (!details.isOver16 && !details.birthdate) {
    throw new Error('A photocard holder under 16 needs a date of birth.');
  }
  // Empty text becomes null in the optional lines, the nickname included, while `id` falls back to
  // null just when it is missing. The birth date is sent for holders under 16, as in 2012-03-09,
  // and is null for others even if known.
  return {
    cardHolder: {
      address: {
        country: 'GBR',
        line1: details.addressLine1,
        line2: details.addressLine2 || null,
        line3: details.addressLine3 || null,
        postCode: details.postCode,
        town: details.town,
      },
      dob: !details.isOver16 && details.birthdate ? format(details.birthdate, 'yyyy-MM-dd') : null,
      firstName: details.firstNames,
      isOver16: details.isOver16,
      lastName: details.surname,
      title: details.title,
    },
    id: details.id ?? null,
    linkCard: details.savePhotocard,
    nickName: details.nickName || null,
    photocardNumber: details.photocardNumber,
  };
};

/**
 * A collection at a station uses the photocard of the collection and never falls back to
 * `passengerPhotocard`, so day tickets collected there have none.
 */
const getPhotocardDetails = ({ option, collection, passengerPhotocard }: ChosenDelivery) => {
  if (option.isStationCollection()) {
    return collection?.isSeason ? collection.photocardData : undefined;
  }
  return passengerPhotocard;
};

const getPassengers = (chosen: ChosenDelivery) => {
  const { trips, option, customerId, smartcardNumber } = chosen;
  // An order without trips gives no tickets, and so an empty list of passengers for a smartcard.
  const tickets = trips[0]?.getTickets() ?? [];
  // Has to come before the photocard is looked at: a smartcard's passengers have a null photocard
  // even if a holder was given. A null card number is kept, as it stands for a card yet to be
  // made.
  if (option.isSmartcard()) {
    return tickets.map(({ id }) => ({
      customerId,
      ticketId: id,
      photocardDetails: null,
      smartcardDetails: { smartcardNumber },
    }));
  }
  // Without a photocard the result is undefined, not an empty list, so `passengers` disappears
  // from the JSON.
  const details = getPhotocardDetails(chosen);
  const photocardDetails = details && getPhotocard(details);
  return (
    photocardDetails &&
    tickets.map(({ id }) => ({
      customerId,
      ticketId: id,
      photocardDetails,
      smartcardDetails: null,
    }))
  );
};

/**
 * The station the customer chose comes first. Without one, a place is worked out for smartcards
 * alone, and other deliveries get undefined.
 */
const getCollectionLocation = ({ trips, option, collection, isHVL }: ChosenDelivery) => {
  const chosen = collection?.collectionStation?.nlc;
  if (chosen || !option.isSmartcard()) {
    return chosen;
  }
  // The origin of the first fare in the first trip; undefined if there is no trip or no fare.
  const origin = trips[0]?.getJourneyFares()[0]?.origin?.nlc;
  const isGroup = GROUP_STATION_NLCS.some((nlc) => nlc === origin);
  // From a group with code 1072 and a first collection point 5631, the result is 5631 if `isHVL`
  // is set and 1072 if not. A group without collection points also falls back to its own code.
  return (isHVL && isGroup && option.collectionPoints?.[0]?.nlc) || origin;
};

/** The body of the request that sets an order's delivery. */
export const getDeliveryBody = (chosen: ChosenDelivery) => {
  const { option, collection, email, position } = chosen;
  const isSmartcard = option.internalName === OrderDeliveryType.SMARTCARD;
  // For other deliveries the key `collectionLocation` is left out, whereas the date and the window
  // stay in the body as null.
  const hasLocation = isSmartcard || option.isStationCollection();
  // A chosen day is later written by `formatISO` with its time and the offset of the device's time
  // zone, without milliseconds.
  const startDate = isSmartcard ? collection?.collectionStartDate : null;
  return {
    email: email || null,
    telephoneNumber: null,
    ...(position?.isGranted && {
      coordinates: { latitude: position.latitude, longitude: position.longitude },
    }),
    delivery: {
      name: option.displayName,
      deliveryMethodId: option.id,
      price: option.price,
      fulfilmentMethod: option.fulfilmentMethod,
      address: null,
      collectionStartDate: startDate ? formatISO(new Date(startDate.getTime())) : null,
      collectionWindowDays: isSmartcard ? COLLECTION_WINDOW_DAYS_DEFAULT : null,
      ...(hasLocation && { collectionLocation: getCollectionLocation(chosen) }),
    },
    passengers: getPassengers(chosen),
  };
};
