import { addDays, addMinutes, addMonths } from 'date-fns';
import { QorbErrorBlocking } from '@/config/qorbs';
import {
  SmartcardErrorBlocking,
  SmartcardErrorNonBlocking,
  SmartcardStatus,
} from '@/config/smartcards';
import type { AppTenants } from '@/config/tenants';
import { fromText } from '../clock';
import type { Smartcard } from '../smartcards';
import { isInNetwork } from '../stationOperators';
import { nearestStations, stationsFor } from '../stationSearch';
import type { Station } from '../stations';
import { type DeliveryName, deliveries } from './deliveries';
import { faresOf, type Order, type OrderedFare, promotionOf } from './order';

/** Who asks for the options, and when. */
export type DeliveryRequest = {
  now: Date;
  tenant: AppTenants;
  isSignedIn: boolean;
  smartcard?: Smartcard;
  /** Whether the app supports orders that can only be loaded onto a smartcard. */
  isEnforcementApplicable: boolean;
};

const tenantsWithQorbs: readonly string[] = ['kelvora', 'fennavar', 'orvane'];
const MINUTES_TO_COLLECT = 30;
const DAYS_TO_MAKE_SMARTCARD = 5;
const CHILD_CARD_MONTHS = { day: 192, season: 196 };

const usableCards: readonly string[] = [
  SmartcardStatus.ACTIVE,
  SmartcardStatus.AWAITING_PRODUCT,
  SmartcardStatus.PENDING,
  SmartcardStatus.REQUESTED,
  SmartcardStatus.ACKNOWLEDGED,
  SmartcardStatus.ACCEPTED,
  SmartcardStatus.AWAITING_FULFILMENT,
  SmartcardStatus.AWAITING_COMPLETION,
];

const startOf = ({ outward, offer }: OrderedFare) =>
  fromText(outward.legs[0]?.departure ?? offer.from);

const endOf = ({ offer }: OrderedFare) => fromText(offer.returnUntil ?? offer.until);

const firstStart = (fares: readonly OrderedFare[]) =>
  new Date(Math.min(...fares.map((fare) => +startOf(fare))));

const canBeLoaded = ({ offer, tickets }: OrderedFare, tenant: AppTenants) =>
  (offer.kind.reach === 'day' || offer.kind.isSeason) &&
  isInNetwork(offer.origin, tenant) &&
  isInNetwork(offer.destination, tenant) &&
  tickets.every(({ railcard }) => !railcard);

const isTooOld = (fare: OrderedFare, { passengerType, cardHolderDateOfBirth }: Smartcard) => {
  const months = CHILD_CARD_MONTHS[fare.offer.kind.isSeason ? 'season' : 'day'];
  return (
    passengerType === 'CHILD' &&
    cardHolderDateOfBirth !== null &&
    addMonths(fromText(cardHolderDateOfBirth), months) < endOf(fare)
  );
};

const smartcardErrors = (
  fares: readonly OrderedFare[],
  { isSignedIn, smartcard }: DeliveryRequest,
  isDeliverableOnTime: boolean,
): string[] => {
  if (!isSignedIn) {
    return [SmartcardErrorNonBlocking.NOT_LOGGED];
  }
  if (!smartcard) {
    return isDeliverableOnTime
      ? [SmartcardErrorNonBlocking.NO_SMARTCARD]
      : [SmartcardErrorNonBlocking.NO_SMARTCARD, SmartcardErrorBlocking.CANT_DELIVER_IN_TIME];
  }
  const { expiryDate, cardStatus } = smartcard;
  return [
    ...(usableCards.includes(cardStatus) ? [] : [SmartcardErrorBlocking.INVALID_STATUS]),
    ...(expiryDate && fares.some((fare) => endOf(fare) > fromText(expiryDate))
      ? [SmartcardErrorBlocking.EXPIRED_CARD]
      : []),
    ...(fares.some((fare) => isTooOld(fare, smartcard))
      ? [SmartcardErrorBlocking.INVALID_AGE_FOR_CHILD_CARD]
      : []),
  ];
};

const option = (
  name: DeliveryName,
  order: Order,
  errors: readonly string[],
  details: {
    isEnforced?: boolean;
    isDeliverableOnTime?: boolean;
    collectionPoints?: readonly Station[];
    suggestedCollectionPoint?: Station;
  } = {},
) => {
  const { deliveryMethodId, ...delivery } = deliveries[name];
  return {
    ...delivery,
    id: deliveryMethodId,
    name,
    brand: order.tenant,
    minOrderPrice: 0,
    maxOrderPrice: 1_000_000,
    isEnforced: false,
    isDeliverableOnTime: true,
    ...details,
    ...(promotionOf(order) && {
      promotionalDiscountDelivery: {
        isApplicable: !delivery.isDiscountLost,
        value: faresOf(order)
          .flatMap(({ tickets }) => tickets)
          .reduce(
            (sum, ticket) => sum + ((ticket.promotionalDiscount ?? 0) + (ticket.lostDiscount ?? 0)),
            0,
          ),
      },
    }),
    errors: errors.map((error) => ({ [error]: 'Not available for this order.' })),
  };
};

/** The ways of delivering the order's tickets, also those that are blocked for now. */
export const deliveryOptionsFor = (order: Order, request: DeliveryRequest) => {
  const fares = faresOf(order);
  const [first] = fares;
  if (!first) {
    return [];
  }
  const { now, tenant, isEnforcementApplicable } = request;
  const seasons = fares.filter(({ offer }) => offer.kind.isSeason);
  const start = firstStart(fares);
  const { origin } = first.offer;
  const nearest = nearestStations(stationsFor(tenant, true), origin, 10);
  const isDeliverableOnTime = addDays(now, DAYS_TO_MAKE_SMARTCARD) <= start;
  const isSeason = seasons.length > 0;
  const isCollectable =
    // A season can be used from any train, so it can be collected on its first day.
    seasons.length === fares.length || addMinutes(now, MINUTES_TO_COLLECT) <= start;

  return [
    ...(isSeason &&
    tenantsWithQorbs.includes(tenant) &&
    fares.every((fare) => canBeLoaded(fare, tenant))
      ? [option('qorb', order, fares.length > 1 ? [QorbErrorBlocking.TOO_MANY_TICKETS] : [])]
      : []),
    ...(isSeason ? [] : [option('eTicket', order, [])]),
    ...(fares.every((fare) => canBeLoaded(fare, tenant))
      ? [
          option('smartcard', order, smartcardErrors(fares, request, isDeliverableOnTime), {
            isEnforced:
              isEnforcementApplicable && seasons.some(({ offer }) => offer.period.months > 0),
            isDeliverableOnTime,
            collectionPoints: nearest,
          }),
        ]
      : []),
    ...(isCollectable
      ? [
          option('station', order, [], {
            suggestedCollectionPoint: origin.isGroupStation ? nearest[0] : origin,
          }),
        ]
      : []),
  ];
};
