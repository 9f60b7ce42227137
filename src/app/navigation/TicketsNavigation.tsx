import { Routes } from '@/config/routes';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { TicketMoreInfo } from '@/features/tickets/information/TicketMoreInfo';
import { TicketCouponsList } from '@/features/tickets/TicketCouponsList';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { MyAccount } from '@/features/tickets/webPages/MyAccount';
import { OrderDetails } from '@/features/tickets/webPages/OrderDetails';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';
import { TicketsMain } from './TicketsMain';

export const TicketsNavigation = createStack<TicketsParameters>({
  [Routes.TICKETS_MAIN]: TicketsMain,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS]: NotThereYet,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS]: NotThereYet,
  [Routes.FLEXI_ACTIVATION]: NotThereYet,
  [Routes.FLEXI_ERROR]: NotThereYet,
  [Routes.PRODUCT_INFO]: NotThereYet,
  [Routes.DETAILED_PRODUCT_INFO]: NotThereYet,
  [Routes.PART_11_HELP]: NotThereYet,
  [Routes.ORDER_DETAILS]: OrderDetails,
  [Routes.TICKETS_COUPONS_LIST]: TicketCouponsList,
  [Routes.VEXO_TICKETS]: NotThereYet,
  [Routes.TICKET_MORE_INFO]: TicketMoreInfo,
  [Routes.PLAN_JOURNEY_INFORMATION]: NotThereYet,
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.MY_ACCOUNT]: MyAccount,
  [Routes.CHANGEOVERS_NAVIGATION]: NotThereYet,
  [Routes.JOURNEY_HISTORY]: NotThereYet,
  [Routes.GET_THE_VEXO]: NotThereYet,
});
