import type { CustomerServiceChangeLeg } from './records';
import { getClock } from './trains/journeyTimes';

/** When each journey of an alert begins, "HH:mm". */
export const getFirstTrains = ({ legs = [] }: { legs?: readonly CustomerServiceChangeLeg[] }) =>
  legs.filter(({ legOrder }) => legOrder === 1).map(({ departureTime }) => getClock(departureTime));
