import { z } from 'zod';
import { answer, type Family, Refusal, readQuery } from '../http';
import { cheapestPrice, findDestinations } from '../world/fares/bestFares';
import { stationByCode } from '../world/stations';
import { pictureAddress } from './outside/pictures';

const MINUTES_PER_HOUR = 60;

const stationNamed = (code: string | undefined) => {
  const station = stationByCode(code ?? '');
  if (!station) {
    throw new Refusal(404, `There is no station "${code}".`);
  }
  return station;
};

/** Cheap trips from a station. */
export const fareFinder: Family = (api) => {
  api.get('/fare-finder/top/destinations/:origin', (c) => {
    const { limit } = readQuery(c, z.object({ limit: z.coerce.number().int().positive() }));
    const found = findDestinations(stationNamed(c.req.param('origin')), c.get('tenant'));
    return answer(
      c,
      found.slice(0, limit).map(({ station }) => ({ nlc: station.nlc })),
    );
  });

  api.get('/fare-finder/prices/:origin/destinations/:destinations', (c) => {
    const tenant = c.get('tenant');
    const origin = stationNamed(c.req.param('origin'));
    const known = findDestinations(origin, tenant);
    const fares = c.req
      .param('destinations')
      .split(',')
      .map(stationNamed)
      .map((station, place) => {
        const minutes = known.find((found) => found.station === station)?.minutes ?? 0;
        const hours = Math.floor(minutes / MINUTES_PER_HOUR);
        return {
          origin: origin.nlc,
          destination: station.nlc,
          price: cheapestPrice(origin, station, tenant),
          // The third has no picture, as can happen.
          destinationImageUrl:
            place === 2 ? undefined : pictureAddress(new URL(c.req.url).origin, station.name),
          averageDuration: `PT${hours}H${minutes % MINUTES_PER_HOUR}M`,
        };
      });
    return answer(c, fares);
  });
};
