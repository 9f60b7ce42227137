import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type {
  DelayReason,
  DRClaimSortBy,
  DRClaimStatus,
  DRClaimType,
  DRJourneyType,
} from '@/config/delayRepay';
import type {
  ETicketType,
  PaperTicketType,
  QorbType,
  SmartcardTicketType,
  TicketType,
} from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import type { LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';
import type { PickedFile } from '@/platform/imagePicker';
import type { CustomerAddress } from '@/services/session/customerProfile';
import type { ClaimantDetails } from '../claimant/claimantDetails';
import type { DelayRepayReimbursement, DRClaimAddress, DRClaimTicket } from '../drafts/claimDraft';
import type { DRCustomLeg } from '../drafts/claimJourney';
import type { DRCustomerTicket, DRPreviousClaimJourney } from '../requests';

/** How much of the claim is done at each step. */
export const claimDefaults = {
  [Routes.DELAY_REPAY_CLAIM_CUSTOMER_DETAILS]: { step: 0.1 },
  [Routes.DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP]: { step: 0.1 },
  [Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION]: { step: 0.2 },
  [Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS]: { step: 0.2 },
  [Routes.DELAY_REPAY_CLAIM_DATE_SELECTION]: { step: 0.3 },
  [Routes.DELAY_REPAY_DATE_CUSTOM_SELECTION]: { step: 0.3 },
  [Routes.DELAY_REPAY_TICKET_LIST]: { step: 0.4 },
  [Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION]: { step: 0.4 },
  [Routes.DELAY_REPAY_TICKET_TYPE_SELECTION]: { step: 0.4 },
  [Routes.DELAY_REPAY_QORB_TYPE_SELECTION]: { step: 0.5 },
  [Routes.DELAY_REPAY_QORB_DETAILS]: { step: 0.6 },
  [Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP]: { step: 0.5 },
  [Routes.DELAY_REPAY_PAPER_SEASON_TICKETS_LIST]: { step: 0.5 },
  [Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT]: { step: 0.5 },
  [Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT]: { step: 0.5 },
  [Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE]: { step: 0.6 },
  [Routes.DELAY_REPAY_ETICKET_TYPE_SELECTION]: { step: 0.5 },
  [Routes.DELAY_REPAY_ETICKET_DETAILS]: { step: 0.5 },
  [Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD]: { step: 0.5 },
  [Routes.DELAY_REPAY_OYSTER_DETALES]: { step: 0.5 },
  [Routes.DELAY_REPAY_SMARTCARD_DETAILS]: { step: 0.5 },
  [Routes.DELAY_REPAY_CLAIMS_HISTORY]: { step: 0.6 },
  [Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT]: { step: 0.7 },
  [Routes.DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT]: { step: 0.7 },
  [Routes.DELAY_REPAY_DELAY_REASON]: { step: 0.8 },
  [Routes.DELAY_REPAY_DELAY_REASON_DETAILS]: { step: 0.8 },
  [Routes.DELAY_REPAY_DELAY_REASON_RESUBMIT]: { step: 0.8 },
  [Routes.DELAY_REPAY_DELAY_LENGTH]: { step: 0.8 },
  [Routes.DELAY_REPAY_COMPENSATION]: { step: 0.9 },
  [Routes.DELAY_REPAY_CHARITY]: { step: 0.9 },
  [Routes.DELAY_REPAY_CLAIM_DETAILS]: { step: 1 },
} as const;

type ClaimStepRoute = keyof typeof claimDefaults;

/** What each step may be given, apart from `step`. */
interface StepParameters extends Record<ClaimStepRoute, object> {
  [Routes.DELAY_REPAY_CLAIM_CUSTOMER_DETAILS]: object;
  [Routes.DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP]: { readonly details: ClaimantDetails };
  [Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION]: {
    /** A guest's, as just typed. */
    readonly address?: CustomerAddress;
  };
  [Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS]: object;
  [Routes.DELAY_REPAY_CLAIM_DATE_SELECTION]: Editing & {
    /** That of the customer's last claim, when the address steps are skipped. */
    readonly address?: DRClaimAddress;
    /** Set for a claim that the review has added. */
    readonly backNavigateScreen?: typeof Routes.DELAY_REPAY_CLAIM_DETAILS;
  };
  [Routes.DELAY_REPAY_DATE_CUSTOM_SELECTION]: object;
  [Routes.DELAY_REPAY_TICKET_LIST]: Editing & {
    /** Those that were valid on the delayed day. */
    readonly customerTickets?: readonly DRCustomerTicket[];
  };
  [Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION]: Editing;
  [Routes.DELAY_REPAY_TICKET_TYPE_SELECTION]: Required<JourneyKind>;
  [Routes.DELAY_REPAY_QORB_TYPE_SELECTION]: JourneyKind;
  [Routes.DELAY_REPAY_QORB_DETAILS]: { readonly selectedQorbType: QorbType };
  [Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP]: object;
  [Routes.DELAY_REPAY_PAPER_SEASON_TICKETS_LIST]: {
    readonly photocardNumber: string;
    readonly postcode: string;
  };
  [Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT]: object;
  [Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT]: object;
  [Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE]: {
    readonly ticketType: TicketType;
    readonly ticketDetails?: TypedTicket;
    readonly paperTicketType?: PaperTicketType;
    readonly selectedETicketType?: ETicketType;
    readonly selectedQorbType?: QorbType;
    /** From the customer's list, so nothing was typed. */
    readonly selectedTicket?: DRClaimTicket;
  };
  [Routes.DELAY_REPAY_ETICKET_TYPE_SELECTION]: object;
  [Routes.DELAY_REPAY_ETICKET_DETAILS]: { readonly selectedETicketType: ETicketType };
  [Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD]: JourneyKind;
  [Routes.DELAY_REPAY_OYSTER_DETALES]: JourneyKind & {
    readonly attachedFiles?: readonly PickedFile[];
  };
  [Routes.DELAY_REPAY_SMARTCARD_DETAILS]: {
    /** The number of the customer's own card, or "". */
    readonly smartcard: string;
    readonly selectedTicketType: SmartcardTicketType;
  };
  [Routes.DELAY_REPAY_CLAIMS_HISTORY]: Editing & {
    readonly previousClaimJourneys?: readonly DRPreviousClaimJourney[];
  };
  [Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT]: Editing;
  [Routes.DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT]: { readonly legs?: readonly EnteredLeg[] };
  [Routes.DELAY_REPAY_DELAY_REASON]: Editing;
  [Routes.DELAY_REPAY_DELAY_REASON_DETAILS]: Reason;
  [Routes.DELAY_REPAY_DELAY_REASON_RESUBMIT]: Reason;
  [Routes.DELAY_REPAY_DELAY_LENGTH]: Reason & { readonly additionalInformation?: string };
  [Routes.DELAY_REPAY_COMPENSATION]: Repayment;
  [Routes.DELAY_REPAY_CHARITY]: Repayment;
  [Routes.DELAY_REPAY_CLAIM_DETAILS]: Repayment;
}

/** True when the review has opened the step to change an answer. */
interface Editing {
  readonly isEdit?: boolean;
}

interface JourneyKind {
  readonly selectedJourneyType?: DRJourneyType;
}

interface Reason extends Editing {
  readonly delayReason: DelayReason;
}

interface Repayment extends Editing {
  /** How the customer's last claim was paid. */
  readonly previousClaimReimbursement?: DelayRepayReimbursement | null;
}

/** What the forms for the kinds of tickets ask for; each asks for some of it. */
export interface TypedTicket {
  readonly ticketNumber: string;
  /** In pounds. */
  readonly ticketCost: string;
  readonly ticketType?: string;
  readonly photocardNumber?: string;
  readonly ticketOriginStation?: StationRecord | null;
  readonly ticketDestinationStation?: StationRecord | null;
  /** "dd/MM/yyyy" */
  readonly ticketIssueDate?: string;
}

/** A leg as far as it was entered: the last one still has the names of its form. */
export interface EnteredLeg extends Partial<DRCustomLeg> {
  readonly departingAround?: LondonClockDate | null;
  readonly leavingFrom?: StationRecord | null;
  readonly goingTo?: StationRecord | null;
}

export interface ClaimsFilter {
  readonly claimTypes?: readonly DRClaimType[];
  readonly statuses?: readonly DRClaimStatus[];
  readonly sortBy?: DRClaimSortBy;
}

type WithStep<Parameters> = Parameters & { readonly step?: number };

export type ClaimParameters = {
  [Route in ClaimStepRoute]: object extends StepParameters[Route]
    ? WithStep<StepParameters[Route]> | undefined
    : WithStep<StepParameters[Route]>;
} & {
  [Routes.DELAY_REPAY_CLAIM_SUCCESS]: undefined;
  [Routes.DELAY_REPAY_CLAIMS]: ClaimsFilter | undefined;
  [Routes.DELAY_REPAY_CLAIMS_FILTERS]: ClaimsFilter | undefined;
};

/** For example `ClaimScreenProps<typeof Routes.DELAY_REPAY_CHARITY>`. */
export type ClaimScreenProps<Route extends keyof ClaimParameters> = NativeStackScreenProps<
  ClaimParameters,
  Route
>;
