import { Journey } from '@/model/journeyPlan/Journey';
import type { Leg } from '@/model/journeyPlan/Leg';
import { ServiceTime } from '@/model/ServiceTime';
import type { UP3Leg } from '../assistanceRecords';
import { formatDateTime } from '../conversions';
import { getUP3Station } from '../requests';

interface PlannedJourney {
  /** A `Journey`, or its record as it was saved. */
  readonly journey?: object | null;
  /** Called for each leg that is left out: with "skip" if it has no times, or with the failure. */
  readonly onError?: (reason: unknown) => void;
  /** Takes the journey's own times where a leg has none. */
  readonly useJourneyTimeFallback?: boolean;
}

type JourneyLeg = Pick<Leg, 'origin' | 'destination' | 'serviceDetails'>;

type KeptTime = ServiceTime | Date | string;

const readTime = (time: KeptTime) => {
  const read = new ServiceTime(time);
  if (!read.isValid) {
    throw new Error('A time of the journey cannot be read.');
  }
  return read;
};

const convertLeg = async (
  { origin, destination, serviceDetails }: Leg,
  fallback: readonly [KeptTime?, KeptTime?],
): Promise<UP3Leg | undefined> => {
  const [start, end] = [origin[0], destination[0]];
  const [departure, arrival] = await Promise.all([
    getUP3Station(start?.station?.nlc),
    getUP3Station(end?.station?.nlc),
  ]);
  const departs = start?.time?.scheduledTime ?? fallback[0];
  const arrives = end?.time?.scheduledTime ?? fallback[1];
  if (!departs || !arrives) {
    return undefined;
  }
  const [departureTime, arrivalTime] = [readTime(departs), readTime(arrives)];
  return {
    departure,
    arrival,
    changeAt: null,
    departureDate: formatDateTime(departureTime, 'dd/MM/yyyy'),
    departureHour: formatDateTime(departureTime, 'HH'),
    departureMinutes: formatDateTime(departureTime, 'mm'),
    arrivalDate: formatDateTime(arrivalTime, 'dd/MM/yyyy'),
    arrivalHour: formatDateTime(arrivalTime, 'HH'),
    arrivalMinutes: formatDateTime(arrivalTime, 'mm'),
    trainUid: serviceDetails?.trainUid,
  };
};

/** The ways across London have neither a train nor times, and no staff who could help. */
const isRailLeg = ({ origin, destination, serviceDetails }: JourneyLeg) =>
  Boolean(
    serviceDetails?.trainUid ||
      origin[0]?.time?.scheduledTime ||
      destination[0]?.time?.scheduledTime,
  );

/** The journey's legs for the assistance service; null without a journey. Never rejects. */
export const createUP3Journey = async ({
  journey,
  onError = () => {},
  useJourneyTimeFallback = false,
}: PlannedJourney): Promise<UP3Leg[] | null> => {
  if (!journey) {
    return null;
  }
  const { legs = [], origin, destination } = new Journey(journey);
  const fallback = useJourneyTimeFallback
    ? ([origin?.time?.scheduledTime, destination?.time?.scheduledTime] as const)
    : ([] as const);
  const converted: UP3Leg[] = [];
  for (const leg of legs.filter(isRailLeg)) {
    try {
      const built = await convertLeg(leg, fallback);
      if (built) {
        converted.push(built);
      } else {
        onError('skip');
      }
    } catch (failure) {
      onError(failure);
    }
  }
  return converted;
};

interface WholeJourney extends Pick<PlannedJourney, 'journey' | 'useJourneyTimeFallback'> {
  /** Whether a leg without times makes the journey useless, too. */
  readonly needsAllTimes?: boolean;
}

/** Rejects rather than leave out a train for which help is needed. */
export const convertJourney = async ({
  needsAllTimes = false,
  ...planned
}: WholeJourney): Promise<readonly UP3Leg[]> => {
  const failures: unknown[] = [];
  const legs = await createUP3Journey({
    ...planned,
    onError: (reason) => (needsAllTimes || reason !== 'skip') && failures.push(reason),
  });
  if (failures.length > 0 || legs?.length === 0) {
    throw new Error('A journey could not be prepared for the booking of assistance.', {
      cause: failures[0],
    });
  }
  return legs ?? [];
};
