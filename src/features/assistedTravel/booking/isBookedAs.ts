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

/** Who is helped, why, and where. The back end may leave out what is empty. */
export const describeHelp = ({
  personalDetails: { firstName, lastName },
  caseDetails,
}: Pick<AssistedBookingForm, 'personalDetails' | 'caseDetails'>) =>
  JSON.stringify([
    firstName,
    lastName,
    caseDetails.assistanceLocation,
    caseDetails.otherAssistanceLocation || '',
    [...(caseDetails.reasonForAssistance ?? [])].sort(),
    caseDetails.otherAssistanceType || '',
  ]);

const describe = (booking: AssistedBookingForm) => {
  const { outwardJourney, returnJourney } = booking.journeyDetails;
  return JSON.stringify([
    describeHelp(booking),
    outwardJourney.map(describeTrain),
    (returnJourney ?? []).map(describeTrain),
  ]);
};

/** Whether the booking gives this passenger the same help on the same trains. */
export const isBookedAs = (form: AssistedBookingForm) => {
  const wanted = describe(form);
  return (booking: AssistedTravelRequest) => !isCancelled(booking) && describe(booking) === wanted;
};
