import { dayKindOf } from '../timetable/serviceDay';
import type { TicketKind } from './ticketKinds';

/** When off-peak tickets may be used, by the fare's restriction code. */
export const restrictions = {
  OP: {
    title: 'Off-Peak',
    text: 'Not valid on trains that leave before 09:30 on Mondays to Fridays. Valid at any time at weekends.',
  },
  OL: {
    title: 'Off-Peak from London',
    text: 'Not valid on trains that leave before 09:30 or from 16:00 to 19:00 on Mondays to Fridays. Valid at any time at weekends.',
  },
  AD: {
    title: 'Advance',
    text: 'Valid only on the booked trains. No refund; the ticket can be changed before departure for a fee.',
  },
} as const;

export type RestrictionCode = keyof typeof restrictions;

export const restrictionOf = (
  { isOffPeak, isAdvance }: TicketKind,
  fromLondon: boolean,
): RestrictionCode | undefined =>
  isAdvance ? 'AD' : isOffPeak ? (fromLondon ? 'OL' : 'OP') : undefined;

const endOfMorningPeak = 9 * 60 + 30;
const eveningPeak = { start: 16 * 60, end: 19 * 60 };

/** Whether an off-peak ticket is valid on a train that leaves at this minute of the day. */
export const isOffPeak = (date: string, minute: number, fromLondon: boolean) =>
  dayKindOf(date) !== 'weekday' ||
  (minute >= endOfMorningPeak &&
    !(fromLondon && minute >= eveningPeak.start && minute < eveningPeak.end));
