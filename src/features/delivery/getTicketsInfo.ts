import { SmartcardPassengerType, SmartcardStatus } from '@/config/smartcards';
import type { CustomerSmartcard } from '@/features/smartcards/CustomerSmartcard';
import type { TripOrder } from '@/model/order/TripOrder';

const unfinishedApplications: readonly SmartcardStatus[] = [
  SmartcardStatus.PENDING,
  SmartcardStatus.REQUESTED,
];

/** Counts the tickets of the first trip and tells whether they suit the customer's smartcard. */
export const getTicketsInfo = (
  trips: readonly TripOrder[],
  smartcard?: Pick<CustomerSmartcard, 'cardStatus' | 'passengerType'> | null,
) => {
  const trip = trips[0];
  const fares = trip?.fares.getAllFares().filter((fare) => fare !== undefined) ?? [];
  const adults = fares.reduce((sum, fare) => sum + fare.adults(), 0);
  const children = fares.reduce((sum, fare) => sum + fare.children(), 0);
  const isForOneAdult = (adults === 1 || Boolean(trip?.isFlexi())) && children === 0;
  const isForOneChild = adults === 0 && children === 1;

  const isPassengerTypeCorrect = () => {
    if (
      !smartcard ||
      (smartcard.cardStatus === SmartcardStatus.AWAITING_PRODUCT && isForOneAdult)
    ) {
      return true;
    }
    if (unfinishedApplications.includes(smartcard.cardStatus)) {
      return false;
    }
    const { passengerType } = smartcard;
    return (
      (passengerType === SmartcardPassengerType.ADULT && isForOneAdult) ||
      (passengerType === SmartcardPassengerType.CHILD && isForOneChild)
    );
  };

  return {
    isSmartCardPassengerTypeCorrect: isPassengerTypeCorrect(),
    ticketsCount: fares.reduce((sum, fare) => sum + fare.tickets.length, 0),
  };
};
