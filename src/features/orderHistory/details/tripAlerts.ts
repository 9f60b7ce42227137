import { TransitModes } from '@/config/journeys';
import type {
  CustomerServiceChangeLeg,
  NewJourneyAlert,
  NotificationPreference,
} from '@/features/journeyAlerts/records';
import type { FareOrder } from '@/model/order/FareOrder';
import type { LegOrder } from '@/model/order/LegOrder';
import type { TripOrder } from '@/model/order/TripOrder';

const CLOCK = 'HH:mm:ss';

const getTrains = (legs: readonly LegOrder[]) =>
  legs.filter(({ mode }) => mode === TransitModes.TRAIN);

export const formatLegsAsCustomerServiceChangeLeg = (
  legs: readonly LegOrder[],
  isGrouped: boolean,
): CustomerServiceChangeLeg[] =>
  getTrains(legs).map(({ tuid, origin, destination, departure, arrival }, index) => ({
    trainUid: tuid,
    origin: origin?.crs,
    originStationDetail: null,
    destination: destination?.crs,
    destinationStationDetail: null,
    departureDate: departure?.formatDate(),
    departureTime: departure?.format(CLOCK),
    arrivalTime: arrival?.format(CLOCK),
    legOrder: index + 1,
    ...(isGrouped && { groupId: 1 }),
  }));

interface AlertOwner {
  readonly orderId: string;
  readonly customerId: number | null;
  readonly email?: string | null;
  readonly preference: NotificationPreference;
}

const describeAlert = (
  fare: FareOrder,
  trip: TripOrder,
  { orderId, customerId, email, preference }: AlertOwner,
): NewJourneyAlert & Pick<AlertOwner, 'email'> => {
  const legs = fare.outwardJourney?.legs ?? [];
  const trains = getTrains(legs);
  const day = fare.getDepartureTime()?.formatDate();
  return {
    alertForever: false,
    alertFrom: day,
    alertTo: day,
    cocsCustomerId: customerId,
    disruptionsOnly: false,
    isEmailNotification: preference.isEmailNotification,
    isCloudMessageNotification: preference.isCloudMessageNotification,
    email,
    orderId,
    tripId: trip.getCleanId(),
    legs: formatLegsAsCustomerServiceChangeLeg(legs, true),
    journeys: [],
    daysOfWeek: [],
    origin: trains[0]?.origin?.crs,
    destination: trains.at(-1)?.destination?.crs,
    departureTime: trains[0]?.departure?.format(CLOCK),
    departureDate: trains[0]?.departure?.formatDate(),
  };
};

/** One alert for each of the trip's journeys that has a train. */
export const describeTripAlerts = (trip: TripOrder, owner: AlertOwner) =>
  trip
    .getJourneyFares()
    .filter(({ outwardJourney }) => getTrains(outwardJourney?.legs ?? []).length > 0)
    .map((fare) => describeAlert(fare, trip, owner));
