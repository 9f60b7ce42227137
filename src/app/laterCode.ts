// biome-ignore-all lint/performance/noBarrelFile: what this file names, a browser gets as one script.

/**
 * What the first screen does not need. In a browser it comes after that screen, with all that it imports;
 * phones have it at hand, and run each part when it is first used.
 *
 * A new screen over the tabs, or in the Home tab, takes one line here and one in its stack:
 *
 *   [Routes.MOBILITY_GUIDE]: lazyScreen((code) => code.MobilityGuide),
 *
 * The other tabs are here as a whole: their stacks import their screens.
 */
import { connectPayments } from './connectPayments';

export { AmendAssistBookingNavigation } from '@/features/assistedTravel/amendment/AmendAssistBookingNavigation';
export { AssistBookingNavigation } from '@/features/assistedTravel/booking/AssistBookingNavigation';
export { MobilityGuide } from '@/features/assistedTravel/home/MobilityGuide';
export { ProfileEditionNavigation } from '@/features/assistedTravel/profile/edition/ProfileEditionNavigation';
export { ProfileCreationNavigation } from '@/features/assistedTravel/profile/ProfileCreationNavigation';
export { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
export { CommonJourneyDetails } from '@/features/commonJourneys/details/CommonJourneyDetails';
export { EditCommonJourneys } from '@/features/commonJourneys/editing/EditCommonJourneys';
export { DelayRepayClaimNavigation } from '@/features/delayRepay/wizard/DelayRepayClaimNavigation';
export { DigitalRailcardsFormNavigation } from '@/features/digitalRailcards/form/DigitalRailcardsFormNavigation';
export { DRCPresentation } from '@/features/digitalRailcards/presentation/DRCPresentation';
export { PrioritySeatNavigation } from '@/features/disabilityCards/prioritySeat/PrioritySeatNavigation';
export { ReportFaultNavigation } from '@/features/faultReporting/ReportFaultNavigation';
export { FeedbackModal } from '@/features/feedback/FeedbackModal';
export { EditDashboard } from '@/features/home/editing/EditDashboard';
export { homeParts } from '@/features/home/homeParts';
export { Messages } from '@/features/home/messages/Messages';
export { EditRoutesWidget } from '@/features/home/status/EditRoutesWidget';
export { EditTubeWidget } from '@/features/home/status/EditTubeWidget';
export { CreateAlertNavigation } from '@/features/journeyAlerts/create/CreateAlertNavigation';
export { EditAlertNavigation } from '@/features/journeyAlerts/edit/EditAlertNavigation';
export { GlobalPreference } from '@/features/journeyAlerts/hub/GlobalPreference';
export { JourneyAlerts } from '@/features/journeyAlerts/hub/JourneyAlerts';
export { ManageJourneyAlerts } from '@/features/journeyAlerts/manage/ManageJourneyAlerts';
export { PauseJourneyAlerts } from '@/features/journeyAlerts/manage/PauseJourneyAlerts';
export { JourneyAlert } from '@/features/journeyAlerts/received/JourneyAlert';
export { Ocdr } from '@/features/oneClickDelayRepay/home/Ocdr';
export { OCDRJourneyNavigation } from '@/features/oneClickDelayRepay/regularJourneys/OCDRJourneyNavigation';
export { SetupOCDRNavigation } from '@/features/oneClickDelayRepay/setUp/SetupOCDRNavigation';
export { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
export { JourneyInfoFutureDetails } from '@/features/results/details/JourneyInfoFutureDetails';
export { StationDetails } from '@/features/stations/StationDetails';
export { TicketInfo } from '@/features/tickets/information/TicketInfo';
export { CouponPresentation } from '@/features/tickets/presentation/CouponPresentation';
export { DelayRepayCouponPresentation } from '@/features/tickets/presentation/DelayRepayCouponPresentation';
export { ETicketPresentation } from '@/features/tickets/presentation/ETicketPresentation';
export { TrackMyJourneyNavigation } from '@/features/trackMyJourney/TrackMyJourneyNavigation';
export { EASUpdateManager } from '@/features/versioning/EASUpdateManager';
export { ForceUpdateScreen } from '@/features/versioning/ForceUpdateScreen';
export { Welcome } from '@/features/welcome/Welcome';
export { BackgroundWork } from './initializer/BackgroundWork';
export { routeLink } from './initializer/linkRouting';
export { AuthNavigation } from './navigation/AuthNavigation';
export { LiveNavigation } from './navigation/LiveNavigation';
export { MenuNavigation } from './navigation/MenuNavigation';
export { PlanNavigation } from './navigation/PlanNavigation';
export { TicketsNavigation } from './navigation/TicketsNavigation';

connectPayments();
