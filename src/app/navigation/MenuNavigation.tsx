import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { MenuNavigationHeader } from '@/components/headers/MenuNavigationHeader';
import { createStack } from '@/components/layout/createStack';
import { MenuRoutes, Routes } from '@/config/routes';
import { EditAddress } from '@/features/account/addresses/EditAddress';
import { AccountDetails } from '@/features/account/details/AccountDetails';
import { Preferences } from '@/features/account/preferences/Preferences';
import { AssistedTravelNavigation } from '@/features/assistedTravel/AssistedTravelNavigation';
import { PassengerAssistInfoScreen } from '@/features/assistedTravel/home/PassengerAssistInfoScreen';
import { ChangeoversNavigation } from '@/features/changeovers/ChangeoversNavigation';
import { CommonJourneyCallingPoints } from '@/features/commonJourneys/callingPoints/CommonJourneyCallingPoints';
import { DelayRepayInformation } from '@/features/delayRepay/information/DelayRepayInformation';
import { DigitalRailcardsNavigation } from '@/features/digitalRailcards/DigitalRailcardsNavigation';
import {
  JamCardConfirmation,
  JamCardCustomerDetails,
  JamCardResult,
} from '@/features/disabilityCards/cardFlow/jamCard';
import {
  SunflowerCardConfirmation,
  SunflowerCardCustomerDetails,
  SunflowerCardResult,
} from '@/features/disabilityCards/cardFlow/sunflowerCard';
import { PrioritySeatCriteria } from '@/features/disabilityCards/prioritySeat/PrioritySeatCriteria';
import { PrioritySeatWelcome } from '@/features/disabilityCards/prioritySeat/PrioritySeatWelcome';
import { DisabilityCardSchemes } from '@/features/disabilityCards/schemes/DisabilityCardSchemes';
import { FaultReportingNavigation } from '@/features/faultReporting/FaultReportingNavigation';
import { EditAlertNavigation } from '@/features/journeyAlerts/edit/EditAlertNavigation';
import { GlobalPreference } from '@/features/journeyAlerts/hub/GlobalPreference';
import { JourneyAlerts } from '@/features/journeyAlerts/hub/JourneyAlerts';
import { ManageJourneyAlerts } from '@/features/journeyAlerts/manage/ManageJourneyAlerts';
import { PauseJourneyAlerts } from '@/features/journeyAlerts/manage/PauseJourneyAlerts';
import { JourneyAlert } from '@/features/journeyAlerts/received/JourneyAlert';
import { AccessibleTravelPolicy } from '@/features/menu/AccessibleTravelPolicy';
import { CustomerService } from '@/features/menu/CustomerService';
import { DelayRepay } from '@/features/menu/DelayRepay';
import { FeedbackTesting } from '@/features/menu/FeedbackTesting';
import { LegalNotices } from '@/features/menu/LegalNotices';
import { Menu } from '@/features/menu/Menu';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { Settings } from '@/features/menu/Settings';
import { Ocdr } from '@/features/oneClickDelayRepay/home/Ocdr';
import { OCDRNavigation } from '@/features/oneClickDelayRepay/OCDRNavigation';
import { AmendTicket } from '@/features/orderHistory/AmendTicket';
import { OrderDetails } from '@/features/orderHistory/details/OrderDetails';
import { JourneyDetails } from '@/features/orderHistory/journey/JourneyDetails';
import { OrderHistory } from '@/features/orderHistory/OrderHistory';
import { PaymentAndVouchers } from '@/features/payment/saved/PaymentAndVouchers';
import { Refunds } from '@/features/refunds/Refunds';
import { ItsoRefundsFailure } from '@/features/refunds/season/ItsoRefundsFailure';
import { ItsoRefundsSuccess } from '@/features/refunds/season/ItsoRefundsSuccess';
import { RequestNewVexoCard } from '@/features/smartcards/replacement/RequestNewVexoCard';
import { MyAccount } from '@/features/tickets/webPages/MyAccount';
import type { MessageId } from '@/i18n/dictionary';

const withHeader = (titleKey: MessageId): NativeStackNavigationOptions => ({
  headerShown: true,
  header: (props) => <MenuNavigationHeader {...props} titleKey={titleKey} />,
});

