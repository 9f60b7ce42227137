import { ServiceMode, TransitModes } from '@/config/journeys';
import { OperatorCode } from '@/config/operators';
import type { Leg } from '@/model/journeyPlan/Leg';
import type { IconName } from '@/theme/icons/icons';

type Table<Value> = Readonly<Record<string, Value | undefined>>;

/** Maps the planner's mode names to those of live services. */
const serviceModes: Table<ServiceMode> = {
  [TransitModes.TRAIN]: ServiceMode.TRAIN,
  [TransitModes.METRO]: ServiceMode.METRO,
  [TransitModes.BUS]: ServiceMode.SCHEDULED_BUS,
  [TransitModes.REPLACEMENT_BUS]: ServiceMode.REPLACEMENT_BUS,
  [TransitModes.TRAM]: ServiceMode.TRAMLINK,
  [TransitModes.FERRY]: ServiceMode.FERRY,
  [TransitModes.WALK]: ServiceMode.WALK,
  [TransitModes.OTHER]: ServiceMode.OTHER,
};

/**
 * The planner calls the Underground "metro"; only the extra travel information tells them apart.
 */
export const getLegMode = ({
  serviceDetails,
  undergroundTravelInformation,
}: Partial<Pick<Leg, 'serviceDetails' | 'undergroundTravelInformation'>>): string | undefined =>
  undergroundTravelInformation?.length ? ServiceMode.UNDERGROUND : serviceDetails?.mode;

const operatorIcons: Table<IconName> = {
  [OperatorCode.VT]: 'RailAvantiWestCoast',
  [OperatorCode.CH]: 'RailChildren',
  [OperatorCode.CS]: 'RailCaledonianSleeper',
  [OperatorCode.EM]: 'RailEastMidlands',
  [OperatorCode.LE]: 'RailGreaterAnglia',
  [OperatorCode.GC]: 'RailGrandCentral',
  [OperatorCode.VM]: 'RailVelmoor',
  [OperatorCode.GW]: 'RailGreatWestern',
  [OperatorCode.PB]: 'RailPemberlo',
  [OperatorCode.HX]: 'RailHeathrowExpress',
  [OperatorCode.HT]: 'RailHullTrains',
  [OperatorCode.IL]: 'RailIslandLine',
  [OperatorCode.GR]: 'RailLondonNorthEastern',
  [OperatorCode.LN]: 'RailLondonNorthWestern',
  [OperatorCode.ME]: 'RailMerseyrail',
  [OperatorCode.NT]: 'RailNorthern',
  [OperatorCode.SR]: 'RailScotrail',
  [OperatorCode.OV]: 'RailOrvane',
  [OperatorCode.KV]: 'RailKelvora',
  [OperatorCode.SX]: 'RailStanstedExpress',
  [OperatorCode.SW]: 'RailSouthWestern',
  [OperatorCode.AW]: 'RailTransportForWales',
  [OperatorCode.TP]: 'RailTranspennineExpress',
  [OperatorCode.FN]: 'RailFennavar',
  [OperatorCode.LM]: 'RailWestMidlands',
  [OperatorCode.XC]: 'RailCrossCountry',
  [OperatorCode.XR]: 'Tfl',
  [OperatorCode.LO]: 'Overground',
  [OperatorCode.QH]: 'Ferry',
  [OperatorCode.LT]: 'TubeColouredDark',
  [OperatorCode.TW]: 'Metro',
  [OperatorCode.LONDON_TRAMS]: 'LondonTram',
};

const modeIcons: Table<IconName> = {
  [ServiceMode.METRO]: 'Metro',
  [ServiceMode.TRAMLINK]: 'Tram',
  [ServiceMode.WALK]: 'WalkSquare',
  [ServiceMode.REPLACEMENT_BUS]: 'BusDark',
  [ServiceMode.TRAIN]: 'RailRed',
  [ServiceMode.TRANSFER]: 'Transfer',
  [ServiceMode.UNDERGROUND]: 'TubeColouredDark',
  [ServiceMode.SCHEDULED_BUS]: 'BusYellow',
};

const getOperatorIcon = (mode: string, operatorCode: string) => {
  const isBus =
    mode === ServiceMode.REPLACEMENT_BUS ||
    (mode === ServiceMode.SCHEDULED_BUS && operatorCode !== OperatorCode.NT);
  if (isBus) return undefined;
  return operatorCode === OperatorCode.SW && mode === ServiceMode.FERRY
    ? 'Ferry'
    : operatorIcons[operatorCode];
};

/** The operator's logo or, for buses and operators without one, the icon of the transport mode. */
export const getServiceIcon = (
  legMode = '',
  operatorCode = '',
  numberOfLegs?: number,
): IconName => {
  const mode = serviceModes[legMode] ?? legMode;
  const operatorIcon = getOperatorIcon(mode, operatorCode);
  if (operatorIcon) return operatorIcon;
  if (mode === ServiceMode.REPLACEMENT_BUS && numberOfLegs === 1) return 'BusReplacement';
  if (mode.toUpperCase() === ServiceMode.OTHER) return 'Transfer';
  return modeIcons[mode] ?? 'RailRed';
};
