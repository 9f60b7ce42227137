import { OPERATOR_NAMES_TO_CODES } from '@/config/operators';
import { CarParkAvailabilityName } from '@/config/stations';
import { operatorOf } from './stationOperators';
import type { Station } from './stations';

type Day = CarParkAvailabilityName;
type Hours = Record<Day, string[]>;

const hours = (open: Partial<Hours> = {}) => ({
  ...(Object.fromEntries(
    Object.values(CarParkAvailabilityName).map((day) => [day, []]),
  ) as unknown as Hours),
  ...open,
});

/** Only what is worth trying out; every other station's facts are derived from its number. */
const notices: Readonly<Record<string, { alert?: string; disruptions?: string[] }>> = {
  TON: {
    alert:
      '<p>The lift to <b>platform 3</b> is out of order. If you need step-free access, please ask our staff for help.</p>',
  },
  BTN: {
    alert: '<p>The ticket gates at the main entrance are being replaced.</p>',
    disruptions: ['<p>The ticket gates at the main entrance are being replaced.</p>'],
  },
  LDS: { disruptions: ['<p>The toilets on platform 8 are closed until Friday.</p>'] },
};

const withoutCarParks = new Set(['CHX', 'BFR', 'VIC']);

const carParksOf = ({ crs, name, nlc }: Station, isLarge: boolean) => {
  if (withoutCarParks.has(crs) || (!isLarge && Number(nlc) % 5 === 0)) {
    return [];
  }
  const main = {
    name: `${name} station car park`,
    operator: isLarge ? 'APCOA Parking UK' : 'Station car parks',
    spaces: 40 + (Number(nlc) % 9) * 35,
    telephoneNumber: '020 7946 0070',
    contactDetailsNote: isLarge ? '<p>Pay by phone, or at the machine by the entrance.</p>' : '',
    availability: hours({ mondayToSunday: ['TwentyFourHours'] }),
    offPeakCharge: '£4.50',
    perHourCharge: '',
    dailyCharge: '£8.90',
    weeklyCharge: '£38.00',
    monthlyCharge: '£142.00',
    threeMonthlyCharge: '£410.00',
    sixMonthlyCharge: '£790.00',
    annualCharge: '£1,480.00',
  };
  const multiStorey = {
    ...main,
    name: `${name} multi-storey car park`,
    operator: 'City car parks',
    spaces: '1200',
    availability: hours({
      mondayToFriday: ['06:00-23:00'],
      saturday: ['08:00-22:00'],
      sunday: ['08:00-22:00'],
    }),
    offPeakCharge: '',
    perHourCharge: '£2.20',
    annualCharge: '',
  };
  return isLarge ? [main, multiStorey] : [main];
};

/** What a traveller may ask about a station. */
export const stationInformation = (station: Station) => {
  const { crs, name, nlc, facilities, accessibilityData, onwardTaxiBookingAvailable } = station;
  const has = (facility: string) => facilities.includes(facility);
  const isLarge = facilities.length > 5;
  const isStaffed = has('Ticket office');
  const isInLondon = station.gazetteer.withinGoldcardArea && /^London /.test(name);
  const staffed = isLarge
    ? { mondayToFriday: ['05:30-23:30'], weekend: ['06:30-23:00'] }
    : { mondayToFriday: ['06:15-13:00'], saturday: ['07:00-13:00'] };
  const { alert, disruptions = [] } = notices[crs] ?? {};
  const operator = operatorOf(station);
  return {
    name,
    crs,
    nlc,
    address: `Station Approach, ${name.replace(/^London (?=.)/, '')}${isInLondon ? ', London' : ''}`,
    operator:
      Object.entries(OPERATOR_NAMES_TO_CODES).find(([, code]) => code === operator)?.[0] ??
      operator,
    nreAlert: alert && { originalHtml: alert },
    departureBoardDisruptions: disruptions.map((htmlMessage) => ({ htmlMessage })),
    oysterData: { oysterPrePay: isInLondon, oysterValidator: isInLondon, oysterTopup: isInLondon },
    smartcardData: {
      smartcardIssued: isStaffed,
      smartcardTopup: isStaffed,
      smartcardValidator: true,
    },
    ticketData: {
      ticketMachine: isLarge || Number(nlc) % 4 !== 0,
      ticketOfficeNote: isStaffed
        ? ''
        : 'There is no ticket office. Please buy your ticket before you travel.',
    },
    ticketOfficeOpenings: hours(isStaffed ? staffed : {}),
    locationFacility: {
      toilets: has('Toilets'),
      toiletsNote: has('Toilets') ? 'On platform 1.' : '',
      babyChange: isLarge,
      babyChangeNote: '',
      seatedArea: true,
      waitingRoom: has('Waiting room'),
      waitingRoomNote: has('Waiting room') ? 'Heated, on platform 1.' : '',
      waitingRoomAvailability: hours(has('Waiting room') ? staffed : {}),
      atm: isLarge,
      atmMachineNote: '',
      shops: has('Shops'),
      shopsNote: '',
      stationBuffet: has('Shops') ? 'Coffee and snacks' : false,
      stationBuffetNote: '',
      telephones: Number(nlc) % 2 === 0,
      telephonesUsageType: Number(nlc) % 2 === 0 ? 'Coins and cards' : '',
    },
    locationAccessibility: {
      customerHelpPointsNote: 'There is a help point at the main entrance.',
      helpLine: {
        note: '',
        contactDetailsNote: '<p>Call <b>020 7946 0071</b> at any time.</p>',
        contactDetailsUrl: '',
      },
      staffHelpAvailable: {
        availability: hours(isStaffed ? staffed : {}),
        note: isStaffed ? 'Please ask at the ticket office.' : '',
      },
      nationalKeyToiletsAvailable: isLarge,
      nationalKeyToiletsLocation: isLarge ? 'Beside the ticket gates.' : '',
      accessibleTicketMachinesAvailable: isLarge,
      accessibleTicketMachinesNote: '',
      accessibleBookingOfficeCounterAvailable: isStaffed,
      accessibleBookingOfficeCounterNote: isStaffed ? 'The counter has an induction loop.' : '',
      impairedMobilitySetDownAvailable: isLarge,
      impairedMobilitySetDownNote: '',
      accessibleTaxisAvailable: onwardTaxiBookingAvailable,
      accessibleTaxisNote: '',
      accessiblePublicTelephonesAvailable: isLarge,
      accessiblePublicTelephonesNote: '',
      ...accessibilityData,
      rampForTrainAccessAvailable: isStaffed,
      wheelchairsAvailable: isLarge,
    },
    carParks: carParksOf(station, isLarge),
  };
};
