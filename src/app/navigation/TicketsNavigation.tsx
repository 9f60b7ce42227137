import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { ChangeoversNavigation } from '@/features/changeovers/ChangeoversNavigation';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { CommonJourneyDetails } from '@/features/commonJourneys/details/CommonJourneyDetails';
import { GetTheVexo } from '@/features/smartcards/application/GetTheVexo';
import { FlexiActivation } from '@/features/smartcards/flexi/FlexiActivation';
import { FlexiError } from '@/features/smartcards/flexi/FlexiError';
import { VexoTickets } from '@/features/smartcards/hub/VexoTickets';
import { DetailedProductInfo } from '@/features/smartcards/information/DetailedProductInfo';
import { Part11Help } from '@/features/smartcards/information/Part11Help';
import { ProductInfoTickets } from '@/features/smartcards/information/ProductInfoTickets';
import { JourneyHistory } from '@/features/smartcards/journeyHistory/JourneyHistory';
import { ViewAndLoadSmartCardResults } from '@/features/smartcards/results/ViewAndLoadSmartCardResults';
import { ViewAndLoadSmartCard } from '@/features/smartcards/scanning/ViewAndLoadSmartCard';
import { TicketMoreInfo } from '@/features/tickets/information/TicketMoreInfo';
import { TicketCouponsList } from '@/features/tickets/TicketCouponsList';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { MyAccount } from '@/features/tickets/webPages/MyAccount';
import { OrderDetails } from '@/features/tickets/webPages/OrderDetails';
import { TicketsMain } from './TicketsMain';

export const TicketsNavigation = createStack<TicketsParameters>({
  [Routes.TICKETS_MAIN]: TicketsMain,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS]: ViewAndLoadSmartCard,
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS]: ViewAndLoadSmartCardResults,
  [Routes.FLEXI_ACTIVATION]: FlexiActivation,
  [Routes.FLEXI_ERROR]: FlexiError,
  [Routes.PRODUCT_INFO]: ProductInfoTickets,
  [Routes.DETAILED_PRODUCT_INFO]: DetailedProductInfo,
  [Routes.PART_11_HELP]: Part11Help,
  [Routes.ORDER_DETAILS]: OrderDetails,
  [Routes.TICKETS_COUPONS_LIST]: TicketCouponsList,
  [Routes.VEXO_TICKETS]: VexoTickets,
  [Routes.TICKET_MORE_INFO]: TicketMoreInfo,
  [Routes.PLAN_JOURNEY_INFORMATION]: CommonJourneyDetails,
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
  [Routes.MY_ACCOUNT]: MyAccount,
  [Routes.CHANGEOVERS_NAVIGATION]: ChangeoversNavigation,
  [Routes.JOURNEY_HISTORY]: JourneyHistory,
  [Routes.GET_THE_VEXO]: GetTheVexo,
});
