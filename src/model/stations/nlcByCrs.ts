import { stations } from './stationList';

/** National location codes by CRS; stations with an unknown code are missing. */
export const nlcByCrs: Readonly<Record<string, string>> = Object.fromEntries(
  stations.filter(({ crs, nlc }) => crs && nlc).map(({ crs, nlc }) => [crs, nlc]),
);
