import { z } from 'zod';
import {
  CompensationMethod,
  DelayLengthDR,
  DRClaimType,
  JourneyDRDay,
  SecondaryCompensationMethod,
} from '@/config/delayRepay';
import { OysterTicketType, QorbType, TicketTypesDR } from '@/config/delayRepayTickets';

/** The parts of a claim, as the app sends them and gets them back. */

const crs = z.string().regex(/^[A-Z]{3}$/);
const clock = z.string().regex(/^\d\d:\d\d(:\d\d)?$/);
const text = z.string().nullish();
const id = z.union([z.string(), z.number()]).nullish();

const station = z.looseObject({ crs, name: z.string().optional() });

const leg = z.looseObject({
  departureStation: station,
  arrivalStation: station,
  departureTime: clock,
  arrivalTime: clock,
  toc: z.looseObject({ code: z.string() }),
  uid: z.string(),
});

export const claimJourney = z.looseObject({
  departureDate: z.iso.date(),
  departureTime: clock,
  originStation: crs,
  destinationStation: crs,
  originStationName: z.string().optional(),
  destinationStationName: z.string().optional(),
  changeStation: z.array(crs),
  day: z.enum(JourneyDRDay).optional(),
  legs: z.array(leg).min(1).optional(),
  scheduledArrivalTime: clock.nullable(),
  travelId: id,
  autofilled: z.boolean().optional(),
});

const reasons = [
  'Resubmitted Claim',
  'Delayed on Route',
  'Train Diverted',
  'Train Cancelled',
  'Missed Connection',
  'Abandoned Journey',
  'Strike Action',
  'Other',
] as const;

const claimDelay = z.object({
  reason: z.enum(reasons),
  length: z.enum(DelayLengthDR),
  additionalInformation: text,
});

export const claimTicket = z.looseObject({
  type: z.enum([
    ...Object.values(TicketTypesDR),
    ...Object.values(QorbType),
    ...Object.values(OysterTicketType),
  ]),
  number: text,
  price: z.int().nonnegative(),
  photocardNumber: text,
  smartcardNumber: text,
  previousUpload: z.boolean().optional(),
  autofilled: z.boolean().optional(),
  ticketImageId: id,
  receiptImageId: id,
});

export const claimCustomer = z.object({
  /** 0 or missing for a guest. */
  quavId: z.int().optional(),
  title: text,
  firstNames: z.string().min(1),
  surname: z.string().min(1),
  email: z.email(),
  phoneNumber: text,
  address: z.object({
    line1: z.string().min(1),
    line2: text,
    line3: text,
    town: z.string().min(1),
    postcode: z.string().min(1),
    country: z.string().min(1),
  }),
});

const { BANK_TRANSFER, PAY_PAL, CHARITY } = CompensationMethod;

export const claimReimbursement = z
  .looseObject({
    method: z.enum([
      ...Object.values(CompensationMethod),
      ...Object.values(SecondaryCompensationMethod),
    ]),
    sortCode: text,
    accountNumber: text,
    paypalEmail: text,
    charity: text,
  })
  .refine(
    ({ method, sortCode, accountNumber }) =>
      method !== BANK_TRANSFER || Boolean(sortCode && accountNumber),
    'lacks the bank account',
  )
  .refine(
    ({ method, paypalEmail }) => method !== PAY_PAL || Boolean(paypalEmail),
    'lacks an e-mail',
  )
  .refine(({ method, charity }) => method !== CHARITY || Boolean(charity), 'names no charity');

export const claimBody = z.object({
  claimType: z.enum(DRClaimType),
  delay: claimDelay,
  journey: claimJourney,
  ticket: claimTicket,
});

export type ClaimJourney = z.infer<typeof claimJourney>;
export type ClaimTicket = z.infer<typeof claimTicket>;
export type ClaimCustomer = z.infer<typeof claimCustomer>;
export type ClaimReimbursement = z.infer<typeof claimReimbursement>;
export type ClaimBody = z.infer<typeof claimBody>;
