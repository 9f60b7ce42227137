import type { DelayLengthDR, DRClaimState, DRClaimType, JourneyDRDay } from '@/config/delayRepay';
import type { LondonClockDate, MomentDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import type { PickedFile } from '@/platform/imagePicker';

export interface DRClaimAddress {
  readonly line1: string;
  readonly line2: string;
  readonly line3: string;
  readonly town: string;
  readonly postcode: string;
  readonly country: string;
}

export interface DRClaimCustomer {
  /** The customer's account; 0 or missing for a guest. */
  readonly quavId?: number;
  readonly title: string | null;
  readonly firstNames: string;
  readonly surname: string;
  readonly email: string;
  readonly phoneNumber: string | null;
  /** Missing until the address step of a signed-in customer. */
  readonly address?: DRClaimAddress;
}

export interface DRClaimTicket {
  readonly number: string | null;
  readonly type: string;
  /** In pence. */
  readonly price: number;
  readonly photocardNumber: string | null;
  /** Only ever empty; a ticket step leaves it out. */
  readonly photocardPrefix?: string;
  readonly smartcardNumber: string | null;
  readonly previousUpload: boolean;
  readonly ticketImageId: string | number | null;
  readonly receiptImageId: string | number | null;
  readonly purchaseLocation: null;
  readonly ticketClass: null;
  readonly purchaseStation: null;
  readonly bookSize: null;
  readonly evidenceType: null;
  readonly evidenceComments: null;
  /** True for one of the customer's tickets, false for one typed by hand. */
  readonly autofilled: boolean;
  readonly isFlexiPassActivated?: true | null;
  readonly flexiPassActivatedDate?: string | null;
  readonly originStationCrs?: string;
  readonly originStationNlc?: string;
  readonly destinationStationCrs?: string;
  readonly destinationStationNlc?: string;
  readonly issueDate?: string;
}

export interface DRClaimDelay {
  /** The customer's note; most reasons ask for none. */
  readonly additionalInformation?: string;
  readonly length: DelayLengthDR | null;
  readonly lengthTitle: string;
  readonly reason: string;
}

export interface DRManualJourneyDetails {
  readonly from: StationRecord;
  readonly to: StationRecord;
  readonly via?: StationRecord;
  /** As the picker gave it: only its clock time counts. */
  readonly departingTime: LondonClockDate;
}

interface ClaimStation {
  readonly crs?: string;
  readonly name?: string;
}

/** One train of a claimed journey. What the back end told of it goes back with the claim. */
export interface DRJourneyLeg {
  readonly departureStation: ClaimStation;
  readonly arrivalStation: ClaimStation;
  /** "HH:mm", maybe with seconds; missing for a leg without a train. */
  readonly departureTime?: string;
  readonly arrivalTime?: string;
  readonly toc?: { readonly code?: string; readonly name?: string };
  readonly uid?: string;
  readonly destination?: unknown;
  readonly destinations?: unknown;
  readonly associationLocation?: unknown;
  readonly associationType?: unknown;
}

/** The journey in the form that the back end takes. */
export interface DRJourney {
  readonly autofilled?: boolean;
  readonly changeStation: readonly string[];
  readonly day?: JourneyDRDay;
  readonly departureDate: string;
  readonly departureTime: string;
  readonly originStation: string;
  readonly destinationStation: string;
  readonly originStationName?: string;
  readonly destinationStationName?: string;
  readonly legs?: readonly DRJourneyLeg[];
  readonly scheduledArrivalTime: string | null;
  readonly travelId?: string | number | null;
}

/** How the compensation is paid. The method decides which fields are set. */
export interface DelayRepayReimbursement {
  readonly method?: string;
  readonly quavEmail?: string;
  readonly sortCode?: string;
  readonly accountNumber?: string;
  readonly paypalEmail?: string;
  readonly charity?: string | null;
  readonly amazonCustomerId?: null;
  /** In pence. Only set on claims that come from the back end. */
  readonly refundAmount?: number;
}

/** A claim that the customer is still filling in. */
export interface DelayRepayDetailsItem {
  /** Noon of that day in London: see `claimDay.ts`. */
  readonly delayedDate?: MomentDate;
  readonly customer: DRClaimCustomer;
  readonly ticket: DRClaimTicket;
  readonly delay: DRClaimDelay;
  readonly journeyDetails: Partial<DRManualJourneyDetails>;
  readonly journey?: DRJourney;
  /** Only the first is sent. */
  readonly filesAttached?: readonly PickedFile[];
  /** The following fields are only set when the draft edits a claim that was already sent. */
  readonly id?: string | number;
  readonly claimType?: DRClaimType;
  readonly state?: DRClaimState;
  readonly reimbursement?: DelayRepayReimbursement;
}

/** A claim as the back end lists it. */
export interface DelayRepayClaim extends Partial<Omit<DelayRepayDetailsItem, 'id'>> {
  readonly id: string | number;
}

/** The fields that a kind of ticket may not have. */
export const unknownTicket = {
  number: null,
  photocardNumber: null,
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
  autofilled: false,
} satisfies Partial<DRClaimTicket>;

export const createBlankDraft = (): DelayRepayDetailsItem => ({
  customer: {
    quavId: 0,
    title: null,
    firstNames: '',
    surname: '',
    email: '',
    phoneNumber: null,
    address: { line1: '', line2: '', line3: '', town: '', postcode: '', country: '' },
  },
  ticket: {
    ...unknownTicket,
    type: '',
    price: 0,
    photocardNumber: '',
    photocardPrefix: '',
  },
  delay: { additionalInformation: '', length: null, lengthTitle: '', reason: '' },
  journeyDetails: {},
});

export const copyCustomer = ({ address, ...customer }: DRClaimCustomer): DRClaimCustomer =>
  address ? { ...customer, address: { ...address } } : customer;
