/*
 * Turns an order and the customer's alert choice into the records for disruption and timetable
 * alerts. The journeys with trains are collected from all trips first; both kinds of record are
 * then built from that list through the same description of a journey. Who the customer is matters
 * as much as what is ticked: a guest can get timetable alerts only. Nothing is sent from here.
 */
import { TransitModes } from '@/config/journeys';
import type { JourneyOrder } from '@/model/order/JourneyOrder';
import type { LegOrder } from '@/model/order/LegOrder';
import type { Order } from '@/model/order/Order';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { TripOrder } from '@/model/order/TripOrder';
import type { ServiceTime } from '@/model/ServiceTime';
import type { AlertChoice } from './deliveryParameters';

const formatDay = (time?: ServiceTime) => time?.format('yyyy-LL-dd');
const formatClock = (time?: ServiceTime) => time?.format('HH:mm:ss');

const isTrain = ({ mode }: LegOrder) => mode === TransitModes.TRAIN;

/**
 * legOrder counts the trains passed in, not all legs: for a walk, a train, a bus and a train, the
 * two trains get 1 and 2.
 */
const getAlertLegs = (trains: readonly LegOrder[]) =>
  trains.map(({ tuid, origin, destination, departure, arrival }, index) => ({
    trainUid: tuid,
    origin: origin?.crs,
    originStationDetail: null,
    destination: destination?.crs,
    destinationStationDetail: null,
    departureDate: formatDay(departure),
    departureTime: formatClock(departure),
    arrivalTime: formatClock(arrival),
    legOrder: index + 1,
  }));

interface TicketedJourney {
  readonly journey: JourneyOrder;
  readonly tickets: readonly TicketOrder[];
}

/** The journeys of singles and returns; other tickets are not for a particular train. */
const getJourneys = ({ fares }: TripOrder): TicketedJourney[] =>
  [
    { fare: fares.outwardSingle, journey: fares.outwardSingle?.outwardJourney },
    { fare: fares.return, journey: fares.return?.outwardJourney },
    { fare: fares.return, journey: fares.return?.returnJourney },
    { fare: fares.returnSingle, journey: fares.returnSingle?.outwardJourney },
  ].flatMap(({ fare, journey }) =>
    // The way back of an open return has no trains.
    fare && journey?.legs.some(isTrain) ? { journey, tickets: fare.tickets } : [],
  );

export interface AlertCustomer {
  readonly customerId?: number | null;
  readonly email?: string | null;
}

/** The alerts to create for the order's journeys. */
export const getAlertRecords = (
  { id: orderId, trips }: Order,
  { enabled, preferences }: AlertChoice,
  { customerId, email }: AlertCustomer,
) => {
  const wants = (preference: AlertChoice['preferences'][number]) =>
    preferences.includes(preference);
  // A missing or null id means a guest.
  const isSignedIn = Boolean(customerId);
  // With the alerts off the list is empty, so both kinds of alert come out empty and journeyCount
  // is 0.
  const journeys = enabled
    ? trips.flatMap((trip) => getJourneys(trip).map((found) => ({ ...found, trip })))
    : [];

  // Times come from the first and last train, but the stations from the first and last leg of any
  // mode. If a journey starts with a walk, origin is where the walk begins and departure is when
  // the train leaves.
  const describe = ({ journey }: TicketedJourney) => {
    const trains = journey.legs.filter(isTrain);
    const departure = trains[0]?.departure;
    return {
      departure,
      arrival: trains.at(-1)?.arrival,
      legs: getAlertLegs(trains),
      origin: journey.legs[0]?.origin?.crs,
      destination: journey.legs.at(-1)?.destination?.crs,
    };
  };

  // Covers a single day, that of the journey's departure. Ticking station news turns
  // disruptionsOnly off.
  const getDisruptionAlert = (found: (typeof journeys)[number]) => {
    const { departure, legs, origin, destination } = describe(found);
    const day = formatDay(found.journey.getDepartureTime());
    return {
      alertForever: false,
      alertFrom: day,
      alertTo: day,
      cocsCustomerId: customerId,
      disruptionsOnly: !wants('station'),
      isEmailNotification: wants('email'),
      isCloudMessageNotification: wants('app'),
      email,
      orderId,
      tripId: found.trip.getCleanId(),
      legs: legs.map((leg) => ({ ...leg, groupId: 1 })),
      journeys: [],
      daysOfWeek: [],
      mutes: [],
      origin,
      destination,
      departureTime: formatClock(departure),
      departureDate: formatDay(departure),
    };
  };

  // A guest's alert always goes by email and never to the app or for stations, whatever the
  // preferences hold.
  const getTimetableAlert = (found: (typeof journeys)[number]) => {
    const { departure, arrival, legs, origin, destination } = describe(found);
    return {
      cocsCustomerId: customerId,
      isEmailNotification: !isSignedIn || wants('email'),
      isCloudMessageNotification: isSignedIn && wants('app'),
      isStationNotification: isSignedIn && wants('station'),
      origin,
      destination,
      departure_time: formatClock(departure),
      departure_date: formatDay(departure),
      arrival_time: formatClock(arrival),
      legs,
      orderId,
      ticketId: found.tickets[0]?.id,
      customerName: null,
      email: null,
    };
  };

  // Guests need not have ticked the timetable. Journeys departing today are filtered out below,
  // while their disruption alerts remain.
  const isTimetableWanted = !isSignedIn || wants('timetable');
  return {
    journeyCount: journeys.length,
    disruptionAlerts: isSignedIn && wants('delays') ? journeys.map(getDisruptionAlert) : [],
    timetableAlerts: isTimetableWanted
      ? journeys
          .filter(({ journey }) => !journey.getDepartureTime()?.isToday())
          .map(getTimetableAlert)
      : [],
  };
};
