import { fields } from '@/model/build';
import { removeHtmlTags } from '@/services/gateway/removeHtmlTags';
import { type CarPark, formatCarParking, isCarParkingNotEmpty } from './CarPark';
import { getAvailability, type OpeningHours } from './openingHours';

/** A text is shown; a flag only tells whether there is one. */
export type Facility = boolean | string | null;

interface Facilities {
  readonly toilets?: Facility;
  readonly toiletsNote?: string;
  readonly babyChange?: Facility;
  readonly babyChangeNote?: string;
  readonly seatedArea?: Facility;
  readonly waitingRoom?: Facility;
  readonly waitingRoomNote?: string;
  readonly atm?: Facility;
  readonly atmMachineNote?: string;
  readonly shops?: Facility;
  readonly shopsNote?: string;
  readonly stationBuffet?: Facility;
  readonly stationBuffetNote?: string;
  readonly telephones?: Facility;
  readonly telephonesUsageType?: string;
}

interface Accessibility {
  readonly accessibleTicketMachinesNote?: string;
  readonly accessibleTaxisNote?: string;
  readonly accessiblePublicTelephonesNote?: string;
  readonly stepFreeAccessCoverage?: string;
  readonly stepFreeAccessNote?: string;
}

interface AccessibilityRecord extends Accessibility {
  readonly customerHelpPointsNote?: string;
  readonly helpLine: {
    readonly note?: string;
    /** HTML. */
    readonly contactDetailsNote?: string;
    readonly contactDetailsUrl?: string;
  };
  readonly staffHelpAvailable: { readonly availability?: OpeningHours; readonly note?: string };
  readonly nationalKeyToiletsAvailable?: boolean;
  readonly nationalKeyToiletsLocation?: string;
  readonly accessibleTicketMachinesAvailable?: boolean;
  readonly accessibleBookingOfficeCounterAvailable?: boolean;
  readonly accessibleBookingOfficeCounterNote?: string;
  readonly impairedMobilitySetDownAvailable?: boolean;
  readonly impairedMobilitySetDownNote?: string;
  readonly accessibleTaxisAvailable?: boolean;
  readonly accessiblePublicTelephonesAvailable?: boolean;
  readonly rampForTrainAccessAvailable?: boolean;
  readonly wheelchairsAvailable?: boolean;
}

interface Identity {
  readonly name: string;
  readonly crs: string;
  readonly nlc: string;
  readonly address?: string;
  /** The company that runs the station. */
  readonly operator?: string;
}

interface TicketFacts {
  readonly oysterData?: {
    readonly oysterPrePay?: boolean;
    readonly oysterValidator?: boolean;
    readonly oysterTopup?: boolean;
  };
  readonly smartcardData?: {
    readonly smartcardIssued?: boolean;
    readonly smartcardTopup?: boolean;
    readonly smartcardValidator?: boolean;
  };
  readonly ticketData?: { readonly ticketMachine?: boolean; readonly ticketOfficeNote?: string };
}

/** As the back end sends it. */
export interface StationInformationRecord extends Identity, TicketFacts {
  readonly nreAlert?: { readonly originalHtml?: string } | null;
  readonly departureBoardDisruptions?: readonly { readonly htmlMessage?: string }[] | null;
  readonly ticketOfficeOpenings?: OpeningHours;
  readonly locationFacility: Facilities & { readonly waitingRoomAvailability?: OpeningHours };
  readonly locationAccessibility: AccessibilityRecord;
  readonly carParks?: readonly CarPark[];
}

/** Everything the app shows about one station. */
export type StationInformation = ReturnType<typeof toStationInformation>;

const getWaitingRoomHours = ({
  waitingRoomAvailability,
  waitingRoomNote,
}: StationInformationRecord['locationFacility']) => {
  const hours = getAvailability(waitingRoomAvailability);
  return hours && waitingRoomNote ? `\n${hours}` : hours;
};

const getMeetingPoint = ({ customerHelpPointsNote, helpLine }: AccessibilityRecord) =>
  [
    customerHelpPointsNote,
    helpLine.note,
    removeHtmlTags(helpLine.contactDetailsNote ?? ''),
    helpLine.contactDetailsUrl,
  ]
    .map((part) => part ?? '')
    .join('\n\n')
    .replace(/ {2,}/g, '')
    .trim();

const describeAccessibility = (record: AccessibilityRecord) => {
  const staffHelpAvailable = getAvailability(record.staffHelpAvailable.availability);
  const { note: staffNote } = record.staffHelpAvailable;
  return {
    ...record,
    meetingPoint: getMeetingPoint(record),
    staffHelpAvailable,
    staffHelpAvailableNote: staffNote ? `${staffHelpAvailable && '\n\n'}${staffNote}` : '',
    nationalKeyToiletsLocation:
      record.nationalKeyToiletsAvailable && record.nationalKeyToiletsLocation,
    accessibleTicketMachines: record.accessibleTicketMachinesAvailable,
    accessibleBookingOffice: record.accessibleBookingOfficeCounterAvailable,
    accessibleBookingOfficeNote: record.accessibleBookingOfficeCounterNote,
    mobilitySetDown: Boolean(record.impairedMobilitySetDownAvailable),
    mobilitySetDownNote: record.impairedMobilitySetDownNote,
    accessibleTaxis: record.accessibleTaxisAvailable,
    accessiblePublicTelephones: Boolean(record.accessiblePublicTelephonesAvailable),
    rampForTrainAccessAvailable: Boolean(record.rampForTrainAccessAvailable),
    wheelchairsAvailable: Boolean(record.wheelchairsAvailable),
  };
};

/** Fails when a required part is missing. */
export const toStationInformation = (record: StationInformationRecord) => {
  const { oysterData, smartcardData, ticketData, ticketOfficeOpenings, locationFacility } = record;
  return {
    ...record,
    general: {
      oysterData,
      smartcardData,
      ticketData,
      ticketOfficeOpenings: getAvailability(ticketOfficeOpenings),
    },
    disruptions: record.departureBoardDisruptions,
    serviceAlertHtml: record.nreAlert?.originalHtml,
    facilities: {
      ...locationFacility,
      waitingRoomAvailability: getWaitingRoomHours(locationFacility),
    },
    accessibility: describeAccessibility(record.locationAccessibility),
    carParks: fields
      .records<CarPark>(record.carParks)
      .filter(isCarParkingNotEmpty)
      .map(formatCarParking),
  };
};
