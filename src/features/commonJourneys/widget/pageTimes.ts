import type { LiveService } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';

/** In minutes; earlier trains are of no use. */
const EARLIEST_PAGE = 240;
/** In whole hours; the journey planner shows what leaves later. */
const LATEST_PAGE = 8;

/** As the back end gives it; empty for no service. */
export const getDeparture = (service?: LiveService) =>
  service?.realTime?.departure || service?.scheduledTime?.departure || '';

/** The departure from which to list as many earlier services as are listed now. */
export const getEarlierTime = (services: readonly LiveService[]) => {
  const first = new ServiceTime(getDeparture(services[0]));
  const last = new ServiceTime(getDeparture(services.at(-1)));
  const earlier = ServiceTime.fromTimestamp(2 * first.getTimestamp() - last.getTimestamp());
  const isUseful =
    earlier.isToday() && ServiceTime.now().diff(earlier, 'minutes').minutes <= EARLIEST_PAGE;
  return { time: earlier.isValid ? earlier.formatISOForAPI() : undefined, isUseful };
};

export const isPastLatestPage = (departureTime?: string) =>
  departureTime !== undefined &&
  Math.trunc(new ServiceTime(departureTime).diff(ServiceTime.now(), 'hours').hours) > LATEST_PAGE;

export const hasLeft = (service?: LiveService) =>
  new ServiceTime(getDeparture(service)) < ServiceTime.now();
