import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Flow } from '@/config/routeParameters';
import type { Routes } from '@/config/routes';
import type { SmartCardTicketsTab } from '@/config/smartcards';
import type { ChangeoversParameters } from '@/features/changeovers/changeoverParameters';
import type { CallingPointsParameters } from '@/features/commonJourneys/callingPoints/callingPointsParameters';
import type { CommonJourneyDetailsParameters } from '@/features/commonJourneys/details/detailsParameters';
import type {
  ScanResult,
  ViewAndLoadParameters,
} from '@/features/smartcards/scanning/viewAndLoadParameters';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import type { TicketMoreInfoParameters } from './information/TicketMoreInfo';
import type { TicketCouponsListParameters } from './TicketCouponsList';
import type { MyAccountParameters } from './webPages/MyAccount';

export type TicketsParameters = {
  [Routes.TICKETS_MAIN]: Flow;
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS]: ViewAndLoadParameters | undefined;
  [Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS]:
    | ({ tab?: SmartCardTicketsTab } & ScanResult)
    | undefined;
  [Routes.FLEXI_ACTIVATION]: undefined;
  [Routes.FLEXI_ERROR]: undefined;
  [Routes.PRODUCT_INFO]: { product: SmartcardProduct };
  [Routes.DETAILED_PRODUCT_INFO]: { product: SmartcardProduct };
  [Routes.PART_11_HELP]: undefined;
  [Routes.ORDER_DETAILS]: undefined;
  [Routes.TICKETS_COUPONS_LIST]: TicketCouponsListParameters;
  [Routes.VEXO_TICKETS]: ScanResult | undefined;
  [Routes.TICKET_MORE_INFO]: TicketMoreInfoParameters;
  [Routes.PLAN_JOURNEY_INFORMATION]: CommonJourneyDetailsParameters;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
  [Routes.MY_ACCOUNT]: MyAccountParameters;
  [Routes.CHANGEOVERS_NAVIGATION]: NavigatorScreenParams<ChangeoversParameters> | undefined;
  [Routes.JOURNEY_HISTORY]: undefined;
  [Routes.GET_THE_VEXO]: undefined;
};
