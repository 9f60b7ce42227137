/*
 * Turns the chosen services of a trip into the object that the back end receives. `serialiseTrip`
 * settles the seat preferences once for both directions, has `serializeFares` put each fare id
 * into the field for its kind of ticket, and passes each journey to `serializeJourney`. That one
 * waits for the calling points of the journey before its legs are written, since the station ids
 * come from there and not from the leg.
 */
import { SeatingPrefs } from '@/config/seatPreferences';
import type { CallingPoint } from '@/model/journeyPlan/CallingPoint';
import type { Journey } from '@/model/journeyPlan/Journey';
import type { Leg } from '@/model/journeyPlan/Leg';
import { getCallingPoints } from '@/services/callingPoints';
import type { TripSelection } from './serviceSelection';

type SeatPreferences = TripSelection['reservationPreferences'];

const noPreferences = [SeatingPrefs.NONE, SeatingPrefs.NONE, SeatingPrefs.NONE];

/** Leaves out legs without calling points, such as walks. */
const serializeLeg = (leg: Leg, callingPoints: CallingPoint) => {
  const origin = callingPoints.getLegOrigin(leg);
  const destination = callingPoints.getLegDestination(leg);
  // Both ends are needed. The empty array vanishes in the `flatMap` of `serializeLegs`, so a
  // skipped leg leaves no gap.
  if (!origin || !destination) {
    return [];
  }
  // The default lets a leg without details through, with null or empty values where the fields
  // below have a fallback and undefined elsewhere.
  const { serviceDetails: service = {} } = leg;
  return {
    origin: origin.id,
    destination: destination.id,
    trainOrigin: callingPoints.getTrainOriginStation(leg)?.id,
    trainDestination: callingPoints.getTrainDestinationStation(leg)?.id,
    departure: leg.origin[0]?.time?.scheduledTime,
    arrival: leg.destination[0]?.time?.scheduledTime,
    mode: service.mode,
    toc: service.toc?.id ?? null,
    reservable: service.reservable ?? null,
    facilities: service.facilities,
    rsid: service.retailServiceId ?? '',
    tuid: service.trainUid ?? '',
    isTemporaryTrain: service.isTemporaryTrain,
    transferTime: leg.transferTime,
  };
};

const serializeLegs = (legs: readonly Leg[], callingPoints: CallingPoint) =>
  legs.flatMap((leg) => serializeLeg(leg, callingPoints));

/**
 * Any preferences at all, even an empty list, set `reserve`. Without a journey no calling points
 * are fetched and the key `reservationPreferences` is absent.
 */
const serializeJourney = async (journey?: Journey, preferences?: SeatPreferences) =>
  journey
    ? {
        reserve: Boolean(preferences),
        reservationPreferences: preferences ?? null,
        legs: serializeLegs(journey.legs ?? [], await getCallingPoints(journey.callingPoints)),
      }
    : { reserve: false, legs: [] };

/**
 * Sorts the fare ids into the fields by kind of ticket. Fields that do not apply are sent as null,
 * not left out.
 */
const serializeFares = ({
  outboundService,
  returnService,
  isOpenReturn,
  fareOnly,
}: TripSelection) => {
  const outward = outboundService?.fare;
  const outwardId = outward?.id ?? null;
  // A season is settled first: its id goes into `season` alone, and a return service or `fareOnly`
  // is ignored.
  if (outboundService?.isSeason) {
    return {
      outwardSingle: null,
      returnSingle: null,
      return: null,
      season: outwardId,
      fareOnly: null,
    };
  }
  const isReturnFare = outward?.ticketType?.isReturn ?? false;
  // A return fare covers both ways once a way back is chosen. With the outward fare 'R' and a
  // return service, `return` is 'R' and both singles are null, whatever fare the return service
  // holds.
  const isReturnOnReturnFare = Boolean(returnService) && isReturnFare;
  // Without a return service, a return fare 'R' goes into `outwardSingle`, unless `isOpenReturn`
  // moves it to `return`. Two single fares 'A' and 'B' fill `outwardSingle` and `returnSingle`.
  return {
    outwardSingle: isReturnOnReturnFare || (isOpenReturn && isReturnFare) ? null : outwardId,
    returnSingle: isReturnFare ? null : (returnService?.fare?.id ?? null),
    return: isReturnOnReturnFare || isOpenReturn ? outwardId : null,
    season: null,
    fareOnly: fareOnly ?? null,
  };
};

/** Every request that orders a trip sends it in this form. */
export const serialiseTrip = async (trip: TripSelection) => {
  const { outboundService, returnService, promoCode } = trip;
  // The method is called optionally because a selection may be a plain object, which then counts
  // as not reservable.
  const isReservable = [outboundService, returnService].some((service) =>
    service?.checkIsSeatReservationPossible?.(),
  );
  // Wishes of the customer win, even if neither service reports reservable seats. Otherwise one
  // reservable service is enough for three times `NONE`, and the result applies to both journeys.
  const preferences = trip.reservationPreferences ?? (isReservable ? noPreferences : undefined);
  // A season is sent without journeys, so neither direction looks up calling points.
  const isSeason = outboundService?.isSeason;
  return {
    fares: {
      promotionalDiscountId:
        outboundService?.fare?.promotionalDiscountId ??
        returnService?.fare?.promotionalDiscountId ??
        null,
      ...serializeFares(trip),
      plusBus: {
        outward: { origin: null, destination: null },
        return: { origin: null, destination: null },
      },
      passenger: { photocardId: null },
      ...(promoCode && { promoCode }),
    },
    outwardJourney: await serializeJourney(
      isSeason ? undefined : outboundService?.journey,
      preferences,
    ),
    returnJourney: await serializeJourney(
      isSeason ? undefined : returnService?.journey,
      preferences,
    ),
    itso: false,
  };
};
