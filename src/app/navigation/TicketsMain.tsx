import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { guardScreen } from '@/components/layout/ScreenGuard';
import { Routes } from '@/config/routes';
import { ActiveTicketsTab } from '@/features/tickets/wallet/ActiveTicketsTab';
import { ExpiredTicketsTab } from '@/features/tickets/wallet/ExpiredTicketsTab';
import { Guest } from '@/features/tickets/wallet/Guest';
import { TicketsTabBar } from '@/features/tickets/wallet/TicketsTabBar';
import { useSession } from '@/services/session/useSession';

const { Navigator, Screen } = createBottomTabNavigator();

/** The customer's wallet, whose tabs are on top of it. */
export const TicketsMain = () => {
  const { isAuthenticated } = useSession();
  const isFocused = useIsFocused();
  if (!isAuthenticated) {
    return <Guest />;
  }
  return (
    <Navigator
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false, tabBarPosition: 'top' }}
      screenLayout={guardScreen}
      tabBar={({ state, navigation }) => <TicketsTabBar state={state} navigation={navigation} />}
    >
      <Screen name={Routes.ACTIVE_TICKETS_TAB}>
        {() => <ActiveTicketsTab isFocused={isFocused} />}
      </Screen>
      <Screen name={Routes.EXPIRED_TICKETS_TAB}>
        {() => <ExpiredTicketsTab isFocused={isFocused} />}
      </Screen>
    </Navigator>
  );
};
