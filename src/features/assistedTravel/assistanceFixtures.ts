import type { AssistedBookingForm, UP3Leg } from './assistanceRecords';

type Stop = readonly [station: string, nlc: string, clock: string];

/** One train on a London day, "dd/MM/yyyy". */
export const makeLeg = (
  [from, fromNlc, departure]: Stop,
  [to, toNlc, arrival]: Stop,
  day: string,
  trainUid = 'G10001',
): UP3Leg => {
  const [departureHour = '', departureMinutes] = departure.split(':');
  const [arrivalHour, arrivalMinutes] = arrival.split(':');
  return {
    departure: { name: from, nlc: `${fromNlc}00` },
    arrival: { name: to, nlc: `${toNlc}00` },
    changeAt: null,
    departureDate: day,
    departureHour,
    departureMinutes: departureMinutes ?? '',
    arrivalDate: day,
    arrivalHour,
    arrivalMinutes,
    trainUid,
  };
};

/** For `world.assistance.book` of the local back end. */
export const makeBooking = (
  outwardJourney: readonly UP3Leg[],
  returnJourney: readonly UP3Leg[] = [],
): AssistedBookingForm => ({
  personalDetails: {
    title: 'Ms',
    firstName: 'Ann',
    lastName: 'Lee',
    addressLine1: '1 High Street',
    town: 'Tonbridge',
    county: 'UK',
    postCode: 'TN9 1AA',
    contactNumber: '07700900111',
    email: 'tickets@passenger.example',
  },
  caseDetails: {
    contactMethod: 'email',
    assistanceLocation: 'all_points',
    reasonForAssistance: ['Visually Impaired', 'Mobility Impaired - ramp needed'],
    participateSurvey: 'no',
    participateImprovementSurvey: 'yes',
  },
  journeyDetails: { outwardJourney, returnJourney, pushNotify: true },
});
