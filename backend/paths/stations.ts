import { z } from 'zod';
import { answer, type Family, Refusal, type Request, readQuery } from '../http';
import { stationInformation } from '../world/stationInformation';
import { isInNetwork } from '../world/stationOperators';
import { listingOf, nearestStations, searchStations, stationsFor } from '../world/stationSearch';
import { stationByCode } from '../world/stations';

const flag = z.enum(['true', 'false']).optional();

const common = z.object({
  type: z.enum(['Origin', 'Destination', 'SeasonOrigin', 'SeasonDestination', 'origin']).optional(),
  filterByBrand: flag,
  delayrepay: flag,
});

const byText = common.extend({ search: z.string() });

const byPosition = common.extend({
  latitude: z.coerce.number(),
  longitude: z.coerce.number(),
  num_stations: z.coerce.number().int().positive(),
});

export const stations: Family = (api) => {
  api.get('/config/stations', (c) => {
    const among = stationsFor(c.get('tenant'), c.req.query('filterByBrand') === 'true');
    if (c.req.query('latitude') !== undefined) {
      const { num_stations, ...position } = readQuery(c, byPosition);
      const nearest = nearestStations(among, position, num_stations);
      return answer(
        c,
        nearest.map((station) => ({ station: listingOf(station) })),
      );
    }
    const found = searchStations(among, readQuery(c, byText).search);
    return answer(
      c,
      found.map((station) => ({ station: listingOf(station) })),
    );
  });

  api.get('/config/stations/compact', (c) => {
    const { search, filterByBrand, delayrepay } = readQuery(c, byText);
    const tenant = c.get('tenant');
    const found = searchStations(stationsFor(tenant, filterByBrand === 'true'), search);
    const list = found.map((station) => ({
      ...listingOf(station),
      operatedByBrand: isInNetwork(station, tenant),
    }));
    // Delay Repay expects the list without `result` around it.
    return delayrepay === 'true' ? c.json(list) : answer(c, list);
  });

  const stationOfPath = (c: Request) => {
    const code = c.req.param('code') ?? '';
    const station = stationByCode(code);
    if (!station) {
      throw new Refusal(404, `There is no station "${code}".`);
    }
    return station;
  };
  api.get('/data/stations/:code', (c) => answer(c, stationOfPath(c)));
  api.get('/station-information/:code', (c) => c.json(stationInformation(stationOfPath(c))));
};
