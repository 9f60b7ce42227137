import { timeText } from '../clock';
import { bulletinOf } from '../plans/bulletins';
import { associationOf } from '../timetable/associations';
import { formationOf } from '../timetable/formation';
import { timeAt } from '../timetable/serviceDay';
import { type Call, type Train, trainByRid } from '../timetable/trains';
import type { World } from '../world';

type Live = Pick<World, 'running' | 'clock'>;

/** How long a train can be found after it has arrived. */
const KNOWN_MINUTES = 60;

export const trainOnItsWay = (rid: string, { running, clock }: Live) => {
  const train = trainByRid(rid);
  const last = train?.calls.at(-1);
  const end = train && last && running.timesOf(train, last).expected.arrival;
  return end && timeAt(end, KNOWN_MINUTES) > timeText(clock.now()) ? train : undefined;
};

/** Expected times that have passed are returned as actual times as well. */
export const stopRecord = (train: Train, call: Call, { running, clock }: Live) => {
  const { scheduled, expected } = running.timesOf(train, call);
  const isCancelled = running.isCancelledAt(train, call);
  const isDelayed = running.of(train).isHeld && !isCancelled;
  const now = timeText(clock.now());
  const ifPast = (time?: string) => (time && time <= now ? time : undefined);
  return {
    crs: call.station.crs,
    locationName: call.station.name,
    sta: scheduled.arrival,
    std: scheduled.departure,
    ...(!isCancelled &&
      !isDelayed && {
        eta: expected.arrival,
        etd: expected.departure,
        ata: ifPast(expected.arrival),
        atd: ifPast(expected.departure),
      }),
    isCancelled,
    isDelayed,
    avgLoading: formationOf(train).avgLoading,
  };
};

/** A stop for the requests that follow a single ride. */
export const trackedStop = (train: Train, call: Call, live: Live) => {
  const record = stopRecord(train, call, live);
  return { ...record, isDeparted: record.atd !== undefined };
};

export const trainRecord = (train: Train, live: Live) => {
  const bulletin = bulletinOf(train, live.running);
  const half = associationOf(train);
  return {
    operator: train.operator.name,
    ...(bulletin && {
      bulletin: {
        ...bulletin,
        message: bulletin.description,
        severity: bulletin.disruption ? 'major' : 'minor',
      },
    }),
    locations: train.calls.map((call) => ({
      ...stopRecord(train, call, live),
      platform: call.platform,
      ...call.station.accessibilityData,
      associations:
        call.station === half?.station
          ? [{ category: half.category, serviceId: half.train.rid }]
          : undefined,
    })),
  };
};
