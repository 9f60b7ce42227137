/*
 * Keeps a short list of stations as JSON under one storage key. Each addition reads the list
 * before writing it back, so additions must be awaited one after another.
 */
import { deleteItem, getItem, setItem } from '@/services/storage';
import type { ListedStation } from './stationRequests';

const KEY = 'recent-station-searches-34';
const MAX_COUNT = 5;

/** Groups of stations have no CRS. */
const codeOf = ({ crs, nlc }: ListedStation) => crs || `nlc ${nlc}`;

/** Newest first; all station fields share them. */
export const getRecentStations = async (): Promise<readonly ListedStation[] | undefined> => {
  const text = await getItem(KEY);
  return text ? JSON.parse(text) : undefined;
};

export const setRecentStations = async (station: ListedStation) => {
  const earlier = (await getRecentStations()) ?? [];
  // A Map keeps a key where it first occurs, so York, Thameslink, London, York becomes York,
  // Thameslink, London.
  const byCode = new Map([station, ...earlier].map((one) => [codeOf(one), one]));
  await setItem(KEY, JSON.stringify([...byCode.values()].slice(0, MAX_COUNT)));
};

export const forgetRecentStations = () => deleteItem(KEY);
