import { CompensationMethod, DelayLengthDR, DRClaimState, DRClaimType } from '@/config/delayRepay';
import type { Customer } from '../customers';
import { faresOf, type Order, type OrderedFare, type PostedLeg } from '../orders/order';
import { stationById } from '../stations';
import { dayKindOf } from '../timetable/serviceDay';

type Outcome = {
  claimType: DRClaimType;
  state: DRClaimState;
  reason: string;
  length: DelayLengthDR;
};

/** The results of a customer's claims, by customer id; the first belongs to the oldest purchase. */
const outcomes: Readonly<Record<number, readonly Outcome[]>> = {
  100003: [
    {
      claimType: DRClaimType.DELAY_REPAY,
      state: DRClaimState.APPROVED,
      reason: 'Delayed on Route',
      length: DelayLengthDR.l3,
    },
    {
      claimType: DRClaimType.DELAY_REPAY,
      state: DRClaimState.PENDING,
      reason: 'Train Cancelled',
      length: DelayLengthDR.l2,
    },
    {
      claimType: DRClaimType.AUTO_DELAY_REPAY,
      state: DRClaimState.NEW,
      reason: 'Delayed on Route',
      length: DelayLengthDR.l1,
    },
  ],
};

/** The percentage of the one-way price that is refunded. */
const refunded: Readonly<Record<DelayLengthDR, number>> = {
  [DelayLengthDR.l1]: 25,
  [DelayLengthDR.l2]: 50,
  [DelayLengthDR.l3]: 100,
  [DelayLengthDR.l4]: 100,
};

const journeyOf = (legs: readonly PostedLeg[]) => {
  const rides = legs.map((leg) => ({
    from: stationById(leg.origin),
    to: stationById(leg.destination),
    departure: leg.departure ?? '',
    arrival: leg.arrival ?? '',
    leg,
  }));
  const [first] = rides;
  const last = rides.at(-1);
  const [departureDate = '', departureTime = ''] = first?.departure.split('T') ?? [];
  return {
    departureDate,
    departureTime,
    day: dayKindOf(departureDate).toUpperCase(),
    originStation: first?.from?.crs,
    originStationName: first?.from?.name,
    destinationStation: last?.to?.crs,
    destinationStationName: last?.to?.name,
    changeStation: rides.slice(1).map(({ from }) => from?.crs),
    scheduledArrivalTime: last?.arrival.slice(11),
    legs: rides.map(({ from, to, departure, arrival, leg }) => ({
      departureStation: { crs: from?.crs, name: from?.name },
      arrivalStation: { crs: to?.crs, name: to?.name },
      departureTime: departure.slice(11),
      arrivalTime: arrival.slice(11),
      toc: { code: leg.toc },
      uid: leg.tuid,
    })),
    travelId: null,
    autofilled: true,
  };
};

const customerOf = ({ addresses, ...customer }: Customer) => {
  const home = addresses.find((address) => address.default);
  return {
    quavId: customer.id,
    title: customer.title,
    firstNames: customer.firstNames,
    surname: customer.surname,
    email: customer.email,
    phoneNumber: customer.telephoneNumber,
    address: {
      line1: home?.line1 ?? '',
      line2: home?.line2 ?? '',
      line3: home?.line3 ?? '',
      town: home?.town ?? '',
      postcode: home?.postCode ?? '',
      country: home?.country ?? '',
    },
  };
};

const ticketOf = ({ offer, tickets }: OrderedFare) => ({
  number: String(tickets[0]?.id ?? ''),
  type: offer.kind.isReturn ? 'return' : 'single',
  price: tickets[0]?.price ?? 0,
  photocardNumber: null,
  photocardPrefix: '',
  smartcardNumber: null,
  previousUpload: false,
  ticketImageId: null,
  receiptImageId: null,
  purchaseLocation: null,
  ticketClass: null,
  purchaseStation: null,
  bookSize: null,
  evidenceType: null,
  evidenceComments: null,
  autofilled: true,
});

const claimRecord = (
  id: number,
  fare: OrderedFare,
  customer: Customer,
  { claimType, state, reason, length }: Outcome,
) => {
  const ticket = ticketOf(fare);
  const oneWay = fare.offer.kind.isReturn ? ticket.price / 2 : ticket.price;
  return {
    id: `DR-${id}`,
    claimType,
    state,
    journey: journeyOf(fare.outward.legs),
    delay: { reason, length, lengthTitle: length, additionalInformation: '' },
    customer: customerOf(customer),
    ticket,
    reimbursement: {
      method: CompensationMethod.E_VOUCHER,
      quavEmail: customer.email,
      refundAmount: Math.round((oneWay * refunded[length]) / 100),
    },
  };
};

export type ClaimRecord = ReturnType<typeof claimRecord>;

/** `bought` are the customer's orders, newest first. */
export const earlierClaims = (customer: Customer, bought: readonly Order[]) =>
  (outcomes[customer.id] ?? []).flatMap((outcome, index) => {
    const order = bought.at(-1 - index);
    const [fare] = order ? faresOf(order) : [];
    return order && fare ? claimRecord(order.id, fare, customer, outcome) : [];
  });
