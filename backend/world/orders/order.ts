import type { Offer } from '../fares/offers';
import type { FareTicket } from '../fares/tickets';
import type { Station } from '../stations';
import type { QorbUse } from './qorbTickets';

/** A train or transfer of a journey, as the app sends it. Stations are given by id. */
export type PostedLeg = {
  origin: string;
  destination: string;
  departure?: string | null;
  arrival?: string | null;
  mode?: string | null;
  toc?: string | null;
  reservable?: string | null;
  facilities?: unknown;
  rsid?: string | null;
  tuid?: string | null;
  isTemporaryTrain?: boolean | null;
  transferTime?: number | null;
};

export type PostedJourney = {
  reserve: boolean;
  reservationPreferences?: readonly string[] | null;
  legs: readonly PostedLeg[];
};

export const fareRoles = ['outwardSingle', 'returnSingle', 'return', 'season', 'fareOnly'] as const;
export type FareRole = (typeof fareRoles)[number];

export type Ticket = FareTicket & {
  id: number;
  refunded: boolean;
  refundState: string;
  printed: boolean;
  /** Whether a gate or a conductor has read the e-ticket. */
  isUsed?: boolean;
  /** Only for Qorb tickets. */
  qorb?: QorbUse;
  /** What the order's discount code would save with another delivery. */
  lostDiscount?: number;
};

/** A fare that was bought or is in the basket. */
export type OrderedFare = {
  id: number;
  role: FareRole;
  offer: Offer;
  tickets: Ticket[];
  outward: PostedJourney;
  inward?: PostedJourney;
  /** Whether help is booked with it. */
  isAssisted?: boolean;
};

export type Trip = { id: number; fares: OrderedFare[] };

export type Delivery = {
  deliveryMethodId: string;
  displayName: string;
  internalName: string;
  fulfilmentMethod: string;
  isSignedFor: boolean;
  isTrackable: boolean;
  price: number;
  /** Whether a discount code cannot be used with it. */
  isDiscountLost?: boolean;
  address?: object | null;
  collectionLocation?: Station | null;
  collectionStartDate?: string | null;
  collectionWindowDays?: number | null;
};

export type PaymentMethod =
  'cards' | 'hostedCards' | 'paypal' | 'applePay' | 'googlePay' | 'amazonPay' | 'warrants';

export type Payment = {
  id: string;
  amount: number;
  /** What has gone back to it, in pence. */
  refunded?: number;
  transactionId?: string;
  cardType?: string;
  cardPan?: string;
  pan?: string;
  paypalAccount?: string;
};

/** One refund of some tickets; `worth` tells what each was worth. */
export type Refund = {
  id: number;
  time: string;
  reasonCode: number;
  /** In pence. */
  fee: number;
  worth: readonly object[];
};

/** There is no state for expired orders: an open order has expired when its `expiry` has passed. */
export type OrderState =
  | 'Incomplete'
  | 'Complete'
  | 'Pending'
  | 'UnderReview'
  | 'Fulfilled'
  | 'Fraud'
  | 'Refunded'
  | 'Amending';

export type Order = {
  id: number;
  deviceToken: string;
  /** Undefined for a guest's order. */
  customerId?: number;
  email: string | null;
  tenant: string;
  state: OrderState;
  /** London time. */
  expiry: string;
  purchased?: string;
  trips: Trip[];
  delivery?: Delivery;
  payments: Partial<Record<PaymentMethod, Payment[]>>;
  collectionReference?: string;
  rewardName?: string;
  /** What the first trip was before its ticket was changed. */
  formerTrip?: Trip;
  /** Season tickets that the customer has exchanged for those in the trips, oldest first. */
  exchangedFares?: OrderedFare[];
  /** The first day of the ticket that was got in exchange. */
  exchangedOn?: string;
  refunds?: Refund[];
  /** Whether the customer's refunds are held back. */
  isRefundsLocked?: boolean;
};

const paidStates: readonly OrderState[] = [
  'Complete',
  'Pending',
  'UnderReview',
  'Fulfilled',
  'Fraud',
  'Refunded',
];

export const isPaid = ({ state }: Order) => paidStates.includes(state);

export const faresOf = ({ trips }: Order) => trips.flatMap(({ fares }) => fares);

export const ticketsOf = (order: Order) => faresOf(order).flatMap(({ tickets }) => tickets);

const sum = (prices: readonly number[]) => prices.reduce((total, price) => total + price, 0);

/** The total to pay, or paid, in pence. */
export const totalOf = (order: Order) =>
  sum(ticketsOf(order).map(({ price }) => price)) + (order.delivery?.price ?? 0);

export const promotionOf = (order: Order) =>
  faresOf(order).find(({ offer }) => offer.promotion)?.offer.promotion;
