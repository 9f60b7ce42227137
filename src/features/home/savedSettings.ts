import { isRecord } from '@/model/build';

type Check = (value: unknown) => boolean;
type Reader = (saved: unknown) => unknown;

const isText: Check = (value) => typeof value === 'string';
const isRouteId: Check = (value) => isText(value) || typeof value === 'number';
const isStation: Check = (value) => isRecord(value) && isText(value.crs ?? value.name ?? '');
const isJourney: Check = (value) => isRecord(value) && isRecord(value.from) && isRecord(value.to);

const only =
  (isRight: Check): Reader =>
  (saved) =>
    isRight(saved) ? saved : undefined;
const listOf =
  (isItem: Check): Reader =>
  (saved) =>
    Array.isArray(saved) ? saved.filter(isItem) : undefined;
const readRecord: Reader = (saved) => (isRecord(saved) ? readSettings(saved) : undefined);
const readFlag = only((value) => typeof value === 'boolean');

/** How each setting is read. Those that are not listed are flags. */
const readers: Readonly<Record<string, Reader | undefined>> = {
  dashboard: readRecord,
  widgetsOrder: listOf(isText),
  pinnedStations: listOf(isStation),
  pinnedRoutes: listOf(isRouteId),
  pinnedLines: listOf(isText),
  hiddenMessages: listOf(isRecord),
  commonJourneys: readRecord,
  pinnedCommonJourneys: listOf(isJourney),
  duplicateJourneys: listOf(isJourney),
  newJourneyStations: only(isRecord),
  // The names of the settings that the cloud has yet to get.
  parts: listOf(isText),
};

/** One of Home's settings, as a phone or the cloud has saved it; undefined if it is null or of a wrong type. */
export const readSetting = (name: string, saved: unknown) => (readers[name] ?? readFlag)(saved);

/** The settings of use: each of the others counts as missing. */
export const readSettings = (saved: object) =>
  Object.fromEntries(
    Object.entries(saved)
      .map(([name, value]) => [name, readSetting(name, value)])
      .filter(([, value]) => value !== undefined),
  );
