import allStations from 'uk-railway-stations';
import { FallbackStationCrsByNlc } from '@/config/stations';
import { getStationName, stations as stationList } from '@/model/stations/stationList';

export type StepFreeCoverage = 'wholeStation' | 'partialStation' | 'noPartOfStation';

/** A station in `/data/stations`, journey plans, orders and tickets. */
export type Station = {
  id: string;
  nlc: string;
  /** Empty for a group of stations. */
  crs: string;
  name: string;
  latitude: number;
  longitude: number;
  isGroupStation: boolean;
  validity: { from: string; until: string };
  onwardTaxiBookingAvailable: boolean;
  gazetteer: { withinGoldcardArea: boolean };
  facilities: string[];
  accessibilityData: { stepFreeAccessCoverage: StepFreeCoverage; stepFreeAccessNote: string };
};

const groups = [
  { nlc: '1072', name: 'London Terminals', latitude: 51.5074, longitude: -0.1278 },
  { nlc: '4452', name: 'London Cross-City Stations', latitude: 51.515, longitude: -0.104 },
];

/** Have every facility, and step-free access everywhere. */
const largeStations = new Set(
  (
    'ABD ABW BFR BHM BPW BRI BTH BTN CBG CDF CHX CLJ COV CRE CST DAR DBY ECR EDB EUS FST GLC GLD ' +
    'GTW HUD KGX LBG LCN LDS LEI LIV LST MAN MKC MYB NCL NOT NRC NRW OXF PAD PBO PLY PRE RDG SHF ' +
    'SOU SRA STP SWI TEA VIC WAT WFJ WOK YRK ZLW'
  ).split(' '),
);

const stepFreeNotes: Readonly<Record<StepFreeCoverage, string>> = {
  wholeStation: '<p>Step-free access to all platforms.</p>',
  partialStation: '<p>Step-free access to <b>platform 1</b> only.</p>',
  noPartOfStation: '<p>All platforms are reached by stairs.</p>',
};

const facilityNames = ['Toilets', 'Waiting room', 'Ticket office', 'Car park', 'Shops', 'Lifts'];

/** Derives unknown facts from the station's code, so that they never change. */
const makeStation = (
  place: Pick<Station, 'nlc' | 'name' | 'latitude' | 'longitude'> & { crs?: string },
): Station => {
  const number = Number(place.nlc);
  const isLarge = place.crs === undefined || largeStations.has(place.crs);
  const coverages: StepFreeCoverage[] = ['wholeStation', 'partialStation', 'noPartOfStation'];
  const coverage = (!isLarge && coverages[number % 3]) || 'wholeStation';
  return {
    ...place,
    id: `1${place.nlc}`,
    crs: place.crs ?? '',
    isGroupStation: place.crs === undefined,
    validity: { from: '2000-01-01', until: '2999-12-31' },
    onwardTaxiBookingAvailable: isLarge || number % 2 === 0,
    gazetteer: {
      withinGoldcardArea: place.latitude > 50.5 && place.latitude < 52.7 && place.longitude > -2.3,
    },
    facilities: facilityNames.filter((_, index) => isLarge || (number >> index) % 2 === 1),
    accessibilityData: {
      stepFreeAccessCoverage: coverage,
      stepFreeAccessNote: stepFreeNotes[coverage],
    },
  };
};

const makeStations = () => {
  const taken = new Set([...stationList, ...groups].map(({ nlc }) => nlc));
  /** The newest stations, whose real code is unknown, get one that no other has. */
  const madeUpNlc = (crs: string) => {
    let number = Number.parseInt(crs, 36) % 9000;
    while (taken.has(`${1000 + number}`)) {
      number = (number + 1) % 9000;
    }
    taken.add(`${1000 + number}`);
    return `${1000 + number}`;
  };
  return allStations.map(({ crsCode: crs, stationName: name, lat, long }) =>
    makeStation({
      nlc: getStationName(crs)?.nlc || madeUpNlc(crs),
      crs,
      name,
      latitude: lat,
      longitude: long,
    }),
  );
};

/** Groups come first. */
export const stations: readonly Station[] = [...groups.map(makeStation), ...makeStations()];

const byCode = new Map(
  stations.flatMap((station) =>
    [station.nlc, station.crs || (FallbackStationCrsByNlc[station.nlc] ?? station.nlc)].map(
      (code) => [code, station] as const,
    ),
  ),
);

/** Finds a station by CRS or NLC; "LON" is the London group. */
export const stationByCode = (code: string) => byCode.get(code);

export const stationById = (id: string) => byCode.get(id.slice(1));

/** For codes in the back end's own data, which must exist. */
export const requireStation = (code: string) => {
  const station = stationByCode(code);
  if (!station) {
    throw new Error(`There is no station "${code}".`);
  }
  return station;
};
