/*
 * Decides from the order, the delivery option and the card whether a smartcard can be used.
 * Blocking errors and fares that outlast the card are worked out first, and a block then rules out
 * availability. Both results are returned, so a caller can tell a blocked card from one that is
 * unavailable for another reason.
 */
import {
  SmartcardErrorBlocking,
  SmartcardPassengerType,
  SmartcardStatus,
} from '@/config/smartcards';
import type { CustomerSmartcard } from '@/features/smartcards/CustomerSmartcard';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { ServiceTime } from '@/model/ServiceTime';
import type { DeliveryOption } from '../DeliveryOption';
import { getTicketsInfo } from '../getTicketsInfo';

interface SmartcardCase {
  readonly order?: Order;
  readonly option?: DeliveryOption;
  /** Missing for guests and for customers without a card. */
  readonly smartcard?: CustomerSmartcard;
  readonly isSignedIn: boolean;
  readonly disableSmartCollection?: boolean;
}

/** The age, in months, until which a child's card takes tickets. */
const CHILD_MONTHS = { season: 196, other: 192 };

/**
 * Missing and invalid dates both become undefined, which isValidAfter treats as no limit.
 */
const readDate = (text?: string | null) => {
  const time = text ? new ServiceTime(text) : undefined;
  return time?.isValid ? time : undefined;
};

/** Compares days: a ticket may still be used on the last one. */
const isValidAfter = (fare: FareOrder, last?: ServiceTime) => {
  const validTo = fare.getValidToTime();
  return Boolean(last && validTo?.isValid && validTo.formatDate() > last.formatDate());
};

const outlivesCard = (
  fare: FareOrder,
  { expiryDate, passengerType, cardHolderDateOfBirth }: CustomerSmartcard,
) => {
  // The birth date sets a second limit on a child's card only; passing either limit is enough.
  // Born on 10 July 2010, the holder reaches 192 months on 10 July 2026.
  const isChild = passengerType === SmartcardPassengerType.CHILD;
  const birth = isChild ? readDate(cardHolderDateOfBirth) : undefined;
  const months = fare.isSeason() ? CHILD_MONTHS.season : CHILD_MONTHS.other;
  return isValidAfter(fare, readDate(expiryDate)) || isValidAfter(fare, birth?.plus({ months }));
};

/** Whether the order's tickets can be loaded onto the customer's smartcard, or onto a new one. */
export const judgeSmartcard = ({
  order,
  option,
  smartcard,
  isSignedIn,
  disableSmartCollection = false,
}: SmartcardCase) => {
  const trips = order?.trips ?? [];
  const fares = trips.flatMap((trip) => trip.fares.getAllFares()).filter((fare) => !!fare);
  const isBlocked =
    Boolean(option?.hasError(...Object.values(SmartcardErrorBlocking))) ||
    Boolean(smartcard && fares.some((fare) => outlivesCard(fare, smartcard)));

  const { ticketsCount, isSmartCardPassengerTypeCorrect } = getTicketsInfo(trips, smartcard);
  // When this is false, smartcard is certainly defined, and the clauses below rely on that.
  const isNewCard = !smartcard || smartcard.cardStatus === SmartcardStatus.AWAITING_PRODUCT;
  // A new card skips the checks of productAvailability and availableForMoreProducts, so one in
  // AWAITING_PRODUCT passes with a productAvailability of 0. Guests skip the passenger type, but
  // children's tickets still need a card.
  const isAvailable =
    Boolean(option) &&
    trips.length === 1 &&
    !isBlocked &&
    ticketsCount === 1 &&
    (!isSignedIn || isSmartCardPassengerTypeCorrect) &&
    (!order?.hasChildren() || Boolean(smartcard)) &&
    (isNewCard || smartcard.productAvailability > 0) &&
    !disableSmartCollection &&
    (!isSignedIn ||
      isNewCard ||
      smartcard.availableForMoreProducts ||
      Boolean(option?.isDeliverableOnTime));

  return { isBlocked, isAvailable };
};
