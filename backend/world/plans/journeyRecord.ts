import { idOfJourney } from '../timetable/journeyIds';
import { isTransfer, type Journey, type Leg, type TrainLeg } from '../timetable/journeys';
import type { Running } from '../timetable/running';
import { timeAt } from '../timetable/serviceDay';
import { bulletinsOf, reasonOf } from './bulletins';
import { callRecord, stopRecord } from './stops';

/**
 * Operators with reservations; those in `countedPlaces` guarantee a seat, but no particular one.
 */
const reservable = new Set(['GR', 'VT', 'GW', 'EM', 'XC', 'TP', 'HT', 'GC']);
const countedPlaces = new Set(['GC']);

export const isReservable = ({ train }: TrainLeg) => reservable.has(train.operator.code);

const legRecord = (leg: Leg, index: number, running: Running) => {
  const id = String(index + 1);
  if (isTransfer(leg)) {
    return {
      id,
      transferTime: leg.minutes,
      origin: [stopRecord(leg.from)],
      destination: [stopRecord(leg.to)],
      serviceDetails: {
        mode: leg.isUnderground ? 'Metro' : 'Walk',
        reservable: 'No',
        transferTime: leg.minutes,
      },
      undergroundTravelInformation: leg.isUnderground
        ? [`Take the Underground from ${leg.from.name} to ${leg.to.name}.`]
        : undefined,
    };
  }
  const { train, board, alight } = leg;
  const { code, name } = train.operator;
  return {
    id,
    transferTime: 0,
    origin: [callRecord(train, board, running, 'departure')],
    destination: [callRecord(train, alight, running, 'arrival')],
    serviceDetails: {
      mode: 'Train',
      toc: { id: code, code, name },
      reservable: isReservable(leg) ? 'Possible' : 'No',
      facilities: isReservable(leg) ? 'First class, Toilets, Refreshments' : 'Toilets',
      retailServiceId: `${code}${train.uid.slice(1)}`,
      trainRid: train.rid,
      trainUid: train.uid,
      isTemporaryTrain: false,
      isCountedPlace: countedPlaces.has(code),
      transferTime: 0,
    },
  };
};

/** Whether a train leaves before the passenger can reach it. */
const missesConnection = (legs: readonly Leg[], running: Running) => {
  let ready = '';
  return legs.some((leg) => {
    if (isTransfer(leg)) {
      ready = ready && timeAt(ready, leg.minutes);
      return false;
    }
    const isMissed = (running.timesOf(leg.train, leg.board).expected.departure ?? '') < ready;
    ready = running.timesOf(leg.train, leg.alight).expected.arrival ?? '';
    return isMissed;
  });
};

/** Whether the journey is cancelled, or a delay makes the passenger miss a connection. */
export const stateOfJourney = ({ legs }: Pick<Journey, 'legs'>, running: Running) => {
  const isCancelled = legs.some(
    (leg) =>
      !isTransfer(leg) &&
      (running.isCancelledAt(leg.train, leg.board) || running.isCancelledAt(leg.train, leg.alight)),
  );
  const isHeld = legs.some((leg) => !isTransfer(leg) && running.of(leg.train).isHeld);
  return { isCancelled, isHeld, isMissed: !isCancelled && missesConnection(legs, running) };
};

/**
 * The minutes of walking before the first train; for the end of a journey pass the legs in reverse.
 */
const minutesOnFoot = (legs: readonly Leg[]) => {
  const trains = legs.findIndex((leg) => !isTransfer(leg));
  return legs
    .slice(0, trains < 0 ? legs.length : trains)
    .reduce((total, leg) => total + (isTransfer(leg) ? leg.minutes : 0), 0);
};

const endOfJourney = (legs: readonly Leg[], running: Running, end: 'departure' | 'arrival') => {
  const isStart = end === 'departure';
  const outermost = isStart ? legs[0] : legs.at(-1);
  const nearest = isStart
    ? legs.find((leg): leg is TrainLeg => !isTransfer(leg))
    : legs.findLast((leg): leg is TrainLeg => !isTransfer(leg));
  if (!outermost || !nearest) {
    throw new Error('A journey has at least one train.');
  }
  const record = callRecord(nearest.train, isStart ? nearest.board : nearest.alight, running, end);
  if (!isTransfer(outermost)) {
    return record;
  }
  const minutes = isStart ? -minutesOnFoot(legs) : minutesOnFoot(legs.toReversed());
  const { scheduledTime = '', adjustedTime = '' } = record.time;
  return stopRecord(isStart ? outermost.from : outermost.to, {
    scheduled: timeAt(scheduledTime, minutes),
    expected: timeAt(adjustedTime, minutes),
  });
};

/** A journey in a journey plan. */
export const journeyRecord = (journey: Pick<Journey, 'legs'>, running: Running) => {
  const { legs } = journey;
  const id = idOfJourney(journey);
  const { isCancelled, isMissed } = stateOfJourney(journey, running);
  return {
    id,
    status: isCancelled || isMissed ? 'broken' : 'successful',
    isCancelled,
    isOvertaken: false,
    isCheapest: false,
    changes: legs.length - 1,
    origin: endOfJourney(legs, running, 'departure'),
    destination: endOfJourney(legs, running, 'arrival'),
    legs: legs.map((leg, index) => legRecord(leg, index, running)),
    callingPoints: `/jp/journeys/${id}/calling-points`,
    bulletins: bulletinsOf(legs, running),
    cancellationReason: isCancelled ? reasonOf(id) : undefined,
  };
};

/** All stops of each train, by the leg's id. */
export const callingPointsRecord = (legs: readonly Leg[], running: Running) =>
  Object.fromEntries(
    legs.flatMap((leg, index) =>
      isTransfer(leg)
        ? []
        : [
            [
              String(index + 1),
              leg.train.calls.map((call) => callRecord(leg.train, call, running, 'departure')),
            ],
          ],
    ),
  );
