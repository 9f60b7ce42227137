import type { Flow, Unsettled } from '@/config/routeParameters';
import type { Routes } from '@/config/routes';

export type TicketsParameters = {
  [Routes.TICKETS_MAIN]: Flow;
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS]: { fallbackScreen?: Routes } | undefined;
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS]: { tab?: number } | undefined;
  [Routes.FLEXI_ACTIVATION]: undefined;
  [Routes.FLEXI_ERROR]: undefined;
  [Routes.PRODUCT_INFO]: Unsettled;
  [Routes.DETAILED_PRODUCT_INFO]: Unsettled;
  [Routes.PART_11_HELP]: undefined;
  [Routes.ORDER_DETAILS]: Unsettled;
  [Routes.TICKETS_COUPONS_LIST]: Unsettled;
  [Routes.VEXO_TICKETS]: undefined;
  [Routes.TICKET_MORE_INFO]: Unsettled;
  [Routes.PLAN_JOURNEY_INFORMATION]: Unsettled;
  [Routes.MY_ACCOUNT]: { section?: string; navigateBack?: boolean } | undefined;
  [Routes.CHANGEOVERS_NAVIGATION]: Flow;
  [Routes.JOURNEY_HISTORY]: undefined;
  [Routes.GET_THE_VEXO]: undefined;
};
