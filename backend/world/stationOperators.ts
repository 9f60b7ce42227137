import { OperatorCodesByBrands } from '@/config/operators';
import type { AppTenants } from '@/config/tenants';

type Place = { crs: string; latitude: number; longitude: number; isGroupStation: boolean };

/** The centre of each operator's area; a station belongs to the nearest one. */
const homes = [
  { operator: 'KV', latitude: 51.25, longitude: 0.45 },
  { operator: 'OV', latitude: 50.9, longitude: -0.6 },
  { operator: 'FN', latitude: 52.2, longitude: -0.3 },
  { operator: 'VM', latitude: 52.6, longitude: -1.9 },
  { operator: 'PB', latitude: 51.7, longitude: 0.9 },
  { operator: 'LE', latitude: 52.6, longitude: 1 },
  { operator: 'GW', latitude: 51.1, longitude: -3 },
  { operator: 'AW', latitude: 52.3, longitude: -3.9 },
  { operator: 'NT', latitude: 54, longitude: -2 },
  { operator: 'SR', latitude: 56.3, longitude: -4 },
];

const londonTerminals = new Set(
  'BFR CHX CST EUS FST KGX LBG LST MYB PAD STP VIC WAT WAE'.split(' '),
);

/** Stations that are served by one operator but run by another. */
const lookedAfterBy: Readonly<Record<string, string>> = {
  NHD: 'FN',
  PMR: 'FN',
  DMK: 'FN',
  EPH: 'FN',
  SFA: 'FN',
  CFT: 'FN',
  BGM: 'FN',
  ORE: 'OV',
  ABW: 'XR',
};

/** Only good enough to compare distances within Great Britain. */
export const distance = (
  one: { latitude: number; longitude: number },
  other: { latitude: number; longitude: number },
) => Math.hypot(one.latitude - other.latitude, (one.longitude - other.longitude) * 0.6);

const isLondon = ({ crs, isGroupStation }: Place) => isGroupStation || londonTerminals.has(crs);

const homeOperator = (place: Place) =>
  homes.reduce((nearest, home) =>
    distance(home, place) < distance(nearest, place) ? home : nearest,
  ).operator;

export const operatorOf = (place: Place) =>
  isLondon(place) ? 'NR' : (lookedAfterBy[place.crs] ?? homeOperator(place));

/** All brands' trains reach London; a brand without trains sells tickets for all stations. */
export const isInNetwork = (place: Place, tenant: AppTenants) => {
  const own = OperatorCodesByBrands[tenant];
  return own === '' || isLondon(place) || homeOperator(place) === own;
};
