import { ServiceTime } from '@/model/ServiceTime';
import type { UP3Leg } from '../assistanceRecords';

/** The values of a sentence about a journey for which assistance was booked. */
export const getUP3JourneyAccessibilityLabels = (legs?: readonly UP3Leg[] | null) => {
  const first = legs?.[0];
  const last = legs?.at(-1);
  return {
    departureDate: first
      ? new ServiceTime(first.departureDate, 'dd/MM/yyyy').customFormatLongDate('cccc, d LLL y')
      : '',
    departureTime: first ? `${first.departureHour}:${first.departureMinutes}` : '',
    origin: first?.departure?.name ?? '',
    destination: last?.arrival?.name ?? '',
    arrivalTime: last?.arrivalHour ? `${last.arrivalHour}:${last.arrivalMinutes}` : '',
    numberOfChanges: legs?.length ? legs.length - 1 : 0,
  };
};
