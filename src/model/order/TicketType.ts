/*
 * Classifies a ticket type, mostly by looking its code up in fixed lists. Some lists are kept here
 * and others come from the configuration. Each check stands alone, so one code may satisfy several
 * of them, and adding a code to one list does not change the other checks. The boolean fields are
 * taken from the record and are not derived from the code.
 */
import { JPResultsType } from '@/config/seasonTickets';
import { dayPassTypes, roversRangersTypes, SmartCarnetTicketCodes } from '@/config/ticketTypes';
import { construct, fields, Model, resolveWith } from '../build';

/**
 * A narrower list than the configured day pass types that isDayPass uses; a code listed only here
 * would not make isDayPass true.
 */
export const dayPassOffPeakTypes: readonly string[] = ['SD1'];

export const plusBusTypes: readonly string[] = ['PBD', 'PB7', 'BMS', 'BQS', 'BAS', 'PBW'];

// biome-ignore format: a list of codes reads best as a block
const returnTravelcardTypes: readonly string[] = [
  'ODT', 'ADT', 'FDT', 'AM3', 'SOE', 'SOT', 'STO', 'STP', 'WRE', 'WTC', '0CA', '0CC', '0CE', 'FTC',
];

/**
 * These codes also need to be in roversRangersTypes if isRoversRangers is to accept them, since
 * the two checks do not consult each other.
 */
const allLineRoverTypes: readonly string[] = ['14R', 'R07'];

// biome-ignore format: a list of codes reads best as a block
const openReturnTypes: readonly string[] = [
  'BFR', 'BVR', 'G2R', 'SVR', 'SMG', 'SV2', 'XXR', 'SK7', 'OPR', 'SOP', 'SSR', 'SPR', 'SK9', 'SOR', 'GOR',
  'HVL', 'HOR', 'HX4', 'E1R', 'SHR', 'E3R', 'SO2', 'WK2', 'WK3', 'WK4', 'WKE', 'WKD', 'LWU', 'NVR',
];

/**
 * Taken from the configuration when the module loads, so a new carnet code is added there and not
 * here.
 */
const smartCarnetTypes: readonly string[] = Object.values(SmartCarnetTicketCodes);

/**
 * Matches OG and exactly one of the listed digits: OG4 passes, while OG5 and OG12 do not. Without
 * a global flag the expression keeps no position between calls, so sharing it is harmless.
 */
const openGolfType = /^OG[12348]$/;

export class CarnetInformation extends Model {
  readonly numberOfTickets?: number;
  readonly text?: string;

  constructor(record?: object) {
    super();
    construct<CarnetInformation>(this, record, {
      numberOfTickets: fields.number,
      text: fields.string,
    });
  }
}

/**
 * Has the same fields as CarnetInformation but is a class of its own, so a change to one leaves
 * the other as it is.
 */
export class FlexiInformation extends Model {
  readonly numberOfTickets?: number;
  readonly text?: string;

  constructor(record?: object) {
    super();
    construct<FlexiInformation>(this, record, {
      numberOfTickets: fields.number,
      text: fields.string,
    });
  }
}

export class TicketType extends Model {
  readonly name?: string;
  readonly translatedName?: string;
  readonly code: string = '';
  readonly description?: string;
  readonly isReturn?: boolean;
  readonly isSeason?: boolean;
  readonly isFlexi?: boolean;
  readonly isAdvance?: boolean;
  readonly isPackage?: boolean;
  readonly isCarnet?: boolean;
  readonly isFirstClass?: boolean;
  readonly validityCode?: string;
  readonly carnetInformation?: CarnetInformation;
  readonly flexiInformation?: FlexiInformation;

  constructor(record?: object) {
    super();
    construct<TicketType>(this, record, {
      name: fields.string,
      translatedName: fields.string,
      code: fields.string,
      description: fields.string,
      isReturn: fields.boolean,
      isSeason: fields.boolean,
      isFlexi: fields.boolean,
      isAdvance: fields.boolean,
      isPackage: fields.boolean,
      isCarnet: fields.boolean,
      isFirstClass: fields.boolean,
      validityCode: fields.string,
      carnetInformation: resolveWith(CarnetInformation),
      flexiInformation: resolveWith(FlexiInformation),
    });
  }

  isDayPass() {
    return dayPassTypes.includes(this.code);
  }

  isDayPassOffPeak() {
    return dayPassOffPeakTypes.includes(this.code);
  }

  isPlusBus() {
    return plusBusTypes.includes(this.code);
  }

  isReturnTravelcard() {
    return returnTravelcardTypes.includes(this.code);
  }

  /** Goes by the code; `isRoversAndRangers` goes by the name. */
  isRoversRangers() {
    return roversRangersTypes.includes(this.code);
  }

  isRoversAndRangers() {
    return this.name === JPResultsType.RS;
  }

  isAllLineRovers() {
    return allLineRoverTypes.includes(this.code);
  }

  isFamilyRanger() {
    return this.code === 'WM3';
  }

  isNonFamilyRanger() {
    return this.code === 'WM1';
  }

  /**
   * Does not consult isReturn: a ticket type can have that flag set and still give false here.
   */
  isOpenReturn() {
    return openReturnTypes.includes(this.code);
  }

  isOpenGolf() {
    return openGolfType.test(this.code);
  }

  isSmartCarnet() {
    return smartCarnetTypes.includes(this.code);
  }
}
