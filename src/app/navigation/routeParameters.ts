import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import type { AuthParameters } from '@/features/account/authParameters';
import type { AssistanceFlows } from '@/features/assistedTravel/assistanceParameters';
import type { ClaimParameters } from '@/features/delayRepay/wizard/claimParameters';
import type {
  RailcardFormParameters,
  RailcardPresentationParameters,
} from '@/features/digitalRailcards/railcardsParameters';
import type { PrioritySeatParameters } from '@/features/disabilityCards/disabilityCardsParameters';
import type { ReportFaultParameters } from '@/features/faultReporting/reportFaultParameters';
import type { FeedbackParameters } from '@/features/feedback/feedbackParameters';
import type { HomeParameters } from '@/features/home/homeParameters';
import type { CreateAlertParameters } from '@/features/journeyAlerts/create/createAlertParameters';
import type { LiveParameters } from '@/features/live/liveParameters';
import type { MenuParameters } from '@/features/menu/menuParameters';
import type {
  RegularJourneyParameters,
  SetUpParameters,
} from '@/features/oneClickDelayRepay/oneClickParameters';
import type { PlanParameters } from '@/features/planner/planParameters';
import type { TicketInfoParameters } from '@/features/tickets/information/TicketInfo';
import type {
  CouponParameters,
  DelayRepayCouponParameters,
  ETicketParameters,
} from '@/features/tickets/presentation/presentationParameters';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import type { AppValidationInfo } from '@/features/versioning/useAppVersioning';

export type TabParameters = {
  [Routes.HOME]: NavigatorScreenParams<HomeParameters> | undefined;
  [Routes.PLAN]: NavigatorScreenParams<PlanParameters> | undefined;
  [Routes.LIVE]: NavigatorScreenParams<LiveParameters> | undefined;
  [Routes.TICKETS]: NavigatorScreenParams<TicketsParameters> | undefined;
  [Routes.MENU]: NavigatorScreenParams<MenuParameters> | undefined;
};

/** What lies over the tabs. */
export type RootParameters = {
  [Routes.TABS_NAVIGATION]: NavigatorScreenParams<TabParameters> | undefined;
  [Routes.AUTH_NAVIGATION]: NavigatorScreenParams<AuthParameters> | undefined;
  [Routes.WELCOME]: undefined;
  [Routes.PROFILE_CREATION_NAVIGATION]: AssistanceFlows[typeof Routes.PROFILE_CREATION_NAVIGATION];
  [Routes.PROFILE_EDITION_NAVIGATION]: AssistanceFlows[typeof Routes.PROFILE_EDITION_NAVIGATION];
  [Routes.ASSIST_BOOKING_NAVIGATION]: AssistanceFlows[typeof Routes.ASSIST_BOOKING_NAVIGATION];
  [Routes.ASSIST_BOOKING_EDITION_NAVIGATION]: AssistanceFlows[typeof Routes.ASSIST_BOOKING_EDITION_NAVIGATION];
  [Routes.MOBILITY_GUIDE]: undefined;
  [Routes.PRIORITY_SEAT_NAVIGATION]: NavigatorScreenParams<PrioritySeatParameters> | undefined;
  [Routes.REPORT_FAULT_NAVIGATION]: NavigatorScreenParams<ReportFaultParameters> | undefined;
  [Routes.CREATE_ALERT_NAVIGATION]: NavigatorScreenParams<CreateAlertParameters>;
  [Routes.FEEDBACK_MODAL]: FeedbackParameters[typeof Routes.FEEDBACK_MODAL];
  [Routes.DELAY_REPAY_CLAIM_NAVIGATION]: NavigatorScreenParams<ClaimParameters> | undefined;
  [Routes.OCDR_SETUP_NAVIGATION]: NavigatorScreenParams<SetUpParameters> | undefined;
  [Routes.OCDR_JOURNEY_NAVIGATION]: NavigatorScreenParams<RegularJourneyParameters> | undefined;
  [Routes.EAS_UPDATE]: { targetRoute?: string } | undefined;
  [Routes.DRC_PRESENTATION]: RailcardPresentationParameters;
  [Routes.DRC_FORM]: NavigatorScreenParams<RailcardFormParameters> | undefined;
  [Routes.FORCE_UPDATE]: { appValidationInfo: AppValidationInfo };
  [Routes.QORB_COUPON_PRESENTATION]: CouponParameters;
  [Routes.TICKET_DETAILS]: TicketInfoParameters;
  [Routes.QORB_DELAY_REPAY_COUPON_PRESENTATION]: DelayRepayCouponParameters;
  [Routes.E_TICKET_PRESENTATION]: ETicketParameters;
};

/** What `useNavigation()` can open from every screen inside the tabs. */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParameters, TabParameters {}
  }
}
