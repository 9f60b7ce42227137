import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { lazyScreen } from './lazyScreen';
import type { RootParameters } from './routeParameters';
import { TabNavigation } from './TabNavigation';

/** Every screen of the app: the tabs, and what lies over them. */
export const RootNavigation = createStack<RootParameters>(
  {
    [Routes.TABS_NAVIGATION]: TabNavigation,
    [Routes.AUTH_NAVIGATION]: lazyScreen((code) => code.AuthNavigation),
    [Routes.WELCOME]: lazyScreen((code) => code.Welcome),
    [Routes.PROFILE_CREATION_NAVIGATION]: lazyScreen((code) => code.ProfileCreationNavigation),
    [Routes.PROFILE_EDITION_NAVIGATION]: lazyScreen((code) => code.ProfileEditionNavigation),
    [Routes.ASSIST_BOOKING_NAVIGATION]: lazyScreen((code) => code.AssistBookingNavigation),
    [Routes.ASSIST_BOOKING_EDITION_NAVIGATION]: lazyScreen(
      (code) => code.AmendAssistBookingNavigation,
    ),
    [Routes.MOBILITY_GUIDE]: lazyScreen((code) => code.MobilityGuide),
    [Routes.PRIORITY_SEAT_NAVIGATION]: lazyScreen((code) => code.PrioritySeatNavigation),
    [Routes.REPORT_FAULT_NAVIGATION]: lazyScreen((code) => code.ReportFaultNavigation),
    [Routes.CREATE_ALERT_NAVIGATION]: lazyScreen((code) => code.CreateAlertNavigation),
    [Routes.FEEDBACK_MODAL]: lazyScreen((code) => code.FeedbackModal),
    [Routes.DELAY_REPAY_CLAIM_NAVIGATION]: lazyScreen((code) => code.DelayRepayClaimNavigation),
    [Routes.OCDR_SETUP_NAVIGATION]: lazyScreen((code) => code.SetupOCDRNavigation),
    [Routes.OCDR_JOURNEY_NAVIGATION]: lazyScreen((code) => code.OCDRJourneyNavigation),
    [Routes.EAS_UPDATE]: lazyScreen((code) => code.EASUpdateManager),
    [Routes.DRC_PRESENTATION]: lazyScreen((code) => code.DRCPresentation),
    [Routes.DRC_FORM]: lazyScreen((code) => code.DigitalRailcardsFormNavigation),
    [Routes.FORCE_UPDATE]: lazyScreen((code) => code.ForceUpdateScreen),
    [Routes.QORB_COUPON_PRESENTATION]: lazyScreen((code) => code.CouponPresentation),
    [Routes.TICKET_DETAILS]: lazyScreen((code) => code.TicketInfo),
    [Routes.QORB_DELAY_REPAY_COUPON_PRESENTATION]: lazyScreen(
      (code) => code.DelayRepayCouponPresentation,
    ),
    [Routes.E_TICKET_PRESENTATION]: lazyScreen((code) => code.ETicketPresentation),
  },
  {
    [Routes.FEEDBACK_MODAL]: { presentation: 'transparentModal', animation: 'none' },
    [Routes.FORCE_UPDATE]: { presentation: 'transparentModal' },
  },
  { presentation: 'fullScreenModal' },
);
