import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { AddressSelection } from '../claimant/AddressSelection';
import { CreateAccountStep } from '../claimant/CreateAccountStep';
import { CustomerDetails } from '../claimant/CustomerDetails';
import { DateCustomSelection } from '../claimant/DateCustomSelection';
import { DateSelection } from '../claimant/DateSelection';
import { ManuallyInputAddress } from '../claimant/ManuallyInputAddress';
import { DelayRepayClaims } from '../claims/DelayRepayClaims';
import { DelayRepayClaimsFilters } from '../claims/DelayRepayClaimsFilters';
import { Charity } from '../compensation/Charity';
import { Compensation } from '../compensation/Compensation';
import { DelayLength } from '../delay/DelayLength';
import { DelayReason } from '../delay/DelayReason';
import { DelayReasonDetails } from '../delay/DelayReasonDetails';
import { DelayRepayResubmit } from '../delay/DelayRepayResubmit';
import { ClaimsHistory } from '../journey/ClaimsHistory';
import { JourneyDetailsManualInput } from '../journey/JourneyDetailsManualInput';
import { JourneyManualInput } from '../journey/JourneyManualInput';
import { ClaimDetails } from '../review/ClaimDetails';
import { ClaimSuccess } from '../review/ClaimSuccess';
import { ETicketDetails } from '../tickets/ETicketDetails';
import { ETicketTypeSelection } from '../tickets/ETicketTypeSelection';
import { JourneyTypeSelection } from '../tickets/JourneyTypeSelection';
import { PaperSeasonLookup } from '../tickets/PaperSeasonLookup';
import { PaperSeasonTicketsList } from '../tickets/PaperSeasonTicketsList';
import { QorbsDetails } from '../tickets/QorbsDetails';
import { QorbTypeSelection } from '../tickets/QorbTypeSelection';
import { TicketImageUpload } from '../tickets/TicketImageUpload';
import { TicketOysterDetails } from '../tickets/TicketOysterDetails';
import { TicketOysterImageUpload } from '../tickets/TicketOysterImageUpload';
import { TicketPaperSeasonDetails } from '../tickets/TicketPaperSeasonDetails';
import { TicketParerManualInput } from '../tickets/TicketParerManualInput';
import { TicketSmartcardDetails } from '../tickets/TicketSmartcardDetails';
import { TicketsList } from '../tickets/TicketsList';
import { TicketTypeSelection } from '../tickets/TicketTypeSelection';
import { type ClaimParameters, claimDefaults } from './claimParameters';

/** Claims for delays, over the tabs: the steps of a new claim, and the list of earlier ones. */
export const DelayRepayClaimNavigation = createStack<ClaimParameters>(
  {
    [Routes.DELAY_REPAY_CLAIM_CUSTOMER_DETAILS]: CustomerDetails,
    [Routes.DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP]: CreateAccountStep,
    [Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION]: AddressSelection,
    [Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS]: ManuallyInputAddress,
    [Routes.DELAY_REPAY_CLAIM_DATE_SELECTION]: DateSelection,
    [Routes.DELAY_REPAY_DATE_CUSTOM_SELECTION]: DateCustomSelection,
    [Routes.DELAY_REPAY_TICKET_LIST]: TicketsList,
    [Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION]: JourneyTypeSelection,
    [Routes.DELAY_REPAY_TICKET_TYPE_SELECTION]: TicketTypeSelection,
    [Routes.DELAY_REPAY_QORB_TYPE_SELECTION]: QorbTypeSelection,
    [Routes.DELAY_REPAY_QORB_DETAILS]: QorbsDetails,
    [Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP]: PaperSeasonLookup,
    [Routes.DELAY_REPAY_PAPER_SEASON_TICKETS_LIST]: PaperSeasonTicketsList,
    [Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT]: TicketParerManualInput,
    [Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT]: TicketPaperSeasonDetails,
    [Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE]: TicketImageUpload,
    [Routes.DELAY_REPAY_ETICKET_TYPE_SELECTION]: ETicketTypeSelection,
    [Routes.DELAY_REPAY_ETICKET_DETAILS]: ETicketDetails,
    [Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD]: TicketOysterImageUpload,
    [Routes.DELAY_REPAY_OYSTER_DETALES]: TicketOysterDetails,
    [Routes.DELAY_REPAY_SMARTCARD_DETAILS]: TicketSmartcardDetails,
    [Routes.DELAY_REPAY_CLAIMS_HISTORY]: ClaimsHistory,
    [Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT]: JourneyManualInput,
    [Routes.DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT]: JourneyDetailsManualInput,
    [Routes.DELAY_REPAY_DELAY_REASON]: DelayReason,
    [Routes.DELAY_REPAY_DELAY_REASON_DETAILS]: DelayReasonDetails,
    [Routes.DELAY_REPAY_DELAY_REASON_RESUBMIT]: DelayRepayResubmit,
    [Routes.DELAY_REPAY_DELAY_LENGTH]: DelayLength,
    [Routes.DELAY_REPAY_COMPENSATION]: Compensation,
    [Routes.DELAY_REPAY_CHARITY]: Charity,
    [Routes.DELAY_REPAY_CLAIM_DETAILS]: ClaimDetails,
    [Routes.DELAY_REPAY_CLAIM_SUCCESS]: ClaimSuccess,
    [Routes.DELAY_REPAY_CLAIMS]: DelayRepayClaims,
    [Routes.DELAY_REPAY_CLAIMS_FILTERS]: DelayRepayClaimsFilters,
  },
  {
    [Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION]: { gestureEnabled: false },
    [Routes.DELAY_REPAY_CLAIM_SUCCESS]: { gestureEnabled: false },
  },
  {},
  claimDefaults,
);
