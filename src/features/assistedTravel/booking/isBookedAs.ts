import type { AssistedBookingForm, AssistedTravelRequest, UP3Leg } from '../assistanceRecords';
import { isCancelled } from '../booked/requestStatus';
import { formatTimeNumber } from '../conversions';

const describeTrains = (legs: readonly UP3Leg[] | null) =>
  (legs ?? [])
    .map(({ trainUid, departureDate, departureHour, departureMinutes }) =>
      [trainUid, departureDate, ...[departureHour, departureMinutes].map(formatTimeNumber)].join(),
    )
    .join(' ');

const describe = ({
  personalDetails: { firstName, lastName },
  journeyDetails: { outwardJourney, returnJourney },
}: Pick<AssistedBookingForm, 'personalDetails' | 'journeyDetails'>) =>
  JSON.stringify([
    firstName,
    lastName,
    describeTrains(outwardJourney),
    describeTrains(returnJourney),
  ]);

/** Whether the booking helps this passenger on these trains. */
export const isBookedAs = (form: AssistedBookingForm) => {
  const wanted = describe(form);
  return (booking: AssistedTravelRequest) => !isCancelled(booking) && describe(booking) === wanted;
};
