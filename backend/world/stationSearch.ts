import type { AppTenants } from '@/config/tenants';
import { distance, isInNetwork, operatorOf } from './stationOperators';
import { type Station, stations } from './stations';

export const listingOf = (station: Station) => ({
  name: station.name,
  crs: station.crs,
  nlc: station.nlc,
  categories: [station.isGroupStation ? 'StationGroup' : 'NationalRail'],
  operator: operatorOf(station),
  isGroupStation: station.isGroupStation,
});

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’.]/g, '')
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();

/** How well a station matches a text: lower is better, undefined is no match. */
const rank = ({ name, crs }: Station, text: string) => {
  const plainName = plain(name);
  const fits = [
    crs !== '' && crs.toLowerCase() === text,
    plainName.startsWith(text),
    ` ${plainName}`.includes(` ${text}`),
    plainName.includes(text),
  ];
  const index = fits.indexOf(true);
  return index < 0 ? undefined : index;
};

export const stationsFor = (tenant: AppTenants, filterByBrand: boolean) =>
  filterByBrand ? stations.filter((station) => isInNetwork(station, tenant)) : stations;

/** The stations that match a text, best match first; all of them if it is empty. */
export const searchStations = (among: readonly Station[], typed: string) => {
  const text = plain(typed);
  return among
    .flatMap((station) => {
      const found = rank(station, text);
      return found === undefined ? [] : [{ station, found }];
    })
    .sort((one, other) => one.found - other.found)
    .map(({ station }) => station);
};

export const nearestStations = (
  among: readonly Station[],
  position: { latitude: number; longitude: number },
  count: number,
) =>
  among
    .filter((station) => !station.isGroupStation)
    .map((station) => ({ station, away: distance(station, position) }))
    .sort((one, other) => one.away - other.away)
    .slice(0, count)
    .map(({ station }) => station);
