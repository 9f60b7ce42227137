import type { PreviousAssistedJourney, UP3Leg } from '../assistanceRecords';
import { formatTimeNumber } from '../conversions';
import { getEnd, getStart } from './legTimes';
import type { JourneyStart } from './useJourneyFields';

type Legs = readonly UP3Leg[] | null | undefined;

/** The train that is booked. */
export const startWithLegs = (legs: Legs): JourneyStart => {
  const { day, clock, nlc } = getStart(legs);
  return {
    departingStationNlc: nlc,
    arrivalStationNlc: getEnd(legs).nlc,
    departureDate: day,
    departureTime: clock,
  };
};

/** The day, and the earlier journey that the customer wants to make again. */
export const startWithPrevious = (
  day: string | undefined,
  journey: PreviousAssistedJourney | undefined,
): JourneyStart => ({
  departureDate: day,
  ...(journey && {
    departingStationNlc: journey.origin.nlc.slice(0, 4),
    arrivalStationNlc: journey.destination.nlc.slice(0, 4),
    departureTime: getPreviousClock(journey),
  }),
});

export const getPreviousClock = ({ departureHour, departureMinutes }: PreviousAssistedJourney) =>
  `${formatTimeNumber(departureHour)}:${formatTimeNumber(departureMinutes)}`;

/** The way back. */
export const startReversed = (day: string | undefined, outward: Legs): JourneyStart => ({
  departureDate: day,
  departingStationNlc: getEnd(outward).nlc,
  arrivalStationNlc: getStart(outward).nlc,
});
