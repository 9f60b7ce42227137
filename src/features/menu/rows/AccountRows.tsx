import { MenuItem } from '@/components/lists/MenuItem';
import { MyAccountSections } from '@/config/account';
import { EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import { useSmartcard } from '@/features/smartcards/useSmartcard';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { BellOutline } from '@/theme/icons/alerts';
import { Mail } from '@/theme/icons/contact';
import { AccountOutline, Preferences } from '@/theme/icons/menu';
import { Card, OrderHistory } from '@/theme/icons/payment';
import { SmartVexo, VexoCircle } from '@/theme/icons/smartcard';
import { SettingsCircle } from '@/theme/icons/tabs';
import { DrcMenu } from '@/theme/icons/tickets';
import { useTheme } from '@/theme/ThemeProvider';
import { MenuRows, SectionTitle } from './MenuRows';

/** These screens belong to other tabs, but lead back to the menu. */
const params = { goBackScreen: Routes.MENU_MAIN };
const openSmartcardHub = () => navigate(Routes.TICKETS, { screen: Routes.VEXO_TICKETS, params });
const openMessages = () => navigate(Routes.HOME, { screen: Routes.MESSAGES, params });

type AccountRowsProps = { openRailcards: () => void };

export const AccountRows = ({ openRailcards }: AccountRowsProps) => {
  const { isAuthenticated } = useSession();
  const { smartcard } = useSmartcard();
  const flags = useFeatureFlags();
  const { iconFaultColor } = useTheme().menuScreen;

  return (
    <>
      <SectionTitle title="menuScreen.title.myAccount" />
      {Config.environmentType === 'DEV' && (
        <MenuItem
          label="Ratings and Reviews (TEST)"
          icon={SettingsCircle}
          iconSectionColor={iconFaultColor}
          showBorder={false}
          onPress={openInMenu(Routes.FEEDBACK_TESTING)}
        />
      )}
      <MenuRows
        color="accountSectionColor"
        rows={[
          {
            label: 'menuScreen.accountDetailsButton.text',
            icon: AccountOutline,
            isShown: isAuthenticated,
            opens: openInMenu(MenuRoutes.ACCOUNT_DETAILS),
          },
          {
            label: 'menuScreen.preferences.text',
            icon: Preferences,
            isShown: isAuthenticated,
            opens: openInMenu(MenuRoutes.PREFERENCES),
          },
          {
            label: 'menuScreen.paymentsEVouchers.text',
            icon: Card,
            isShown: isAuthenticated,
            opens: openInMenu(MenuRoutes.PAYMENTS_AND_VOUCHERS),
          },
          {
            label: 'menuScreen.ordersHistory.text',
            icon: OrderHistory,
            isShown: isAuthenticated,
            opens: openInMenu(MenuRoutes.ORDERS_HISTORY),
          },
          {
            label: 'menuScreen.journeyAlerts.text',
            icon: BellOutline,
            isShown: Config.enablePersonalizedNotifications,
            opens: openInMenu(Routes.JOURNEY_ALERTS),
          },
          {
            label: 'menuScreen.vexo.text',
            icon: SmartVexo,
            // Its screen is in the Tickets tab.
            isShown: isAuthenticated && flags.enableSmartcard && flags.enableMyTicketsTab,
            opens: openSmartcardHub,
          },
          {
            label: 'menuScreen.digitalRailcards.text',
            icon: DrcMenu,
            isShown: flags.enableDigitalRailcards,
            event: EventsAnalytics.TAP_DRC_ITEM,
            opens: openRailcards,
          },
          {
            label: 'menuScreen.msgButton.text',
            icon: Mail,
            isShown: flags.enableMessages,
            event: EventsAnalytics.TAP_MESSAGES_ITEM,
            opens: openMessages,
          },
          {
            label: 'menuScreen.vexoGoButton.text',
            icon: VexoCircle,
            isShown: flags.enableVexoGo && smartcard !== undefined,
            opens: openInMenu(Routes.MY_ACCOUNT, { section: MyAccountSections.SMARTCARD_VEXOGO }),
          },
        ]}
      />
    </>
  );
};
