import {
  CompensationMethod,
  DelayLengthDR,
  type DRClaimState,
  DRClaimType,
} from '@/config/delayRepay';
import type { Customer } from '../customers';
import { requireStation } from '../stations';
import { findJourneys, isTransfer } from '../timetable/journeys';
import { addDays, dayKindOf, timeAt } from '../timetable/serviceDay';
import { type Claim, refundAmountOf } from './claim';
import type { ClaimBody, ClaimCustomer, ClaimJourney } from './claimParts';

const clockAt = (date: string, minutes = 0) => timeAt(date, minutes).slice(11);

/** The trains that run on that day, as a claim names them. */
const journeyOn = (date: string, from: string, to: string): ClaimJourney => {
  const [found] = findJourneys({
    origin: requireStation(from),
    destination: requireStation(to),
    start: `${date}T08:00:00`,
    end: `${date}T12:00:00`,
  });
  const legs = (found?.legs ?? []).flatMap((leg) => {
    if (isTransfer(leg)) {
      return [];
    }
    const { train, board, alight } = leg;
    const stationOf = ({ station: { crs, name } }: typeof board) => ({ crs, name });
    return [
      {
        departureStation: stationOf(board),
        arrivalStation: stationOf(alight),
        departureTime: clockAt(train.date, board.departure),
        arrivalTime: clockAt(train.date, alight.arrival),
        toc: train.operator,
        uid: train.uid,
      },
    ];
  });
  const [origin, destination] = [requireStation(from), requireStation(to)];
  return {
    departureDate: date,
    departureTime: legs[0]?.departureTime ?? '08:00:00',
    day: dayKindOf(date).toUpperCase() as ClaimJourney['day'],
    originStation: origin.crs,
    originStationName: origin.name,
    destinationStation: destination.crs,
    destinationStationName: destination.name,
    changeStation: legs.slice(1).map(({ departureStation }) => departureStation.crs),
    scheduledArrivalTime: legs.at(-1)?.arrivalTime ?? null,
    legs,
    travelId: null,
    autofilled: true,
  };
};

const customerOf = ({ addresses, ...customer }: Customer): ClaimCustomer => {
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

const ticketOf = (price: number): ClaimBody['ticket'] => ({
  number: '01234',
  type: 'single',
  price,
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

const { DELAY_REPAY: typed, AUTO_DELAY_REPAY: automatic } = DRClaimType;
const { l1, l2, l3, l4 } = DelayLengthDR;
const {
  BANK_TRANSFER: bank,
  E_VOUCHER: voucher,
  PAY_PAL: payPal,
  CHARITY: charity,
} = CompensationMethod;

type Way = readonly [from: string, to: string, price: number];
const toLondon: Way = ['TON', 'CST', 1840];
const toHastings: Way = ['TON', 'HGS', 1530];
const north: Way = ['KGX', 'YRK', 6250];

type Row = readonly [
  daysAgo: number,
  state: DRClaimState,
  claimType: DRClaimType,
  way: Way,
  reason: ClaimBody['delay']['reason'],
  length: DelayLengthDR,
  method: CompensationMethod,
];

/** Of the customer whom the README names for claims. */
// biome-ignore format: a table
const rows: readonly Row[] = [
  [2, 'new', automatic, toLondon, 'Delayed on Route', l1, voucher],
  [3, 'season-new', automatic, toLondon, 'Delayed on Route', l2, voucher],
  [4, 'pending', typed, toHastings, 'Train Cancelled', l2, bank],
  [8, 'approved', typed, toLondon, 'Delayed on Route', l3, voucher],
  [9, 'awaiting-information', typed, north, 'Missed Connection', l4, payPal],
  [11, 'rejected', typed, toHastings, 'Other', l1, bank],
  [12, 'new', automatic, toHastings, 'Delayed on Route', l2, bank],
  [15, 'referred', typed, toLondon, 'Train Diverted', l2, voucher],
  [16, 'season-pending', automatic, toLondon, 'Delayed on Route', l1, voucher],
  [18, 'in progress', typed, north, 'Strike Action', l4, voucher],
  [19, 'confirmed', typed, toLondon, 'Abandoned Journey', l3, payPal],
  [30, 'complete', typed, toHastings, 'Delayed on Route', l1, bank],
  [31, 'auto-declined', automatic, toLondon, 'Delayed on Route', l1, voucher],
  [33, 'auto-declined-acked', automatic, toLondon, 'Delayed on Route', l1, voucher],
  [36, 'auto-expired', automatic, toLondon, 'Delayed on Route', l2, voucher],
  [37, 'auto-expired-acked', automatic, toLondon, 'Delayed on Route', l2, voucher],
  [39, 'invalid', typed, toHastings, 'Resubmitted Claim', l1, bank],
  [44, 'charity-payout-approved', typed, north, 'Delayed on Route', l3, charity],
  [45, 'charity-payout-processing', typed, toLondon, 'Delayed on Route', l2, charity],
  [46, 'charity-payout-complete', typed, toLondon, 'Delayed on Route', l2, charity],
  [47, 'charity-payout-rejected', typed, toLondon, 'Delayed on Route', l1, charity],
];

const accountOf = (method: CompensationMethod, { email }: Customer) => ({
  quavEmail: email,
  ...(method === bank && { sortCode: '200000', accountNumber: '55779911' }),
  ...(method === payPal && { paypalEmail: email }),
  ...(method === charity && { charity: 'railway-children' }),
});

const makeClaim = (
  id: number,
  customer: Customer,
  today: string,
  [daysAgo, state, claimType, [from, to, price], reason, length, method]: Row,
): Claim => {
  const ticket = ticketOf(price);
  const delay = { reason, length, additionalInformation: '' };
  return {
    id: `DR-${id}`,
    state,
    claimType,
    journey: journeyOn(addDays(today, -daysAgo), from, to),
    delay,
    ticket,
    customer: customerOf(customer),
    reimbursement: {
      method,
      ...accountOf(method, customer),
      refundAmount: refundAmountOf({ ticket, delay }),
    },
  };
};

export const readyClaims = (customer: Customer, today: string) =>
  customer.id === 100003
    ? rows.map((row, index) => makeClaim(7100 - index, customer, today, row))
    : [];

export const newAutomaticClaim = (customer: Customer, today: string, id: number) =>
  makeClaim(id, customer, today, [1, 'new', automatic, toLondon, 'Delayed on Route', l2, voucher]);
