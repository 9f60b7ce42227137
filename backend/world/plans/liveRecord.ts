import type { RealTimeClassification } from '@/config/journeys';
import { type Clock, dateText, timeText } from '../clock';
import type { Station } from '../stations';
import { idOfJourney } from '../timetable/journeyIds';
import { isTransfer, type Journey, type Leg } from '../timetable/journeys';
import type { Running } from '../timetable/running';
import { timeAt } from '../timetable/serviceDay';
import { bulletinsOf } from './bulletins';
import { journeyRecord, stateOfJourney } from './journeyRecord';

const stationRecord = ({ crs, accessibilityData }: Station) => ({ crs, ...accessibilityData });

/**
 * A train is reported as on time from this many minutes before departure, and as scheduled until
 * then.
 */
const KNOWN_MINUTES = 60;

const classify = (
  { isCancelled, isHeld, isMissed }: ReturnType<typeof stateOfJourney>,
  scheduled: string,
  expected: string,
  now: string,
): RealTimeClassification => {
  if (isCancelled) {
    return 'CANCELLED';
  }
  if (isHeld) {
    return 'DELAYED_INDETERMINATE';
  }
  if (isMissed) {
    return 'MISSED_CONNECTION';
  }
  if (expected > scheduled) {
    return 'DELAYED';
  }
  return scheduled < timeAt(now, KNOWN_MINUTES) ? 'ONTIME' : 'NORMAL';
};

/** A journey for common journeys and alerts. */
export const liveRecord = (journey: Journey, running: Running, clock: Clock) => {
  const now = timeText(clock.now());
  const { origin, destination } = journeyRecord(journey, running);
  const times = (which: 'scheduledTime' | 'adjustedTime') => ({
    departure: origin.time[which] ?? '',
    arrival: destination.time[which] ?? '',
  });
  let clockTime = times('scheduledTime').departure;
  let realTime = times('adjustedTime').departure;

  const legRecord = (leg: Leg, index: number) => {
    const id = index + 1;
    if (isTransfer(leg)) {
      const [start, realStart] = [clockTime, realTime];
      clockTime = timeAt(clockTime, leg.minutes);
      realTime = timeAt(realTime, leg.minutes);
      return {
        id,
        mode: leg.isUnderground ? 'UNDERGROUND' : 'WALK',
        board: stationRecord(leg.from),
        alight: stationRecord(leg.to),
        scheduledTime: { departure: start, arrival: clockTime },
        realTime: { departure: realStart, arrival: realTime },
        realtimeClassification: 'NORMAL',
        undergroundTravelInformation: leg.isUnderground
          ? [`Take the Underground from ${leg.from.name} to ${leg.to.name}.`]
          : undefined,
      };
    }
    const { train, board, alight } = leg;
    const start = running.timesOf(train, board);
    const end = running.timesOf(train, alight);
    const [departure = '', arrival = ''] = [start.scheduled.departure, end.scheduled.arrival];
    const [realDeparture = '', realArrival = ''] = [start.expected.departure, end.expected.arrival];
    clockTime = arrival;
    realTime = realArrival;
    return {
      id,
      mode: 'TRAIN',
      operator: train.operator,
      board: stationRecord(board.station),
      alight: stationRecord(alight.station),
      originPlatform: board.platform,
      destinationPlatform: alight.platform,
      scheduledTime: { departure, arrival },
      realTime: { departure: realDeparture, arrival: realArrival },
      realtimeClassification: classify(
        stateOfJourney({ legs: [leg] }, running),
        departure,
        realDeparture,
        now,
      ),
      serviceDetails: { trainRid: train.rid, trainUid: train.uid },
    };
  };

  const isKnown = journey.date <= dateText(clock.now());
  return {
    id: idOfJourney(journey),
    origin: origin.station.crs,
    destination: destination.station.crs,
    realtimeClassification: classify(
      stateOfJourney(journey, running),
      times('scheduledTime').departure,
      times('adjustedTime').departure,
      now,
    ),
    scheduledTime: times('scheduledTime'),
    ...(isKnown && { realTime: times('adjustedTime') }),
    journeySequence: {
      legs: journey.legs.map(legRecord),
      serviceBulletins: bulletinsOf(journey.legs, running),
    },
  };
};
