import type { FareOrder } from '@/model/order/FareOrder';
import type { JourneyOrder } from '@/model/order/JourneyOrder';
import type { ServiceTime } from '@/model/ServiceTime';
import type { DescribedFare } from './fareParameters';

const formatDay = (time?: ServiceTime) => (time?.isValid ? time.formatDate() : undefined);

const describeValidity = (journey?: JourneyOrder) => ({
  from: formatDay(journey?.validFrom),
  until: formatDay(journey?.validTo),
  break: null,
});

/** Puts an ordered fare into the form in which the results offer fares, for the screen with its details. */
export const describeOrderedFare = (fare: FareOrder): DescribedFare => ({
  ...fare,
  ticketType: fare.ticketTypeCode,
  restriction: fare.restrictionCode,
  route: fare.routeCode,
  outwardValidity: describeValidity(fare.outwardJourney),
  returnValidity: describeValidity(fare.returnJourney),
});
