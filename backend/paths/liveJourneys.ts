import { z } from 'zod';
import { type Family, readBody } from '../http';
import { fromText, timeText } from '../world/clock';
import { liveRecord } from '../world/plans/liveRecord';
import { stationByCode } from '../world/stations';
import { formationOf } from '../world/timetable/formation';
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

const outlook = z.object({
  journeys: z
    .array(
      z.object({
        legs: z
          .array(z.object({ from: z.string(), to: z.string(), std: z.string().nullish() }))
          .min(1),
      }),
    )
    .min(1),
});

const HOUR = 60;
const LISTED = 6;

/** Live services of journeys that passengers make often, and what their trains are like. */
export const liveJourneys: Family = (api, world) => {
  const { running, clock } = world;

  const expectedDeparture = ({ legs, date, departure }: Journey) => {
    const [first] = legs;
    return (
      (first &&
        !isTransfer(first) &&
        running.timesOf(first.train, first.board).expected.departure) ||
      timeAt(date, departure)
    );
  };

  api.post('/ojp-gateway/journey-plan', async (c) => {
    const { outwardTime, via, avoid, ...asked } = await readBody(c, search);
    const now = timeText(clock.now());
    // Who asks for the trains of this moment can still catch one that is late.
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

  api.post('/departure-boards/service-outlook', async (c) => {
    const { journeys } = await readBody(c, outlook);
    const { from, to, std } = journeys[0]?.legs[0] ?? {};
    const origin = stationByCode(from ?? '');
    const destination = stationByCode(to ?? '');
    const time = std && !Number.isNaN(Date.parse(std)) ? timeText(fromText(std)) : undefined;
    const [journey] =
      origin && destination && time
        ? findJourneys({ origin, destination, start: time, end: time, directOnly: true })
        : [];
    const leg = journey?.legs[0];
    return c.json({
      services:
        leg && !isTransfer(leg) ? [{ serviceId: leg.train.rid, ...formationOf(leg.train) }] : [],
    });
  });
};
