import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { createStack } from './createStack';
import { NotThereYet } from './NotThereYet';

export const TicketsNavigation = createStack<TicketsParameters>({
  [Routes.TICKETS_MAIN]: NotThereYet,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS]: NotThereYet,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS]: NotThereYet,
  [Routes.FLEXI_ACTIVATION]: NotThereYet,
  [Routes.FLEXI_ERROR]: NotThereYet,
  [Routes.PRODUCT_INFO]: NotThereYet,
  [Routes.DETAILED_PRODUCT_INFO]: NotThereYet,
  [Routes.PART_11_HELP]: NotThereYet,
  [Routes.ORDER_DETAILS]: NotThereYet,
  [Routes.TICKETS_COUPONS_LIST]: NotThereYet,
  [Routes.VEXO_TICKETS]: NotThereYet,
  [Routes.TICKET_MORE_INFO]: NotThereYet,
  [Routes.PLAN_JOURNEY_INFORMATION]: NotThereYet,
  [Routes.MY_ACCOUNT]: NotThereYet,
  [Routes.CHANGEOVERS_NAVIGATION]: NotThereYet,
  [Routes.JOURNEY_HISTORY]: NotThereYet,
  [Routes.GET_THE_VEXO]: NotThereYet,
});
