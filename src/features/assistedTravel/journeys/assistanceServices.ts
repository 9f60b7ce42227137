import {
  type FoundJourney,
  getPassengerAssistServices,
} from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { ServiceTime } from '@/model/ServiceTime';
import type { UP3Leg } from '../assistanceRecords';
import { getEnd, getStart } from './legTimes';

/** "yyyy-MM-dd'T'HH:mm:ss", as the planner says it. */
export const getExpectedDeparture = ({ origin, legs }: FoundJourney) => {
  const boarding = legs[0]?.origin[0]?.time;
  return (
    origin.time?.adjustedTime ??
    origin.time?.scheduledTime ??
    boarding?.adjustedTime ??
    boarding?.scheduledTime
  );
};

/** A late train can be caught after its time. */
export const leavesBefore = (service: FoundJourney, time = ServiceTime.now()) => {
  const departure = getExpectedDeparture(service);
  return Boolean(departure) && new ServiceTime(departure) < time;
};

/** Those that leave on the day ("yyyy-MM-dd"), or of which that is not known. */
export const getServicesOfDay = (services: readonly FoundJourney[], day: string) =>
  services.filter((service) => (getExpectedDeparture(service) ?? day).startsWith(day));

interface AssistanceSearch {
  /** NLC codes. */
  readonly origin: string;
  readonly destination: string;
  /** "yyyy-MM-dd" */
  readonly day: string;
  /** "HH:mm" */
  readonly clock: string;
}

/** Trains of the day that leave within two hours of the time. */
export const findServices = async ({ origin, destination, day, clock }: AssistanceSearch) =>
  getServicesOfDay(
    await getPassengerAssistServices({ origin, destination, time: `${day}T${clock}:00` }),
    day,
  );

/** Whether the first train of a booking is known to have left. Never rejects. */
export const hasLeft = async (legs: readonly UP3Leg[]) => {
  const { time, nlc: origin = '', day = '', clock = '' } = getStart(legs);
  if (!time || time >= ServiceTime.now()) {
    return false;
  }
  const { nlc: destination = '' } = getEnd(legs);
  const uid = legs.find(({ trainUid }) => trainUid)?.trainUid;
  const isFirstTrain = ({ legs: trains }: FoundJourney) =>
    trains.find(({ serviceDetails }) => serviceDetails?.trainUid)?.serviceDetails?.trainUid === uid;
  return findServices({ origin, destination, day, clock }).then(
    (services) => services.filter(isFirstTrain).every((service) => leavesBefore(service)),
    () => false,
  );
};
