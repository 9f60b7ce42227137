import { format } from 'date-fns';
import type { MomentDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import type { DRCustomerTicket, DRPreviousClaimJourney } from '../requests';
import { getDayKind, getDelayedDay } from './claimDay';
import type { DRJourney, DRJourneyLeg, DRManualJourneyDetails } from './claimDraft';

/** A leg that the customer has put together: the stations, and the train chosen between them. */
export interface DRCustomLeg {
  readonly from: StationRecord;
  readonly to: StationRecord;
  readonly service?: Omit<DRJourneyLeg, 'departureStation' | 'arrivalStation'> | null;
}

const joinLegs = (legs: readonly DRJourneyLeg[], delayedDate: MomentDate) => {
  const first = legs[0];
  const last = legs.at(-1);
  return {
    changeStation: legs.slice(0, -1).flatMap(({ arrivalStation: { crs } }) => (crs ? [crs] : [])),
    day: getDayKind(delayedDate),
    departureDate: getDelayedDay(delayedDate),
    departureTime: first?.departureTime ?? '',
    originStation: first?.departureStation.crs ?? '',
    originStationName: first?.departureStation.name,
    destinationStation: last?.arrivalStation.crs ?? '',
    destinationStationName: last?.arrivalStation.name,
    scheduledArrivalTime: last?.arrivalTime ?? null,
    legs,
  };
};

export const parseJourneyToDRJourney = (
  { travel }: DRPreviousClaimJourney,
  delayedDate: MomentDate,
): DRJourney => ({ ...joinLegs(travel.legs, delayedDate), autofilled: true, travelId: travel.id });

const toLeg = ({ from, to, service }: DRCustomLeg): DRJourneyLeg => ({
  departureStation: from,
  arrivalStation: to,
  departureTime: service?.departureTime,
  arrivalTime: service?.arrivalTime,
  toc: service?.toc,
  uid: service?.uid,
  destination: service?.destination,
  destinations: service?.destinations,
  associationLocation: service?.associationLocation,
  associationType: service?.associationType,
});

export const parseCustomLegsToDRJourney = (
  legs: readonly DRCustomLeg[],
  delayedDate: MomentDate,
): DRJourney => ({ ...joinLegs(legs.map(toLeg), delayedDate), autofilled: false, travelId: null });

/** For a journey of which the customer only knows the stations and the time. */
export const parseManualJourneyToDRJourney = (
  { from, to, via, departingTime }: DRManualJourneyDetails,
  delayedDate: MomentDate,
): DRJourney => ({
  changeStation: via?.crs ? [via.crs] : [],
  departureDate: getDelayedDay(delayedDate),
  departureTime: format(departingTime, 'HH:mm:00'),
  originStation: from.crs ?? '',
  destinationStation: to.crs ?? '',
  scheduledArrivalTime: null,
});

const rule = '-'.repeat(44);
const clock = (time = '') => time.slice(0, 5);

/** Adds the trains to the customer's note, in the form that the people who decide on claims read. */
export const parseAdditionalInfo = (
  { legs, ...journey }: Partial<DRJourney> & { readonly id?: string | number },
  note = '',
) => {
  const block = legs
    ? [
        rule,
        'QUAV Data (v1)',
        rule,
        `Journey ID: ${journey.id ?? '-'}`,
        ...legs.map(
          ({ departureStation, arrivalStation, departureTime, arrivalTime, toc, uid }, index) =>
            `Leg ${index + 1}: ${clock(departureTime)} ${departureStation.crs} to ${clock(arrivalTime)} ${arrivalStation.crs} (${toc?.code} ${uid})`,
        ),
      ].join('\n')
    : '';
  return note ? `${note}\n\n${block}` : block;
};

/** Of "HH:mm". */
export const getHoursMinutes = (time: string) => ({
  hours: Number.parseInt(time.slice(0, 2), 10),
  minutes: Number.parseInt(time.slice(3, 5), 10),
});

const toUtcDay = (time: string | Date) => new Date(time).toISOString().slice(0, 10);

/** Compares days of UTC: give it `getNoonUtc` of the delayed day. */
export const filterDRTicketsByDate = (date: Date, tickets: readonly DRCustomerTicket[] = []) => {
  const day = toUtcDay(date);
  return tickets.filter(
    ({ startDate, expiryDate }) => toUtcDay(startDate) <= day && day <= toUtcDay(expiryDate),
  );
};
