import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import type { AuthParameters } from '@/features/account/authParameters';
import type { QorbRecord } from '@/features/tickets/QorbRecord';
import type { AppValidationInfo } from '@/services/versioning/useAppVersioning';
import type { HomeParameters } from './homeParameters';
import type { LiveParameters } from './liveParameters';
import type { MenuParameters } from './menuParameters';
import type { PlanParameters } from './planParameters';
import type { TicketsParameters } from './ticketsParameters';

/**
 * What a screen that is not there yet may be given. Its owner writes here what it reads, and what
 * others pass is checked from then on.
 */
export type Unsettled = object | undefined;

/** A flow with a stack of its own: opened on its first screen, or on the named one. */
export type Flow = { screen?: Routes; params?: object; initial?: boolean } | undefined;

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
  [Routes.PROFILE_CREATION_NAVIGATION]: Flow;
  [Routes.PROFILE_EDITION_NAVIGATION]: Flow;
  [Routes.ASSIST_BOOKING_NAVIGATION]: Flow;
  [Routes.ASSIST_BOOKING_EDITION_NAVIGATION]: Flow;
  [Routes.MOBILITY_GUIDE]: undefined;
  [Routes.PRIORITY_SEAT_NAVIGATION]: Flow;
  [Routes.REPORT_FAULT_NAVIGATION]: Flow;
  [Routes.CREATE_ALERT_NAVIGATION]: Flow;
  [Routes.FEEDBACK_MODAL]: { event?: string } | undefined;
  [Routes.DELAY_REPAY_CLAIM_NAVIGATION]: Flow;
  [Routes.OCDR_SETUP_NAVIGATION]: Flow;
  [Routes.OCDR_JOURNEY_NAVIGATION]: Flow;
  [Routes.EAS_UPDATE]: { targetRoute?: string } | undefined;
  [Routes.DRC_PRESENTATION]: Unsettled;
  [Routes.DRC_FORM]: Flow;
  [Routes.FORCE_UPDATE]: { appValidationInfo: AppValidationInfo };
  [Routes.QORB_COUPON_PRESENTATION]: { ticket: QorbRecord; ticketTypeName: string };
  [Routes.TICKET_DETAILS]: { ticket: QorbRecord } | { eTicket: object };
  [Routes.QORB_DELAY_REPAY_COUPON_PRESENTATION]: {
    ticket: QorbRecord;
    ticketTypeName: string;
    coupon: object;
  };
  [Routes.E_TICKET_PRESENTATION]: { ticket: object; isReturn?: boolean; returnFareId?: string };
};

/** What `useNavigation()` can open from every screen inside the tabs. */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParameters, TabParameters {}
  }
}
