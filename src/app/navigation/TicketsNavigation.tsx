import { Routes } from '@/config/routes';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { CommonJourneyDetails } from '@/features/commonJourneys/details/CommonJourneyDetails';
import { FlexiActivation } from '@/features/smartcards/flexi/FlexiActivation';
import { FlexiError } from '@/features/smartcards/flexi/FlexiError';
import { ViewAndLoadSmartCard } from '@/features/smartcards/scanning/ViewAndLoadSmartCard';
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
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS]: ViewAndLoadSmartCard,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS]: NotThereYet,
  [Routes.FLEXI_ACTIVATION]: FlexiActivation,
  [Routes.FLEXI_ERROR]: FlexiError,
  [Routes.PRODUCT_INFO]: NotThereYet,
  [Routes.DETAILED_PRODUCT_INFO]: NotThereYet,
  [Routes.PART_11_HELP]: NotThereYet,
  [Routes.ORDER_DETAILS]: OrderDetails,
  [Routes.TICKETS_COUPONS_LIST]: TicketCouponsList,
  [Routes.VEXO_TICKETS]: NotThereYet,
  [Routes.TICKET_MORE_INFO]: TicketMoreInfo,
  [Routes.PLAN_JOURNEY_INFORMATION]: CommonJourneyDetails,
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.MY_ACCOUNT]: MyAccount,
  [Routes.CHANGEOVERS_NAVIGATION]: NotThereYet,
  [Routes.JOURNEY_HISTORY]: NotThereYet,
  [Routes.GET_THE_VEXO]: NotThereYet,
});
