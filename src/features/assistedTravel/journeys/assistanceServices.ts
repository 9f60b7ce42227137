import {
  type FoundJourney,
  getPassengerAssistServices,
} from '@/features/journeyAlerts/trains/getPassengerAssistServices';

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
