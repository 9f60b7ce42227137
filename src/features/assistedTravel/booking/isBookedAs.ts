import type { AssistedBookingForm, AssistedTravelRequest, UP3Leg } from '../assistanceRecords';
import { isCancelled } from '../booked/requestStatus';
import { formatTimeNumber } from '../conversions';

type Departure = Pick<UP3Leg, 'trainUid' | 'departureDate' | 'departureHour' | 'departureMinutes'>;

export const describeTrain = ({
  trainUid,
  departureDate,
  departureHour,
  departureMinutes,
}: Departure) =>
  [trainUid, departureDate, ...[departureHour, departureMinutes].map(formatTimeNumber)].join();

const describe = ({
  personalDetails: { firstName, lastName },
  journeyDetails: { outwardJourney, returnJourney },
}: Pick<AssistedBookingForm, 'personalDetails' | 'journeyDetails'>) =>
  JSON.stringify([
    firstName,
    lastName,
    outwardJourney.map(describeTrain),
    (returnJourney ?? []).map(describeTrain),
  ]);

/** Whether the booking helps this passenger on these trains. */
export const isBookedAs = (form: AssistedBookingForm) => {
  const wanted = describe(form);
  return (booking: AssistedTravelRequest) => !isCancelled(booking) && describe(booking) === wanted;
};
