import type { Flow, Unsettled } from '@/config/routeParameters';
import type { MenuRoutes, Routes } from '@/config/routes';
import type { HomeParameters } from '@/features/home/homeParameters';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';

type AlertRoutes =
  | typeof Routes.JOURNEY_ALERTS
  | typeof Routes.MANAGE_JOURNEY_ALERTS
  | typeof Routes.CREATE_NOTOFICATION_PREFERENCE
  | typeof Routes.JOURNEY_ALERT
  | typeof Routes.PAUSE_JOURNEY_ALERT
  | typeof Routes.EDIT_ALERT_NAVIGATION;

export type MenuParameters = {
  [Routes.MENU_MAIN]:
    | { openDRC?: boolean; openSettings?: boolean; assignToDeviceRailcardId?: string | number }
    | undefined;
  [Routes.DELAY_REPAY]: undefined;
  [Routes.DELAY_REPAY_INFORMATION]: undefined;
  [Routes.LEGAL_NOTICES]: undefined;
  [Routes.CUSTOMER_SERVICE]: undefined;
  [Routes.FEEDBACK_TESTING]: undefined;
  [MenuRoutes.PAYMENTS_AND_VOUCHERS]: undefined;
  [MenuRoutes.PREFERENCES]: undefined;
  [MenuRoutes.ACCOUNT_DETAILS]: undefined;
  [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: Unsettled;
  [MenuRoutes.REQUEST_NEW_VEXO_CARD]: undefined;
  [MenuRoutes.REFUNDS]: Unsettled;
  [MenuRoutes.ITSO_REFUNDS_SUCCESS]: Unsettled;
  [MenuRoutes.ITSO_REFUNDS_FAILURE]: Unsettled;
  [Routes.ACCESSIBLE_TRAVEL_DOCUMENTS]: undefined;
  [Routes.DISABILITY_CARD_SCHEMES]: undefined;
  [Routes.PRIORITY_SEAT_WELCOME]: undefined;
  [Routes.PRIORITY_SEAT_CRITERIA]: undefined;
  [Routes.JAM_CARD_CUSTOMER_DETAILS]: Unsettled;
  [Routes.JAM_CARD_CONFIRMATION]: Unsettled;
  [Routes.JAM_CARD_RESULT]: Unsettled;
  [Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS]: Unsettled;
  [Routes.SUNFLOWER_CARD_CONFIRMATION]: Unsettled;
  [Routes.SUNFLOWER_CARD_RESULT]: Unsettled;
  [Routes.SETTINGS]: undefined;
  [Routes.ASSISTED_TRAVEL]: Flow;
  [Routes.PASSENGER_ASSIST_INFO]: undefined;
  [Routes.FAULT_REPORTING]: Flow;
  [Routes.OCDR]: undefined;
  [Routes.OCDR_NAVIGATION]: Flow;
  [Routes.DRC_NAVIGATION]: Flow;
  [MenuRoutes.ORDERS_HISTORY]: undefined;
  [MenuRoutes.ORDER_DETAILS]: { orderId: string };
  [MenuRoutes.AMEND_TICKET]: Unsettled;
  [MenuRoutes.ORDER_JOURNEY_DETAILS]: Unsettled;
  [MenuRoutes.CHANGEOVERS_NAVIGATION]: Flow;
} & Pick<TicketsParameters, typeof Routes.MY_ACCOUNT> &
  Pick<HomeParameters, AlertRoutes>;
