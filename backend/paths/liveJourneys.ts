import { z } from 'zod';
import { type Family, readBody } from '../http';
import { timeText } from '../world/clock';
import { liveRecord } from '../world/plans/liveRecord';
import { findJourneys, isTransfer, type Journey } from '../world/timetable/journeys';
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

  api.post('/ojp-gateway/journey-plan', async (c) => {
    const { outwardTime, via, avoid, ...asked } = await readBody(c, search);
    const now = timeText(clock.now());
    // A search for "now" includes trains that should have left already but are late.
    const isNow = outwardTime >= timeAt(now, -1) && outwardTime <= timeAt(now, 1);
    const found = findJourneys({
      origin: asked.origin,
      destination: asked.destination,
      start: isNow ? timeAt(outwardTime, -HOUR) : outwardTime,
      end: timeAt(outwardTime, 5 * HOUR),
      via: via[0],
      avoid: avoid[0],
      directOnly: asked.directTrains,
      operator: asked.operator?.code,
      isRunning:
        asked.realtimeEnquiry === 'CHECK_ALTERNATIVES'
          ? (run) => running.of(run).cancelled === 'none'
          : undefined,
    });
    return c.json({
      generatedTime: now,
      outwardJourney: found
        .filter((journey) => expectedDeparture(journey) >= outwardTime)
        .slice(0, LISTED)
        .map((journey) => liveRecord(journey, running, clock)),
    });
  });
};
