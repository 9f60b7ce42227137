import { differenceInMinutes } from 'date-fns';
import { ServiceMode } from '@/config/journeys';
import type { Journey } from '../journeyPlan/Journey';
import type { LegStop } from '../journeyPlan/Leg';
import type { StationStop } from '../journeyPlan/StationStop';
import { ServiceTime } from '../ServiceTime';
import type { LiveCallingPoint, LiveLeg, PlannedLeg } from './records';

const modesWithoutTimes: readonly (string | undefined)[] = [ServiceMode.METRO, ServiceMode.OTHER];

/**
 * Adds the times that the live functions read to a planned leg; times missing at its stops come
 * from the journey.
 */
export const parseJPLeg = <Leg extends PlannedLeg>(leg: Leg, journey: Journey) => {
  const { mode, transferTime = 0 } = leg.serviceDetails ?? {};
  const isFilled = !modesWithoutTimes.includes(mode?.toUpperCase());

  const getTimes = (isAdjusted: boolean) => {
    const getTime = (stop: LegStop | undefined, ofJourney: ServiceTime | undefined) => {
      const { scheduledTime, adjustedTime } = stop?.time ?? {};
      const own = (isAdjusted ? adjustedTime : scheduledTime) || undefined;
      // A stop with a scheduled time must not get its expected time from the journey.
      return own || !isFilled ? own : scheduledTime || ofJourney?.formatISOForAPI();
    };
    const arrival = journey.getArrivalDateTime(isAdjusted);
    return {
      departure: getTime(leg.origin?.[0], journey.getDepartureDateTime(isAdjusted)),
      arrival: getTime(leg.destination?.[0], arrival?.plus({ minutes: transferTime })),
    };
  };

  return { ...leg, scheduledTime: getTimes(false), realTime: getTimes(true) };
};

const toTimeText = (time: ServiceTime | undefined) =>
  time?.isValid ? time.formatISOForAPI() : undefined;

const parseLocation = ({ station, platform, cancelled, time }: StationStop): LiveCallingPoint => {
  const scheduled = toTimeText(time?.getTime(false));
  const expected = toTimeText(time?.getTime());
  return {
    crs: station?.crs,
    locationName: station?.name,
    platform,
    isCancelled: cancelled,
    // The planner marks every late stop, whether or not its new time is known.
    isDelayed: time?.delayed && expected === scheduled,
    sta: scheduled,
    std: scheduled,
    eta: expected,
    etd: expected,
  };
};

/** Turns the stops of a planned train into those of a live one, while there is no live data. */
export const parseLocations = (stops: readonly StationStop[] = [], leg: PlannedLeg) => ({
  operator: leg.serviceDetails?.toc?.name,
  locations: stops.filter(({ time }) => time).map(parseLocation),
});

/** The stops up to the destination that the train leaves more than `leastMinutes` from now. */
export const parseAvailableJourneyFromDepartureServiceLocations = (
  points: readonly LiveCallingPoint[],
  destinationCrs: string,
  leastMinutes?: number,
) => {
  const end = points.findIndex(({ crs }) => crs === destinationCrs);
  const isAhead = ({ std, etd }: LiveCallingPoint) =>
    !std ||
    !leastMinutes ||
    differenceInMinutes(new ServiceTime(etd || std).toDate(), new Date()) > leastMinutes;
  return points
    .slice(0, end < 0 ? undefined : end + 1)
    .filter(isAhead)
    .map((point) => ({ ...point, name: point.locationName }));
};

/**
 * The train's id in the live service: the date, then `trainUid` with its first letter as a
 * character code.
 */
const getTrainRID = ({ origin, serviceDetails }: PlannedLeg) => {
  const departure = origin?.[0]?.time?.scheduledTime;
  const trainUid = serviceDetails?.trainUid;
  return departure && trainUid
    ? `${departure.slice(0, 10).replaceAll('-', '')}${trainUid.charCodeAt(0)}${trainUid.slice(1)}`
    : undefined;
};

/** Adds the id and the train of the planned leg between the same stations to each live leg. */
export const setLegIds = (
  plannedLegs: readonly PlannedLeg[] = [],
  liveLegs: readonly LiveLeg[] = [],
): (LiveLeg & { readonly legId?: string; readonly trainRID?: string })[] =>
  liveLegs.map((liveLeg) => {
    const planned = plannedLegs
      .filter(
        ({ origin, destination }) =>
          origin?.[0]?.station?.crs === liveLeg.board?.crs &&
          destination?.[0]?.station?.crs === liveLeg.alight?.crs,
      )
      .at(-1);
    const trainRID = planned && getTrainRID(planned);
    return {
      ...liveLeg,
      ...(planned && { legId: planned.id }),
      ...(trainRID && { trainRID }),
    };
  });
