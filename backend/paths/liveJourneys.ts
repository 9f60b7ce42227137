import { z } from 'zod';
import { type Family, readBody } from '../http';
import { timeText } from '../world/clock';
import { stateOfJourney } from '../world/plans/journeyRecord';
import { liveRecord } from '../world/plans/liveRecord';
import { idOfJourney } from '../world/timetable/journeyIds';
import {
  findJourneys,
  isTransfer,
  type Journey,
  type JourneyQuery,
} from '../world/timetable/journeys';
import { timeAt } from '../world/timetable/serviceDay';
import { stationCode } from './stationCode';

const search = z.object({
  origin: stationCode,
  destination: stationCode,
  via: z.array(stationCode).default([]),
  avoid: z.array(stationCode).default([]),
  directTrains: z.boolean(),
  operator: z.object({ code: z.string() }).optional(),
  realtimeEnquiry: z.enum(['STANDARD', 'CHECK_ALTERNATIVES']),
  outwardTime: z.iso.datetime({ local: true }),
});

const HOUR = 60;
const LISTED = 6;

/** Live data for journeys that customers make often. */
export const liveJourneys: Family = (api, world) => {
  const { running, clock } = world;

  const expectedDeparture = ({ legs, date, departure }: Journey) => {
    const [first] = legs;
    if (!first || isTransfer(first)) {
      return timeAt(date, departure);
    }
    const expected = running.timesOf(first.train, first.board).expected.departure ?? '';
    const now = timeText(clock.now());
    return running.of(first.train).isHeld && expected < now ? now : expected;
  };

  /** Journeys that can be made, also by trains that are cancelled on another part of their way. */
  const findRunning = (query: JourneyQuery) => {
    const planned = findJourneys(query).filter(
      (journey) => !stateOfJourney(journey, running).isCancelled,
    );
    const isRunning: JourneyQuery['isRunning'] = (run) => running.of(run).cancelled === 'none';
    const all = [...planned, ...findJourneys({ ...query, isRunning })];
    return [...new Map(all.map((journey) => [idOfJourney(journey), journey])).values()].sort(
      (one, other) =>
        timeAt(one.date, one.departure).localeCompare(timeAt(other.date, other.departure)),
    );
  };

  api.post('/ojp-gateway/journey-plan', async (c) => {
    const { outwardTime, via, avoid, ...asked } = await readBody(c, search);
    const now = timeText(clock.now());
    // A search for "now" includes trains that should have left already but are late.
    const isNow = outwardTime >= timeAt(now, -1) && outwardTime <= timeAt(now, 1);
    const query: JourneyQuery = {
      origin: asked.origin,
      destination: asked.destination,
      start: isNow ? timeAt(outwardTime, -HOUR) : outwardTime,
      end: timeAt(outwardTime, 5 * HOUR),
      via: via[0],
      avoid: avoid[0],
      directOnly: asked.directTrains,
      operator: asked.operator?.code,
    };
    const found =
      asked.realtimeEnquiry === 'CHECK_ALTERNATIVES' ? findRunning(query) : findJourneys(query);
    return c.json({
      generatedTime: now,
      outwardJourney: found
        .filter((journey) => expectedDeparture(journey) >= outwardTime)
        .slice(0, LISTED)
        .map((journey) => liveRecord(journey, running, clock)),
    });
  });
};
