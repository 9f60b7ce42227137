import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { MenuNavigationHeader } from '@/components/headers/MenuNavigationHeader';
import { MenuRoutes, Routes } from '@/config/routes';
import { AccessibleTravelPolicy } from '@/features/menu/AccessibleTravelPolicy';
import { CustomerService } from '@/features/menu/CustomerService';
import { DelayRepay } from '@/features/menu/DelayRepay';
import { FeedbackTesting } from '@/features/menu/FeedbackTesting';
import { LegalNotices } from '@/features/menu/LegalNotices';
import { Menu } from '@/features/menu/Menu';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { Settings } from '@/features/menu/Settings';
import { PaymentAndVouchers } from '@/features/payment/saved/PaymentAndVouchers';
import { MyAccount } from '@/features/tickets/webPages/MyAccount';
import type { MessageId } from '@/i18n/dictionary';
import { createStack } from './createStack';
import { NotThereYet, NotThereYetBelowHeader } from './NotThereYet';

const withHeader = (titleKey: MessageId): NativeStackNavigationOptions => ({
  headerShown: true,
  header: (props) => <MenuNavigationHeader {...props} titleKey={titleKey} />,
});

export const MenuNavigation = createStack<MenuParameters>(
  {
    [Routes.MENU_MAIN]: Menu,
    [Routes.DELAY_REPAY]: DelayRepay,
    [Routes.DELAY_REPAY_INFORMATION]: NotThereYet,
    [Routes.MY_ACCOUNT]: MyAccount,
    [Routes.LEGAL_NOTICES]: LegalNotices,
    [Routes.CUSTOMER_SERVICE]: CustomerService,
    [Routes.FEEDBACK_TESTING]: FeedbackTesting,
    [MenuRoutes.PAYMENTS_AND_VOUCHERS]: PaymentAndVouchers,
    [MenuRoutes.PREFERENCES]: NotThereYetBelowHeader,
    [MenuRoutes.ACCOUNT_DETAILS]: NotThereYet,
    [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: NotThereYetBelowHeader,
    [MenuRoutes.REQUEST_NEW_VEXO_CARD]: NotThereYet,
    [MenuRoutes.REFUNDS]: NotThereYetBelowHeader,
    [MenuRoutes.ITSO_REFUNDS_SUCCESS]: NotThereYet,
    [MenuRoutes.ITSO_REFUNDS_FAILURE]: NotThereYet,
    [Routes.ACCESSIBLE_TRAVEL_DOCUMENTS]: AccessibleTravelPolicy,
    [Routes.DISABILITY_CARD_SCHEMES]: NotThereYet,
    [Routes.PRIORITY_SEAT_WELCOME]: NotThereYet,
    [Routes.PRIORITY_SEAT_CRITERIA]: NotThereYet,
    [Routes.JAM_CARD_CUSTOMER_DETAILS]: NotThereYet,
    [Routes.JAM_CARD_CONFIRMATION]: NotThereYet,
    [Routes.JAM_CARD_RESULT]: NotThereYet,
    [Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS]: NotThereYet,
    [Routes.SUNFLOWER_CARD_CONFIRMATION]: NotThereYet,
    [Routes.SUNFLOWER_CARD_RESULT]: NotThereYet,
    [Routes.SETTINGS]: Settings,
    [Routes.ASSISTED_TRAVEL]: NotThereYet,
    [Routes.PASSENGER_ASSIST_INFO]: NotThereYet,
    [Routes.FAULT_REPORTING]: NotThereYet,
    [Routes.OCDR]: NotThereYet,
    [Routes.OCDR_NAVIGATION]: NotThereYet,
    [Routes.DRC_NAVIGATION]: NotThereYet,
    [MenuRoutes.ORDERS_HISTORY]: NotThereYetBelowHeader,
    [MenuRoutes.ORDER_DETAILS]: NotThereYetBelowHeader,
    [MenuRoutes.AMEND_TICKET]: NotThereYet,
    [MenuRoutes.ORDER_JOURNEY_DETAILS]: NotThereYet,
    [Routes.JOURNEY_ALERTS]: NotThereYet,
    [Routes.MANAGE_JOURNEY_ALERTS]: NotThereYet,
    [Routes.CREATE_NOTOFICATION_PREFERENCE]: NotThereYet,
    [Routes.JOURNEY_ALERT]: NotThereYet,
    [Routes.PAUSE_JOURNEY_ALERT]: NotThereYet,
    [Routes.EDIT_ALERT_NAVIGATION]: NotThereYet,
    [MenuRoutes.CHANGEOVERS_NAVIGATION]: NotThereYet,
  },
  {
    [MenuRoutes.PAYMENTS_AND_VOUCHERS]: withHeader(
      'menuScreen.paymentAndVoucherScreen.navigationTitle',
    ),
    [MenuRoutes.PREFERENCES]: withHeader('menuScreen.preferences.navigationTitle'),
    [MenuRoutes.EDIT_CUSTOMER_ADDRESS]: withHeader('menuScreen.editAddress.navigationTitle'),
    [MenuRoutes.REFUNDS]: withHeader('menuScreen.refunds.title'),
    [MenuRoutes.ORDERS_HISTORY]: withHeader('menuScreen.orderHistory.title'),
    [MenuRoutes.ORDER_DETAILS]: withHeader('menuScreen.orderDetails.title'),
  },
);
