import { stations } from './stationList';

/** National location codes of the stations whose code is known; a station that is not listed has none here. */
export const nlcByCrs: Readonly<Record<string, string>> = Object.fromEntries(
  stations.filter(({ crs, nlc }) => crs && nlc).map(({ crs, nlc }) => [crs, nlc]),
);