export const MenuNavigation = createStack<MenuParameters>(
  {
    [Routes.MENU_MAIN]: Menu,
    [Routes.DELAY_REPAY]: DelayRepay,
    [Routes.DELAY_REPAY_INFORMATION]: DelayRepayInformation,
    [Routes.MY_ACCOUNT]: MyAccount,
    [Routes.LEGAL_NOTICES]: LegalNotices,
    [Routes.CUSTOMER_SERVICE]: CustomerService,
    [Routes.FEEDBACK_TESTING]: FeedbackTesting,
    [MenuRoutes.PAYMENTS_AND_VOUCHERS]: PaymentAndVouchers,
    [MenuRoutes.PREFERENCES]: Preferences,
    [MenuRoutes.ACCOUNT_DETAILS]: AccountDetails,
    [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: EditAddress,
    [MenuRoutes.REQUEST_NEW_VEXO_CARD]: RequestNewVexoCard,
    [MenuRoutes.REFUNDS]: Refunds,
    [MenuRoutes.ITSO_REFUNDS_SUCCESS]: ItsoRefundsSuccess,
    [MenuRoutes.ITSO_REFUNDS_FAILURE]: ItsoRefundsFailure,
    [Routes.ACCESSIBLE_TRAVEL_DOCUMENTS]: AccessibleTravelPolicy,
    [Routes.DISABILITY_CARD_SCHEMES]: DisabilityCardSchemes,
    [Routes.PRIORITY_SEAT_WELCOME]: PrioritySeatWelcome,
    [Routes.PRIORITY_SEAT_CRITERIA]: PrioritySeatCriteria,
    [Routes.JAM_CARD_CUSTOMER_DETAILS]: JamCardCustomerDetails,
    [Routes.JAM_CARD_CONFIRMATION]: JamCardConfirmation,
    [Routes.JAM_CARD_RESULT]: JamCardResult,
    [Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS]: SunflowerCardCustomerDetails,
    [Routes.SUNFLOWER_CARD_CONFIRMATION]: SunflowerCardConfirmation,
    [Routes.SUNFLOWER_CARD_RESULT]: SunflowerCardResult,
    [Routes.SETTINGS]: Settings,
    [Routes.ASSISTED_TRAVEL]: AssistedTravelNavigation,
    [Routes.PASSENGER_ASSIST_INFO]: PassengerAssistInfoScreen,
    [Routes.FAULT_REPORTING]: FaultReportingNavigation,
    [Routes.OCDR]: Ocdr,
    [Routes.OCDR_NAVIGATION]: OCDRNavigation,
    [Routes.DRC_NAVIGATION]: DigitalRailcardsNavigation,
    [MenuRoutes.ORDERS_HISTORY]: OrderHistory,
    [MenuRoutes.ORDER_DETAILS]: OrderDetails,
    [MenuRoutes.AMEND_TICKET]: AmendTicket,
    [MenuRoutes.ORDER_JOURNEY_DETAILS]: JourneyDetails,
    [Routes.JOURNEY_ALERTS]: JourneyAlerts,
    [Routes.MANAGE_JOURNEY_ALERTS]: ManageJourneyAlerts,
    [Routes.CREATE_NOTOFICATION_PREFERENCE]: GlobalPreference,
    [Routes.JOURNEY_ALERT]: JourneyAlert,
    [Routes.PAUSE_JOURNEY_ALERT]: PauseJourneyAlerts,
    [Routes.EDIT_ALERT_NAVIGATION]: EditAlertNavigation,
    [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CommonJourneyCallingPoints,
    [MenuRoutes.CHANGEOVERS_NAVIGATION]: ChangeoversNavigation,
  },
  {
    [MenuRoutes.PAYMENTS_AND_VOUCHERS]: withHeader(
      'menuScreen.paymentAndVoucherScreen.navigationTitle',
    ),
    [MenuRoutes.PREFERENCES]: withHeader('menuScreen.preferences.navigationTitle'),
    [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: withHeader('menuScreen.editAddress.navigationTitle'),
    [MenuRoutes.REFUNDS]: withHeader('menuScreen.refunds.title'),
    [MenuRoutes.ITSO_REFUNDS_SUCCESS]: { gestureEnabled: false },
    [MenuRoutes.ITSO_REFUNDS_FAILURE]: { gestureEnabled: false },
    [MenuRoutes.ORDERS_HISTORY]: withHeader('menuScreen.orderHistory.title'),
    [MenuRoutes.ORDER_DETAILS]: withHeader('menuScreen.orderDetails.title'),
  },
);
