import { useServices } from '@/features/journeyAlerts/trains/useServices';
import { getServicesOfDay, leavesBefore } from './assistanceServices';

interface ServiceQuery {
  /** NLC codes. */
  readonly origin?: string;
  readonly destination?: string;
  /** "yyyy-MM-dd" */
  readonly date?: string;
  /** "HH:mm" */
  readonly time?: string;
}

/**
 * The trains of the day from a little before the time, earliest first, without those that have left; none
 * until all is known.
 */
export const usePassengerAssistServices = ({ origin, destination, date, time }: ServiceQuery) => {
  const isComplete = origin && destination && date && time;
  const { services, ...search } = useServices(
    isComplete ? { origin, destination, time: `${date}T${time}:00` } : undefined,
    true,
  );
  const found = services && date ? getServicesOfDay(services, date) : undefined;
  return { ...search, services: found?.filter((service) => !leavesBefore(service)) };
};
