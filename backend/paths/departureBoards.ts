import { z } from 'zod';
import { type Family, Refusal, type Request, readBody } from '../http';
import { stationBoard } from '../world/boards/stationBoard';
import { trackedStop, trainOnItsWay, trainRecord } from '../world/boards/trainRecord';
import { fromText, timeText } from '../world/clock';
import { stationByCode } from '../world/stations';
import { formationOf } from '../world/timetable/formation';
import { findJourneys, isTransfer } from '../world/timetable/journeys';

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

/** Live data about single trains, and the boards of stations. */
export const departureBoards: Family = (api, world) => {
  const trainOfPath = (c: Request) => {
    const train = trainOnItsWay(c.req.param('rid') ?? '', world);
    if (!train) {
      throw new Refusal(404, 'The train is not known, or no longer.');
    }
    return train;
  };

  api.get('/departure-boards/service/:rid', (c) => c.json(trainRecord(trainOfPath(c), world)));

  /**
   * Returns the passenger's stop `at` and the other end of the ride, which is an earlier stop
   * (`from`) or a later one (`to`).
   */
  const ride = (end: 'from' | 'to') => (c: Request) => {
    const train = trainOfPath(c);
    const [at, other] = [c.req.param('at'), c.req.param(end)].map((crs) =>
      train.calls.find(({ station }) => station.crs === crs),
    );
    if (!at || !other) {
      throw new Refusal(404, 'The train does not call there.');
    }
    return c.json({
      at: trackedStop(train, at, world),
      [end]: trackedStop(train, other, world),
    });
  };
  api.get('/departure-boards/service/:rid/at/:at/from/:from', ride('from'));
  api.get('/departure-boards/service/:rid/at/:at/to/:to', ride('to'));

  const board = (end: 'departure' | 'arrival') => (c: Request) => {
    const [station, other] = [c.req.param('crs'), c.req.param('other')].map((crs) => {
      const found = stationByCode(crs ?? '');
      if (crs && !found) {
        throw new Refusal(404, `There is no station "${crs}".`);
      }
      return found;
    });
    return c.json(station ? stationBoard(station, end, other, world) : { departures: [] });
  };
  api.get('/departure-boards/departures/from/:crs', board('departure'));
  api.get('/departure-boards/departures/from/:crs/to/:other', board('departure'));
  api.get('/departure-boards/arrivals/to/:crs', board('arrival'));
  api.get('/departure-boards/arrivals/to/:crs/from/:other', board('arrival'));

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
