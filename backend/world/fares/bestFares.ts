import { OperatorCodesByBrands } from '@/config/operators';
import type { AppTenants } from '@/config/tenants';
import { isInNetwork } from '../stationOperators';
import type { Station } from '../stations';
import { getLines, kilometres } from '../timetable/lines';
import { linesAt } from '../timetable/trains';
import { kindsSold, priceOfKind } from './journeyFares';
import { anyRoute, routeOfOperator } from './routes';

/** Shorter trips are no day out. */
const LEAST_KILOMETRES = 30;

/** Where the brand's direct trains go, furthest first, with the minutes that they take. */
export const findDestinations = (origin: Station, tenant: AppTenants) => {
  const operator = OperatorCodesByBrands[tenant];
  const found = new Map<Station, number>();
  for (const index of linesAt(origin)) {
    const line = getLines()[index];
    const from = line?.calls.indexOf(origin) ?? -1;
    for (const end of [0, (line?.calls.length ?? 0) - 1]) {
      const station = line?.calls[end];
      const away = station ? kilometres(origin, station) : 0;
      if (
        station &&
        away >= LEAST_KILOMETRES &&
        (operator === '' || line.operator === operator) &&
        isInNetwork(station, tenant)
      ) {
        const minutes = Math.abs((line.minutes[end] ?? 0) - (line.minutes[from] ?? 0));
        found.set(station, Math.min(minutes, found.get(station) ?? Number.POSITIVE_INFINITY));
      }
    }
  }
  return [...found]
    .map(([station, minutes]) => ({ station, minutes }))
    .sort((one, other) => kilometres(origin, other.station) - kilometres(origin, one.station));
};

/** The cheapest single for one adult, in pence, as the planner sells it. */
export const cheapestPrice = (origin: Station, destination: Station, tenant: AppTenants) => {
  const route = routeOfOperator(OperatorCodesByBrands[tenant]) ?? anyRoute;
  const party = { adults: 1, children: 0, railcards: [] };
  const sale = { origin, destination, party };
  const singles = kindsSold(sale).filter((kind) => !kind.isReturn && !kind.isFirstClass);
  return Math.min(...singles.map((kind) => priceOfKind(sale, kind, route)));
};
