import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MenuRoutes, Routes } from '@/config/routes';
import type { AssistedTravelParameters } from '@/features/assistedTravel/assistanceParameters';
import type { ChangeoversParameters } from '@/features/changeovers/changeoverParameters';
import type { RailcardsParameters } from '@/features/digitalRailcards/railcardsParameters';
import type { DisabilityCardsParameters } from '@/features/disabilityCards/disabilityCardsParameters';
import type { FaultReportingParameters } from '@/features/faultReporting/reportFaultParameters';
import type { AlertsParameters } from '@/features/journeyAlerts/alertsParameters';
import type { OneClickParameters } from '@/features/oneClickDelayRepay/oneClickParameters';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import type { TripOrder } from '@/model/order/TripOrder';
import type { CustomerAddress } from '@/services/session/customerProfile';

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
  [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: { currentAddress: CustomerAddress };
  [MenuRoutes.REQUEST_NEW_VEXO_CARD]: undefined;
  [MenuRoutes.REFUNDS]: { orderId: string };
  [MenuRoutes.ITSO_REFUNDS_SUCCESS]: undefined;
  [MenuRoutes.ITSO_REFUNDS_FAILURE]: undefined;
  [Routes.ACCESSIBLE_TRAVEL_DOCUMENTS]: undefined;
  [Routes.SETTINGS]: undefined;
  [Routes.ASSISTED_TRAVEL]: NavigatorScreenParams<AssistedTravelParameters> | undefined;
  [Routes.PASSENGER_ASSIST_INFO]: undefined;
  [Routes.FAULT_REPORTING]: NavigatorScreenParams<FaultReportingParameters> | undefined;
  [Routes.OCDR]: undefined;
  [Routes.OCDR_NAVIGATION]: NavigatorScreenParams<OneClickParameters> | undefined;
  [Routes.DRC_NAVIGATION]: NavigatorScreenParams<RailcardsParameters> | undefined;
  [MenuRoutes.ORDERS_HISTORY]: undefined;
  [MenuRoutes.ORDER_DETAILS]: { orderId: string };
  [MenuRoutes.AMEND_TICKET]: { orderId: string };
  [MenuRoutes.ORDER_JOURNEY_DETAILS]: { trip: TripOrder };
  [MenuRoutes.CHANGEOVERS_NAVIGATION]: NavigatorScreenParams<ChangeoversParameters> | undefined;
} & Pick<TicketsParameters, typeof Routes.MY_ACCOUNT> &
  AlertsParameters &
  DisabilityCardsParameters;
